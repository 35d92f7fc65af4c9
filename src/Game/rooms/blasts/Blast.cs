/// <summary>What all blasts have in common: whom they reach, and that the hero is hurt less the further away he stands.</summary>
internal static class Blast
{
    /// <summary>What blasts reach.</summary>
    public static readonly LayerMask Reached = LayerMask.Of(Layers.Player, Layers.Enemy, Layers.Item);

    /// <summary>Each unit within a radius, once. Neither what it hits with further colliders nor what is not there any more counts.</summary>
    /// <param name="found">Colliders that may be looked at.</param>
    public static List<Unit> UnitsWithin(Vector2 center, float radius, LayerMask mask, Span<Collider> found, SceneObject? except = null)
    {
        var units = new List<Unit>();
        int count = Physics.OverlapCircle(center, radius, found, mask);
        foreach (var collider in found[..count])
            if (Blow.UnitOf(collider) is { } unit && unit.Object != except && !units.Contains(unit)) units.Add(unit);
        return units;
    }

    /// <summary>The hero's own share of a damage: all of it in the middle, but 1 at least, however far away he is.</summary>
    public static Damage ForHero(Damage damage, UnitPlayer hero, Vector2 center, float radius)
    {
        var share = damage.Clone();
        share.value = MathF.Max(1, damage.value * Math.Clamp(1 - Vector2.Distance(center, hero.Feet) / radius, 0, 1));
        return share;
    }
}
