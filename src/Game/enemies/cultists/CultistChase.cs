/// <summary>Runs to a place beside the hero from which it can shoot.</summary>
public abstract class CultistChase(UnitEnemy enemy) : ChaseState(enemy)
{
    private const float MaxChaseTime = 2;                           // seconds of one run

    private static readonly LayerMask cover = LayerMask.Of(Layers.Item, Layers.Border);
    [SurvivesReset] private static readonly Hit[] firstHit = new Hit[1];

    protected float chaseTime;

    /// <summary>How far beside the hero it wants to stand, in units.</summary>
    protected virtual float Distance => enemy.rangedParameters.minShootRange;

    /// <summary>The run has brought it where it wanted to be.</summary>
    protected virtual bool IsInPlace => IsThere || enemy.IsPlayerInShootArea();

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            chaseTime += Clock.delta;
            if (chaseTime > MaxChaseTime || !enemy.IsPlayerSeen() || IsInPlace) Halt();
            else if (pursuit.IsStuck()) TakeDetour();
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    protected override void SetDestinationToPlayer()
    {
        chaseTime = 0;
        var goal = enemy.GetClosestShootingPoint(Distance);
        if (IsCovered(goal)) goal.X = 2 * PlayerCenter.X - goal.X;  // his other side
        if (IsCovered(goal)) pursuit.FollowPlayer(); else TakePosition(goal);
    }

    /// <summary>Where no way leads to the place, it makes for the hero.</summary>
    protected virtual void TakePosition(Vector2 place) => pursuit.TakePosition(place);

    protected override void TakeDetour()
    {
        base.TakeDetour();
        chaseTime = 0;
    }

    /// <summary>Returns true for a place in or behind cover, to which the enemy would keep returning without ever shooting.</summary>
    private bool IsCovered(Vector2 goal) =>
        enemy.agent is { map: { } map } agent && !map.IsFree(goal + agent.offset)
        || Physics.CircleCast(goal, Bullet.FoeRadius, PlayerCenter - goal, Vector2.Distance(goal, PlayerCenter), firstHit, cover, triggers: false) > 0;
}

/// <summary>Stops as soon as it can shoot.</summary>
public class CultistGunnerChase(UnitEnemy enemy) : CultistChase(enemy)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea() && !enemy.IsPlayerInMeleeRange();
}

/// <summary>Runs some steps even when it could shoot; when stuck, it stops and chooses again.</summary>
/// <param name="checkPlayerPosition">When false, the enemy always moves, taking a new place after each shot.</param>
public class CultistRifleChase(UnitEnemy enemy, bool checkPlayerPosition) : CultistChase(enemy)
{
    protected const float MinRunningTime = 0.75f;                   // seconds

    public override bool isCanTransition => !checkPlayerPosition || enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    protected override bool IsInPlace => IsThere || chaseTime > MinRunningTime && enemy.IsPlayerInShootArea();

    protected override void TakeDetour() => Halt();
}

/// <summary>Comes well within the reach of its flame, and waits there for the rest of the run.</summary>
public sealed class CultistFlamethrowerChase(UnitEnemy enemy) : CultistChase(enemy)
{
    private const float ShareOfReach = 0.85f;

    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    protected override float Distance => enemy.rangedParameters.AtkRange * ShareOfReach;
    protected override bool IsInPlace => enemy.IsPlayerInShootArea() || enemy.IsPlayerInMeleeRange();

    /// <summary>The walk clip ends only where the path ends; otherwise the cultist would slide on with still legs.</summary>
    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnMoveEnd") MoveLegs();
    }

    protected override void TakeDetour()
    {
        base.TakeDetour();
        chaseTime = -Pursuit.DetourTime;
    }
}
