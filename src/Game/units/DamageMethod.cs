public enum DamageMethod { Unspecified = 0, Melee = 1, Ranged = 2, Magic = 3, MinePlayer = 4 }
