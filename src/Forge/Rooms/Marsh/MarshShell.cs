using static Forge.Floors;

namespace Forge;

/// <summary>A drowned quarter: peat and shallows between reeds and the tops of houses, held together by roots.</summary>
public sealed class MarshShell() : Family(Fen.Page)
{
    public override void Fill(Sketchbook book) => new Shell(
        [() => Fen.Peat(4), () => Fen.Shallows(7)],
        [(() => Mist().Reeds(3, 190, 66), End), (Houses, End)],
        Fen.Roots, [Palette.Of("green", 1), Palette.Of("green", 1), Palette.Of("green", 2)])
    { Around = Fen.Mere }.Fill(book, "Marsh");

    internal static Picture Mist() => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
        Picture.Mix(Tone("sea", 1.7f - y / 26f), Tone("ghoul", 1.6f - y / 30f), Noise.Smooth(x / 32f, y / 4f, 2, 4) > .55f ? .65f : .45f));

    private static Picture Houses()
    {
        var wall = Mist().Reeds(5, 50, 50);
        wall.Blit(Fronts.Gable(66, 64, "wood", isLit: false).Sunk(60, .08f), -7, 0);
        wall.Blit(Fronts.Gable(56, 56, "ghoul", isLit: false).Sunk(48, -.14f), 61, 12);
        return wall.Reeds(8, 70, 24);
    }

    /// <summary>A dead trunk where a wall stops.</summary>
    internal static Picture End(bool left) => Picture.Of(Faces.EndWidth, Faces.Height, (x, y) =>
    {
        int inward = left ? x : Faces.EndWidth - 1 - x;
        float thick = 5 + Noise.Smooth(0, y / 9f, 3) * 2 + Math.Max(0, y - 50) * .35f;
        return inward > thick ? 0 : Tone("coat", inward == 0 || inward > thick - 1 ? 0 : 1.4f + Noise.Smooth(x, y / 8f, 5) * 1.5f);
    });
}
