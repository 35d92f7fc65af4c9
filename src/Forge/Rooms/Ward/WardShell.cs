using static Forge.Floors;
using static Forge.Plumbing;

namespace Forge;

/// <summary>Floors, walls, edges and doors of a hospital: chequered lino, white tiles, and one brass pipe along every wall.</summary>
public sealed class WardShell() : Family(Plumbing.Page)
{
    private const int Cornice = 4, PipeTop = 13, Band = 40, Skirting = 58;              // pixels from the top of a wall

    public override void Fill(Sketchbook book)
    {
        new Shell(
            [() => Lino("sea"), Grating, () => Lino("blue"), () => Honeycomb(step => Picture.Mix(Tone("stone", step), Tone("sea", step), .45f))],
            [(() => Tiles(White), Corner), (Gauges, Corner)], Rail, Growth: []).Fill(book, "Ward");
        book.Door("Ward", new(SwingDoor, Leaf.Halves, "gold", Roundness: 9, Dim: 1), bars: "wood");
        new Block(Height: 0, Back: 1, Runner, _ => 0) { TurnsInwards = true }.Fill(book, "Objects/Runner");
        book.Flat("Objects/Gully", Picture.Of(84, 62, Gully));
    }

    private static Picture Lino(string dark) => Picture.Of(Size, Size, (x, y) =>
    {
        int column = x / 16, row = y / 16;
        bool isPale = (column + row) % 2 == 0, isVein = Noise.Smooth(isPale ? x / 8f : x, isPale ? y : y / 8f, 3, isPale ? 16 : 128, isPale ? 128 : 16) > .76f;
        float wear = Noise.At(column, row, 3) * .14f + (isVein ? .12f : 0) + (Noise.Cloud(x / 32f, y / 32f, 8, 4) - .5f) * .4f;
        if (x % 16 == 0 || y % 16 == 0) wear -= .25f;
        return Picture.Mix(Tone("ghoul", (isPale ? 1.3f : .65f) + wear), Tone(dark, (isPale ? 1.4f : .8f) + wear), isPale ? .22f : .5f);
    });

    /// <summary>Slotted plates, laid crosswise.</summary>
    private static Picture Grating() => Picture.Of(Size, Size, (x, y) =>
    {
        int across = x % 32, down = y % 32, edge = Math.Min(Math.Min(across, 31 - across), Math.Min(down, 31 - down));
        var (slot, along) = (x / 32 + y / 32) % 2 == 0 ? (across, down) : (down, across);
        bool isSlot = edge > 3 && slot % 4 is 1 or 2 && along is not (15 or 16), isRivet = across is 2 or 29 && down is 2 or 29;
        float step = edge == 0 ? across == 0 || down == 0 ? 1.6f : .5f : isRivet ? 2.2f : isSlot ? .75f : 1.25f;
        return Picture.Mix(White(step), Tone(Noise.Cloud(x / 16f, y / 16f, 6, 8) > .6f ? "wood" : "ghoul", step - .3f), .45f);
    });

    /// <summary>Small six-sided tiles with a dark one here and there.</summary>
    public static Picture Honeycomb(Func<float, uint> glaze) => Picture.Of(Size, Size, (x, y) =>
    {
        int row = y / 8, along = (x + row % 2 * 4) % Size, across = Math.Abs(along % 8 - 4);
        bool isJoint = y % 8 < 2 ? across / 2 == y % 8 + (across == 4 ? 1 : 0) : across == 4, isDark = row % 4 == 1 && (along / 8 + row / 2) % 4 == 0;
        float step = isJoint ? 1 : isDark && y % 8 > 1 ? .8f : 1.5f + Noise.Cloud(x / 16f, y / 16f, 2, 8) * .4f;
        return glaze(step);
    });

    /// <param name="glaze">Paints a tile; 5 is the brightest step.</param>
    public static Picture Tiles(Func<float, uint> glaze) => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        if (y < Cornice) return White(y == Cornice - 1 ? 1.6f : 4.8f - y * .5f);
        if (y >= Skirting) return Tone("stone", y == Skirting ? 2.4f : x % 16 == 0 ? .2f : 1);
        if (y is >= Band and < Band + 3) return Tone("sea", y == Band ? 2.6f : x % 6 == 0 ? 1 : 1.8f);
        if (y - PipeTop is >= -1 and <= 5 && x % 64 is >= 20 and <= 23) return Tone("gold", x % 64 is 21 ? 3.6f : x % 64 is 23 ? .6f : 2.2f);
        if (y - PipeTop is >= 0 and < 5) return Tone("gold", Shine[y - PipeTop]);
        int down = y < Band ? y - Cornice : y - Band - 3;
        float luck = Noise.At(x / 8, down / 8 + (y < Band ? 0 : 9), 5);
        float step = x % 8 == 7 || down % 8 == 7 ? 3.9f : luck > .975f ? 2.6f : 4.55f + luck * .3f + (x % 8 + down % 8 < 2 ? .3f : 0);
        if (y - PipeTop is 5 or 6) step -= 1;
        uint tile = glaze(step - Math.Max(0, y - Band) * .04f);
        bool isRust = x % 64 is >= 20 and <= 23 && y > PipeTop && y < PipeTop + 8 + Noise.At(x, 1, 2) * 18;
        return isRust ? Picture.Mix(tile, Palette.Of("gold", 1), .4f) : tile;
    });

    private static Picture Gauges()
    {
        var wall = Tiles(White);
        foreach (var (x, radius, needle) in new[] { (44, 6, -.5f), (58, 5, .2f), (112, 6, .8f) })
            wall.Blit(Gauge(radius, needle), x - radius, PipeTop + 2 - radius);
        return wall;
    }

    /// <summary>A brass guard on the corner.</summary>
    public static Picture Corner(bool left) => Picture.Of(Faces.EndWidth, Faces.Height, (x, y) => (left ? x : Faces.EndWidth - 1 - x) switch
    {
        0 => Picture.Solid | Palette.Ink,
        < 5 and var inward => Tone("gold", Shine[inward - 1] - (y % 16 == 8 ? 1 : 0)),
        _ => 0,
    });

    private static uint Rail(int distance, int along) => distance switch
    {
        0 or 1 => White(along % 8 == 7 ? 3 : 4.4f - distance * .7f),
        >= 2 and <= 7 when along % 32 is >= 14 and <= 16 => Tone("gold", along % 32 == 15 ? 3.4f : 1.6f),
        >= 4 and <= 6 => Tone("gold", Shine[distance - 3]),
        2 or 3 => Tone("stone", .6f),
        _ => 0,
    };

    /// <summary>Two painted wings with a porthole, a push plate and a kick plate each.</summary>
    private static Picture SwingDoor(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        float fromMiddle = MathF.Abs(x - width / 2f + .5f), radius = Math.Min(width / 5.4f, 6.5f);
        float hole = float.Hypot(fromMiddle - width / 4f, y - Math.Max(8, height * .27f)) - radius;
        if (fromMiddle < 1) return Tone("sea", x < width / 2 ? 0 : 3);
        if (hole < -1.4f) return Picture.Glowing | Palette.Of("sea", (x + y) % 7 < 2 ? 4 : 3);
        if (hole < 0) return Tone("gold", 2.8f);
        if (y > height * .82f) return Tone("gold", y - 1 <= height * .82f ? 3.4f : 2 + Noise.At(x / 3, y, 2) * .5f);
        if (fromMiddle is > 2 and < 5 && y > height * .52f && y < height * .68f) return White(4.8f);
        return Tone("sea", hole < 1 ? 1.2f : 2.1f + Noise.Cloud(x / 6f, y / 9f, 4) * .5f);
    });

    /// <summary>Ribbed rubber between brass strips.</summary>
    private static uint Runner(Spot at) => at.Edge switch
    {
        < 3 => 0,
        3 => Tone("gold", 1.7f),
        4 or 7 => Tone("red", .2f),
        _ => Picture.Mix(Tone("red", (at.X + at.Y) % 4 == 0 ? .7f : 1.15f), Tone("coat", 1.5f), .5f),
    };

    /// <summary>A brass drain in a dish of tiles, with the stains of what ran into it.</summary>
    private static uint Gully(int x, int y)
    {
        float dx = x - 41.5f, dy = (y - 30.5f) * 1.35f, away = float.Hypot(dx, dy), turn = MathF.Atan2(dy, dx) / MathF.Tau + .5f;
        if (away > 41) return 0;
        if (away < 11) return x % 4 < 2 && y % 3 < 2 ? Picture.Solid | Palette.Ink : Tone("gold", 1.7f);
        if (away < 14) return Tone("gold", dy < 0 ? 1.2f : 2.6f);
        uint tile = White(away > 39.5f || away % 9 < 1 || turn * 16 % 1 * away < 2.4f ? 1 : 1.5f + away / 50);
        return Noise.Smooth(turn * 30, 0, 4, 30) * 44 > away + 6 ? Picture.Mix(tile, Palette.Of("red", 1), .55f) : tile;
    }
}
