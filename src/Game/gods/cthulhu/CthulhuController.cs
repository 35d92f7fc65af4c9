/*
 * Turns the steps of Cthulhu's clock into camera scenes and the end of the fight. At each new
 * fifth he calls in here, and a scene takes the hero, sends the camera to him, starts a clip and
 * waits. The clip's end comes back through one of the methods that call Reach, which lets the
 * waiting scene go on. The last fifth loses the fight, and Activate wins it.
 */
using System.Collections;

/// <summary>The script of Cthulhu's fight. The game is frozen while he stirs, so all its waits are in real time.</summary>
public sealed class CthulhuController : CrystalFightController
{
    private const float BeforeLook = .5f, BeforeKill = 1;           // seconds

    public required Cthulhu cthulhu;
    public required SceneObject cthulhuAnchor;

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
        // His clock is paused at once, since Die stops it only after the waits and the camera's
        // travel, and the last fifth mustn't come in between.
        cthulhu.SetPause(true);
        ClearFloor();
    });

    public override void Activate() => StartKillCthulhu();

    public override void DieCrystal() => cthulhu.DestroyCrystal();

    // ---- called when one of his clips ends

    public void CameraMoveToPlayer() => Reach();

    public void PlayerEndGameOver() => Reach();

    public void FinshKillCthulhu() => Reach();

    protected override void Begin()
    {
        cthulhu.Init(this);
        PlayerEnterToRoom();
    }

    protected override Wait Seconds(float seconds) => Wait.RealSeconds(seconds);

    protected override void Disabled()
    {
        base.Disabled();
        // A scene cut off between Hold and Release would leave the game frozen, so the hold is
        // given back here too.
        Clock.Release(this);
    }

    private IEnumerator HeStirs()
    {
        yield return fight.TakeHero();
        Clock.Hold(this, 0);
        yield return Watch(BeforeLook, cthulhu.ShowNextAnim, until: nameof(CameraMoveToPlayer));
        yield return Seconds(Linger);
        yield return fight.ShowHero(RushSpeed);
        Clock.Release(this);
    }

    private IEnumerator TheLightGoesOut()
    {
        yield return fight.TakeHero();
        // currentStep is 5 by now, so the clip's end leads to PlayerEndGameOver and not to
        // CameraMoveToPlayer.
        yield return Watch(BeforeLook, cthulhu.ShowNextAnim, until: nameof(PlayerEndGameOver));
        yield return EndLost();
    }

    private IEnumerator HeIsSmothered()
    {
        yield return fight.TakeHero();
        yield return Watch(BeforeKill, cthulhu.Die, until: nameof(FinshKillCthulhu));
        yield return EndWon();
    }

    /// <summary>Sends the camera to him, starts a clip, and ends with it.</summary>
    private IEnumerator Watch(float after, Action startClip, string until)
    {
        yield return Seconds(after);
        yield return fight.Show(cthulhuAnchor, cameraSpeed);
        yield return Await(until, startClip);
    }
}
