/// <summary>Makes the icon of an effect selectable. Selected, it tells what the effect does.</summary>
public sealed class UIInventoryEffectItem : Selectable, IClickNotice
{
    public const string Path = "UI/InventoryEffect";

    private UIEffectItem icon = null!;
    private SelectionCorners activateImage = null!;
    private LocalInventoryUIManager inventoryManager = null!;
    private UIGamePlayItemInfoWindow infoWindow = null!;
    private IVFXTextColor textContainer = null!;

    /// <summary>The share of the duration that is left.</summary>
    public float share => icon.filledIco.fill;

    public void Init(string iconSprite, ISpecialEffect effect, LocalInventoryUIManager inventory, UIGamePlayItemInfoWindow infoWindow)
    {
        this.infoWindow = infoWindow;
        inventoryManager = inventory;
        textContainer = effect is GlobalEffectsContainer global
            ? VFXTextHelper.GetVFXColorTextContainer(global.name)
            : VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType());
        icon.Init(iconSprite, effect);
        activateImage.Object.SetActive(isSelected);
    }

    /// <summary>Shows the effect in both cases; whatever is selected next replaces it.</summary>
    public void SetSelected(bool isSelected)
    {
        activateImage.Object.SetActive(isSelected);
        inventoryManager.ShowInfoEffect(() => infoWindow.ShowEffectInfo(textContainer, icon.filledIco.sprite, icon.effect));
    }

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button != PointerButton.Left) return;
        Select();
        SetSelected(true);
    }

    public override void OnSelected() => SetSelected(true);

    public override void OnDeselected() => SetSelected(false);

    [Template(Path)]
    private static SceneObject Build()
    {
        var own = new SceneObject("Effect");
        var item = own.Add<UIInventoryEffectItem>();
        item.isSelectedByPointing = false;
        own.Add<Image>(area => area.color = Color.Transparent);
        item.icon = UIEffectItem.AddTo(own, inset: 1);
        item.activateImage = SelectionCorners.Make(own);
        item.activateImage.Object.SetActive(false);
        return own;
    }
}
