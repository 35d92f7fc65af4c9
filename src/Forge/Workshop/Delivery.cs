namespace Forge;

/// <summary>Copies finished art from the cache to the folder that the game reads.</summary>
internal static class Delivery
{
    /// <summary>Makes a folder hold the files of these cache entries and no others. Files that are there already are not touched.</summary>
    public static void Mirror(IEnumerable<string> entries, string folder)
    {
        var surplus = Directory.CreateDirectory(folder).EnumerateFiles("*", SearchOption.AllDirectories).Select(file => file.FullName).ToHashSet();
        foreach (string entry in entries)
            foreach (var source in new DirectoryInfo(entry).EnumerateFiles("*", SearchOption.AllDirectories))
            {
                var target = new FileInfo(Path.Combine(folder, Path.GetRelativePath(entry, source.FullName)));
                surplus.Remove(target.FullName);
                if (target.Exists && target.Length == source.Length && target.LastWriteTimeUtc == source.LastWriteTimeUtc) continue;
                target.Directory!.Create();
                source.CopyTo(target.FullName, overwrite: true).LastWriteTimeUtc = source.LastWriteTimeUtc;
            }
        foreach (string file in surplus) File.Delete(file);
    }
}
