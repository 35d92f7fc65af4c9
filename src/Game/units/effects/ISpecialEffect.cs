/// <summary>An effect on a unit. It is begun on the unit, ticked by the global time and stopped when it is over.</summary>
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

    /// <summary>Returns its stat change for this frame, or null. A pending change is returned only once.</summary>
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
[Established]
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
