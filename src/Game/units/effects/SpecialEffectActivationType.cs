/// <summary>Added once to a stat's base value, or to its modifier for this frame only.</summary>
public enum SpecialEffectActivationType { Instant = 0, Passive = 1 }
