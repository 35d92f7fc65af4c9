/// <summary>Runs at the hero and bites, and can come out of a hole.</summary>
public abstract class RatKind : UnitEnemy, IRat
{
    private RatSpawn spawn = null!;

    /// <summary>It plays its spawn clip wherever it is created.</summary>
    protected virtual bool StartsInSpawn => false;

    public void InitRat() => ChangeState(spawn);

    protected override void InitStates()
    {
        spawn = new(this);
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonMeleeChase(this);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rage = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(spawn, idle, melee, chase);
        Link(idle, idle, chase, melee);
        Link(chase, melee, rage, chase, idle);
        Link(melee, rage, melee, chase, idle);
        Link(rage, melee, idle, chase);
        Link(hit, chase, melee, rage);
        Begin(StartsInSpawn ? spawn : idle, death: new CommonDeath(this), calm: idle, hit, rage);
    }
}

/// <summary>Comes out of its hole. Entered directly, never by a link.</summary>
public sealed class RatSpawn(UnitEnemy enemy) : FlagState(enemy, "Spawn", null, "OnSpawnEnd");
