using System.Numerics;

namespace Forge;

/// <summary>A place where something under a floor has broken it open: pieces of that very floor, prised up around a hole.</summary>
internal static class Upheaval
{
    private const int Width = 62, Height = 36, Pieces = 9;
    private const float Across = 21, Down = 10, Hole = .5f, Lift = 7;          // pixels; the hole's share of the radius

    /// <summary>Adds a pattern of the floor, and "NAME heap" to it.</summary>
    public static void AddFloor(this Sketchbook book, string name, Func<Picture> pattern)
    {
        book.Add(name, 0, 0, pattern);
        book.Add(name + " heap", Width / 2, Height / 2, () => Draw(pattern()));
    }

    private static Picture Draw(Picture floor)
    {
        var heap = Picture.Of(Width, Height, (x, y) => Ground(x - Width / 2, y - Height / 2));
        for (float y = -Down; y <= Down; y += .25f)
            for (float x = -Across; x <= Across; x += .5f) Raise(heap, floor, x, y);
        return heap;
    }

    /// <summary>The hole, and cracks that run out from between the pieces.</summary>
    private static uint Ground(int x, int y)
    {
        var (piece, place, away) = At(x, y);
        if (away < 1) return Picture.Solid | Palette.Ink;
        float reach = 1.12f + Noise.At(piece, 3) * .4f;
        return away < reach && place < .9f / (away * 9) + .03f ? CaveParts.Veil(Palette.Ink, .75f) : away < 1.12f && (x + y) % 2 == 0 ? CaveParts.Veil(Palette.Ink, .5f) : 0;
    }

    /// <summary>Draws one point of the floor where it has been lifted to. Points that lie nearer are drawn later.</summary>
    private static void Raise(Picture heap, Picture floor, float x, float y)
    {
        var (piece, place, away) = At(x, y);
        float inner = Hole + Noise.At(piece, 1) * .2f, outer = .86f + Noise.At(piece, 2) * .14f;
        if (away < inner || away > outer || place < .1f) return;
        float steep = (outer - away) / (outer - inner), up = steep * Lift * (.6f + Noise.At(piece, 5) * .5f);
        int column = (int)MathF.Floor(x) + Width / 2, row = (int)MathF.Floor(y - up) + Height / 2;
        uint own = floor[(int)(x + 64 + piece * 11) & 127, (int)(y * 1.3f + 64) & 127];
        bool isEdge = steep > .86f || place < .2f;
        float lit = (y > 0 ? .16f : .05f) - x / Across * .06f + (isEdge ? .16f : 0);
        heap.Dot(column, row, Picture.Mix(own, 0xe6d8b8, lit) & 0xffffff);
        for (int below = 1; below <= 2 && steep > .8f; below++) heap.Dot(column, row + below, Picture.Mix(own, Palette.Ink, .6f) & 0xffffff);
    }

    /// <summary>The piece that a point belongs to, its place between the piece's sides, and its distance in radii.</summary>
    private static (int Piece, float Place, float Away) At(float x, float y)
    {
        float turn = (MathF.Atan2(y / Down, x / Across) / MathF.Tau + 1) % 1 * Pieces;
        return ((int)turn, turn % 1, new Vector2(x / Across, y / Down).Length());
    }
}
