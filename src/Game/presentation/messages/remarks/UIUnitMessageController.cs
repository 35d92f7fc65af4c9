using Localization;

/// <summary>Shows every remark on a pooled panel, where it covers neither people, another text nor the corner map, and the flasks don't cover it.</summary>
public sealed class UIUnitMessageController : Component
{
    /// <summary>Seconds of game time for which a remark stands, and from one line to the next of whoever says several, or they would pile up.</summary>
    public const float RemarkSeconds = 4, LinePause = RemarkSeconds + .2f;

    public Template messageTemplate = Template.Get("UI/UnitMessage");
    public float timeShowMessage = RemarkSeconds;

    private readonly List<UIUnitMessage> messagesPool = [];
    private readonly List<Rectangle> figures = [], taken = [];

    /// <summary>The same panels in the order in which they were last used, so that a stack can be read.</summary>
    private readonly List<UIUnitMessage> spoken = [];

    /// <summary>The layer lies behind the HUD.</summary>
    [Overlay(SceneLoader.GamePlay, order: -11)]
    public static void Make(SceneObject parent)
    {
        var layer = Widgets.Screen("Remarks", parent).Object;
        layer.siblingIndex = 0;
        layer.Add<UIUnitMessageController>();
    }

    public void DisplayText(string text, Color color, SceneObject anchor)
    {
        var panel = messagesPool.Take(() => messageTemplate.Make<UIUnitMessage>(Object));
        spoken.Remove(panel);
        spoken.Add(panel);
        panel.SetText(text, timeShowMessage, anchor, color);
    }

    protected override void Started()
    {
        GameUIMessages.OnDisplayUnitText += DisplayText;
        LocalizationManager.OnChangeLanguage += HideAll;
    }

    protected override void Destroyed()
    {
        GameUIMessages.OnDisplayUnitText -= DisplayText;
        LocalizationManager.OnChangeLanguage -= HideAll;
    }

    /// <summary>Runs after the camera has moved, or the panels would lag a frame behind their speakers.</summary>
    protected override void LateFrame()
    {
        if (!spoken.Exists(static panel => panel.Object.isActive)) return;
        figures.Clear();
        foreach (var fighter in FiguresInView.Fighting) figures.Add(Upwards(fighter));
        foreach (var guest in World.FindAll<EnemyNPC>())
            if (guest.Object.GetBelow<SpriteView>() is { } picture) figures.Add(Upwards(FiguresInView.AreaOf(picture.bounds)));
        taken.Clear();
        foreach (var flask in World.FindAll<StatFlaskManager>()) taken.Add(Upwards(flask.Get<UiRect>()!.area));
        if (MicroMap.Instance is { isShowing: true, canvas.enabled: true } map) taken.Add(Upwards(map.area));
        taken.AddRange(World.FindAll<TextBubble>().Select(static bubble => bubble.area));
        foreach (var panel in spoken) if (panel.Object.isActive) panel.StandClear(taken, figures);
    }

    /// <param name="area">From the picture's upper left corner.</param>
    private static Rectangle Upwards(Rectangle area) => area with { Y = Ui.pixels.Y - area.Bottom };

    [ScreenSample(SceneLoader.GamePlay, "Battle/Remarks")]
    private static void ShowSample()
    {
        GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);
        var hero = PlayerManager.instancePlayer!.playerMessages!;
        foreach (int id in hero.mindMessage.messagesId)
            GameUIMessages.DisplayUnitText(LocalizationManager.GetText(id), hero.mindMessage.messageColor, hero.anchorMessage!);
    }

    public void HideAll()
    {
        foreach (var panel in messagesPool) panel.Object.SetActive(false);
    }
}
