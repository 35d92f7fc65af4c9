/// <summary>Stops as soon as it can shoot.</summary>
public class CultistGunnerChase(UnitEnemy enemy) : ShootingPointChase(enemy)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea() && !enemy.IsPlayerInMeleeRange();
}

/// <summary>Runs some steps even when it could shoot; when stuck, it stops and chooses again.</summary>
/// <param name="checkPlayerPosition">When false, the enemy always moves, taking a new place after each shot.</param>
public class CultistRifleChase(UnitEnemy enemy, bool checkPlayerPosition) : ShootingPointChase(enemy)
{
    protected const float MinRunningTime = 0.75f;                   // seconds

    public override bool isCanTransition => !checkPlayerPosition || enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    protected override bool IsInPlace => IsThere || chaseTime > MinRunningTime && enemy.IsPlayerInShootArea();

    protected override void TakeDetour() => Halt();
}

/// <summary>The run of one whose shot has no clip: the "Kindle" clip announces that a shot may leave.</summary>
/// <param name="distance">How far beside the hero it wants to be, in units.</param>
public abstract class KindlingChase(UnitEnemy enemy, float distance, bool checkPlayerPosition) : CultistRifleChase(enemy, checkPlayerPosition)
{
    /// <summary>Seconds, unless the run is shorter.</summary>
    public const float Warning = .45f;

    public override IEnumerable<(string, string[])> Waits => [.. base.Waits, ("Kindle", [])];

    protected override float Distance => distance;

    public override void Update()
    {
        Kindle(chaseTime > MinRunningTime - Warning || pursuit.ArrivesWithin(Warning));
        base.Update();
    }

    public override void Finish()
    {
        Kindle(false);
        base.Finish();
    }

    protected virtual void Kindle(bool isOn) => enemy.anim.SetFlag("Kindle", isOn);
}
