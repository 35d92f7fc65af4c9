using static Forge.Floors;
using static Forge.Sandwork;

namespace Forge;

/// <summary>Floors, walls and edges of the desert under the college: rippled sand, painted sandstone, and the cellar's own brick and joists.</summary>
public sealed class DesertShell() : Family(Sandwork.Page)
{
    private const int Joists = 8;                                   // pixels of ceiling at the top of a wall

    public override void Fill(Sketchbook book)
    {
        new Shell([() => Picture.Of(Size, Size, Ripples), () => Paving(buried: .5f), () => Paving(buried: .63f)],
            [(() => Face(Painted), Quoins), (() => Face(Brick), Quoins)], Blocks, Growth: []).Fill(book, "Desert");
        book.Flat("Objects/Footprints", Footprints());
        book.Flat("Objects/SunDisc", Inlays.Round(112, 86, SunDisc));
    }

    private static uint Ripples(int x, int y)
    {
        float wave = (y + x / 4f + Noise.Smooth(x / 21.34f, y / 16f, 3, 6, 8) * 11) / 8 % 1, depth = Noise.Smooth(x / 32f, y / 32f, 9, 4);
        float ripple = (wave < .16f ? .26f : wave < .42f ? -.24f : 0) * (.35f + depth);
        return Sand(.92f + ripple + (Noise.At(x, y, 2) > .94f ? .14f : 0));
    }

    /// <param name="buried">From this height of a noise on, the slabs lie under sand.</param>
    private static Picture Paving(float buried) => Picture.Of(Size, Size, (x, y) =>
    {
        float cover = Noise.Cloud(x / 32f, y / 32f, 12, 4) + Noise.At(x, y, 1) * .04f - buried;
        if (cover > 0) return Ripples(x, y);
        int row = y / 32, along = (x + row % 2 * 16) % Size, across = along % 32, down = y % 32;
        if (across == 0 || down == 0) return Sand(cover > -.08f ? 1 : .1f);
        bool isCut = Noise.At(along / 32, row, 6) > .6f && across is >= 8 and < 24 && down is >= 8 and < 24 && IsCut(along, y);
        float step = isCut ? 1.2f : 1.75f + Noise.At(along / 32, row, 3) * .3f + (across == 1 || down == 1 ? .35f : 0);
        return Picture.Mix(Tone("coat", step), Sand(step - 1), .45f);
    });

    /// <summary>Adds the ends of the ceiling's joists above, and drifts at the foot.</summary>
    internal static Picture Face(Func<int, int, uint> stone) => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        if (y < Joists && x % 32 is >= 12 and < 21) return Tone("wood", x % 32 == 12 || y == 0 ? 3 : y == Joists - 1 ? 1 : 2.2f);
        if (y < Joists) return Tone("wood", y < 3 ? 1.4f : .3f);
        float drift = y - 66 + Noise.Smooth(x / 21.34f, 0, 5, 6) * 17;
        if (drift > 0) return Sand(drift < 1.2f ? 2.3f : 1.8f - (y - 48) * .055f);
        return Picture.Mix(stone(x, y), Palette.Ink, y < Joists + 2 ? .4f : Math.Max(0, y - 44) / 4 * .07f);
    });

    /// <summary>A row of signs over a procession.</summary>
    private static uint Painted(int x, int y)
    {
        const int SignsTop = 10, Procession = 23, Pace = 16;
        uint stone = Sandstone(3.2f + Noise.Cloud(x / 16f, y / 6f, 4, 8) * .7f);
        uint paint = y switch
        {
            19 or 20 or 44 or 45 => Tone(x / 4 % 2 == 0 ? "sea" : y < 30 ? "gold" : "red", 2.3f),
            >= SignsTop and < SignsTop + SignCell => IsCut(x, y - SignsTop) ? Tone("wood", 1) : 0,
            > 45 => y == 54 || (x + y / 54 * 16) % 32 == 0 ? Tone("wood", 1.4f) : 0,
            _ => Walker(x / Pace * 3 / 2)[x % Pace - 2, y - Procession],
        };
        return paint == 0 ? stone : Picture.Mix(paint, stone, Noise.Cloud(x / 8f, y / 8f, 7, 16) > .66f ? .75f : .12f);
    }

    /// <summary>Sooty brick, fallen away here and there from the older wall behind it.</summary>
    private static uint Brick(int x, int y)
    {
        int row = y / 6, along = (x + row % 2 * 8) % Faces.Width, brick = along / 16;
        if (Math.Abs(brick - 5) * 2 + Math.Abs(row - 5) + Noise.At(brick, row, 2) * 2 < 4.4f) return Picture.Mix(Painted(x, y), Palette.Ink, .2f);
        if (y % 6 == 5 || along % 16 == 0) return Tone("coat", 1.4f);
        float step = 1.6f + Noise.At(brick, row, 5) * .7f + (y % 6 == 0 ? .35f : 0);
        return Picture.Mix(Tone("red", step), Tone("coat", step + .4f), .45f + Noise.Cloud(x / 16f, y / 16f, 3, 8) * .4f);
    }

    internal static Picture Quoins(bool left) => Faces.BrickEnd("wood", left);

    private static uint Blocks(int distance, int along)
    {
        const int Length = 32;
        int number = along / Length % (Size / Length), deep = 8 + number % 2 * 2;
        if (distance < 0 || distance > deep) return 0;
        if (along % Length == 0 || distance == deep) return Sandstone(1);
        bool isSanded = Noise.Smooth(along / 8f, distance / 5f, 4, 16) > .7f;
        return isSanded ? Sand(2.1f) : Sandstone(distance == 0 ? 4.3f : 3.1f + Noise.At(number, 1, 8) * .5f - distance * .1f);
    }

    /// <summary>Boots, and something with three toes that follows them.</summary>
    private static Picture Footprints()
    {
        var boot = Picture.Map("aa.aaaa.", "aa.aaaab", "cc.cccc.");
        var claw = Picture.Map("...aa", "aaa..", ".aaaa", "aaa..", "...aa");
        var trail = new Picture(32, 32);
        trail.Blit(boot, 1, 8);
        trail.Blit(boot, 16, 15);
        trail.Blit(claw, 7, 22);
        trail.Blit(claw, 24, 2);
        return trail;
    }

    /// <summary>A red sun whose rays end in hands, half under sand.</summary>
    private static uint SunDisc(float away, float turn)
    {
        float ray = MathF.Abs((turn + 1) * 16 % 1 - .5f);
        bool isGilt = away is > .93f or > .3f and < .37f || away > .3f && ray < (away is > .74f and < .86f ? .26f : away < .8f ? .1f : 0);
        uint inlay = isGilt ? Tone("gold", 1.6f) : away < .3f ? Tone("red", 1) : Tone("sea", 1);
        float bare = Noise.Cloud(MathF.Cos(turn * MathF.Tau) * away * 3 + 9, MathF.Sin(turn * MathF.Tau) * away * 3 + 9, 6) + .32f - away * .25f;
        return bare < .46f ? 0 : Picture.Mix(inlay, Sand(1), bare < .54f ? .7f : .3f);
    }
}
