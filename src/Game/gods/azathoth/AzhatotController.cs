using System.Collections;
using GamePlayEvents;

/// <summary>The scenes of Azathoth's fight: his show after the third wave, the loss, the win, and the flight into the empty galaxy.</summary>
public sealed class AzhatotController : Component, IAnswerCallback
{
    private const float BeforeLook = 2.5f, ShowTime = 4, BeforeOut = 2, BeforeFlight = 2, BeforeFade = 1.5f;        // seconds
    private const float ReturnAfterWin = 3;                         // times the camera's speed

    public required GodFight fight;
    public required Azhathot azhatot;
    public required AzhathotEnemySpawner spawner;

    /// <summary>The camera's targets: the god, and the end of the flight.</summary>
    public required SceneObject azathotAnchor, endCameraAnchor;
    public required float cameraSpeed, cameraSpeedEnd;

    /// <summary>Seconds: of the last fade, and for which the camera stays on the god after the win.</summary>
    public required float fadeOutTime, delayOutAzhatoth;
    public GamePlayEvent? playerDie, playerWin, azhatotOut;
    public GamePlayEvent[] afterDialogueEvents = [];

    public event Action OnStartBattle = delegate { };

    public void StartBattle() => OnStartBattle();

    public void PlayShowAzhatot() => fight.Play(Show());

    public void PlayerWin() => fight.Win(Win(), atOnce: ClearArena);

    public void PlayerFail() => fight.Lose(Fail(), atOnce: ClearArena);

    public bool Understands(string message) => message == nameof(FlyAway);

    public void Call(string message)
    {
        if (Understands(message)) fight.PlayEpilogue(FlyAway());
    }

    private void ClearArena()
    {
        spawner.Stop();
        GodFight.PlayerCleanNegativeEffects();
        GodFight.KillAllEnemyInRoom();
    }

    private IEnumerator Show()
    {
        yield return fight.TakeHero();
        azhatot.HideHp();
        GodFight.KillAllEnemyInRoom();
        yield return Wait.Seconds(BeforeLook);
        yield return fight.Show(azathotAnchor, cameraSpeed);
        yield return ReturnToPlayerCamera();
    }

    private IEnumerator ReturnToPlayerCamera()
    {
        yield return Wait.Seconds(ShowTime);
        yield return fight.ShowHero(cameraSpeed);
        azhatot.ShowHp();
        spawner.StartSpawn();
    }

    private IEnumerator Fail()
    {
        yield return GodFight.HeroIsBack();
        playerDie?.Run(this);
    }

    private IEnumerator Win()
    {
        yield return fight.TakeHero();
        MiniMap.Instance?.ShowHide(false);
        yield return Wait.Seconds(BeforeLook);
        yield return fight.Show(azathotAnchor, cameraSpeedEnd);
        yield return ReturnToWinPlayerCamera();
    }

    private IEnumerator ReturnToWinPlayerCamera()
    {
        azhatot.BossDie();
        StartRoutine(GodLeaves());
        fight.ReportWin();
        yield return Wait.Seconds(delayOutAzhatoth);
        yield return fight.ShowHero(ReturnAfterWin * cameraSpeed);
        yield return GodFight.HeroIsBack();
        fight.cutscene.End();
        playerWin?.Run(this);
    }

    private IEnumerator GodLeaves()
    {
        yield return Wait.Seconds(BeforeOut);
        azhatot.HideHp();
        azhatotOut?.Run(null);
    }

    private IEnumerator FlyAway()
    {
        spawner.enabled = false;
        ClearArena();
        yield return fight.TakeHero();
        endCameraAnchor.position = endCameraAnchor.position with { X = PlayerManager.instancePlayer!.Center.X };
        yield return Wait.Seconds(BeforeFlight);
        fight.cutscene.Follow(endCameraAnchor, cameraSpeedEnd);
        yield return Wait.Seconds(BeforeFade);
        yield return UIFade.Instance.FadeIn(Color.Black, null, fadeOutTime);
        yield return GodFight.HeroIsBack();
        foreach (var last in afterDialogueEvents) last.Run(this);
    }
}
