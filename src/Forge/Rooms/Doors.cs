namespace Forge;

/// <summary>The doors between rooms: a panelled one for mansions, planks and gates for vaults, a carved slab below the sea.</summary>
public sealed class Doors() : Family(Page.Scene, ["Rooms/Brushes"])
{
    private const int Width = Doorway.PanelWidth, Height = Doorway.PanelHeight;

    public override void Fill(Sketchbook book)
    {
        book.Door("House", new(Panelled(), Leaf.Swing, "wood", Roundness: 14, Dim: 1), bars: "wood");
        book.Door("Catacombs", new(Planks(), Leaf.Swing, "stone"), bars: "wood");
        book.Door("Graveyard", new(Gate(), Leaf.Halves, "stone", Roundness: 1.45f), bars: "coat");
        book.Door("Rlyeh", new(Slab(), Leaf.Rise, "sea", Roundness: 3.2f, Dim: 1), bars: "sea");
    }

    private static Picture Panelled() => Picture.Of(Width, Height, (x, y) =>
    {
        if (x is >= 28 and <= 30 && y is >= 30 and <= 32) return Floors.Tone("gold", x == 28 && y == 30 ? 4 : y == 32 ? 1 : 3);       // knob
        int across = (x - 1) % 16, down = y < 30 ? y - 4 : y - 34, deep = y < 30 ? 24 : 17;
        bool inPanel = across is >= 4 and <= 13 && down >= 0 && down < deep;
        int step = !inPanel ? x % 16 == 1 ? 0 : 2 : across == 4 || down == 0 ? 0 : across == 13 || down == deep - 1 ? 3 : 1;
        return Floors.Tone("wood", step is 1 or 2 && Noise.Smooth(x * 1.3f, y / 9f, 6) > .72f ? step - 1 : step);
    });

    private static Picture Planks() => Picture.Of(Width, Height, (x, y) =>
    {
        const int plank = 6;
        if (x is >= 27 and <= 29 && y is >= 28 and <= 31) return Floors.Tone("gold", y == 28 ? 4 : 2);       // ring
        int left = x % plank;
        if (y is >= 16 and < 20 or >= 40 and < 44)
            return Floors.Tone("coat", left == 2 && y % 4 == 1 ? 4 : (y % 4) switch { 0 => 4, 3 => 1, _ => 3 });
        int step = left switch { plank - 1 => 0, 0 => 3, _ => 2 };
        return Floors.Tone("wood", step > 0 && Noise.Smooth(x * 1.3f, y / 7f, 4) > .7f ? step - 1 : step);
    });

    /// <summary>Iron bars; between them one sees into the dark.</summary>
    private static Picture Gate()
    {
        var gate = Picture.Of(Width, Height, (x, y) =>
        {
            int mirrored = Math.Min(x, Width - 1 - x);
            if (y is 18 or 19 or 46 or 47) return Floors.Tone("coat", y % 2 == 0 ? 3 : 1);
            if (mirrored % 5 is 1 or 2) return Floors.Tone("coat", mirrored % 5 == 1 == x < Width / 2 ? 3 : 2);
            return mirrored == 16 ? Floors.Tone("coat", 4) : 0;
        });
        gate.Blit(Picture.Map("..nnnnnn..", ".noooonnm.", "nooooonnmm", "n##on##nmm", "n##on##nmm", "nnnn#nnnml", ".nnnnnnml.", "..n#n#ml..", "..m#m#ll.."), 12, 26);
        return gate;
    }

    /// <summary>A carved stone with one eye.</summary>
    private static Picture Slab() => Picture.Of(Width, Height, (x, y) =>
    {
        float dx = (x - 16.5f) / 1.35f, dy = y - 28f, away = MathF.Sqrt(dx * dx + dy * dy), turn = MathF.Atan2(dy, dx) / MathF.Tau;
        float lid = MathF.Abs(dy) + dx * dx / 11;
        if (lid < 5.5f) return lid > 4.2f ? Floors.Tone("sea", 0) : MathF.Abs(dx) < 1.2f ? Picture.Solid | Palette.Ink : Picture.Glowing | Palette.Of("sea", away < 4 ? 4 : 3);
        float spiral = away / 5.2f - turn;
        int step = spiral - MathF.Floor(spiral) < .2f && away > 8 ? 0 : Noise.Cloud(x / 7f, y / 7f, 8) > .55f ? 2 : 1;
        return Floors.Tone(y % 19 == 0 ? "stone" : "sea", step);
    });
}
