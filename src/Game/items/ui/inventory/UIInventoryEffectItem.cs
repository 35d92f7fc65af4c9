/// <summary>The icon of one effect in the inventory window. It darkens from the top as the effect runs out.</summary>
public sealed class UIInventoryEffectItem : Selectable, IClickNotice
{
    public const string Path = "UI/InventoryEffect";

    private const float ShortestSeconds = 1;
    private static readonly Color Spent = Colors.Parse("56566a");

    private Image back = null!, filledIco = null!;
    private SelectionCorners activateImage = null!;
    private LocalInventoryUIManager inventoryManager = null!;
    private UIGamePlayItemInfoWindow infoWindow = null!;
    private IVFXTextColor textContainer = null!;
    private float durationEffectTime, remainingDurationTime;
    private bool isDuration;

    /// <summary>Null while the icon is free.</summary>
    public ISpecialEffect? effect { get; private set; }

    public bool isGlobal => effect is GlobalEffectsContainer;

    /// <summary>The share of the duration that is left.</summary>
    public float share => filledIco.fill;

    public static bool IsLasting(ISpecialEffect effect) => effect is IDurationEffect { durationTime: > ShortestSeconds };

    public void Init(string iconSprite, ISpecialEffect effect, LocalInventoryUIManager inventory, UIGamePlayItemInfoWindow infoWindow)
    {
        this.effect = effect;
        this.infoWindow = infoWindow;
        inventoryManager = inventory;
        isDuration = IsLasting(effect);
        durationEffectTime = remainingDurationTime = (effect as IDurationEffect)?.durationTime ?? 0;
        textContainer = effect is GlobalEffectsContainer global
            ? VFXTextHelper.GetVFXColorTextContainer(global.name)
            : VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType());
        back.sprite = filledIco.sprite = iconSprite;
        filledIco.fill = 1;
    }

    public void Free()
    {
        effect = null;
        activateImage.Object.SetActive(false);
        Object.SetActive(false);
    }

    /// <summary>Shows the effect in both cases; whatever is selected next replaces it.</summary>
    public void SetSelected(bool isSelected)
    {
        activateImage.Object.SetActive(isSelected);
        inventoryManager.ShowInfoEffect(() => infoWindow.ShowEffectInfo(textContainer, filledIco.sprite));
    }

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) SetSelected(true);
    }

    public override void OnSelected() => SetSelected(true);

    public override void OnDeselected() => SetSelected(false);

    protected override void Frame()
    {
        if (!isDuration) return;
        remainingDurationTime -= Clock.delta;
        filledIco.fill = Math.Clamp(remainingDurationTime / durationEffectTime, 0, 1);
    }

    [Template(Path)]
    private static SceneObject Build()
    {
        const int size = UIEffectIconHolder.Size;
        var own = new SceneObject("Effect");
        var icon = own.Add<UIInventoryEffectItem>();
        icon.isSelectedByPointing = false;
        own.Add<Image>(area => area.color = Color.Transparent);
        icon.back = Widgets.Picture(own, "", 1, 1, size, size);
        icon.back.color = Spent;
        icon.filledIco = Widgets.Picture(own, "", 1, 1, size, size);
        icon.filledIco.fillFrom = FillFrom.Bottom;
        icon.activateImage = SelectionCorners.Make(own);
        icon.activateImage.Object.SetActive(false);
        return own;
    }
}
