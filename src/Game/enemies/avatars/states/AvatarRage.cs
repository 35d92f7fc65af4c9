/// <summary>Plays the rage clip by chance, also when it does not see the hero. It does no harm meanwhile.</summary>
public sealed class AvatarRage(UnitEnemy enemy) : CommonMeleeSpecialAnimation(enemy);
