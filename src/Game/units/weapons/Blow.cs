/// <summary>The one way in which strikes, shots and blasts reach a unit.</summary>
public static class Blow
{
    /// <summary>Its damages, then its effects.</summary>
    public static void Deliver(Unit unit, List<Damage> damages, Vector2 damageAt, List<EffectContainer?> effects, Vector2 effectsAt, int divider = 1)
    {
        foreach (var damage in damages) unit.SetDamage(damage, damageAt);
        foreach (var slot in effects) if (slot?.effectFactory is { } factory) unit.SetEffect(factory.GetEffect(divider), effectsAt);
    }

    /// <summary>A damage must name every race of the enemy it meets.</summary>
    public static bool Concerns(Damage damage, Unit unit) =>
        unit is not UnitEnemy enemy || damage.race == EnemyRace.AnyRace || (damage.race | enemy.monsterRace) == damage.race;

    /// <summary>The fresh damages of one strike, shot or pellet.</summary>
    /// <param name="race">The attacker's, for enemies; the entries keep their own otherwise.</param>
    public static List<Damage> Build(List<Damage> entries, float bonus, DamageMethod method, int pellets = 1, EnemyRace? race = null) => entries.ConvertAll(entry =>
    {
        var damage = entry.Clone();
        damage.value = MathF.Max(0, (entry.value + bonus) / pellets);
        damage.method = method;
        damage.race = race ?? entry.race;
        return damage;
    });
}
