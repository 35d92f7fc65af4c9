public enum SpecialEffectType
{
    None = 0, Damage = 1, ModifyStat = 2, Invisibility = 3, Invulnerability = 4, SafeRoomTeleport = 5, Resurrection = 6, Stun = 7, Push = 8, Bleeding = 9,
    Freeze = 10, OpenMap = 11,
}
