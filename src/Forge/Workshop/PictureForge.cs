using System.Collections.Concurrent;
using Engine;

namespace Forge;

/// <summary>Draws all families and packs them into the pages below the folder "Pictures".</summary>
internal static class PictureForge
{
    public static void Make(string folder, ArtCache cache)
    {
        var families = Partitioner.Create(Subclasses.Create<Family>().GroupBy(PageOf), EnumerablePartitionerOptions.NoBuffering);
        string[] pages = [.. families.AsParallel().AsOrdered().Select(page => Pack(page.Key, [.. page], cache))];
        string index = cache.Get("Sprites", Fingerprint.Of(pages.Select(page => Path.GetFileName(page)!)), draft =>
            SheetFile.Write(Path.Combine(draft, Sprites.IndexName), [.. pages.SelectMany(page => SheetFile.Read(Packer.IndexOf(page)))]));
        Delivery.Mirror([.. pages.Select(Packer.PixelsOf), index], Path.Combine(folder, "Pictures"));
    }

    /// <summary>A zone needs few of all creatures and rooms, so each of their families gets a page of its own.</summary>
    private static Page PageOf(Family family) =>
        family.Page == Page.Scene && !family.GetType().IsDefined(typeof(InEveryZoneAttribute), inherit: false) ? new(family.Name) : family.Page;

    private static string Pack(Page page, Family[] families, ArtCache cache)
    {
        var fingerprints = families.Select(family => new ReachedCode(family.GetType(), typeof(SketchFile)).Fingerprint).ToArray();
        var drawn = families.Select((family, i) => cache.Get(family.Name, fingerprints[i], draft => SketchFile.Write(draft, family))).ToArray();
        return cache.Get($"Page.{page.Name}", Fingerprint.Of([new ReachedCode(typeof(Packer)).Fingerprint, .. fingerprints]), draft =>
        {
            var sketches = new List<Sketch>();
            var looks = new Dictionary<string, LookData>();
            foreach (string entry in drawn) SketchFile.Read(entry, sketches, looks);
            Packer.Write(draft, page, sketches, looks);
        });
    }
}
