/// <summary>Burns over a door behind which a boss waits.</summary>
public sealed class DoorBossSign : Component
{
    private const float MovementFrameDelay = .15f;                  // seconds a picture

    public float timeFade = .5f;

    private SpriteView spriteRenderer = null!;
    private Door? connectedDoor;

    protected override void Created()
    {
        spriteRenderer = Get<SpriteView>()!;
        spriteRenderer.enabled = false;
        Get<AnimationLoop>()!.timeDelay = MovementFrameDelay;
    }

    /// <summary>Checks in each frame, because doors are connected after they are created.</summary>
    protected override void Frame()
    {
        if (connectedDoor != null) return;
        connectedDoor = Object.GetAbove<Door>()?.connectedDoor;
        ShowOrHide();
    }

    protected override void Enabled() => ShowOrHide();

    private void ShowOrHide()
    {
        spriteRenderer.enabled = connectedDoor is { props.room.isBoss: true };
        if (spriteRenderer.enabled) Tween.Run(this, timeFade, share => spriteRenderer.color = new(Color.White, share));
    }
}

/// <summary>The glimmer that shows a secret door to a hero who detects secrets.</summary>
public sealed class DoorSecret : Component
{
    public HeroType heroViewSecrets;

    protected override void Enabled() => ShowOrHide();

    /// <summary>The first room of a zone is shown before the hero is there.</summary>
    protected override void Started() => ShowOrHide();

    private void ShowOrHide()
    {
        if (PlayerManager.instancePlayer is { } player) Get<SpriteView>()!.enabled = player.heroType == heroViewSecrets;
    }
}
