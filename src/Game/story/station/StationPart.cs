/// <summary>A part of the Station that has something to do when play begins there.</summary>
public abstract class StationPart : Component
{
    public abstract void StartEnterHeroInRoom();

    protected override void Enabled() => GamePlayStateManager.OnGamePlayIsInitialize += StartEnterHeroInRoom;

    protected override void Disabled() => GamePlayStateManager.OnGamePlayIsInitialize -= StartEnterHeroInRoom;
}
