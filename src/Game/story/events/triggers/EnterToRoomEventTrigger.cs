namespace GamePlayEvents;

/// <summary>Runs its events once, when the hero first comes into its room, or when play begins there.</summary>
public sealed class EnterToRoomEventTrigger : GamePlayEventTrigger
{
    public bool isStarted;
    public event Action OnEnterRoom = delegate { };

    /// <summary>This is also called while the zone is built; the events then wait until play begins.</summary>
    protected override void Enabled()
    {
        if (isStarted) return;
        if (GamePlayStateManager.Inst is { isInitialize: true }) Begin();
        else GamePlayStateManager.OnGamePlayIsInitialize += Begin;
    }

    protected override void Disabled() => GamePlayStateManager.OnGamePlayIsInitialize -= Begin;

    private void Begin()
    {
        if (isStarted) return;
        GamePlayStateManager.OnGamePlayIsInitialize -= Begin;
        isStarted = true;
        RunEvent(null);
        OnEnterRoom();
    }
}
