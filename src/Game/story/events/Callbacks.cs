namespace GamePlayEvents;

/// <summary>Has opened a dialogue and is told what the chosen answer says to it.</summary>
public interface IAnswerCallback
{
    /// <summary>Orders most things into their opened state.</summary>
    const string Open = "Open";

    void Call(string message);

    /// <summary>Whether <see cref="Call"/> acts on a message. The content check asks this of every answer.</summary>
    bool Understands(string message) => message == Open;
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
