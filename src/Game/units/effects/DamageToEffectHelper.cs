public static class DamageToEffectHelper
{
    /// <summary>The visual kind of a damage type; blows have none.</summary>
    public static EffectVisualType GetEffectType(DamageType type) => type == DamageType.Physical ? EffectVisualType.None : (EffectVisualType)(1 << (int)type);
}
