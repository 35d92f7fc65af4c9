/// <summary>How a shooter runs to a place from which it can shoot.</summary>
/// <param name="Distance">How far beside the hero it wants to stand, in units.</param>
/// <param name="MaxTime">Seconds of one run.</param>
/// <param name="MinTime">Seconds before it stops because the hero is in reach.</param>
public sealed record ChaseRules(Func<UnitEnemy, float> Distance, float MaxTime = 2, float MinTime = 0)
{
    /// <summary>Stuck, it tries another way; otherwise it stops and thinks again.</summary>
    public bool TriesBehind { get; init; } = true;

    /// <summary>Seconds that the other way may take longer.</summary>
    public float DetourTime { get; init; }

    /// <summary>Arriving ends the run.</summary>
    public bool EndsThere { get; init; } = true;
}

/// <summary>Runs to a place beside the hero from which it can shoot.</summary>
public abstract class CultistChase(UnitEnemy enemy, ChaseRules rules) : ChaseState(enemy)
{
    private float chaseTime;

    protected override void SetOut()
    {
        chaseTime = 0;
        var goal = enemy.GetClosestShootingPoint(rules.Distance(enemy));
        pursuit.GoTo(goal);
        if (goal != enemy.Center && pursuit.RemainingDistance == 0) pursuit.GoTo(PlayerCenter);      // no way leads there
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            chaseTime += Clock.Delta;
            if (chaseTime > rules.MaxTime || IsDone()) Halt();
            else if (!pursuit.IsStuck) return;
            else if (rules.TriesBehind)
            {
                pursuit.GoBehind();
                chaseTime = -rules.DetourTime;
                return;
            }
            else Halt();
        }
        ChangeStateIfPossible();
    }

    private bool IsDone() => !enemy.IsPlayerSeen() || rules.EndsThere && pursuit.RemainingDistance < RemainingPathTreshold || enemy.IsPlayerInMeleeRange() ||
        chaseTime > rules.MinTime && enemy.IsPlayerInShootArea();
}

public sealed class CultistGunnerChase(UnitEnemy enemy) : CultistChase(enemy, new(e => e.rangedParameters.minShootRange))
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea() && !enemy.IsPlayerInMeleeRange();
}

/// <param name="checkPlayerPosition">Off, it always wants to move: a new place after each shot.</param>
public sealed class CultistRifleChase(UnitEnemy enemy, bool checkPlayerPosition)
    : CultistChase(enemy, new(e => e.rangedParameters.minShootRange, MinTime: 0.75f) { TriesBehind = false })
{
    public override bool isCanTransition => !checkPlayerPosition || enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();
}

public sealed class CultistFlamethrowerChase(UnitEnemy enemy)
    : CultistChase(enemy, new(e => e.rangedParameters.AtkRange * 0.85f) { DetourTime = 3, EndsThere = false })
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();
}
