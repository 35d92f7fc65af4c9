/// <summary>Turns movement input into the velocity of the hero's body, and snaps him to whole pixels at rest.</summary>
public sealed class PlayerMoveHandler
{
    private readonly UnitPlayer player;
    private readonly Body body;
    private Vector2 directionMove, lastPosition;
    private float lastStep = Body.UsualStep, unsnapped;             // seconds

    /// <summary>The distance really moved in the last physics step, in units a sixtieth of a second; it is less than requested when he is blocked.</summary>
    public float velocity { get; private set; }

    public PlayerMoveHandler(UnitPlayer player, Body body)
    {
        this.player = player;
        this.body = body;
        lastPosition = player.Center;
        player.OnFixedUpdate += Move;
    }

    /// <summary>Sets the direction, of length 1 at most; it holds until the next call.</summary>
    public void SetVelocity(Vector2 direction) => directionMove = direction.Length() > 1 ? Vector2.Normalize(direction) : direction;

    public void SnapToPixel() => player.Object.position = PixelHelper.SnapToPixel(player.Center);

    private void Move()
    {
        var stats = player.playerStatsManager!;
        body.velocity = directionMove * stats.movementSpeed.Value * stats.movementSpeedCoefficient.Value;
        velocity = Vector2.Distance(player.Center, lastPosition) / lastStep * Body.UsualStep;
        lastStep = World.stepSeconds;
        lastPosition = player.Center;
        if (!body.enabled) return;                                  // snapping would make a passenger drift off his boat
        // The feet collider is off during a roll, which is not rest. Snapping would undo a push of less than half a pixel a step.
        if (body.velocity != Vector2.Zero || body.isPushed || !player.circleCollider.enabled) return;

        // In the short steps of a fast screen a foe pushes him by less than half a pixel. If each were undone he would stand there like a rock.
        unsnapped += World.stepSeconds;
        if (velocity > PixelHelper.pixelSizeOfUnit / 2 && unsnapped < Body.UsualStep * .99f) return;
        unsnapped = 0;
        SnapToPixel();
    }
}
