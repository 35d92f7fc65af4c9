public enum EnemyRole { Common = 0, MiniBoss = 1, BigBoss = 2, Child = 3, NPC = 4, Trap = 5 }

[Flags]
public enum EnemyType { AnyType = 1, Melee = 2, Ranged = 4, Flying = 8, Mage = 16, Special = 32, Generator = 64, Turret = 128 }

[Flags]
public enum EnemyRace
{
    AnyRace = 1, Cultist = 2, Slime = 4, Construct = 8, Zoog = 16, Zombie = 32, Goog = 64, Skeleton = 128, MagicCreatur = 256, Migo = 512, Beast = 1024,
    Undead = 2048, Alien = 4096, Mutant = 8192, Shoggoth = 16384, Serpent = 32768, Spider = 65536, Ghouls = 131072,
}
