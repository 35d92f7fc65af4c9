/// <summary>How an effect shows: its animation, sound, tint, message and icon, and what it stacks with. An effect has exactly one.</summary>
[Flags]
public enum EffectVisualType
{
    None = 1, Acid = 2, Fire = 4, Poison = 8, Mental = 16, Electrical = 32, Ice = 64, Bleeding = 128, Debuff = 256, Stun = 512, Freeze = 1024,
    Heal = 2048, Improvement = 4096, Invulnerability = 8192, Invisibility = 16384, Teleport = 32768, OpenMap = 65536, Global = 131072, Push = 262144,
}
