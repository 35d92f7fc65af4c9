/// <summary>Lies in the ground until it sees the hero, rises, and from then on chases and strikes. It has several blows and several deaths.</summary>
public abstract class RisingKind : UnitEnemy
{
    public int attackAnimCount = 2, deathAnimCount = 2;

    /// <summary>It may idle straight after a hit. The others idle only where their chase would.</summary>
    protected virtual bool IdlesAfterHit => false;

    /// <summary>The state that every link to a blow leads to.</summary>
    protected virtual UnitState AttackWith(UnitState melee, UnitState dying) => melee;

    protected override void InitStates()
    {
        var hidden = new SkeletonZombieHidden(this, breaksFloor: true);
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonMeleeChase(this);
        var melee = new MeleeAttackMultiAnim(this, attackAnimCount);
        var dying = new CommonDeathMultiAnim(this, deathAnimCount);
        var attack = AttackWith(melee, dying);
        var rage = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(hidden, idle, chase, attack);
        Link(idle, idle, chase, attack);
        Link(chase, attack, rage, chase, idle);
        Link(melee, rage, attack, chase, idle);
        if (attack != melee) Link(attack, rage, attack, chase, idle);
        Link(rage, attack, idle, chase);
        Link(hit, chase, attack, rage);
        if (IdlesAfterHit) Link(hit, idle);
        Begin(hidden, dying, calm: idle, hit, rage);
    }
}
