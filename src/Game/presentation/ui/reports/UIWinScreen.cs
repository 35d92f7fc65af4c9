using System.Collections;
using static LegenderyInfoItemDatabase;

/// <summary>The overlay after a god is beaten: he leaves the row of those who are left. Its button saves and moves the story on.</summary>
public sealed class UIWinScreen : VerdictScreen
{
    public const string Path = "UI/WinerScreen";

    [TextId] private const int FirstMessage = 5000;
    private const int PaperTop = -22, RowTop = -112, RowPitch = 66, Sinking = 40;       // pixels

    /// <summary>Set before the overlay is made.</summary>
    public static BossesType currentBoss;

    /// <summary>Seconds of real time in which the message fades in.</summary>
    public float timeShowMessage = 1;

    public readonly List<UIWinerScreenItem> bosses = [];

    protected override BossesType God => currentBoss;

    public void BossKillingFinish()
    {
        input.Close();
        GamePlayStateManager.Inst!.FinishBossKill();
    }

    protected override void Started()
    {
        Begin(CursorType.None, SpecialMusicType.VictoryOverOldOne, loop: false);
        foreach (var boss in bosses.Where(static boss => boss.isDead)) boss.HideBoss();
        StartRoutine(WaitHideBoss());
    }

    private IEnumerator WaitHideBoss()
    {
        yield return Wait.RealSeconds(timeWait);
        if (bosses.Find(static boss => boss.bossType == currentBoss) is { } beaten) beaten.KillBoss(ShowMessage);
        else ShowMessage();
    }

    private void ShowMessage()
    {
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        StartRoutine(ShowDieMessage(timeShowMessage));
    }

    [Template(Path)]
    private static SceneObject Build()
    {
        var screen = new UIWinScreen();
        var root = screen.Furnish(FirstMessage, PaperTop, screen.BossKillingFinish);
        var gods = Enum.GetValues<BossesType>();
        foreach (var god in gods)
        {
            int left = ((int)god - gods.Length / 2) * RowPitch - PortraitSize / 2;
            Widgets.Case(screen.backdrop, left, RowTop, PortraitSize, PortraitSize, Spot.Middle);
            var image = Widgets.Picture(screen.backdrop, PortraitOf(god), left, RowTop, PortraitSize, PortraitSize, Spot.Middle);
            var below = image.rect.anchoredPosition - new Vector2(0, Sinking * Ui.UnitsPerPixel);
            screen.bosses.Add(image.Object.Add(new UIWinerScreenItem { image = image, bossType = god, targetPosition = below }));
        }
        return root;
    }

    [ScreenSample(SceneLoader.GamePlay, "Win")]
    private static IEnumerator ShowSample()
    {
        GameplayUIManager.Inst!.ShowWinScreen(BossesType.Cthulhu);
        yield return Wait.Until(static () => World.Find<UIWinScreen>() is { input.isOpen: true });
    }

    [Reset]
    private static void Reset() => currentBoss = default;
}
