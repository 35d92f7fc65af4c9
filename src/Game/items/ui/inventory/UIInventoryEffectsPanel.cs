/// <summary>The hero's effects as selectable icons: one for each global effect, and one for each visual kind of timed effect.</summary>
public sealed class UIInventoryEffectsPanel : Component
{
    public required LocalInventoryUIManager inventoryManager;
    public required UISelectionInputGroup inputGroup;

    private readonly Template itemTemplate = Template.Get(UIInventoryEffectItem.Path);
    private readonly UIEffectIconHolder effectIcons = new();
    private readonly List<UIInventoryEffectItem> effectItems = [];
    private Dictionary<EffectVisualType, string> effectTypeToSprites = [];
    private Dictionary<GlobalEffectName, string> effectNameToSprites = [];
    private EffectsManager? effectManager;
    private UIGamePlayItemInfoWindow infoWindow = null!;
    private bool isInit;

    public void Init()
    {
        if (isInit) return;
        isInit = true;
        effectTypeToSprites = effectIcons.ByVisualType();
        effectTypeToSprites[EffectVisualType.Freeze] = effectIcons.iceEffectIcon;
        effectNameToSprites = effectIcons.ByGlobalName();
        infoWindow = inventoryManager.infoWindowView.Get<UIGamePlayItemInfoWindow>()!;
        effectManager = PlayerManager.instancePlayer?.GetEffectManager();
        if (effectManager == null) return;
        effectManager.OnAddSpecialEffect += EffectAdd;
        effectManager.OnRemoveSpecialEffect += EffectRemove;
        effectManager.GetAllEffects().ForEach(EffectAdd);
    }

    /// <summary>Effects without a sprite and those of a second or less get no icon.</summary>
    public void EffectAdd(ISpecialEffect effect)
    {
        if (effect is GlobalEffectsContainer global)
        {
            if (effectNameToSprites.TryGetValue(global.name, out var sprite)) TakeFreeIcon().Init(sprite, effect, inventoryManager, infoWindow);
        }
        else if (UIInventoryEffectItem.IsLasting(effect) && effectTypeToSprites.TryGetValue(effect.GetEffectVisualType(), out var sprite))
        {
            var shown = effectItems.Find(icon => !icon.isGlobal && icon.effect?.GetEffectVisualType() == effect.GetEffectVisualType());
            (shown ?? TakeFreeIcon()).Init(sprite, effect, inventoryManager, infoWindow);
        }
    }

    public void EffectRemove(ISpecialEffect effect)
    {
        if (effectItems.Find(icon => icon.effect == effect) is not { } shown) return;
        if (inputGroup.isListening && inputGroup.currentSelectable == shown) inputGroup.MoveToNearest();
        shown.Free();
    }

    protected override void Disabled()
    {
        effectManager?.OnAddSpecialEffect -= EffectAdd;
        effectManager?.OnRemoveSpecialEffect -= EffectRemove;
    }

    private UIInventoryEffectItem TakeFreeIcon() => effectItems.Take(() =>
    {
        var icon = itemTemplate.Make<UIInventoryEffectItem>(Object);
        inputGroup.buttons.Add(icon.Object);
        return icon;
    });
}
