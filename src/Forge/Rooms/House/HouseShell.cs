namespace Forge;

/// <summary>Floors, walls and edges of mansions: boards, parquet and hall tiles under papered walls.</summary>
public sealed class HouseShell() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book) => new Shell(
        [() => Floors.Planks(2), () => Floors.Parquet(6), () => Floors.Chequers(5)],
        [(() => Faces.Papered(2, "green"), Faces.PostEnd), (() => Faces.Papered(6, "red", ground: .7f), Faces.PostEnd),
            (() => Faces.Papered(9, "blue", ground: .9f), Faces.PostEnd)],
        Rims.Beam, [Floors.Tone("wood", .9f), Floors.Tone("wood", .6f)]).Fill(book, "House");
}
