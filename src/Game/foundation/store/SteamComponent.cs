namespace StorePlatfroms;

/// <summary>Keeps a Steam client running across scene loads, for a build that needs one without the store platform.</summary>
public abstract class SteamComponent : Component
{
    protected const string ObjectName = "SteamCloent";

    public uint AppId;
    public SteamConnector connect = SteamLibrary.NoClient;

    public ISteamClient? client { get; private set; }

    /// <summary>Logs how the start went.</summary>
    protected abstract void Report();

    protected override void Started()
    {
        World.Keep(Object);
        if (AppId == 0) throw new InvalidOperationException("You need to set the AppId to your game");
        client = SteamLibrary.Start(AppId, connect);
        Report();
    }

    protected override void Frame() => client?.Update();

    protected override void Destroyed()
    {
        client?.Dispose();
        client = null;
    }
}
