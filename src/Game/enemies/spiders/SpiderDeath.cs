/// <summary>Curls up or, by chance, bursts.</summary>
/// <param name="explosionChance">Percents.</param>
public sealed class SpiderDeath(UnitEnemy enemy, int explosionChance) : CommonDeath(enemy)
{
    public override IEnumerable<(string, string[])> Waits => [.. base.Waits, ("Explosion", ["OnDieEnd"])];

    protected override void Fall()
    {
        if (RandomHelper.Dice(explosionChance)) enemy.anim.SetFlag("Explosion", true);
        else base.Fall();
    }
}
