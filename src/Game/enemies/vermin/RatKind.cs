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
        var chasePlayer = new CommonMeleeChase(this);
        var meleeAttack = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(spawn, idle, meleeAttack, chasePlayer);
        Link(idle, idle, chasePlayer, meleeAttack);
        Link(chasePlayer, meleeAttack, specialAnimation, chasePlayer, idle);
        Link(meleeAttack, specialAnimation, meleeAttack, chasePlayer, idle);
        Link(specialAnimation, meleeAttack, idle, chasePlayer);
        Link(hit, chasePlayer, meleeAttack, specialAnimation);
        Begin(StartsInSpawn ? spawn : idle, death: new CommonDeath(this), calm: idle, hit, specialAnimation);
    }
}

/// <summary>Comes out of its hole. Entered directly, never by a link.</summary>
public sealed class RatSpawn(UnitEnemy enemy) : FlagState(enemy, "Spawn", null, "OnSpawnEnd");
