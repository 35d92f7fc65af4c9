/// <summary>The effects in the inventory window, where they can be selected and read.</summary>
public sealed class UIInventoryEffectsPanel : EffectIcons
{
    public required LocalInventoryUIManager inventoryManager;
    public required UISelectionInputGroup inputGroup;

    private readonly Template itemTemplate = Template.Get(UIInventoryEffectItem.Path);

    public UIInventoryEffectsPanel() => effectIcons.freezeEffectIcon = effectIcons.iceEffectIcon;

    private UIGamePlayItemInfoWindow infoWindow => inventoryManager.infoWindowView.Get<UIGamePlayItemInfoWindow>()!;

    protected override UIEffectItem MakeItem()
    {
        var item = itemTemplate.Make<UIEffectItem>(Object);
        inputGroup.buttons.Add(item.Object);
        return item;
    }

    protected override void Bind(UIEffectItem item, string sprite, ISpecialEffect effect) =>
        item.Get<UIInventoryEffectItem>()!.Init(sprite, effect, inventoryManager, infoWindow);

    protected override void Free(UIEffectItem item)
    {
        var selectable = item.Get<UIInventoryEffectItem>()!;
        if (inputGroup.isListening && inputGroup.currentSelectable == selectable) inputGroup.MoveToNearest();
        base.Free(item);
    }
}
