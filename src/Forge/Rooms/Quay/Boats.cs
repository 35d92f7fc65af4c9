using static Forge.Floors;

namespace Forge;

/// <summary>Boats that lie in the water beside a pier, seen from above with their near side. The pivot is the middle.</summary>
public sealed class Boats() : Family(Chandlery.Page)
{
    private const int Width = 100, Height = 60, Freeboard = 9;

    public override void Fill(Sketchbook book)
    {
        book.Flat("Objects/Boats/Dory", Boat("red", isLaden: false));
        book.Flat("Objects/Boats/Smack", Boat("sea", isLaden: true));
    }

    private static Picture Boat(string paint, bool isLaden)
    {
        var boat = Picture.Of(Width, Height, (x, y) => Hull(x, y, paint)).Outlined();
        if (isLaden)
        {
            boat.Blit(Chandlery.Net(36, 20), 24, 14);
            boat.Blit(Decals.Strewn(40, 22, 2, 6, Chandlery.Pair), 22, 14);
        }
        else boat.Blit(PropBook.Stand(Oars, Width, 48), 0, -6);
        boat.Blit(PropBook.Stand(m => m.StormLantern(default), 16, 36), 68, 7);
        var water = Picture.Of(Width, Height, (x, y) => Inside(x, y - Freeboard - 1) is > -3.5f and < -1.5f && x % 11 < 8 && y > 26 ? Tone("blue", 2) : 0);
        water.Blit(boat, 0, 0);
        return water;
    }

    private static void Oars(Model m)
    {
        for (int side = -1; side <= 1; side += 2)
        {
            m.Limb("wood", new(-30, 3, side * 7), new(8, 3, side * 11), 1, 1, .25f);
            m.Box("wood", new(12, 3, side * 11), new(7, .6f, 3), .5f, .15f);
        }
    }

    /// <summary>Pixels from the gunwale inwards. The bow points right.</summary>
    private static float Inside(int x, int y)
    {
        float along = (x - 42) / (x > 42 ? 50f : 56f);
        return MathF.Min(17 * (1 - along * along) - MathF.Abs(y - 24), x - 8);
    }

    private static uint Hull(int x, int y, string paint)
    {
        float inside = Inside(x, y);
        if (inside >= 0)
        {
            if (inside < 3) return Tone("bone", inside < 1.5f ? 2.8f : 1.6f);
            if (x is > 14 and < 22 or > 44 and < 51 or > 68) return Tone("wood", x is 21 or 50 or 69 ? 1.2f : 3.2f);
            return Tone("wood", Inside(x, y - 6) < 3 ? x % 6 == 0 ? 2 : .9f : y % 4 == 0 ? 1.2f : 2);
        }
        int below = Enumerable.Range(1, Freeboard).FirstOrDefault(up => Inside(x, y - up) >= 0);
        return below == 0 ? 0 : Tone(paint, below % 3 == 0 ? .9f : 2.8f - below * .14f);
    }
}
