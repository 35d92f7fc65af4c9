/// <summary>The effects of blasts and traps.</summary>
internal static class BlastEffects
{
    public static EffectContainer Hit(DamageType type, float value) => Of(new() { effectType = SpecialEffectType.Damage, damageType = type, value = value });

    /// <summary>Creates a damage effect that repeats every second and is seen until it ends.</summary>
    public static EffectContainer Lasting(DamageType type, float value, int seconds) => Of(new()
    {
        effectType = SpecialEffectType.Damage, damageType = type, value = value, duration = seconds, isPeriodic = true,
        effectAnimType = EffectAnimType.InitAndLoop,
    });

    /// <summary>Whoever has stars above his head does nothing.</summary>
    public static EffectContainer Stun(int seconds) => Of(new() { effectType = SpecialEffectType.Stun, value = 100, duration = seconds });

    /// <param name="percent">The loss of speed.</param>
    public static EffectContainer Slow(float percent, int seconds) =>
        Of(new() { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.MovementSpeedCoefficient, value = -percent / 100, duration = seconds });

    /// <param name="percent">By how much it lowers the resists of foes.</param>
    public static EffectContainer Freeze(int percent, int seconds) =>
        Of(new() { effectType = SpecialEffectType.Freeze, percent = percent, duration = seconds });

    public static EffectContainer Push(float force) => Of(new() { effectType = SpecialEffectType.Push, value = force });

    private static EffectContainer Of(EffectFactory factory) => new() { activationType = EffectActivationType.OnHit, effectFactory = factory };
}
