namespace Forge;

/// <summary>Floors, walls and edges below ground: trodden rock, and the slabs of something older.</summary>
public sealed class CaveShell() : Family(Page.Scene, ["Rooms/Brushes"])
{
    private static readonly int[] Cyclopean = [0, 27, 61, 90, 128];

    public override void Fill(Sketchbook book) => new Shell(
        [() => Floors.Rock(3, "coat", bare: .4f), () => Floors.Rock(12, "stone", bare: .7f), () => Floors.Flagstones(9, Cyclopean, 24, 44, "coat")],
        [(() => Faces.Rock(4, "coat"), left => Faces.RockEnd("coat", left)), (() => Faces.Rock(11, "stone"), left => Faces.RockEnd("stone", left))],
        Rims.Crags, [Palette.Of("sea", 1), Palette.Of("green", 1), Palette.Of("sea", 2)], Rims.Crag).Fill(book, "Cave");
}
