/// <summary>The parameters of a roll, supplied by the hero.</summary>
public interface IFlipProps
{
    /// <summary>The longest roll, in units.</summary>
    float DistanceFlip { get; }

    /// <summary>Units a second.</summary>
    float SpeedFleep { get; }

    /// <summary>Seconds that the clip takes at least.</summary>
    float minTimeFlip { get; }
}

/// <summary>The roll. It passes over low obstacles, stops at tall ones, and keeps the hero invulnerable until shortly before its end.</summary>
public sealed class SpellFlipPlayer : SpellState
{
    private new const float EnergyCost = 7;
    private const float LongestClip = 5;                            // seconds
    private const float Above = .05f;                               // units by which he is sorted before a low thing
    private const float Reach = .45f;                               // units around his feet in which a low thing could hide him

    private static readonly LayerMask mask = LayerMask.Of(Layers.LowObject, Layers.Chest, Layers.Item, Layers.Border, Layers.Wall);
    private static readonly LayerMask low = LayerMask.Of(Layers.LowObject, Layers.Chest);

    private readonly IFlipProps flipProps;
    private readonly FlipPlayerShadow shadow;
    private readonly Collider[] found = new Collider[4];
    private Vector2 finishPoint;
    private Direction4 flipDirection;

    /// <summary>True when the roll is so short that only the end of the clip ends it.</summary>
    private bool isWaitAnim;

    public SpellFlipPlayer(UnitPlayer player, IFlipProps flipProps, FlipPlayerShadow shadow) : base(player, EnergyCost)
    {
        this.flipProps = flipProps;
        this.shadow = shadow;
        player.OnContactBegin += Touch;
    }

    public bool isFlipping { get; private set; }

    private Vector2 onGroundPosition => player.Center + player.circleCollider.offset;

    protected override bool IsReady => !isFlipping;

    public override void Start()
    {
        if (ZoneManager.Instance?.actualRoom is not { } room) return;
        isFlipping = true;
        bool isStanding = Input.move == Direction4.None;
        flipDirection = isStanding ? player.faceDirection : AngleHelper.Vector2Direction4(Input.moveDirection);
        var flipVector = isStanding ? AngleHelper.Direction2Vector(flipDirection) : Vector2.Normalize(Input.moveDirection);
        player.circleCollider.enabled = false;
        player.invulnerability.Hold(this);
        SpendEnergy();
        finishPoint = new TeleportCalculator(room, onGroundPosition, flipVector, flipProps.DistanceFlip, player.circleCollider.radius, mask, TeleportMode.Flip)
            .CalculateFinishPoint(out float finalDistance);
        DebugDrawHelper.Instance?.AddPoint(finishPoint, Color.Lime);
        float duration = finalDistance / flipProps.SpeedFleep;
        isWaitAnim = duration < flipProps.minTimeFlip;
        Play(PlayerAnimKey.Flip, flipDirection, 1 / Math.Clamp(duration, flipProps.minTimeFlip, LongestClip));
        player.OnLateUpdate += ShowShadow;
        player.InvokeOnRollBeginEvents();
        player.unitSfx.PlaySound(player.flipSound);
    }

    public override void Update()
    {
        if (isFlipping) Move();
        if (isFlipping) KeepNext(); else ChangeStateIfPossible();
    }

    private void Move()
    {
        var way = finishPoint - onGroundPosition;
        float left = way.Length(), step = flipProps.SpeedFleep * Clock.delta;
        player.Object.position += left <= step ? way : way * (step / left);
        if (left <= step && !isWaitAnim) isFlipping = false;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnInvulnerabilityEnd") player.invulnerability.Release(this);
        if (eventName != "OnFlipEnd") return;
        isFlipping = false;
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        isFlipping = false;
        player.circleCollider.enabled = true;
        player.invulnerability.Release(this);
        player.OnLateUpdate -= ShowShadow;
        HideShadow();
        StopPlaying(PlayerAnimKey.Flip);
        player.InvokeOnRollEndEvents();
        player.AgentTimerSet();
    }

    /// <summary>Over a low thing he is drawn in front of it, and his shadow falls on it.</summary>
    private void ShowShadow()
    {
        if (FindLowThing() is not { } thing)
        {
            HideShadow();
            return;
        }
        player.spriteOrder.SortAt(MathF.Min(player.Feet.Y, thing.Object.position.Y - thing.nearer - Above));
        shadow.SetRoomItem(thing);
        shadow.SetPosition(player.Feet, player.mainSprite, flipDirection);
    }

    /// <summary>His shadow falls on the low thing that he has run into.</summary>
    private void Touch(Collider other)
    {
        if (other.tag == Tags.RoomItem && other.Object.Get<RoomItem>() is { isLower: true } && other.Object.GetBelow<SpriteView>() is { } thing)
            shadow.SetRoomItem(thing);
    }

    private void HideShadow()
    {
        player.spriteOrder.Tweak(0);
        shadow.DisabledShadow();
    }

    /// <summary>Finds the nearest low thing. His feet touch nothing while he rolls, and tables in a row have gaps between their colliders.</summary>
    private SpriteView? FindLowThing()
    {
        SceneObject? nearest = null;
        int count = Physics.OverlapCircle(player.Feet, Reach, found, low, triggers: false);
        for (int i = 0; i < count; i++)
        {
            var thing = found[i].Object;
            if (thing.Get<RoomItem>() is { isLower: true } && (nearest == null || Distance(thing) < Distance(nearest))) nearest = thing;
        }
        return nearest?.GetBelow<SpriteView>();

        float Distance(SceneObject thing) => Vector2.Distance(thing.position, player.Feet);
    }
}
