using Sounds;

/// <summary>Stands, or strolls a few steps, while the hero is not seen.</summary>
public sealed class AvatarIdle(UnitEnemy enemy) : EnemyState(enemy)
{
    private const float RemainingPathTreshold = .1f;                // units
    private const float LongestStroll = 2;                          // seconds
    private const float ShortestWay = 1, LongestWay = 4;            // units
    private const int StrollChance = 31;                            // percents

    private float movementTime;                                     // runs on from one visit to the next

    public override IEnumerable<(string, string[])> Waits => [("Idle", []), ("Move", [])];

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        bool strolls = RandomHelper.Dice(StrollChance);
        if (!strolls) enemy.agent?.Stop();
        else enemy.agent?.BringCenterTo(AngleHelper.GetPos(enemy.Center, RandomHelper.Float(0, 360), RandomHelper.Float(ShortestWay, LongestWay)));
        enemy.anim.SetFlag("Idle", !strolls);
        enemy.anim.SetFlag("Move", strolls);
        Speak(SoundClipType.Idle);
    }

    public override void Update()
    {
        enemy.FlipToMovement();
        MoveLegs();
        movementTime += Clock.delta;
        if (movementTime > LongestStroll)
        {
            movementTime = 0;
            Finish();
            Silence();
        }
        if ((enemy.agent?.remainingDistance ?? 0) < RemainingPathTreshold) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Idle", false);
        enemy.anim.SetFlag("Move", false);
        enemy.agent?.Stop();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnIdleEnd") return;
        enemy.anim.SetFlag("Idle", false);
        enemy.agent?.Stop();
    }
}
