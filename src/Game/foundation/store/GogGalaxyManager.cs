namespace StorePlatfroms;

/// <summary>Holds the credentials of that store. For builds of that store; nothing here uses it.</summary>
public sealed class GogGalaxyManager : Component
{
    private static GogGalaxyManager? instance;

    [Established] public string clientID = ServiceSettings.Current.gogClientId, clientSecret = ServiceSettings.Current.gogClientSecret;

    /// <summary>A build with the store's library sets this when it has signed in.</summary>
    public bool isInitialized;

    [Established]
    public static GogGalaxyManager Instance =>
        instance is { exists: true } ? instance : instance = SceneObject.Make("GogGalaxyManager").Add<GogGalaxyManager>();

    [Established] public static bool IsInitialized() => instance is { exists: true, isInitialized: true };

    [Reset]
    private static void Reset() => instance = null;
}
