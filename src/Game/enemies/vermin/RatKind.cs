/// <summary>Runs at the hero and bites, and can come out of a hole.</summary>
public abstract class RatKind : BrawlerKind, IRat
{
    private RatSpawn spawn = null!;

    /// <summary>It plays its spawn clip wherever it is created.</summary>
    protected virtual bool StartsInSpawn => false;

    public void InitRat() => ChangeState(spawn);

    protected override UnitState FirstState(UnitState idle, UnitState chase, UnitState attack)
    {
        spawn = new(this);
        Link(spawn, idle, attack, chase);
        return StartsInSpawn ? spawn : idle;
    }
}

/// <summary>Comes out of its hole. Entered directly, never by a link.</summary>
public sealed class RatSpawn(UnitEnemy enemy) : FlagState(enemy, "Spawn", null, "OnSpawnEnd");
