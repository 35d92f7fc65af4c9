/// <summary>One effect slot of an item, weapon, trap, blast, altar or event.</summary>
public sealed class EffectContainer
{
    /// <summary>When the slot fires.</summary>
    public EffectActivationType activationType;

    /// <summary>A label for designers; the factory's own kind decides what is built.</summary>
    [Established] public PassiveEffectType passiveEffectType;

    /// <summary>Builds the effect of a passive slot.</summary>
    public PassiveEffectFactory? passiveEffectFactory;

    /// <summary>A label for designers; the factory's own kind decides what is built.</summary>
    [Established] public SpecialEffectType type;

    /// <summary>Builds the effect of every other slot.</summary>
    public EffectFactory? effectFactory;
}
