/// <summary>Switches debug mode on when K, J and W have been held long enough. Presses add up for as long as the canvas is shown.</summary>
public sealed class CheatsActivators : Component
{
    private const float HoldSeconds = 5;

    public Canvas canvas = null!;
    private float counterCheat;

    protected override void Frame()
    {
        if (Config.debug.debug || !canvas.enabled) counterCheat = 0;
        else if (Devices.IsDown(Key.K) && Devices.IsDown(Key.J) && Devices.IsDown(Key.W)) counterCheat += Clock.frameDelta;
        if (counterCheat < HoldSeconds) return;
        Config.debug.debug = true;
        Log.Info("Debug mode is on");
    }
}
