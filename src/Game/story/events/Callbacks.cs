namespace GamePlayEvents;

/// <summary>Implemented by an object that asked for items; it is notified when it got them.</summary>
public interface ISuccessfulQuestEvent
{
    void OnSuccessfulQuestEvent();
}

/// <summary>Implemented by an object that asked for items; it is notified when they were the wrong ones.</summary>
public interface IFailedQuestEvent
{
    void OnFailedQuestEvent();
}
