/// <summary>Runs at the hero and attacks; now and then it stops to rage. A kind may bring its own attack, rage, death and entrance.</summary>
public abstract class BrawlerKind : UnitEnemy
{
    protected virtual UnitState NewAttack() => new CommonMeleeAttack(this, chance: 100, flag: "Melee");

    protected virtual UnitState NewRage() => new CommonMeleeSpecialAnimation(this);

    protected virtual UnitState NewDeath() => new CommonDeath(this);

    /// <summary>The state it begins in. One of its own is linked here to the others.</summary>
    protected virtual UnitState FirstState(UnitState idle, UnitState chase, UnitState attack) => idle;

    protected sealed override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chasePlayer = new CommonMeleeChase(this);
        var meleeAttack = NewAttack();
        var specialAnimation = NewRage();
        var hit = new CommonHit(this);
        Link(idle, idle, chasePlayer, meleeAttack);
        Link(chasePlayer, meleeAttack, specialAnimation, chasePlayer, idle);
        Link(meleeAttack, specialAnimation, meleeAttack, chasePlayer, idle);
        Link(specialAnimation, meleeAttack, idle, chasePlayer);
        Link(hit, chasePlayer, meleeAttack, specialAnimation);
        Begin(FirstState(idle, chasePlayer, meleeAttack), NewDeath(), calm: idle, hit, specialAnimation);
    }
}
