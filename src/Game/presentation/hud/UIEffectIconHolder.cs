/// <summary>The sprites of all effects that have an icon.</summary>
public sealed class UIEffectIconHolder
{
    /// <summary>Pixels across an icon.</summary>
    public const int Size = 17;

    public string acidEffectIcon = "Effects/Acid", fireEffectIcon = "Effects/Fire", poisonEffectIcon = "Effects/Poison";
    public string mentalEffectIcon = "Effects/Mental", electricalEffectIcon = "Effects/Electrical", iceEffectIcon = "Effects/Ice";
    public string debuffEffectIcon = "Effects/Debuff", bleedingIcon = "Effects/Bleeding", stunIcon = "Effects/Stun", freezeEffectIcon = "Effects/Freeze";
    public string healEffectIcon = "Effects/Heal", improvementEffectIcon = "Effects/Improvement";
    public string invulnerabilityEffectIcon = "Effects/Invulnerability", invisibilityEffectIcon = "Effects/Invisibility";

    public string CthulhuCurseEffectIcon = "Effects/CthulhuCurse", DagonCurseEffectIcon = "Effects/DagonCurse";
    public string NyarlathotepCurseEffectIcon = "Effects/NyarlathotepCurse", ShubNiggurathCurseEffectIcon = "Effects/ShubNiggurathCurse";
    public string AzathothCurseEffectIcon = "Effects/AzathothCurse";
    public string OldOnesBlessingEffectIcon = "Effects/OldOnesBlessing", AnotherGodsBlessingEffectIcon = "Effects/AnotherGodsBlessing";
    public string BrokenLegEffectIcon = "Effects/BrokenLeg", BrokenArmEffectIcon = "Effects/BrokenArm", InnerBleedingEffectIcon = "Effects/InnerBleeding";
    public string ParasiteEffectIcon = "Effects/Parasite", MadnessEffectIcon = "Effects/Madness", SmokeEffectIcon = "Effects/Smoke";

    /// <summary>Returns a new table; kinds without an icon are not in it.</summary>
    public Dictionary<EffectVisualType, string> ByVisualType() => new()
    {
        [EffectVisualType.Acid] = acidEffectIcon,
        [EffectVisualType.Fire] = fireEffectIcon,
        [EffectVisualType.Poison] = poisonEffectIcon,
        [EffectVisualType.Mental] = mentalEffectIcon,
        [EffectVisualType.Electrical] = electricalEffectIcon,
        [EffectVisualType.Ice] = iceEffectIcon,
        [EffectVisualType.Debuff] = debuffEffectIcon,
        [EffectVisualType.Bleeding] = bleedingIcon,
        [EffectVisualType.Heal] = healEffectIcon,
        [EffectVisualType.Improvement] = improvementEffectIcon,
        [EffectVisualType.Invulnerability] = invulnerabilityEffectIcon,
        [EffectVisualType.Invisibility] = invisibilityEffectIcon,
        [EffectVisualType.Stun] = stunIcon,
        [EffectVisualType.Freeze] = freezeEffectIcon,
    };

    /// <summary>Returns a new table; Common is not in it.</summary>
    public Dictionary<GlobalEffectName, string> ByGlobalName() => new()
    {
        [GlobalEffectName.CthulhuCurse] = CthulhuCurseEffectIcon,
        [GlobalEffectName.DagonCurse] = DagonCurseEffectIcon,
        [GlobalEffectName.NyarlathotepCurse] = NyarlathotepCurseEffectIcon,
        [GlobalEffectName.ShubNiggurathCurse] = ShubNiggurathCurseEffectIcon,
        [GlobalEffectName.AzathothCurse] = AzathothCurseEffectIcon,
        [GlobalEffectName.OldOnesBlessing] = OldOnesBlessingEffectIcon,
        [GlobalEffectName.AnotherGodsBlessing] = AnotherGodsBlessingEffectIcon,
        [GlobalEffectName.BrokenLeg] = BrokenLegEffectIcon,
        [GlobalEffectName.BrokenArm] = BrokenArmEffectIcon,
        [GlobalEffectName.InnerBleeding] = InnerBleedingEffectIcon,
        [GlobalEffectName.Parasite] = ParasiteEffectIcon,
        [GlobalEffectName.Madness] = MadnessEffectIcon,
        [GlobalEffectName.Smoke] = SmokeEffectIcon,
    };
}
