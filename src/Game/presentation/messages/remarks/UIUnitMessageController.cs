using Localization;

/// <summary>Shows every remark on a pooled panel. Panels that would cover each other are stacked.</summary>
public sealed class UIUnitMessageController : Component
{
    public Template messageTemplate = Template.Get("UI/UnitMessage");

    /// <summary>Seconds of game time.</summary>
    public float timeShowMessage = 3;

    private readonly List<UIUnitMessage> messagesPool = [];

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
        for (int i = 0; i < spoken.Count; i++)
        {
            var panel = spoken[i];
            if (!panel.Object.isActive) continue;
            panel.StandOverAnchor();
            while (CoveredBy(i) is { } other) panel.StandBeside(other);
        }
    }

    [ScreenSample(SceneLoader.GamePlay, "Battle/Remarks")]
    private static void ShowSample()
    {
        GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);
        var hero = PlayerManager.instancePlayer!.playerMessages!;
        foreach (int id in hero.mindMessage.messagesId)
            GameUIMessages.DisplayUnitText(LocalizationManager.GetText(id), hero.mindMessage.messageColor, hero.anchorMessage!);
    }

    /// <summary>Returns an earlier panel that this one overlaps, or null.</summary>
    private UIUnitMessage? CoveredBy(int index)
    {
        for (int i = 0; i < index; i++)
            if (spoken[i].Object.isActive && spoken[i].area.Intersects(spoken[index].area)) return spoken[i];
        return null;
    }

    public void HideAll()
    {
        foreach (var panel in messagesPool) panel.Object.SetActive(false);
    }
}
