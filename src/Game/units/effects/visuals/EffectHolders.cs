/// <summary>Looks of "Effects" for each visual kind, of which one is drawn each time. Kinds without any show in other ways, or not at all.</summary>
public sealed class AnimationClipHolder
{
    public string[] acidEffects = [], fireEffects = [], posionEffects = [], mentalEffects = [], electricalEffects = [], iceEffects = [];
    public string[] debuffEffects = [], bleedingEffects = [], stunEffects = [];
    public string[] healEffects = [], improvementEffects = [], invulnerableEffects = [], teleportEffects = [];

    public string? Draw(EffectVisualType kind) => Of(kind) is { Length: > 0 } looks ? looks[GameRandom.common.Int(0, looks.Length)] : null;

    private string[] Of(EffectVisualType kind) => kind switch
    {
        EffectVisualType.Acid => acidEffects,
        EffectVisualType.Fire => fireEffects,
        EffectVisualType.Poison => posionEffects,
        EffectVisualType.Mental => mentalEffects,
        EffectVisualType.Electrical => electricalEffects,
        EffectVisualType.Ice => iceEffects,
        EffectVisualType.Debuff => debuffEffects,
        EffectVisualType.Bleeding => bleedingEffects,
        EffectVisualType.Stun => stunEffects,
        EffectVisualType.Heal => healEffects,
        EffectVisualType.Improvement => improvementEffects,
        EffectVisualType.Invulnerability => invulnerableEffects,
        EffectVisualType.Teleport => teleportEffects,
        _ => [],
    };
}

/// <summary>What each visual kind sounds like when it begins.</summary>
public sealed class EffectSoundHolder
{
    public SoundClips acidEffects = "Effects/Acid", fireEffects = "Effects/Fire", poisonEffects = "Effects/Poison", mentalEffects = "Effects/Mental";
    public SoundClips electricalEffects = "Effects/Electrical", iceEffects = "Effects/Ice", freezeEffects = "Effects/Freeze";
    public SoundClips debuffEffects = "Effects/Debuff", bleedingEffects = "Effects/Bleeding", stunEffects = "Effects/Stun";
    public SoundClips healEffects = "Effects/Heal", improvementEffects = "Effects/Improvement", invulnerableEffects = "Effects/Invulnerable";
    public SoundClips invisibilityEffects = "Effects/Invisible", teleportEffects = "Effects/Teleport";

    public SoundClips? Of(EffectVisualType kind) => kind switch
    {
        EffectVisualType.Acid => acidEffects,
        EffectVisualType.Fire => fireEffects,
        EffectVisualType.Poison => poisonEffects,
        EffectVisualType.Mental => mentalEffects,
        EffectVisualType.Electrical => electricalEffects,
        EffectVisualType.Ice => iceEffects,
        EffectVisualType.Freeze => freezeEffects,
        EffectVisualType.Debuff => debuffEffects,
        EffectVisualType.Bleeding => bleedingEffects,
        EffectVisualType.Stun => stunEffects,
        EffectVisualType.Heal => healEffects,
        EffectVisualType.Improvement => improvementEffects,
        EffectVisualType.Invulnerability => invulnerableEffects,
        EffectVisualType.Invisibility => invisibilityEffects,
        EffectVisualType.Teleport => teleportEffects,
        _ => null,
    };
}
