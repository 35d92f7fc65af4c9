namespace Forge;

/// <summary>Floors, walls and edges of mansions: boards, parquet and hall tiles under papered walls.</summary>
public sealed class HouseShell() : Family(Page.Scene, ["Rooms/Brushes"])
{
    public override void Fill(Sketchbook book) => Shell.Fill(book, "House", "wood",
        [() => Floors.Planks(2), () => Floors.Parquet(6), () => Floors.Chequers(5, "wood", "coat")],
        [(() => Faces.Papered(2, "green"), Faces.PostEnd), (() => Faces.Papered(6, "red", ground: 0), Faces.PostEnd), (() => Faces.Papered(9, "blue"), Faces.PostEnd)],
        [Palette.Of("wood", 0), Palette.Of("coat", 1)]);
}
