using System.Globalization;

namespace StorePlatfroms;

/// <summary>Returns the client of an application, or null when Steam doesn't answer.</summary>
/// <param name="platform">The name of the running platform, for which the library is configured.</param>
public delegate ISteamClient? SteamConnector(string platform, uint appId);

/// <summary>The start of a Steam client, shared by the store platform and the scene components.</summary>
internal static class SteamLibrary
{
    public const string Greeting = "Steam Initialized successful, user name ", Failure = "Couldn't initialize Steam";
    private const string IdFile = "steam_appid.txt";

    public static ISteamClient? Start(uint appId, SteamConnector connect)
    {
        try { File.WriteAllText(IdFile, appId.ToString(CultureInfo.InvariantCulture)); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { Log.Warning("Couldn't write steam_appid.txt: " + fault.Message); }
        return connect(Environment.OSVersion.Platform.ToString(), appId);
    }

    /// <summary>The connector of a build without the client's library.</summary>
    public static ISteamClient? NoClient(string platform, uint appId)
    {
        Log.Info("Steam is not available on this platform");
        return null;
    }
}
