/// <summary>One clip in which shots of both elements may leave. The clip's events say when, and which.</summary>
/// <param name="chanceToAttack">Percents.</param>
public abstract class MagicCreatureAttack(UnitEnemy enemy, string flag, float chanceToAttack, MagicCreatureAttack.Element ice, MagicCreatureAttack.Element fire)
    : FlagState(enemy, flag, trigger: null, "OnAttackEnd")
{
    public sealed record Element(Template Bullet, RangedDamageContainer Damage);

    private const string FireTrigger = "FireAttackTrigger", IceTrigger = "IceAttackTrigger";

    private readonly Template iceBullet = ice.Bullet, fireBullet = fire.Bullet;
    private readonly RangedDamageContainer iceDamage = ice.Damage, fireDamage = fire.Damage;

    public override IEnumerable<(string, string[])> Waits => base.Waits.Select(wait => (wait.Flag, (string[])[FireTrigger, IceTrigger, .. wait.Events]));

    public override bool isCanTransition => enemy.IsPlayerSeen() && Roll(chanceToAttack);

    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        enemy.agent?.Stop();
        base.Start();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName is FireTrigger or IceTrigger) LoadAndShoot(isFire: eventName == FireTrigger);
        base.SetAnimEvent(eventName);
    }

    protected abstract void Shoot(bool isFire, Direction2 side);

    /// <summary>The element stays loaded until the next shot.</summary>
    private void LoadAndShoot(bool isFire)
    {
        var damage = isFire ? fireDamage : iceDamage;
        enemy.rangedParameters.bulletTemplate = isFire ? fireBullet : iceBullet;
        enemy.rangedParameters.allDamage = damage.allDamage;
        enemy.rangedParameters.specialEffects = damage.specialEffects;
        Shoot(isFire, enemy.FlipToAttackDirection() ? Direction2.Left : Direction2.Right);
    }
}

/// <summary>Aimed shots. It needs a free line of fire.</summary>
public sealed class MagicCreatureAttack1(UnitEnemy enemy, float chance, MagicCreatureShootPos shootPositions,
    MagicCreatureAttack.Element ice, MagicCreatureAttack.Element fire) : MagicCreatureAttack(enemy, "Attack1", chance, ice, fire)
{
    public override bool isCanTransition => base.isCanTransition && enemy.CanHitPlayer();

    protected override void Shoot(bool isFire, Direction2 side)
    {
        AnchorPair hand = isFire ? shootPositions.fireAttack1 : shootPositions.iceAttack1;
        enemy.Shoot(hand.GetPosition(side)!.position);
    }
}

/// <summary>Rings around itself.</summary>
public sealed class MagicCreatureAttack2(UnitEnemy enemy, float chance, MagicCreatureShootPos shootPositions,
    MagicCreatureAttack.Element ice, MagicCreatureAttack.Element fire) : MagicCreatureAttack(enemy, "Attack2", chance, ice, fire)
{
    protected override void Shoot(bool isFire, Direction2 side) => enemy.Shoot(shootPositions.AoeAttackPos.position);
}

/// <summary>Shots that come down on the hero, whatever he stands behind.</summary>
public sealed class MagicCreatureAttack3(UnitEnemy enemy, float chance, MagicCreatureShootPos shootPositions,
    MagicCreatureAttack.Element ice, MagicCreatureAttack.Element fire) : MagicCreatureAttack(enemy, "Attack3", chance, ice, fire)
{
    protected override void Shoot(bool isFire, Direction2 side)
    {
        AnchorPair hand = isFire ? shootPositions.fireAttack2 : shootPositions.iceAttack2;
        enemy.Shoot(hand.GetPosition(side)!.position, side == Direction2.Left ? Direction4.Left : Direction4.Right);
    }
}
