/// <summary>Turns a wish to go somewhere into the speed of the hero's body, and rests him on whole pixels.</summary>
public sealed class PlayerMoveHandler
{
    private readonly UnitPlayer player;
    private readonly Body body;
    private Vector2 directionMove, lastPosition;

    /// <summary>Units that he really moved in the last physics step: less than he wants when something is in the way.</summary>
    public float velocity { get; private set; }

    public PlayerMoveHandler(UnitPlayer player, Body body)
    {
        this.player = player;
        this.body = body;
        lastPosition = player.Center;
        player.OnFixedUpdate += Move;
    }

    /// <summary>At most of length 1; holds until the next call.</summary>
    public void SetVelocity(Vector2 direction) => directionMove = direction.Length() > 1 ? Vector2.Normalize(direction) : direction;

    public void SnapToPixel() => player.Object.position = PixelHelper.SnapToPixel(player.Center);

    private void Move()
    {
        var stats = player.playerStatsManager!;
        body.velocity = directionMove * stats.movementSpeed.Value * stats.movementSpeedCoefficient.Value;
        velocity = Vector2.Distance(player.Center, lastPosition);
        lastPosition = player.Center;
        if (body.velocity == Vector2.Zero && player.circleCollider.enabled) SnapToPixel();      // without his feet he rolls, and is not at rest
    }
}
