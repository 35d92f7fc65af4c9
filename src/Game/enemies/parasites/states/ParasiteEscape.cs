/// <summary>Runs off for a while after a leap that failed.</summary>
public sealed class ParasiteEscape(Parasite parasite) : EnemyState(parasite)
{
    private float time;

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => !parasite.clingsToPlayer;

    public override void Start()
    {
        time = 0;
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Move", true);
        if (ZoneManager.Instance?.actualRoom is { } room) enemy.agent!.SetDestination(room.GetRandomPoint(PlayerCenter, Direction4.None, minDistance: 1));
    }

    public override void Update()
    {
        enemy.FlipToMovement();
        MoveLegs();
        time += Clock.delta;
        if (time > parasite.escapeTime) ChangeStateIfPossible();
    }

    public override void Finish() => enemy.anim.SetFlag("Move", false);
}
