/// <summary>One melee weapon of the hero.</summary>
public sealed class PlayerMeleeParams : WeaponParams
{
    /// <summary>Units: the blow reaches from the first to the second, and so far to the sides.</summary>
    public float minAtkRange, atkRange, hitRadius;

    /// <summary>For each blow.</summary>
    public float energyCost;
    public SoundClips meleeSounds = new();

    public float AtkBonus => playerStats?.meleeAtkDamageBonus.Value ?? 0;
    public float AtkSpeed => MathF.Max(MinAttackSpeed, atkSpeed + (playerStats?.meleeAtkSpeedBonus.Value ?? 0));
    public float AtkRange => atkRange + (playerStats?.meleeAtkRangeBonus.Value ?? 0);
}
