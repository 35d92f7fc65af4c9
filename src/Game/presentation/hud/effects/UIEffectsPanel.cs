/// <summary>The icons of what acts on the hero: one for each global effect, and one for each kind of timed effect.</summary>
public sealed class UIEffectsPanel : Component
{
    private const int Gap = 2;                                      // pixels

    /// <summary>A longer row would run into the boss's health bar.</summary>
    private const int IconsInRow = 10;

    public required Template itemTemplate;
    public required Canvas canvas;
    public UIEffectIconHolder effectIcons = new();

    /// <summary>Every icon made so far, in the order of the row. Free ones are used again.</summary>
    public readonly List<UIEffectItem> effectItems = [];

    private EffectsManager? effectManager;
    private Dictionary<EffectVisualType, string> effectTypeToSprites = [];
    private Dictionary<GlobalEffectName, string> effectNameToSprites = [];
    private bool isInit;

    /// <summary>The first icon that is not in use, or a new one.</summary>
    public UIEffectItem getFreeItem
    {
        get
        {
            if (effectItems.Find(static item => !item.isActive) is { } free) return free;
            effectItems.Add(itemTemplate.Make<UIEffectItem>(Object));
            return effectItems[^1];
        }
    }

    public static UIEffectsPanel Make(SceneObject parent)
    {
        const int size = UIEffectIconHolder.Size;
        var grid = parent.Element<GridGroup>("Effects", grid =>
        {
            grid.rect.Put(Theme.Edge, Theme.Edge, IconsInRow * (size + Gap), size);
            grid.cellSize = new(size * Ui.UnitsPerPixel);
            grid.gap = Gap * Ui.UnitsPerPixel;
            grid.columns = IconsInRow;
        });
        return grid.Object.Add(new UIEffectsPanel { itemTemplate = Template.Get(UIEffectItem.Path), canvas = grid.Object.Add<Canvas>() });
    }

    public void Init()
    {
        if (isInit) return;
        InitDictionaries();
        isInit = true;
        effectManager = PlayerManager.instancePlayer?.GetEffectManager();
        if (effectManager == null) return;
        effectManager.OnAddSpecialEffect += EffectAdd;
        effectManager.OnRemoveSpecialEffect += EffectRemove;
        foreach (var effect in effectManager.GetAllEffects()) EffectAdd(effect);
    }

    public void InitDictionaries()
    {
        effectTypeToSprites = effectIcons.ByVisualType();
        effectNameToSprites = effectIcons.ByGlobalName();
    }

    /// <summary>A timed effect takes over the icon of an older one of its kind. An effect without a sprite gets no icon.</summary>
    public void EffectAdd(ISpecialEffect effect)
    {
        var kind = effect.GetEffectVisualType();
        if (effect is GlobalEffectsContainer global) AddGlobalEffect(global);
        else if (effect is IDurationEffect && effectTypeToSprites.TryGetValue(kind, out string? sprite)) Bind(FindIcon(kind) ?? getFreeItem, sprite, effect);
    }

    public void AddGlobalEffect(GlobalEffectsContainer effect)
    {
        if (effectNameToSprites.TryGetValue(effect.GetGlobalEffectName(), out string? sprite)) Bind(getFreeItem, sprite, effect);
    }

    public void EffectRemove(ISpecialEffect? effect) => effectItems.Find(item => item.isActive && item.effect == effect)?.Free();

    protected override void Disabled()
    {
        if (effectManager == null) return;
        effectManager.OnAddSpecialEffect -= EffectAdd;
        effectManager.OnRemoveSpecialEffect -= EffectRemove;
    }

    private UIEffectItem? FindIcon(EffectVisualType kind) => effectItems.Find(item => item.effect?.GetEffectVisualType() == kind);

    private static void Bind(UIEffectItem item, string sprite, ISpecialEffect effect)
    {
        item.Init(sprite, effect);
        item.isActive = true;
    }
}
