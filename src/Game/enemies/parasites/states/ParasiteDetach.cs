/// <summary>Falls off the hero to the side on which it hung, and dies there.</summary>
public sealed class ParasiteDetach(Parasite faller) : ParasiteFlight(faller, "Detach", "OnDetachEnd")
{
    private const float MinDetachDistance = 1, MaxDetachDistance = 1.5f;      // units

    private Vector2 endPos;

    public override bool isCanTransition => parasite.clingsToPlayer;

    /// <summary>The place is drawn for its feet, so that it never lands in the lower wall.</summary>
    public override void Start()
    {
        parasite.DetachFromPlayer();
        enemy.damageReciever.enabled = enemy.obstacleCollider.enabled = false;
        base.Start();
        var side = parasite.slot?.flippedDir == Direction2.Left ? Direction4.Left : Direction4.Right;
        var feet = ZoneManager.Instance?.actualRoom?.GetRandomPoint(enemy.Feet, side, MinDetachDistance, MaxDetachDistance) ?? enemy.Feet;
        endPos = feet + enemy.Center - enemy.Feet;
        parasite.Lift(1);
    }

    public override void Update() => parasite.Lift(1 - FlyTo(endPos));

    public override void Finish()
    {
        base.Finish();
        parasite.Lift(0);
        enemy.damageReciever.enabled = enemy.obstacleCollider.enabled = true;
    }

    protected override void Arrive() => ChangeStateIfPossible();
}
