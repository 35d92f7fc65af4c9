namespace Engine;

/// <summary>Keeps a second program from using the user's folder. The system frees the lock however the first one ends.</summary>
public sealed class FolderLock : IDisposable
{
    private const string FileName = "Running.lock";

    /// <summary>How Linux, macOS and Windows say that another process holds a file.</summary>
    private static readonly int[] HeldCodes = [11, 35, unchecked((int)0x80070020)];

    private readonly FileStream? file;

    public FolderLock(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            var place = new FileInfo(Path.Combine(folder, FileName));
            if (place.LinkTarget != null) place.Delete();           // it would lock, or make, a file somewhere else
            file = new(place.FullName, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // A folder that can't be written needs no lock: the game starts, and each save says that it failed.
            isHeldByAnother = HeldCodes.Contains(fault.HResult);
        }
    }

    public bool isHeldByAnother { get; }

    public void Dispose() => file?.Dispose();
}
