using GamePlayEvents;

/// <summary>Marks the thing of a room that is an errand of its own.</summary>
public sealed class MiniQuestHelper : Component, IMiniQuest
{
    /// <summary>When it is done without the hero's doing.</summary>
    public event Action OnOpen = delegate { };

    public bool IsActivate => Get<UsableObjectTrigger>() is { isActivate: true };

    /// <summary>Puts the thing into its opened state; its events don't run.</summary>
    public void ActivateMiniQuest()
    {
        OnOpen();
        Get<UsableObjectTrigger>()?.Open();
    }
}
