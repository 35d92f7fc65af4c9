public enum SpecialEffectType
{
    None = 0, Damage = 1, ModifyStat = 2, Invisibility = 3, Invulnerability = 4, SafeRoomTeleport = 5, Resurrection = 6, Stun = 7, Push = 8, Bleeding = 9,
    Freeze = 10, OpenMap = 11,
}

/// <summary>When the effect of an item's slot fires.</summary>
public enum EffectActivationType { Passive = 0, OnPickUp = 1, OnUse = 2, OnHit = 3 }

/// <summary>Added once to a stat's base value, or to its modifier for this frame only.</summary>
public enum SpecialEffectActivationType { Instant = 0, Passive = 1 }

public enum EffectAnimType { InitOnly = 0, InitAndLoop = 1, LoopOnly = 2 }

public enum GlobalEffectName
{
    Common = 0, CthulhuCurse = 1, DagonCurse = 2, NyarlathotepCurse = 3, ShubNiggurathCurse = 4, AzathothCurse = 5, OldOnesBlessing = 6, AnotherGodsBlessing = 7,
    BrokenLeg = 8, BrokenArm = 9, InnerBleeding = 10, Parasite = 11, Madness = 12, Smoke = 13,
}

/// <summary>How an effect shows: its animation, sound, tint, notice and icon, and what it stacks with. An effect has exactly one.</summary>
[Flags]
public enum EffectVisualType
{
    None = 1, Acid = 2, Fire = 4, Poison = 8, Mental = 16, Electrical = 32, Ice = 64, Bleeding = 128, Debuff = 256, Stun = 512, Freeze = 1024,
    Heal = 2048, Improvement = 4096, Invulnerability = 8192, Invisibility = 16384, Teleport = 32768, OpenMap = 65536, Global = 131072, Push = 262144,
}

/// <summary>What a unit ignores; values as in <see cref="EffectVisualType"/>.</summary>
[Flags]
public enum EffectImmunity
{
    None = 1, Acid = 2, Fire = 4, Poison = 8, Mental = 16, Electrical = 32, Ice = 64, Bleeding = 128, Debuff = 256, Stun = 512, Freeze = 1024,
}

public static class DamageToEffectHelper
{
    /// <summary>The visual kind of a damage type; blows have none.</summary>
    public static EffectVisualType GetEffectType(DamageType type) => type == DamageType.Physical ? EffectVisualType.None : (EffectVisualType)(1 << (int)type);
}
