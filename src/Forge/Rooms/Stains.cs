namespace Forge;

/// <summary>Blood, soot and scrawls, for floors and for walls. Pivots are middles.</summary>
[InEveryZone]
public sealed class Stains() : Family(Page.Scene)
{
    private const uint ThinSoot = 0xa0ffffff;                       // a mask for its opacity

    private static readonly uint[] Blood = [Palette.Of("red", 0), Palette.Of("red", 0), Palette.Of("red", 1)], Soot = [Palette.Ink, Palette.Of("stone", 0)];
    private static readonly uint Chalk = Palette.Of("coat", 2), PaleChalk = Palette.Of("coat", 3), Dried = Palette.Of("red", 1), Fresh = Palette.Of("red", 2);

    public override void Fill(Sketchbook book)
    {
        (int Width, int Height)[] sizes = [(30, 20), (22, 14), (14, 10), (26, 22)];
        for (int i = 0; i < sizes.Length; i++)
        {
            var (width, height) = sizes[i];
            book.Flat($"Stains/FloorBlood{i + 1}", Splashed(Decals.Patch(width, height, 3 + i * 4, .1f, Blood), i));
            book.Flat($"Stains/FloorSoot{i + 1}", Dithered(Decals.Patch(width + 6, height + 4, 60 + i * 3, .25f, Soot)));
        }
        for (int i = 0; i < 3; i++)
        {
            int number = i;
            book.Flat($"Stains/WallBlood{i + 1}", Running(22 - i * 4, 26, 30 + number * 7));
            book.Flat($"Stains/WallSoot{i + 1}", Dithered(Decals.Patch(20 + i * 4, 30, 80 + number, .2f, Soot)));
        }
        book.Flat("Stains/FloorGraffiti1", Decals.Circle(26, 5, 2, Dried, Fresh, glows: false));
        book.Flat("Stains/FloorGraffiti2", Decals.Circle(30, 7, 3, Chalk, PaleChalk, glows: false));
        book.Flat("Stains/FloorGraffiti3", Decals.Circle(20, 8, 3, Chalk, PaleChalk, glows: false));
        book.Flat("Stains/WallGraffiti1", Eye(Dried, Fresh));
        book.Flat("Stains/WallGraffiti2", Tally());
        book.Flat("Stains/WallGraffiti3", Spiral());
    }

    /// <summary>Some drops around the patch.</summary>
    private static Picture Splashed(Picture patch, int seed)
    {
        const int margin = 6;
        var stain = new Picture(patch.Width + margin * 2, patch.Height + margin * 2);
        stain.Blit(patch, margin, margin);
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(Noise.At(i, 1, seed) * MathF.Tau);
            int x = (int)(stain.Width / 2f * (1 + cos * .9f)), y = (int)(stain.Height / 2f * (1 + sin * .9f));
            stain[x, y] = Picture.Solid | Blood[2];
            if (i % 3 == 0) stain[x + 1, y] = stain[x, y + 1] = Picture.Solid | Blood[0];
        }
        return stain;
    }

    /// <summary>Lets the ground show through, at the rim between every second pixel. An opaque patch would look like a hole.</summary>
    private static Picture Dithered(Picture patch) => Picture.Of(patch.Width, patch.Height, (x, y) =>
        patch[x, y] == (Picture.Solid | Soot[1]) || (x + y) % 2 == 0 ? patch[x, y] & ThinSoot : 0);

    private static Picture Running(int width, int height, int seed) => Picture.Of(width, height, (x, y) =>
    {
        float dx = (x + .5f) / width * 2 - 1, splash = 1 - dx * dx - MathF.Pow((y - 6) / 6f, 2) + (Noise.Cloud(x / 4f, y / 4f, seed) - .5f);
        bool drop = Noise.At(x / 2, 1, seed) > .45f && MathF.Abs(dx) < .8f && y > 5 && y < 8 + Noise.At(x / 2, 2, seed) * height;
        return splash > .25f ? Picture.Solid | (splash > .7f ? Dried : Blood[0]) : drop ? Picture.Solid | (x % 2 == 0 ? Dried : Blood[0]) : 0;
    });

    private static Picture Eye(uint dark, uint bright) => Picture.Of(34, 22, (x, y) =>
    {
        float dx = x - 16.5f, dy = y - 10.5f, lid = MathF.Abs(dy) + dx * dx / 28, away = MathF.Sqrt(dx * dx + dy * dy);
        bool ray = away > 11 && MathF.Abs(MathF.Sin(MathF.Atan2(dy, dx) * 5)) < .16f;
        bool drawn = MathF.Abs(lid - 9) < .8f || MathF.Abs(away - 4) < .7f || away < 1.4f || ray && MathF.Abs(dy) > 4;
        return drawn && Noise.At(x / 2, y, 5) > .12f ? Picture.Solid | (Noise.Smooth(x / 4f, y / 4f, 2) > .5f ? bright : dark) : 0;
    });

    private static Picture Tally() => Picture.Of(30, 12, (x, y) =>
    {
        int place = x % 15;
        bool stroke = place < 10 && place % 3 == 1 && y > 1 + Noise.At(x, 1) * 2 || place < 12 && Math.Abs(10 - place * .7f - y) < .7f;
        return stroke ? Picture.Solid | (Noise.At(x, y, 3) > .4f ? PaleChalk : Chalk) : 0;
    });

    private static Picture Spiral() => Picture.Of(24, 24, (x, y) =>
    {
        float dx = x - 11.5f, dy = y - 11.5f, away = MathF.Sqrt(dx * dx + dy * dy), arm = away / 4 - MathF.Atan2(dy, dx) / MathF.Tau;
        return away < 11 && arm - MathF.Floor(arm) < .28f && Noise.At(x, y, 2) > .1f ? Picture.Solid | (away < 6 ? Fresh : Dried) : 0;
    });
}
