/// <summary>A burst: one shot at once, then one at each end of the clip, for two seconds while the hero stays in reach.</summary>
public sealed class CultistRangedAttack(UnitEnemy enemy, SceneObject[] shootPositions) : FlagState(enemy, "RangedAttack", null, "OnRangedAttackEnd")
{
    private const float BurstTime = 2;                              // seconds
    private const string LastShot = "LastShot";                     // its clip announces no further one

    private Vector2 barrelEndPos;
    private float startTime, shotTime;

    /// <summary>False from entry to exit, so a burst never follows itself.</summary>
    private bool isCanAttack = true;

    public override IEnumerable<(string, string[])> Waits => [.. base.Waits, (LastShot, ["OnRangedAttackEnd"])];

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea() && isCanAttack;

    protected override float Speed => enemy.rangedParameters.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        isCanAttack = false;
        startTime = shotTime = Clock.now;
        barrelEndPos = enemy.Aim(shootPositions).Barrel;
        enemy.Shoot(barrelEndPos);
    }

    public override void Finish()
    {
        base.Finish();
        isCanAttack = true;
    }

    protected override void Play(bool isOn)
    {
        base.Play(isOn);
        if (!isOn) enemy.anim.SetFlag(LastShot, false);
    }

    protected override bool EndsNow()
    {
        if (Clock.now > startTime + BurstTime || !enemy.IsPlayerInShootArea()) return true;
        enemy.Shoot(barrelEndPos);
        float nextShot = Clock.now + (Clock.now - shotTime);
        enemy.anim.SetFlag(LastShot, nextShot > startTime + BurstTime);
        shotTime = Clock.now;
        return false;
    }
}
