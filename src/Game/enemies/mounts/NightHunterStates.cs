/// <summary>Stands still until it is sent away or staggered.</summary>
public sealed class NightHunterDisabled(NightHunter hunter) : EnemyState(hunter)
{
    public override void Start()
    {
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Idle", true);
    }

    public override void Finish() => enemy.anim.SetFlag("Idle", false);
}

/// <summary>A scripted flight in a straight line, past all walls and out of reach.</summary>
/// <param name="sortingTweak">How far in front of others it is drawn on the way.</param>
public abstract class NightHunterFlight(NightHunter hunter, int sortingTweak) : EnemyState(hunter)
{
    protected readonly NightHunter hunter = hunter;
    private readonly GroundShadow shadow = hunter.shadow!.Get<GroundShadow>()!;
    private bool isAloft;

    public bool hasArrived { get; private set; }

    /// <summary>Relative to the hunter's parent.</summary>
    protected abstract Vector2 Goal { get; }

    public override void Start()
    {
        isAloft = false;
        hasArrived = false;
        enemy.anim.speed = 1;
        enemy.agent?.Stop();
        enemy.damageReciever.enabled = false;
        Speak(hunter.flySound);
    }

    public override void Update()
    {
        shadow.opacity = Math.Clamp(Room.Of(enemy.Object)!.roomRect.yMax - enemy.Object.localPosition.Y, 0, 1);     // none on the upper wall
        if (!isAloft || hasArrived) return;
        var way = Goal - enemy.Object.localPosition;
        float step = hunter.flySpeed * Clock.delta;
        if (way.Length() <= step) Arrive();
        else enemy.Object.localPosition += Vector2.Normalize(way) * step;
    }

    public override void Finish()
    {
        enemy.agent?.enabled = true;
        enemy.damageReciever.enabled = true;
        enemy.spriteOrder.Tweak(0);
        shadow.opacity = 1;
        hunter.Alight();
    }

    /// <summary>Puts it at its goal, from wherever it is.</summary>
    public void Arrive()
    {
        if (hasArrived) return;
        if (!isAloft) Rise();
        hasArrived = true;
        enemy.Object.localPosition = Goal;
        OnArrival();
    }

    protected virtual void OnArrival() { }

    protected void Rise()
    {
        isAloft = true;
        enemy.anim.SetFlag("Takeoff", false);
        enemy.anim.SetFlag("Fly", true);
        enemy.agent?.enabled = false;
        enemy.obstacleCollider.enabled = false;
        enemy.spriteOrder.Tweak(sortingTweak);
    }
}

/// <summary>Takes off, flies to its place outside the fight and waits there.</summary>
public sealed class NightHunterFlyAway(NightHunter hunter) : NightHunterFlight(hunter, sortingTweak: 30)
{
    private Action? callback;

    protected override Vector2 Goal => hunter.flyAwayPosition;

    public void SetCallback(Action? callback) => this.callback = callback;

    public override void Start()
    {
        base.Start();
        enemy.anim.SetFlag("Takeoff", true);
        enemy.FlipSprite(hunter.flyAwayFlip);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "TakeoffAnimEnd") Rise();
    }

    protected override void OnArrival()
    {
        enemy.spriteOrder.Tweak(0);
        callback?.Invoke();
    }
}

/// <summary>Flies to the middle of the room and begins to fight.</summary>
public sealed class NightHunterReturnToRoom(NightHunter hunter) : NightHunterFlight(hunter, sortingTweak: 100)
{
    private Vector2 middle;

    protected override Vector2 Goal => middle;

    private bool hasReturned => hasArrived;

    public override void Start()
    {
        base.Start();
        middle = ZoneManager.Instance?.actualRoom?.localCenter ?? enemy.Object.localPosition;
        enemy.FlipSprite(!hunter.flyAwayFlip);
        Rise();
    }

    public override void Update()
    {
        if (hasReturned) ChangeStateIfPossible(); else base.Update();
    }
}
