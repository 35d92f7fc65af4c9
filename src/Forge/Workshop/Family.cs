using System.Runtime.CompilerServices;

namespace Forge;

/// <summary>The pages of pictures: all that a scene draws lies on one, the interface has its own.</summary>
public enum Page { Scene, Interface }

/// <summary>
/// Things that are described in one file and drawn together. They are drawn again only when that file, or one of the folders it draws with, has changed.
/// Every class derived from this is found by itself.
/// </summary>
/// <param name="with">Sister folders whose code it uses, besides "Drawing": a change there draws it again, too.</param>
public abstract class Family(Page page, string[]? with = null, [CallerFilePath] string source = "")
{
    public readonly Page Page = page;

    public string Name => GetType().Name;

    public abstract void Fill(Sketchbook book);

    /// <summary>Every file that can change how the family looks.</summary>
    internal IEnumerable<string> Sources()
    {
        var root = Path.GetDirectoryName(source)!;
        while (!Directory.Exists(Path.Combine(root, "Drawing"))) root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException($"No folder Drawing beside {source}");
        string[] folders = ["Drawing", "Workshop", .. with ?? []];
        return folders.SelectMany(f => Directory.EnumerateFiles(Path.Combine(root, f), "*.cs")).Append(source).Distinct();
    }
}
