/// <summary>Takes off, flies at the hero, bites in passing and veers off. It steers from its first frame, at first on the ground.</summary>
public sealed class TwistedMountFlight(TwistedMount mount) : EnemyState(mount)
{
    public enum DestinationType { None = 0, ToPlayer = 1, FromPlayer = 2, Random = 3 }

    private const float AimDelay = .5f, AimJitter = .1f, VeerTime = .5f, DetourTime = 3;       // seconds

    private Pursuit course = new(mount);

    private DestinationType destType;
    private float lastDestCalcTime, timeFromLastAttack, timeFromSetRandomDest;
    private bool isCanAttack;

    public override IEnumerable<(string, string[])> Waits => [("Takeoff", ["TakeoffAnimEnd"]), ("Fly", [])];

    public override bool isCanTransition => enemy.IsPlayerSeen() && RandomHelper.Dice(mount.flyChance);

    public override void Start()
    {
        course = new(enemy);
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Takeoff", true);
        timeFromLastAttack = 0;
        isCanAttack = true;
        AimAtPlayer();                                              // or it would begin with the end of its last flight
        Speak(mount.flySound);
    }

    /// <summary>The later steps run even when an earlier one has handed over to the landing.</summary>
    public override void Update()
    {
        if (!Steer()) return;
        enemy.FlipToMovement();
        BiteInPassing();
        if (course.HasArrived) Arrive();
    }

    public override void Finish()
    {
        course.Stop();
        enemy.agent?.ResetSpeedOverride();
        enemy.SetPathAgentMap(PathMapType.All);
        mount.Alight();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "TakeoffAnimEnd") return;
        enemy.anim.SetFlag("Takeoff", false);
        enemy.anim.SetFlag("Fly", true);
        enemy.agent?.OverrideSpeed(mount.flySpeed);
        enemy.SetPathAgentMap(PathMapType.Lower);
        enemy.obstacleCollider.enabled = false;
        AimAtPlayer();
    }

    /// <summary>False when it was stuck and has just turned away.</summary>
    private bool Steer()
    {
        switch (destType)
        {
            case DestinationType.FromPlayer:
                if ((timeFromSetRandomDest += Clock.delta) < VeerTime) return true;
                destType = DestinationType.ToPlayer;
                ChangeStateIfPossible();
                return true;
            case DestinationType.ToPlayer:
                if (!enemy.IsPlayerSeen()) ChangeStateIfPossible();
                if (Clock.now > lastDestCalcTime + AimDelay)
                {
                    AimAtPlayer();
                    lastDestCalcTime = Clock.now + RandomHelper.Float(0, AimJitter);
                }
                if (!course.IsStuck()) return true;
                TakeDetour();
                return false;
            default:
                if ((timeFromSetRandomDest += Clock.delta) >= DetourTime) destType = DestinationType.ToPlayer;
                return true;
        }
    }

    private void BiteInPassing()
    {
        timeFromLastAttack += Clock.delta;
        isCanAttack |= timeFromLastAttack >= enemy.meleeParams.AtkSpeed;
        if (!isCanAttack || !IsPlayerInReach) return;
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        isCanAttack = false;
        timeFromLastAttack = 0;
    }

    private void Arrive()
    {
        if (destType == DestinationType.ToPlayer)
        {
            Head(DestinationType.FromPlayer, PlayerCenter, Direction4.None, GoalKind.Escape);
            return;
        }
        if (destType == DestinationType.FromPlayer) ChangeStateIfPossible();
        if (enemy.IsPlayerSeen()) AimAtPlayer(); else TakeDetour();
    }

    private void AimAtPlayer()
    {
        course.FollowPlayer();
        destType = DestinationType.ToPlayer;
    }

    private void TakeDetour() => Head(DestinationType.Random, enemy.Center, enemy.spriteRenderer.flipX ? Direction4.Right : Direction4.Left, GoalKind.Random);

    /// <summary>Sets out for a random place of the room.</summary>
    private void Head(DestinationType type, Vector2 awayFrom, Direction4 side, GoalKind kind)
    {
        if (ZoneManager.Instance?.actualRoom is { } room) course.GoTo(room.GetRandomPoint(awayFrom, side, minDistance: 1), kind);
        timeFromSetRandomDest = 0;
        destType = type;
    }
}
