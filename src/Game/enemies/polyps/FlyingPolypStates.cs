/// <summary>Hovers or drifts for two seconds, whether or not it sees the hero.</summary>
public sealed class FlyingPolypIdle(FlyingPolyp polyp) : IdleState(polyp)
{
    public override bool isCanTransition => Player is not { isDead: false } || !enemy.IsPlayerInShootArea();

    public override void Update()
    {
        base.Update();
        if (IsWalkOver() || StateTimer()) End();
    }

    /// <summary>It flies, so the middle of its body goes to the place, not its feet.</summary>
    protected override void Walk()
    {
        if (ZoneManager.Instance?.actualRoom is { } room) walk.GoTo(room.GetRandomPoint(enemy.Center, Direction4.None, minDistance: 1), GoalKind.Random);
    }
}

/// <summary>Flies to a place beside the hero, and some way even when it could shoot.</summary>
public sealed class FlyingPolypChase(FlyingPolyp polyp, bool checkPlayerPosition, float preferredRange)
    : KindlingChase(polyp, preferredRange, checkPlayerPosition)
{
    protected override void Call() => polyp.PlayChaseSound();

    /// <summary>Its clip goes on, as it still flies.</summary>
    protected override void Halt()
    {
        pursuit.Stop();
        isMoving = false;
    }
}

/// <param name="shootingChance">Percents.</param>
public sealed class FlyingPolypShoot(FlyingPolyp polyp, int shootingChance) : SingleShot(polyp, shootingChance);
