using System.Numerics;

namespace Forge;

/// <summary>A place where something under a floor has broken it open: pieces of that very floor, prised up around a hole.</summary>
internal static class Upheaval
{
    private const int Width = 66, Height = 40, Pieces = 12;
    private const float Across = 14, Down = 6;                      // pixels from the middle to the pieces' inner ends

    /// <summary>Adds a pattern of the floor, and "NAME heap" to it unless nobody ever breaks through it.</summary>
    public static void AddFloor(this Sketchbook book, string name, Func<Picture> pattern, bool isWhole = false)
    {
        book.Add(name, 0, 0, pattern);
        if (isWhole) return;
        book.Add(name + " heap", Width / 2, Height / 2, () => Draw(pattern()));
    }

    private static Picture Draw(Picture floor)
    {
        var heap = Picture.Of(Width, Height, (x, y) => Ground(x - Width / 2, y - Height / 2));
        foreach (int piece in Enumerable.Range(0, Pieces).OrderBy(piece => MathF.Sin(Turn(piece))))
        {
            var shard = Raised(floor, piece);
            heap.Blit(shard.Outlined(Picture.Mix(floor[piece * 9, piece * 7], Palette.Ink, .72f) & 0xffffff), 0, 0);
        }
        return heap;
    }

    private static float Turn(int piece) => (piece + Noise.At(piece, 1) * .7f) / Pieces * MathF.Tau;

    /// <summary>The hole, and a ring of cracks around the pieces.</summary>
    private static uint Ground(int x, int y)
    {
        const int Corners = 9;
        float away = new Vector2(x / Across, y / Down).Length(), turn = (MathF.Atan2(y / Down, x / Across) / MathF.Tau + 1) % 1 * Corners;
        if (away < 1) return Picture.Solid | Palette.Ink;
        int corner = (int)turn;
        float ring = float.Lerp(Noise.At(corner, 3), Noise.At((corner + 1) % Corners, 3), turn % 1) * .5f + 1.95f, from = MathF.Abs(away - ring);
        bool isRing = from < .05f && Noise.At(corner, 7) > .25f, isSpoke = turn % 1 < .09f && away > 1.4f && away < ring + .3f;
        return isRing || isSpoke ? CaveParts.Veil(Palette.Ink, .55f) : 0;
    }

    /// <summary>A splinter that points to the hole and stands up there.</summary>
    private static Picture Raised(Picture floor, int piece)
    {
        const float Fine = .25f;
        float turn = Turn(piece), length = 7 + Noise.At(piece, 2) * 4, half = 4 + Noise.At(piece, 3) * 2.5f, lift = 4 + Noise.At(piece, 4) * 6;
        var outward = new Vector2(MathF.Cos(turn), MathF.Sin(turn));
        var foot = outward * new Vector2(Across, Down) * (.85f + Noise.At(piece, 5) * .25f);
        float askew = (Noise.At(piece, 6) - .5f) * 1.2f;
        var along = Vector2.Transform(outward, Matrix3x2.CreateRotation(askew));
        var side = new Vector2(-along.Y, along.X);
        float lit = .12f + along.Y * .06f - along.X * .05f;
        var shard = new Picture(Width, Height);
        for (float v = 0; v <= 1; v += Fine / length)
            for (float u = -1; u <= 1; u += Fine / half)
            {
                if (MathF.Abs(u) > .35f + v * .65f - (v > .8f ? (v - .8f) * 2 : 0)) continue;
                var at = foot + (along * v * length + side * u * half) * new Vector2(1, .62f);
                float up = lift * (1 - v);
                int x = (int)MathF.Floor(at.X) + Width / 2, y = (int)MathF.Floor(at.Y - up) + Height / 2;
                uint own = floor[(int)(at.X + 64 + piece * 13) & 127, (int)(at.Y / .62f + 64 + piece * 29) & 127] & 0xffffff;
                shard.Dot(x, y, Picture.Mix(own, 0xe6d8b8, lit + (v < .18f || u < -.3f - v * .4f ? .16f : 0)) & 0xffffff);
                if (v < .2f && shard[x, y + 1] == 0) shard.Dot(x, y + 1, Picture.Mix(own, Palette.Ink, .5f) & 0xffffff);
            }
        return shard;
    }
}
