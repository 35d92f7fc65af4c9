namespace Forge;

/// <summary>A harbour at night: wet planks and cobbles under sheds and sea walls, on piles in black water.</summary>
public sealed class QuayShell() : Family(Chandlery.Page)
{
    public override void Fill(Sketchbook book) => new Shell(
        [() => Wharf.Planks(3), () => Wharf.Planks(8, "sea", runUp: true), () => Wharf.Cobbles(5)],
        [Shed("blue", 2.5f), (Wharf.HarbourWall, left => Faces.BrickEnd("stone", left)), Shed("red", 1.7f)],
        Wharf.Piles, [Palette.Of("sea", 1), Palette.Of("green", 1)])
    { Around = Wharf.Sea }.Fill(book, "Quay");

    private static (Func<Picture>, Func<bool, Picture>) Shed(string paint, float step) => (() => Wharf.Clapboard(paint, step), Faces.PostEnd);
}
