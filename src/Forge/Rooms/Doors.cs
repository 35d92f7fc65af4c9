namespace Forge;

/// <summary>The doors between rooms: a panelled one for mansions, planks and gates for vaults, a carved slab below the sea.</summary>
public sealed class Doors() : Family(Page.Scene)
{
    private static readonly Picture Knob = Picture.Map("xw", "wv", "uu");

    public override void Fill(Sketchbook book)
    {
        book.Door("House", new(Panelled, Leaf.Halves, "bone", Roundness: 5, Dim: 2), bars: "wood");
        book.Door("Catacombs", new(Planks, Leaf.Swing, "stone"), bars: "wood");
        book.Door("Graveyard", new(Gate, Leaf.Halves, "stone", Roundness: 1.45f), bars: "coat");
        book.Door("Rlyeh", new(Slab, Leaf.Rise, "ghoul", Roundness: 3.2f, Dim: 1), bars: "sea");
    }

    /// <summary>Two wings with two sunken panels each.</summary>
    private static Picture Panelled(int width, int height)
    {
        int wing = width / 2, waist = height * 3 / 5;
        var door = Picture.Of(width, height, (x, y) =>
        {
            int across = x % wing - 3, wide = wing - 6, down = y < waist ? y - 5 : y - waist - 3, deep = y < waist ? waist - 8 : height - waist - 7;
            bool inPanel = across >= 0 && across < wide && down >= 0 && down < deep;
            float step = !inPanel ? x == wing ? 0 : 3 : across == 0 || down == 0 ? 1 : across == wide - 1 || down == deep - 1 ? 4 : 2.3f;
            return Floors.Tone("wood", step > 2 && Noise.Smooth(x * 1.3f, y / 9f, 6) > .72f ? step - .5f : step);
        });
        door.Blit(Knob, wing - 3, waist - 2);
        door.Blit(Knob, wing + 2, waist - 2);
        return door;
    }

    private static Picture Planks(int width, int height)
    {
        const int Plank = 6, Band = 4;
        var door = Picture.Of(width, height, (x, y) =>
        {
            int left = x % Plank, line = y < height / 2 ? y - height / 4 : y - height * 3 / 4;
            if (line is >= 0 and < Band) return Floors.Tone("coat", line == 0 || left == 2 && line == 1 ? 4 : line == Band - 1 ? 1 : 3);
            float step = left switch { Plank - 1 => 1, 0 => 3.4f, _ => 2.6f };
            return Floors.Tone("wood", Noise.Smooth(x * 1.3f, y / 7f, 4) > .7f ? step - .8f : step);
        });
        door.Blit(Knob, width - 6, height / 2);
        return door;
    }

    /// <summary>Iron bars with a skull; between them one sees into the dark.</summary>
    private static Picture Gate(int width, int height)
    {
        var gate = Picture.Of(width, height, (x, y) =>
        {
            int fromMiddle = (int)MathF.Abs(x - width / 2f + .5f);
            if (y / 2 == height / 6 || y / 2 == height * 5 / 12) return Floors.Tone("coat", y % 2 == 0 ? 3 : 1);
            return fromMiddle % 5 < 2 ? Floors.Tone("coat", fromMiddle % 5 == 1 == x < width / 2 ? 4 : 2) : 0;
        });
        gate.Blit(Picture.Map("..nnnnnn..", ".noooonnm.", "nooooonnmm", "n##on##nmm", "n##on##nmm", "nnnn#nnnml", ".nnnnnnml.", "..n#n#ml..", "..m#m#ll.."),
            width / 2 - 5, height / 2 - 3);
        return gate;
    }

    /// <summary>A carved stone with one eye.</summary>
    private static Picture Slab(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        float dx = (x - width / 2f + .5f) / (width / 25f), dy = y - height / 2, away = MathF.Sqrt(dx * dx + dy * dy), turn = MathF.Atan2(dy, dx) / MathF.Tau;
        float lid = MathF.Abs(dy) + dx * dx / 11;
        if (lid < 5.5f)
            return lid > 4.2f ? Floors.Tone("sea", 0) : MathF.Abs(dx) < 1.2f ? Picture.Solid | Palette.Ink
                : Picture.Glowing | Palette.Of("sea", away < 4 ? 4 : 3);
        float spiral = away / 5.2f - turn;
        return Floors.Tone("sea", spiral - MathF.Floor(spiral) < .2f && away > 8 ? .7f : Noise.Cloud(x / 7f, y / 7f, 8) > .55f ? 2.2f : 1.8f);
    });
}
