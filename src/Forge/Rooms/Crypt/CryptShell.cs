namespace Forge;

/// <summary>Floors, walls and edges of vaults and catacombs: flagstones under grey brick.</summary>
public sealed class CryptShell() : Family(Page.Scene)
{
    private static readonly int[] Broad = [0, 18, 34, 54, 70, 86, 108, 128], Narrow = [0, 12, 24, 38, 50, 64, 76, 90, 102, 116, 128];

    public override void Fill(Sketchbook book) => new Shell(
        [() => Floors.Flagstones(4, Broad, 14, 29), () => Floors.Flagstones(11, Narrow, 10, 20), Sandstone, Cobbles, Marble],
        [(() => Faces.Bricks(3), Corner), (() => Faces.Bricks(8), Corner), Stained("coat", "wood"), Stained("ghoul", "green"), Stained("stone", "blue")],
        Rims.Masonry, [Palette.Of("green", 1), Palette.Of("green", 2)]).Fill(book, "Crypt");

    private static Picture Sandstone() => Dyed(Floors.Flagstones(7, Broad, 24, 44, "coat"), "coat", .25f);

    private static Picture Cobbles() => Dyed(Floors.Flagstones(15, Narrow, 8, 14), "green", .45f);

    private static Picture Marble() => Dyed(Floors.Chequers(5), "blue", .35f);

    /// <summary>Bricks of one ramp that damp or soot has tinged with another.</summary>
    private static (Func<Picture>, Func<bool, Picture>) Stained(string ramp, string stain) =>
        (() => Dyed(Faces.Bricks(12, ramp), stain, .4f), left => Dyed(Faces.BrickEnd(ramp, left), stain, .4f));

    private static Picture Dyed(Picture stone, string ramp, float share) =>
        stone.Recoloured((_, _, colour) => Picture.Mix(colour, Palette.Of(ramp, 1), share) & 0xffffff);

    private static Picture Corner(bool left) => Faces.BrickEnd("stone", left);
}
