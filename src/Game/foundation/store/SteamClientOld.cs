namespace StorePlatfroms;

/// <summary>A Steam client whose application id is set by whoever makes it, before its first frame.</summary>
public sealed class SteamClientOld : SteamComponent
{
    [Established] public static SteamClientOld Init() => SceneObject.Make(ObjectName).Add<SteamClientOld>();

    protected override void Report()
    {
        if (client != null) Log.Info($"Steam Initialized: {client.UserName} / {client.SteamId}");
        else Log.Warning(SteamLibrary.Failure);
    }
}
