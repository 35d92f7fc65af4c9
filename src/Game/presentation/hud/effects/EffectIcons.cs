/// <summary>The icons of what acts on the hero: one for each global effect, and one for each kind of timed effect.</summary>
public abstract class EffectIcons : Component
{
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
            effectItems.Add(MakeItem());
            return effectItems[^1];
        }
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
        else if (effect is IDurationEffect && effectTypeToSprites.TryGetValue(kind, out string? sprite))
            Bind(effectItems.Find(item => item.effect?.GetEffectVisualType() == kind) ?? getFreeItem, sprite, effect);
    }

    public void AddGlobalEffect(GlobalEffectsContainer effect)
    {
        if (effectNameToSprites.TryGetValue(effect.GetGlobalEffectName(), out string? sprite)) Bind(getFreeItem, sprite, effect);
    }

    public void EffectRemove(ISpecialEffect? effect)
    {
        if (effectItems.Find(item => item.isActive && item.effect == effect) is { } shown) Free(shown);
    }

    protected abstract UIEffectItem MakeItem();

    protected virtual void Bind(UIEffectItem item, string sprite, ISpecialEffect effect) => item.Init(sprite, effect);

    protected virtual void Free(UIEffectItem item) => item.Free();

    protected override void Disabled()
    {
        effectManager?.OnAddSpecialEffect -= EffectAdd;
        effectManager?.OnRemoveSpecialEffect -= EffectRemove;
    }
}
