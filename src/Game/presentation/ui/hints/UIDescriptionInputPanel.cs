/// <summary>The strip of key hints at the foot of the picture.</summary>
public sealed class UIDescriptionInputPanel : Component
{
    public const int Order = 50;                                    // above the windows, below opened lists

    private readonly List<UIDescriptionInputKey> pool = [];
    private readonly Dictionary<DesciptionKey, UIDescriptionInputKey> activeDescriptions = new(10);
    private Image background = null!;

    public static UIDescriptionInputPanel? instance { get; private set; }

    private SceneObject contentList => background.Object;

    /// <summary>
    /// Pixels above the foot, so that hints of play stand clear of the instruments. Up there they
    /// have no strip, which would lie across the flasks, and stand in the middle, below the hero.
    /// </summary>
    public int lift
    {
        get;
        set
        {
            field = value;
            background.rect.anchoredPosition = new(0, value * Ui.UnitsPerPixel);
            contentList.Get<HorizontalGroup>()?.align = value == 0 ? Spot.Right : Spot.Middle;
            CheckBackgoundImage();
        }
    }

    public static UIDescriptionInputPanel Make(SceneObject parent)
    {
        var canvas = Widgets.Screen("Hints", parent, Order);
        canvas.standsForKeys = true;
        var strip = Widgets.Hints(canvas.Object).Get<Image>()!;
        strip.enabled = false;
        return canvas.Object.Add<UIDescriptionInputPanel>(panel => panel.background = strip);
    }

    /// <summary>Nothing on a touch screen. A hint that is shown already stays as it is.</summary>
    public void ShowDescriptionsKey(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        if (GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch) return;
        foreach (var request in descriptions)
        {
            if (request == null || activeDescriptions.ContainsKey(request)) continue;
            var item = getDescriptionItem();
            item.SetDescription(request);
            activeDescriptions[request] = item;
            MoveToEnd(item);
        }
        foreach (var item in activeDescriptions.Values.OrderBy(RankOf).ThenBy(static item => item.Object.siblingIndex).ToList()) MoveToEnd(item);
        CheckBackgoundImage();
    }

    /// <summary>A hint with the same key and text is shown, whoever asked for it.</summary>
    public bool Says(DesciptionKey hint)
    {
        foreach (var shown in activeDescriptions.Keys) if (shown.key == hint.key && shown.description == hint.description) return true;
        return false;
    }

    public void HideDescriptions(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        foreach (var request in descriptions)
            if (request != null && activeDescriptions.Remove(request, out var item)) item.Object.SetActive(false);
        CheckBackgoundImage();
    }

    public void SetShown(DesciptionKey description, bool isShown)
    {
        if (isShown) ShowDescriptionsKey(description);
        else HideDescriptions(description);
    }

    public void HideAllDescriptions()
    {
        if (GlobalInputManager.currentInputDeviceType != InputDeviceType.Touch) HideDescriptions([.. activeDescriptions.Keys]);
    }

    /// <summary>The menu keys have one order on all pages. Back is always last, so that a second click at the same place goes back again.</summary>
    private static int RankOf(UIDescriptionInputKey item) => item.descriptionKey!.key switch
    {
        ActionDescriptionInputType.Use => 0,
        ActionDescriptionInputType.Apply => 1,
        ActionDescriptionInputType.Space => 2,
        ActionDescriptionInputType.Back => 4,
        _ => 3,
    };

    protected override void Created() => instance = this;

    private UIDescriptionInputKey getDescriptionItem() => pool.Take(() => UIDescriptionInputKey.Make(contentList));

    private void MoveToEnd(UIDescriptionInputKey item) => item.Object.siblingIndex = contentList.children.Count - 1;

    private void CheckBackgoundImage()
    {
        background.enabled = activeDescriptions.Count > 0 && lift == 0;
        foreach (var item in activeDescriptions.Values) item.ShowGround(lift != 0);
    }

    [Reset]
    private static void Reset() => instance = null;
}
