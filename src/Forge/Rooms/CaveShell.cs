namespace Forge;

/// <summary>Floors, walls and edges below ground: trodden rock, and the slabs of something older.</summary>
public sealed class CaveShell() : Family(Page.Scene, ["Rooms/Brushes"])
{
    private static readonly int[] Cyclopean = [0, 27, 61, 90, 128];

    public override void Fill(Sketchbook book) => Shell.Fill(book, "Cave", "coat",
        [() => Floors.Rock(3), () => Floors.Rock(12, "stone"), () => Floors.Flagstones(9, Cyclopean, 24, 44, "stone")],
        [() => Faces.Rock(4), () => Faces.Rock(11, "stone")],
        left => Faces.RockEnd("coat", left));
}
