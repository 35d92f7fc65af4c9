/// <summary>Addresses and keys of a published build. The file is made when one is published; what it lacks is switched off.</summary>
public sealed class ServiceSettings
{
    private const string path = "Utility/ServiceSettings";

    public uint steamAppId;
    public string gogClientId = "", gogClientSecret = "";
    public string analyticsKey = "";

    /// <summary>The game's page in the store.</summary>
    public string storePage = "";

    /// <summary>Where players may write to.</summary>
    public string feedbackAddress = "";

    public static ServiceSettings Current => Resources.Load<ServiceSettings>(path) ?? new();
}
