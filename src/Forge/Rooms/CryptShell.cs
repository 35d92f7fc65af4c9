namespace Forge;

/// <summary>Floors, walls and edges of vaults and catacombs: flagstones under grey brick.</summary>
public sealed class CryptShell() : Family(Page.Scene)
{
    private static readonly int[] Broad = [0, 18, 34, 54, 70, 86, 108, 128], Narrow = [0, 12, 24, 38, 50, 64, 76, 90, 102, 116, 128];

    public override void Fill(Sketchbook book) => new Shell(
        [() => Floors.Flagstones(4, Broad, 14, 29), () => Floors.Flagstones(11, Narrow, 10, 20)],
        [(() => Faces.Bricks(3), Corner), (() => Faces.Bricks(8), Corner)],
        Rims.Masonry, [Palette.Of("green", 1), Palette.Of("green", 2)]).Fill(book, "Crypt");

    private static Picture Corner(bool left) => Faces.BrickEnd("stone", left);
}
