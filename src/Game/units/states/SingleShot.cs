/// <summary>Shoots once as it begins, and then stays for one over its attack speed in seconds; there is no clip for it.</summary>
/// <param name="shootingChance">Percents.</param>
public abstract class SingleShot(UnitEnemy enemy, int shootingChance) : EnemyState(enemy)
{
    private float endTime;                                          // on the game's clock

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && RandomHelper.Dice(shootingChance);

    public override void Start()
    {
        Show(true);
        enemy.FlipToAttackDirection();
        enemy.Shoot(enemy.GetShootPosition());
        endTime = Clock.now + 1 / enemy.rangedParameters.AtkSpeed;
    }

    public override void Update()
    {
        if (Clock.now >= endTime) ChangeStateIfPossible();
    }

    public override void Finish() => Show(false);

    private void Show(bool isShooting)
    {
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Move", isShooting);
    }
}
