/// <summary>Makes the hero the passenger of its object. Navigation stays off afterwards, so the ride has to end by leaving the zone.</summary>
public sealed class SailBoatController : Component
{
    public required Animator animator;
    public int cameraLevel = 1;
    public float cameraSpeed;

    private UnitPlayer? player;
    private CameraManager? cam;
    private PathMapManager? maps;
    private float camSpeedOrig;

    public void StartMoving()
    {
        player = PlayerManager.instancePlayer!;
        cam = CameraManager.Instance!;
        camSpeedOrig = cam.speedChangeSize;
        player.Object.SetParent(Object);
        player.body.enabled = false;
        cam.speedChangeSize = cameraSpeed;
        cam.SetSizeSmoothly(cameraLevel);
        animator.SetFlag("Move", true);
        maps = PathMapManager.Instance;
        maps?.Object.SetActive(false);
    }

    public void BeforeTeleporting()
    {
        player?.body.enabled = true;
        cam?.speedChangeSize = camSpeedOrig;
    }

    /// <summary>A hero who is taken out of the room in mid-ride gets back what the ride took.</summary>
    protected override void Disabled()
    {
        if (player is not { exists: true } || GamePlayStateManager.Inst is not { isLeaving: false } || cam is not { exists: true }) return;
        BeforeTeleporting();
        cam.SetBaseSize();
        animator.SetFlag("Move", false);
        if (maps is { exists: true }) maps.Object.SetActive(true);
        player = null;
    }
}
