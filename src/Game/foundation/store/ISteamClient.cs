namespace StorePlatfroms;

/// <summary>What the game needs of a running Steam client.</summary>
public interface ISteamClient : IDisposable
{
    string UserName { get; }
    ulong SteamId { get; }
    void Trigger(string achievementId);
    void StoreStats();

    /// <summary>Resets both statistics and achievements.</summary>
    void ResetAll();
    void Update();
}
