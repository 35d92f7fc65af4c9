/// <summary>In debug mode the number pad puts test effects on the hero.</summary>
public abstract partial class UnitPlayer
{
    private static readonly (Key Key, EffectFactory Effect)[] TestEffects =
    [
        (Key.Pad7, new() { effectType = SpecialEffectType.Freeze, duration = 2 }),
        (Key.Pad1, Lasting(DamageType.Fire, .25f, seconds: 15)),
        (Key.Pad2, Lasting(DamageType.Ice, .25f, seconds: 5)),
        (Key.Pad3, Lasting(DamageType.Physical, 1, seconds: 5)),
        (Key.Pad4, Lasting(DamageType.Acid, .25f, seconds: 5)),
        (Key.Pad5, new() { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.Health, value = 1, duration = 5, isPeriodic = true, isInstant = true }),
        (Key.Pad6, new() { effectType = SpecialEffectType.Invisibility, duration = 5 }),
        (Key.Pad9, new() { effectType = SpecialEffectType.SafeRoomTeleport }),
        (Key.Pad8, new() { effectType = SpecialEffectType.Stun, duration = 5, value = 50 }),
    ];

    public void DebugEffects()
    {
        if (!Config.debug.debug || Talvex.isOpen) return;
        foreach (var (key, effect) in TestEffects) if (Devices.WasPressed(key)) SetEffect(effect.GetEffect(), Center);
    }

    private static EffectFactory Lasting(DamageType type, float value, int seconds) => BlastEffects.Lasting(type, value, seconds).effectFactory!;
}
