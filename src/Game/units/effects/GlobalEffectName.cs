public enum GlobalEffectName
{
    Common = 0,
    CthulhuCurse = 1,
    DagonCurse = 2,
    NyarlathotepCurse = 3,
    ShubNiggurathCurse = 4,
    AzathothCurse = 5,
    OldOnesBlessing = 6,
    AnotherGodsBlessing = 7,
    BrokenLeg = 8, BrokenArm = 9, InnerBleeding = 10, Parasite = 11, Madness = 12, Smoke = 13,
}
