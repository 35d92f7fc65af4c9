namespace StorePlatfroms;

/// <summary>Reports achievements to Steam.</summary>
public sealed class StorePlatformSteam(uint appId, SteamConnector connect) : StorePlatform
{
    private ISteamClient? client;

    /// <summary>Uses the build's own app id. The client's library is not part of this build.</summary>
    public StorePlatformSteam() : this(ServiceSettings.Current.steamAppId, SteamLibrary.NoClient) { }

    public override StorePlatformType type => StorePlatformType.Steam;

    public override void Init()
    {
        if (appId == 0)
        {
            Log.Info("Steam is off: the build has no application id");
            return;
        }
        client = SteamLibrary.Start(appId, connect);
        Log.Info(client != null ? SteamLibrary.Greeting + client.UserName : SteamLibrary.Failure);
    }

    public override void UnlockAchievement(string achievementId)
    {
        client?.Trigger(achievementId);
        client?.StoreStats();
    }

    public override void ResetAchievement() => client?.ResetAll();

    public override void Update() => client?.Update();

    public override void Dispose()
    {
        client?.Dispose();
        client = null;
    }
}
