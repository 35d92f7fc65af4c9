using static Forge.Canvas;

namespace Forge;

/// <summary>The walls of rooms that have no curtain around them. Most have kept its upper hem.</summary>
internal static class StageWalls
{
    /// <summary>Striped satin above a shelf with a flounce.</summary>
    public static Picture Satin() => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        if (Stagecraft.Valance(x, y, "red") is not 0 and var swag) return swag;
        if (y < 42) return Picture.Mix(Tone("bone", x % 16 < 8 ? 1 : 1.3f), Tone("skin", x % 16 == 0 ? .6f : 1.4f), .5f);
        if (y < 46) return Tone("gold", 2.8f - (y - 42) * .6f);
        return Picture.Mix(Tone("red", 1.3f + MathF.Sin(x * MathF.PI / 4) * .4f - (y == 46 ? .8f : y / 160f)), Tone("bone", 1), .35f);
    });

    /// <summary>Limewashed brick on which brushes have been wiped.</summary>
    public static Picture Wiped()
    {
        var bricks = Faces.Bricks(8);
        return Picture.Of(Faces.Width, Faces.Height, (x, y) =>
        {
            uint wall = y < 5 ? bricks[x, y] : Picture.Mix(bricks[x, y], Tone("bone", 2.5f - y / 60f), .6f);
            int column = x / 8, high = (int)(Noise.At(column, 1, 6) * 16) + 4, top = 14 + (int)(Noise.At(column, 2, 6) * 22);
            bool isWiped = Noise.At(column, 3, 6) > .2f && x % 8 is > 0 and < 7 && y >= top - x % 3 && y < top + high - x * 5 % 4;
            return isWiped ? Picture.Mix(wall, Tone(StageFloors.Paints[column * 3 % 7], 2.5f), .8f) : wall;
        });
    }

    /// <summary>Leather, quilted so that nothing is heard.</summary>
    public static Picture Padded() => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        if (Stagecraft.Valance(x, y, "green") is not 0 and var swag) return swag;
        int rising = (x + y) % 16, falling = (x - y + 128) % 16;
        if (rising is 0 or 1 && falling is 0 or 1) return Tone("gold", 2.8f);
        float bulge = MathF.Min(Math.Min(rising, 16 - rising), Math.Min(falling, 16 - falling)) / 8f;
        return Tone("green", .7f + bulge * 1.2f + (falling > rising ? .25f : 0) - y / 120f);
    });

    /// <summary>Dull glass in gilt arches.</summary>
    public static Picture Mirrored() => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        if (Stagecraft.Valance(x, y, "red") is not 0 and var swag) return swag;
        int across = Math.Abs(x % 32 - 16);
        if (y > 47) return Tone("bone", y == 48 ? 2.6f : x % 32 == 0 ? .5f : 1.2f - y / 160f);
        return across > 13 ? Tone("gold", across == 14 ? 2.6f : 1.4f) : Picture.Mix(Tone("sea", 1.2f), Tone("stone", (x + y) % 32 < 4 ? 3 : 1.8f), .5f);
    });
}
