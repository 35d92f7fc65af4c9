using System.Collections;

/// <summary>The script of Cthulhu's fight. The game is frozen while he stirs, so all its waits are in real time.</summary>
public sealed class CthulhuController : CrystalFightController
{
    private const float BeforeLook = .5f, BeforeKill = 1;           // seconds

    public required Cthulhu cthulhu;
    public required SceneObject cthulhuAnchor;

    private bool isWatching;

    public override float getProgrees => cthulhu.getCurrentProgress;

    public void PlayerEnterToRoom()
    {
        ShowCthulhuAnim();
        StartSpawnEnemy();
    }

    public void ShowCthulhuAnim()
    {
        if (PlayerManager.instancePlayer is { isDead: false }) fight.Play(HeStirs());
    }

    public void PlayerStartGameOver() => GameOver(TheLightGoesOut());

    public void StartKillCthulhu() => fight.Win(HeIsSmothered(), atOnce: () =>
    {
        cthulhu.SetPause(true);
        ClearFloor();
    });

    public override void Activate() => StartKillCthulhu();

    public override void DieCrystal() => cthulhu.DestroyCrystal();

    // His clips end in one of these three; the scene that watches him then goes on.
    public void CameraMoveToPlayer() => isWatching = false;
    public void PlayerEndGameOver() => isWatching = false;
    public void FinshKillCthulhu() => isWatching = false;

    protected override void Begin()
    {
        cthulhu.Init(this);
        PlayerEnterToRoom();
    }

    protected override Wait Seconds(float seconds) => Wait.RealSeconds(seconds);

    protected override void Disabled()
    {
        base.Disabled();
        Clock.Release(this);
    }

    private IEnumerator HeStirs()
    {
        yield return fight.TakeHero();
        Clock.Hold(this, 0);
        yield return Watch(cthulhu.ShowNextAnim, after: BeforeLook);
        yield return Seconds(Linger);
        yield return fight.ShowHero(RushSpeed);
        Clock.Release(this);
    }

    private IEnumerator TheLightGoesOut()
    {
        yield return fight.TakeHero();
        yield return Watch(cthulhu.ShowNextAnim, after: BeforeLook);
        yield return EndLost();
    }

    private IEnumerator HeIsSmothered()
    {
        yield return fight.TakeHero();
        yield return Watch(cthulhu.Die, after: BeforeKill);
        yield return EndWon();
    }

    /// <summary>Sends the camera to him, starts a clip, and ends with it.</summary>
    private IEnumerator Watch(Action startClip, float after)
    {
        yield return Seconds(after);
        yield return fight.Show(cthulhuAnchor, cameraSpeed);
        isWatching = true;
        startClip();
        while (isWatching) yield return null;
    }
}
