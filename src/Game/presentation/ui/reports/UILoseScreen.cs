using System.Collections;
using GamePlayEvents;
using Localization;
using static LegenderyInfoItemDatabase;

/// <summary>The overlay after a fight that a god has won. Its button leads to the hero's death.</summary>
public sealed class UILoseScreen : VerdictScreen
{
    public const string Path = "UI/LoseScreen";

    [TextId] private const int FirstMessage = 5010;
    private const int PaperTop = -66;                               // pixels

    /// <summary>The text that an overlay shows for one god.</summary>
    public sealed class MessageOfBoss(BossesType bossType, int message)
    {
        public readonly BossesType bossType = bossType;
        [TextId] public readonly int message = message;
    }

    /// <summary>Set before the overlay is made.</summary>
    public static BossesType currentBoss;

    /// <summary>Seconds of real time in which the message fades in.</summary>
    public float timeShow = 1;

    /// <summary>Run when the player accepts the defeat while the hero still lives.</summary>
    public List<GamePlayEvent> dieEvents = [new PlayerDieEvent { reason = DeathReasons.Mental }];

    private UIFont fontHelper = null!;

    protected override BossesType God => currentBoss;

    /// <summary>The overlay stays, invisible, and lets the pointer through.</summary>
    public void KillPlayer()
    {
        StopRoutines();
        input.Close();
        panel.enabled = false;
        backdrop.SetActive(false);
        GamePlayStateManager.Inst!.SetPause(false);
        if (PlayerManager.instancePlayer!.isDead)
        {
            GameplayUIManager.Inst!.ShowUIElement(UIDieScreen.Element);
            UIFade.Instance.ChangeColor(Color.Black);               // or the arena would flash up before the report covers it
            UIFade.Back();
        }
        else foreach (var dieEvent in dieEvents) dieEvent.Run(null);
    }

    protected override void Started()
    {
        QuestBossMindResolver.playerIsAlive = false;
        Begin(CursorType.UI, SpecialMusicType.DefeatFromOldOne, loop: true);
        StartRoutine(WaitAndShow());
    }

    protected override void SetCurrentMessage()
    {
        fontHelper.SetFont();
        base.SetCurrentMessage();
    }

    private IEnumerator WaitAndShow()
    {
        yield return Wait.RealSeconds(timeWait);
        yield return ShowDieMessage(timeShow);
    }

    [Template(Path)]
    private static SceneObject Build()
    {
        var screen = new UILoseScreen();
        var root = screen.Furnish(FirstMessage, PaperTop, screen.KillPlayer);
        screen.fontHelper = screen.messageView.Object.Add<UIFont>();
        Widgets.Cover(screen.backdrop, new(Theme.Name, .35f));
        return root;
    }

    [ScreenSample(SceneLoader.GamePlay, "Lose")]
    private static IEnumerator ShowSample()
    {
        GameplayUIManager.Inst!.ShowLoseScreen(BossesType.Cthulhu);
        yield return Wait.Until(static () => World.Find<UILoseScreen>() is { input.isOpen: true });
    }

    [Reset]
    private static void Reset() => currentBoss = default;
}
