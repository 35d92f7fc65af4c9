/// <summary>What all traps and damage areas agree on: which foes they catch, and how their effects arrive.</summary>
internal static class TrapVictims
{
    public static readonly LayerMask HeroAndFoes = LayerMask.Of(Layers.Player, Layers.Enemy);

    /// <summary>True for the box in which a foe is hit. Only its feet count, so flyers pass over everything.</summary>
    public static bool IsAboveFloor(Collider collider) => collider.Object.Get<UnitEnemy>()?.damageReciever == collider;

    /// <summary>True for a foe that is dead or hasn't seen the hero. Wandering foes would otherwise clear their own room.</summary>
    public static bool IsUnaware(Collider collider) => collider.Object.Get<UnitEnemy>() is { } foe && (foe.isDead || !foe.IsPlayerSeen());

    public static void Hurt(Unit unit, IReadOnlyList<EffectContainer> effects, Vector2 from) => Blow.Deliver(unit, [], from, effects, from);
}
