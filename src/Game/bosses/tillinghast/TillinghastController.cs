/// <summary>Takes the hero from the player as play begins in its room. The room's scene goes on from there and gives him back.</summary>
public sealed class TillinghastController : Parley
{
    /// <summary>It has taken the hero once.</summary>
    public bool isActive;

    public event Action OnInit = delegate { };

    /// <summary>Also gives the hero back.</summary>
    public void CameraFollowToPlayer() => ReleaseHero();

    /// <summary>Also while the zone is built; then it has to wait.</summary>
    protected override void Enabled()
    {
        if (GamePlayStateManager.Inst is { isInitialize: true }) Init();
        else GamePlayStateManager.OnGamePlayIsInitialize += Init;
    }

    protected override void Disabled()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Init;
        base.Disabled();
    }

    protected override void Rewind() => isActive = false;

    private void Init()
    {
        if (isActive) return;
        isActive = true;
        HoldHero();
        OnInit();
    }
}
