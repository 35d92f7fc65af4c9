using GamePlayEvents;

/// <summary>
/// Marks the thing of a room whose opening finishes an errand: a single-use trigger or a <see cref="QuestCloseObject"/> on the same object.
/// Only the first one of a room is counted and saved.
/// </summary>
public sealed class MiniQuestHelper : Component, IMiniQuest
{
    /// <summary>The flag that the profile keeps; the object's name, unless it is longer than one character.</summary>
    public string miniQuestKey = "";

    /// <summary>The flag has been written.</summary>
    public bool isActivate;

    /// <summary>Raised when a continued zone or the console finishes it.</summary>
    public event Action OnOpen = delegate { };

    public bool IsActivate => Companion is { isActivate: true };

    private IInteractiveItem? Companion => Get<RoomObjectTrigger>() ?? Get<UseRoomObjectEventTrigger>() ?? (IInteractiveItem?)Get<QuestCloseObject>();

    /// <summary>Puts the thing into its opened state; its events don't run.</summary>
    public void ActivateMiniQuest()
    {
        OnOpen();
        switch (Companion)
        {
            case UsableObjectTrigger trigger: trigger.Open(); break;
            case QuestCloseObject closed: closed.SetOpentStatus(); break;
            default: isActivate = true; break;
        }
    }

    protected override void Created()
    {
        if (miniQuestKey.Length <= 1) miniQuestKey = Object.name;
    }

    protected override void Frame()
    {
        if (!isActivate && (IsDone<RoomObjectTrigger>() || IsDone<UseRoomObjectEventTrigger>() || IsDone<QuestCloseObject>())) SendResult();
    }

    private bool IsDone<T>() where T : class, IInteractiveItem => Get<T>() is { isActivate: true };

    /// <summary>The run's flags get the key too, because each checkpoint copies them over the profile's.</summary>
    private void SendResult()
    {
        isActivate = true;
        GameAchievemntsController.data.SetIntValue(miniQuestKey, 1);
        if (UserProfileController.profile?.globalHeroProgress is not { } progress) return;
        (progress.gameAchievements ??= new()).SetIntValue(miniQuestKey, 1);
        Game.SaveGame();
    }
}
