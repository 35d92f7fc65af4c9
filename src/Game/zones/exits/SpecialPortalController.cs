/// <summary>Once it is switched on, it opens a portal as soon as it finds the current room without a live monster.</summary>
public sealed class SpecialPortalController : Component
{
    private const float exitControlPeriod = 3;                      // seconds

    public PortalExit portalExit = null!;

    private bool exitControlOn;
    private float time;

    public void StartExitControl() => exitControlOn = true;

    protected override void Frame()
    {
        if (!exitControlOn) return;
        time += Clock.delta;
        if (time < exitControlPeriod) return;
        time = 0;
        if (ZoneManager.Instance?.actualRoom is { isLiveMonsters: false }) portalExit.Open();
    }
}
