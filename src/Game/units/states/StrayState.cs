/// <summary>Roams from one random place of the room to the next while the hero is not seen.</summary>
public abstract class StrayState(UnitEnemy enemy) : EnemyState(enemy)
{
    private const float RemainingPathTreshold = 0.15f, SpeedMesTreshold = 0.3f;   // units

    private readonly SpeedMeasurer speedMeasurer = new();

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        enemy.anim.SetFlag("Move", true);
        PickDestination();
    }

    public override void Update()
    {
        enemy.FlipToMovement();
        float left = enemy.agent!.remainingDistance;
        if (enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (left < RemainingPathTreshold || left > SpeedMesTreshold && speedMeasurer.IsStopped(enemy.Center)) PickDestination();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Move", false);
        enemy.agent!.Stop();
        Silence();
    }

    private void PickDestination()
    {
        if (ZoneManager.Instance?.actualRoom is not { } room) return;
        enemy.agent!.SetDestination(room.GetRandomPoint(enemy.Feet, Direction4.None, minDistance: 1));
        speedMeasurer.Reset();
        speedMeasurer.Pause();
    }
}
