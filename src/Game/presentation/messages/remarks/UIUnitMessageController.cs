using Localization;

/// <summary>Shows every remark on a pooled panel beside its speaker, clear of other texts, the corner map, the flasks and the belt.</summary>
public sealed class UIUnitMessageController : Component
{
    /// <summary>Seconds of game time for which a remark stands, and from one line to the next of whoever says several, or they would pile up.</summary>
    public const float RemarkSeconds = 4, LinePause = RemarkSeconds + .2f;

    public Template messageTemplate = Template.Get("UI/UnitMessage");
    public float timeShowMessage = RemarkSeconds;

    private readonly List<UIUnitMessage> messagesPool = [];
    private readonly List<Rectangle> heads = [], fighting = [], texts = [];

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
        heads.Clear();
        fighting.Clear();
        foreach (var figure in FiguresInView.People) heads.Add(Upwards(figure with { Height = figure.Height / 2 }));
        foreach (var figure in FiguresInView.Fighting) fighting.Add(Upwards(figure));
        foreach (var guest in World.FindAll<EnemyNPC>())
        {
            if (guest.Object.GetBelow<SpriteView>() is not { } picture) continue;
            heads.Add(Upwards(FiguresInView.AreaOf(picture.bounds)));           // the whole picture, since some lie asleep
            fighting.Add(heads[^1]);
        }
        texts.Clear();
        foreach (var flask in World.FindAll<StatFlaskManager>()) texts.Add(Upwards(flask.Get<UiRect>()!.area));
        foreach (var belt in World.FindAll<UIEquip>()) texts.Add(Upwards(belt.area));
        if (MicroMap.Instance is { isShowing: true, canvas.enabled: true } map) texts.Add(Upwards(map.area));
        texts.AddRange(World.FindAll<TextBubble>().Select(static bubble => bubble.area));
        foreach (var panel in spoken) if (panel.Object.isActive) panel.StandClear(texts, heads, fighting);
    }

    /// <param name="area">From the picture's upper left corner.</param>
    internal static Rectangle Upwards(Rectangle area) => area with { Y = Ui.pixels.Y - area.Bottom };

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
