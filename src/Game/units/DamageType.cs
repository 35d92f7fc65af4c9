public enum DamageType { Physical = 0, Acid = 1, Fire = 2, Poison = 3, Mental = 4, Electrical = 5, Ice = 6 }
