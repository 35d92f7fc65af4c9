using static Forge.Floors;

namespace Forge;

/// <summary>What is left of the drowned streets: doors and gables, none of them upright.</summary>
internal static class Fronts
{
    public const int DoorWidth = 26, DoorHeight = 46;

    /// <summary>A front door in its case, with fanlight, knocker and letter slot.</summary>
    public static Picture Door(string paint, bool isLit) => Picture.Of(DoorWidth, DoorHeight, (x, y) =>
    {
        const int Transom = 11;
        float middle = MathF.Abs(x - DoorWidth / 2f + .5f), away = float.Hypot(middle, Math.Max(0, Transom - y) * 1.15f);
        if (away > 13) return 0;
        if (away > 10 || y == Transom) return Tone("bone", away > 12 || x > DoorWidth / 2 ? 1.8f : 2.7f);
        if (y < Transom) return middle < 1 || MathF.Abs(middle - Transom + y) < 1 ? Tone("wood", 1) : isLit ? Canvas.Glow("gold", 3) : Tone("blue", 1.6f);
        if (float.Hypot(middle, y - 17) is > 1 and < 2.6f || y is 26 or 28 && middle < 4 || x is 20 or 21 && y is 30 or 31) return Tone("gold", 3);
        bool inPanel = middle is > 2 and < 8 && y is > 13 and < 24 or > 31 and < 43;
        return Tone(paint, away > 9 || y == 27 && middle < 4 ? .4f : !inPanel ? 2.2f : y is 14 or 32 ? .7f : 1.6f);
    });

    /// <summary>The top of a house under slates, with one window.</summary>
    public static Picture Gable(int width, int height, string brick, bool isLit) => Picture.Of(width, height, (x, y) =>
    {
        float middle = MathF.Abs(x - width / 2f + .5f), under = y - middle * .85f;
        int down = y - height * 2 / 5;
        if (under < 0 || middle > width / 2 - 4 && under > 5) return 0;
        if (under < 6) return under < 4 ? Tone("stone", (x < width / 2 ? 3 : 2.2f) - x % 4 / 3 * .8f) : Tone("bone", under < 5 ? 2 : 0);
        if (middle < 8 && down is >= 0 and < 19)
        {
            if (middle > 6 || down is < 2 or > 16) return Tone("bone", down > 16 ? 2.6f : 1.7f);
            if (middle < 1 || down == 9) return Tone("wood", 1);
            return !isLit ? Tone("blue", (x + y) % 9 < 2 ? 2 : .5f) : middle > 2 + down / 3f ? Canvas.Glow("red", 3) : Canvas.Glow("gold", 3.7f - down / 16f);
        }
        int place = x + y / 4 % 2 * 4;
        float step = y % 4 == 0 || place % 8 == 0 ? .8f : 1.7f + Noise.At(place / 8, y / 4, width) * .6f;
        return Noise.Cloud(x / 5f, y / 7f, width) + y * .5f / height > .9f ? Tone("green", step - .2f) : Tone(brick, under < 9 ? step - .7f : step);
    });

    /// <summary>Leans a picture about the middle of its foot, and cuts off what is below the ground. It gains room on both sides.</summary>
    /// <param name="shown">Pixels that stay above the ground.</param>
    public static Picture Sunk(this Picture upright, int shown, float lean)
    {
        const int Spare = 8;
        var (sin, cos) = MathF.SinCos(lean);
        return Picture.Of(upright.Width + 2 * Spare, shown + 4, (x, y) =>
        {
            float across = x - Spare - upright.Width / 2f + .5f, up = y - shown - 3.5f;
            return upright[(int)MathF.Floor(across * cos + up * sin + upright.Width / 2f), (int)MathF.Floor(up * cos - across * sin + shown)];
        }).Outlined();
    }

    /// <summary>Adds the mud and grass in which a thing stands; its foot is then six pixels above the lower edge.</summary>
    public static Picture InMud(this Picture thing, int seed)
    {
        const int Below = 6;
        var whole = new Picture(thing.Width, thing.Height + Below);
        whole.Blit(thing, 0, 0);
        whole.Blit(Decals.Patch(thing.Width - 4, 11, seed, 0, Palette.Of("green", 0), Palette.Of("green", 1), Palette.Of("coat", 1)), 2, thing.Height - Below);
        whole.Blit(new Picture(thing.Width, 11).Reeds(seed, thing.Width / 4, 10, .15f, .85f), 0, thing.Height - 9);
        return whole;
    }
}
