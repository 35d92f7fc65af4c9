/// <summary>Shows off, whether the hero is seen or not: a moment without danger.</summary>
public sealed class AvatarRage(UnitEnemy enemy) : CommonMeleeSpecialAnimation(enemy);
