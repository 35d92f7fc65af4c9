/// <summary>The one way in which strikes, shots and blasts reach a unit.</summary>
public static class Blow
{
    /// <summary>Applies the damages, then the effects.</summary>
    /// <param name="isByRace">When set, a damage skips enemies whose race it doesn't name.</param>
    /// <param name="aim">The direction and force share of a push among the effects; by default it goes away from the point hit.</param>
    public static void Deliver(Unit unit, IReadOnlyList<Damage> damages, Vector2 damageAt, IReadOnlyList<EffectContainer?> effects, Vector2 effectsAt,
        int divider = 1, bool isByRace = false, (Vector2 Way, float Share)? aim = null)
    {
        for (int i = 0; i < damages.Count; i++)
            if (!isByRace || Concerns(damages[i], unit)) unit.SetDamage(damages[i], damageAt);
        for (int i = 0; i < effects.Count; i++)
        {
            if (effects[i]?.effectFactory is not { } factory) continue;
            var effect = factory.GetEffect(divider);
            if (effect is Push push && aim is { } given)
            {
                push.vector = given.Way;
                push.useVector = true;
                push.distanceCoef = given.Share;
            }
            unit.SetEffect(effect, effectsAt);
        }
    }

    /// <summary>A damage must name every race of the enemy it meets.</summary>
    public static bool Concerns(Damage damage, Unit unit) =>
        unit is not UnitEnemy enemy || damage.race == EnemyRace.AnyRace || (damage.race | enemy.monsterRace) == damage.race;

    /// <summary>The fresh damages of one strike, shot or pellet.</summary>
    /// <param name="race">The attacker's race for enemies; otherwise the entries keep their own.</param>
    public static List<Damage> Build(List<Damage> entries, float bonus, DamageMethod method, int pellets = 1, EnemyRace? race = null) =>
        entries.ConvertAll(entry =>
    {
        var damage = entry.Clone();
        damage.value = MathF.Max(0, (entry.value + bonus) / pellets);
        damage.method = method;
        damage.race = race ?? entry.race;
        return damage;
    });

    /// <summary>The unit that a collider belongs to. All of the hero counts as the hero; others are hit on their own object only.</summary>
    public static Unit? UnitOf(Collider collider) =>
        collider.Object.Get<Unit>() ?? (PlayerManager.instancePlayer is { } hero && collider.Object.IsBelow(hero.Object) ? hero : null);
}
