/// <summary>The numbers of a roll.</summary>
public sealed class FlipProps
{
    /// <summary>Units, at most.</summary>
    public float distanceFlip;

    /// <summary>Units a second.</summary>
    public float speedFlip;

    /// <summary>Seconds that the clip takes at least.</summary>
    public float minTimeAnimFlip;
}

/// <summary>Rolls out of danger: over low things, up to tall ones, and unharmed until he is nearly on his feet again.</summary>
public sealed class SpellFlipPlayer(UnitPlayer player, FlipProps flipProps, FlipPlayerShadow shadow) : SpellState(player, EnergyCost)
{
    private new const float EnergyCost = 7;
    private const float LongestClip = 5;                            // seconds

    private static readonly LayerMask mask = LayerMask.Of("LowObject", "Item", "Border", "Wall");

    private Vector2 startPoint, flipVector;
    private float finalDistance, passed;

    /// <summary>The way is so short that only the end of the clip ends the roll.</summary>
    private bool isWaitAnim;

    public bool isFlipping { get; private set; }

    protected override bool IsReady => !isFlipping;

    public override void Start()
    {
        if (ZoneManager.Instance?.actualRoom is not { } room) return;
        isFlipping = true;
        (var flipDirection, flipVector) = Input.move == Direction4.None
            ? (player.faceDirection, AngleHelper.Direction2Vector(player.faceDirection))
            : (AngleHelper.Vector2Direction4(Input.moveDirection), Vector2.Normalize(Input.moveDirection));
        player.circleCollider.enabled = false;
        player.invulnerability.Hold(this);
        SpendEnergy();
        (startPoint, passed) = (player.Feet, 0);
        new TeleportCalculator(room, startPoint, flipVector, flipProps.distanceFlip, player.circleCollider.radius, mask, TeleportMode.Flip).CalculateFinishPoint(out finalDistance);
        float duration = finalDistance / flipProps.speedFlip;
        isWaitAnim = duration < flipProps.minTimeAnimFlip;
        Play(PlayerAnimKey.Flip, flipDirection, 1 / Math.Clamp(duration, flipProps.minTimeAnimFlip, LongestClip));
        player.OnLateUpdate += ShowShadow;
        player.InvokeOnRollBeginEvents();
        player.unitSfx.PlaySound(player.flipSound);
    }

    public override void Update()
    {
        if (isFlipping) Move();
        if (!isFlipping) ChangeStateIfPossible();
    }

    private void Move()
    {
        passed = MathF.Min(finalDistance, passed + flipProps.speedFlip * Clock.Delta);
        player.Object.position += startPoint + flipVector * passed - player.Feet;
        if (passed == finalDistance && !isWaitAnim) isFlipping = false;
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
        shadow.DisabledShadow(player);
        StopPlaying(PlayerAnimKey.Flip);
        player.InvokeOnRollEndEvents();
        player.AgentTimerSet();
    }

    private void ShowShadow() => shadow.Follow(player);
}
