/// <summary>Anything that happens to a unit beyond plain movement: begun on it, ticked by the global time, stopped when it is over.</summary>
public interface ISpecialEffect
{
    /// <param name="isPartOfGlobal">A global effect drives its ticks and its end.</param>
    void Begin(Unit unit, bool isPartOfGlobal);
    void Tick();

    /// <summary>Ends it, undoes what it holds and raises <see cref="OnEffectStop"/>.</summary>
    void Stop();
    bool IsActive();
    GlobalEffectName GetGlobalEffectName();
    EffectVisualType GetEffectVisualType();
    EffectAnimType GetEffectAnimType();

    /// <summary>What it does to the stats in this frame, or nothing. A pending change is handed out once.</summary>
    SimpleEffectContainer? GetSimpleEffectContainer();
    bool CanBeCancelled();
    Action<ISpecialEffect>? OnEffectStop { get; set; }
}

/// <summary>An effect that knows how long it runs.</summary>
public interface IDurationEffect
{
    float durationTime { get; }
}

/// <summary>One frame's contribution of an effect to a unit's stats.</summary>
public readonly record struct SimpleEffectContainer(UnitStat stat, float value, SpecialEffectActivationType activationType, int message = 0);

/// <summary>The common base of most effects.</summary>
public abstract class SpecialEffect : ISpecialEffect
{
    public Action<ISpecialEffect>? OnEffectStop { get; set; }

    public virtual void Begin(Unit unit, bool isPartOfGlobal) { }
    public virtual void Tick() { }
    public virtual void Stop() { }
    public virtual bool IsActive() => false;
    public virtual bool CanBeCancelled() => true;
    public virtual GlobalEffectName GetGlobalEffectName() => GlobalEffectName.Common;
    public virtual EffectVisualType GetEffectVisualType() => EffectVisualType.None;
    public virtual EffectAnimType GetEffectAnimType() => EffectAnimType.InitOnly;
    public virtual SimpleEffectContainer? GetSimpleEffectContainer() => null;
}
