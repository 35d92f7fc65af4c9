/// <summary>A saved game that an earlier installation has put into the cloud.</summary>
public sealed record SavedGame(string Name, string DeviceName, DateTime ModificationDate);

/// <summary>Why the cloud refused.</summary>
public sealed record CloudFault(int Code, string Description);

/// <summary>Saved games in the cloud. Answers come later, on the main thread.</summary>
public interface ISavedGames
{
    void Fetch(Action<IReadOnlyList<SavedGame>> answer, Action<CloudFault> refusal);
    void Load(SavedGame game, Action<byte[]> answer, Action<CloudFault> refusal);

    /// <summary>Resolves a conflict between saved games of one name, and reports whether that worked.</summary>
    void Resolve(string name, byte[] data, Action<bool> answer);
}

/// <summary>There is no cloud on this machine.</summary>
public sealed class NoSavedGames : ISavedGames
{
    private static readonly CloudFault missing = new(0, "not available");

    public void Fetch(Action<IReadOnlyList<SavedGame>> answer, Action<CloudFault> refusal) => refusal(missing);
    public void Load(SavedGame game, Action<byte[]> answer, Action<CloudFault> refusal) => refusal(missing);
    public void Resolve(string name, byte[] data, Action<bool> answer) => answer(false);
}
