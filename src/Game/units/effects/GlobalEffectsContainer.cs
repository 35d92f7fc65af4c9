/// <summary>A named bundle of effects that begin, tick and stop together: curses, blessings, traumas. The hero carries them from zone to zone.</summary>
public class GlobalEffectsContainer : ISpecialEffect
{
    private const int Slots = 10;

    public GlobalEffectName name;
    public float duration;
    public bool isCanBeCancelled;

    /// <summary>Lasts until something stops it.</summary>
    public bool isPassive;
    public EffectAnimType effectAnimType;

    /// <summary>Null slots are skipped.</summary>
    public List<EffectContainer?> effects = [.. new EffectContainer?[Slots]];

    private readonly List<ISpecialEffect> myEffects = [];
    private readonly List<SimpleEffectContainer> simpleEffects = [];
    private bool isActive;
    protected EffectClock clock;

    public GlobalEffectsContainer() { }

    public GlobalEffectsContainer(List<EffectContainer?> effects, GlobalEffectName name, float duration, bool isCanBeCancelled, bool isPassive)
    {
        this.effects = effects;
        this.name = name;
        this.duration = duration;
        this.isCanBeCancelled = isCanBeCancelled;
        this.isPassive = isPassive;
    }

    [System.Text.Json.Serialization.JsonIgnore]
    public Action<ISpecialEffect>? OnEffectStop { get; set; }

    public bool IsActive() => isActive;
    public GlobalEffectName GetGlobalEffectName() => name;
    public virtual EffectVisualType GetEffectVisualType() => EffectVisualType.Global;
    public EffectAnimType GetEffectAnimType() => effectAnimType;
    public SimpleEffectContainer? GetSimpleEffectContainer() => null;
    public bool CanBeCancelled() => isCanBeCancelled;

    /// <summary>Returns the members' contributions for this frame.</summary>
    public List<SimpleEffectContainer> GetAllEffects()
    {
        simpleEffects.Clear();
        foreach (var member in myEffects) if (member.GetSimpleEffectContainer() is { } contribution) simpleEffects.Add(contribution);
        return simpleEffects;
    }

    /// <summary>Returns an unstarted copy that shares the members' settings.</summary>
    public GlobalEffectsContainer GetCopy() => GlobalEffectsFactory.GetGlobalEffect(this);

    public virtual void Begin(Unit unit, bool isPartOfGlobal)
    {
        isActive = true;
        clock.Start(Clock.now);
        GlobalTime.onLateUpdate += Tick;
        myEffects.Clear();
        foreach (var slot in effects)
        {
            if (slot?.effectFactory?.GetEffect() is not { } member) continue;
            myEffects.Add(member);
            member.Begin(unit, isPartOfGlobal: true);
        }
    }

    public virtual void Tick()
    {
        if (!isActive) return;
        foreach (var member in myEffects) member.Tick();
        if (!isPassive && clock.HasReached(Clock.now, duration)) Stop();
    }

    public virtual void Stop()
    {
        foreach (var member in myEffects) member.Stop();
        GlobalTime.onLateUpdate -= Tick;
        isActive = false;
        OnEffectStop?.Invoke(this);
    }
}

public static class GlobalEffectsFactory
{
    /// <summary>A new effect of the kind that its name calls for, whatever the template's own class.</summary>
    public static GlobalEffectsContainer GetGlobalEffect(GlobalEffectsContainer template) => template.name switch
    {
        GlobalEffectName.Parasite => new ParasiteEffect(template.effects, template.name, template.duration, template.isCanBeCancelled, template.isPassive),
        GlobalEffectName.Smoke => new SmokeEffect(template.effects, template.name, template.duration, template.isCanBeCancelled, template.isPassive),
        _ => new GlobalEffectsContainer(template.effects, template.name, template.duration, template.isCanBeCancelled, template.isPassive),
    };
}
