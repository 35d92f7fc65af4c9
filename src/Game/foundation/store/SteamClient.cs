namespace StorePlatfroms;

/// <summary>A Steam client with the build's own application id.</summary>
public sealed class SteamClient : SteamComponent
{
    public SteamClient() => AppId = ServiceSettings.Current.steamAppId;

    [Established] public static SteamClient Init() => SceneObject.Make(ObjectName).Add<SteamClient>();

    protected override void Report()
    {
        if (client != null)
        {
            Log.Info(SteamLibrary.Greeting + client.UserName);
            return;
        }
        Log.Info(SteamLibrary.Failure);
        Log.Info("Valid client: False");
    }
}
