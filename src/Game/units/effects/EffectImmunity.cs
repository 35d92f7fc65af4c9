/// <summary>What a unit ignores; values as in <see cref="EffectVisualType"/>.</summary>
[Flags]
public enum EffectImmunity
{
    None = 1, Acid = 2, Fire = 4, Poison = 8, Mental = 16, Electrical = 32, Ice = 64, Bleeding = 128, Debuff = 256, Stun = 512, Freeze = 1024,
}
