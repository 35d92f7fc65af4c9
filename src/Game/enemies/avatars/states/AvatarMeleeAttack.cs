/// <summary>One blow at a hero within reach; no chance is asked.</summary>
public sealed class AvatarMeleeAttack(UnitEnemy enemy) : CommonMeleeAttack(enemy, chance: 100, "Melee");
