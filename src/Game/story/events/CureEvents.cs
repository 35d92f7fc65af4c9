namespace GamePlayEvents;

/// <summary>Takes effects of one kind from the hero.</summary>
public sealed class RemoveCommonEffectEvent : GamePlayEvent
{
    public EffectVisualType type;

    /// <summary>When set, all matching effects are removed, not only the first.</summary>
    public bool removeAll;

    public EffectVisualType Type => type;

    public override void Run(object? sender) => PlayerManager.instancePlayer?.GetEffectManager()?.RemoveCommonEffect(type, removeAll);
}

/// <summary>Takes a curse, a trauma or the like from the hero.</summary>
public sealed class RemoveGlobalEffectEvent : GamePlayEvent
{
    public GlobalEffectName name;

    public GlobalEffectName Name => name;

    public override void Run(object? sender) => PlayerManager.instancePlayer?.GetEffectManager()?.RemoveGlobalEffect(name);
}
