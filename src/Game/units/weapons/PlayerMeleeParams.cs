/// <summary>One melee weapon of the hero.</summary>
public sealed class PlayerMeleeParams : WeaponParams
{
    /// <summary>
    /// Units. A strike hits around the middle of the two ranges: as deep as the radius to both sides, and half of what lies between the ranges wider.
    /// It goes to four sides only, so it must be wide enough for a foe at the diagonal.
    /// </summary>
    public float minAtkRange, atkRange, hitRadius;

    /// <summary>The energy that each strike costs.</summary>
    public float energyCost;
    public SoundClips meleeSounds = new();

    /// <summary>What is seen of a strike; null for the hero's usual arc.</summary>
    public Template? slashTemplate;

    public float AtkBonus => playerStats?.meleeAtkDamageBonus.Value ?? 0;
    public float AtkSpeed => MathF.Max(MinAttackSpeed, atkSpeed + (playerStats?.meleeAtkSpeedBonus.Value ?? 0));
    public float AtkRange => atkRange + (playerStats?.meleeAtkRangeBonus.Value ?? 0);

    /// <summary>Units from the hero to the middle of what a blow hits.</summary>
    public float Middle => (minAtkRange + MathF.Max(AtkRange, minAtkRange)) / 2;
}
