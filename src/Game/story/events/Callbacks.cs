namespace GamePlayEvents;

/// <summary>Has opened a dialogue and is told what the chosen answer says to it.</summary>
public interface IAnswerCallback
{
    /// <param name="message">"Open" orders most things into their opened state.</param>
    void Call(string message);
}

/// <summary>Has asked for things and is told that it got them.</summary>
public interface ISuccessfulQuestEvent
{
    void OnSuccessfulQuestEvent();
}

/// <summary>Has asked for things and is told that they were the wrong ones.</summary>
public interface IFailedQuestEvent
{
    void OnFailedQuestEvent();
}
