/// <summary>Sinks into the floor, comes up beside the hero and strikes: always from afar, seldom from near.</summary>
public sealed class AvatarSpecialAttack(UnitEnemy enemy) : FlagState(enemy, "Attack2Start", "AttackTrigger", "Phase2End")
{
    private const float Far = 3, Beside = .5f;                      // units
    private const int NearChance = 10;                              // percents

    public override IEnumerable<(string, string[])> Waits => [("Attack2Start", ["Phase1End"]), ("Attack2End", ["Phase2Start", "AttackTrigger", "Phase2End"])];

    public override bool isCanTransition => enemy.IsPlayerSeen() && (RandomHelper.Dice(NearChance) || enemy.GetDistanceToPlayer() > Far) && !isAnimActive;

    protected override float Speed => enemy.meleeParams.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();
    protected override bool AsksAtOnce => true;

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "Phase1End") Surface();
        if (eventName == "Phase2Start") enemy.FlipToAttackDirection();
        base.SetAnimEvent(eventName);
    }

    protected override void Play(bool isOn)
    {
        base.Play(isOn);
        enemy.anim.SetFlag("Attack2End", false);
    }

    protected override void Act() => Bite();

    private void Surface()
    {
        enemy.Object.position = LandingPoint();
        enemy.anim.SetFlag("Attack2Start", false);
        enemy.anim.SetFlag("Attack2End", true);
    }

    /// <summary>On the side of the hero that it comes from, unless the room ends there; never inside a wall or a piece of furniture.</summary>
    private Vector2 LandingPoint()
    {
        if (Player is not { } player || ZoneManager.Instance?.actualRoom is not { } room) return enemy.Center;
        var bounds = room.GetBounds(0);
        Vector2 hero = player.Object.position, down = enemy.Feet - enemy.Center;
        var near = new Vector2(AngleHelper.Vector2Angle(hero - enemy.Center) is >= 90 and < 270 ? Beside : -Beside, 0);
        var landing = hero.X + near.X >= bounds.min.X && hero.X + near.X <= bounds.max.X ? hero + near : hero - near;
        return enemy.agent?.map is { } map && !map.IsFree(landing + down) ? map.NearestReachable(enemy.Feet, landing + down) - down : landing;
    }
}
