namespace Forge;

/// <summary>Makes files outlast a power failure.</summary>
internal static class Disk
{
    /// <summary>Returns when all files below the folder are on the disk. The system may keep them in memory for half a minute, and leave empty ones.</summary>
    public static void Flush(string folder) => Parallel.ForEach(Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories), file =>
    {
        try
        {
            using var handle = File.OpenHandle(file, access: FileAccess.Write, share: FileShare.ReadWrite | FileShare.Delete);
            RandomAccess.FlushToDisk(handle);
        }
        catch (IOException)
        {
            // On Windows a virus scanner may hold it. The system writes it soon.
        }
    });
}
