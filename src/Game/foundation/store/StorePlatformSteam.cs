using System.Globalization;

namespace StorePlatfroms;

/// <summary>What the game needs of a running Steam client.</summary>
public interface ISteamClient : IDisposable
{
    string UserName { get; }
    void Trigger(string achievementId);
    void StoreStats();

    /// <summary>Statistics and achievements alike.</summary>
    void ResetAll();
    void Update();
}

/// <summary>Reports achievements to Steam.</summary>
/// <param name="connect">Gives the client of an application, or none when Steam doesn't answer.</param>
public sealed class StorePlatformSteam(uint appId, Func<uint, ISteamClient?> connect) : StorePlatform
{
    private const string IdFile = "steam_appid.txt";
    private ISteamClient? client;

    /// <summary>With the build's own id. The client's library is no part of this build.</summary>
    public StorePlatformSteam() : this(ServiceSettings.Current.steamAppId, NoClient) { }

    public override StorePlatformType type => StorePlatformType.Steam;

    public override void Init()
    {
        if (appId == 0)
        {
            Log.Info("Steam is off: the build has no application id");
            return;
        }
        try { File.WriteAllText(IdFile, appId.ToString(CultureInfo.InvariantCulture)); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Warning("Couldn't write steam_appid.txt: " + fault.Message); }
        client = connect(appId);
        Log.Info(client != null ? "Steam Initialized successful, user name " + client.UserName : "Couldn't initialize Steam");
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

    private static ISteamClient? NoClient(uint appId)
    {
        Log.Info("Steam is not available on this platform");
        return null;
    }
}
