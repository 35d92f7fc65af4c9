/// <summary>Shared rules of explosions: which units they reach, and how the hero's damage falls with distance.</summary>
internal static class Blast
{
    /// <summary>The layers that explosions reach.</summary>
    public static readonly LayerMask Reached = LayerMask.Of(Layers.Player, Layers.Enemy, Layers.Item);

    /// <summary>Returns each living unit within a radius once, however many colliders it has.</summary>
    /// <param name="found">The buffer for the overlap query.</param>
    public static List<Unit> UnitsWithin(Vector2 center, float radius, LayerMask mask, Span<Collider> found, SceneObject? except = null)
    {
        var units = new List<Unit>();
        int count = Physics.OverlapCircle(center, radius, found, mask);
        foreach (var collider in found[..count])
            if (Blow.UnitOf(collider) is { } unit && unit.Object != except && !units.Contains(unit)) units.Add(unit);
        return units;
    }

    /// <summary>Returns the hero's share of a damage: all of it at the centre, and at least 1 at any distance.</summary>
    public static Damage ForHero(Damage damage, UnitPlayer hero, Vector2 center, float radius)
    {
        var share = damage.Clone();
        share.value = MathF.Max(1, damage.value * Math.Clamp(1 - Vector2.Distance(center, hero.Feet) / radius, 0, 1));
        return share;
    }
}
