/// <summary>Strikes the hero in front of it.</summary>
/// <param name="chance">The chance in percent that it strikes when it could.</param>
public class CommonMeleeAttack(UnitEnemy enemy, int chance, string flag) : FlagState(enemy, flag, "AttackTrigger", "OnAttackEnd")
{
    private const float ShareOfHeight = .8f;                        // how far a body swings

    private Direction4 side;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInMeleeRange() && !isAnimActive && RandomHelper.Dice(chance);

    protected override float Speed => enemy.meleeParams.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();
    protected override bool AsksAtOnce => true;

    public override void Start()
    {
        base.Start();
        FacePlayer();
    }

    protected override void Act()
    {
        PlayAttackSound();
        if (enemy.IsPlayerInMeleeRange() && enemy.IsPlayerSeen())
        {
            enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
            FacePlayer();
        }
        float swing = ShareOfHeight * enemy.damageReciever.bounds.size.Y;
        Slash.ShowOfFoe(enemy.meleeParams.slashTemplate, enemy.Object, side, enemy.meleeParams.AtkRange, largest: swing);
    }

    private void FacePlayer()
    {
        enemy.FlipToAttackDirection();
        side = AngleHelper.Vector2Direction4(PlayerCenter - enemy.Center);
    }
}
