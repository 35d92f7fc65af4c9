using System.Numerics;

namespace Forge;

/// <summary>The Seamstress's pin, the Colour's bloom, and the mark on which a falling shot will land.</summary>
internal sealed class BossShots() : Family(Page.Scene)
{
    private const int Swellings = 3, Steps = 6, BloomSize = 40;     // pixels
    private const int MarkReach = 42;                               // pixels: nearly as far as the blast hurts

    public override void Fill(Sketchbook book)
    {
        book.Add(new Film("HostilePin", 1, 100) { Loops = true }, _ => Glowing(Picture.Map(
            ".sss...........", "sttss..........", "stsss555555555o", "ssssr..........", ".srr...........")));
        book.Add(new Film("Bloom", Swellings * Steps, [.. Enumerable.Range(0, Swellings * Steps).Select(frame => frame % Steps == 0 ? 260 : 150)])
        {
            Events = [(Steps, "Fan"), (2 * Steps, "Fan")],
            End = ["Ring", "End"],
        }, Bloom);
        book.Add("Effects/FallMark", MarkReach, MarkReach, () => Picture.Of(MarkReach * 2, MarkReach * 2, Mark));
    }

    private static Picture Glowing(Picture picture) => picture.Recoloured((_, _, colour) => Picture.Glowing | colour & 0xffffff).Outlined();

    /// <summary>A bud of three petals before each fan, and a larger one of seven before the ring.</summary>
    private static Picture Bloom(int frame)
    {
        bool isLast = frame / Steps == Swellings - 1;
        float radius = (isLast ? 13 : 9) * (frame % Steps + 1.5f) / Steps;
        return Picture.Of(BloomSize, BloomSize, (x, y) =>
        {
            var at = new Vector2(x + .5f, y + .5f) - new Vector2(BloomSize / 2);
            float away = at.Length() / radius / (1 + .22f * MathF.Cos(MathF.Atan2(at.Y, at.X) * (isLast ? 7 : 3) + frame));
            return away < 1 ? Picture.Glowing | Palette.Letters["LKQtts"[(int)(away * 6)]] : 0;
        }).Outlined();
    }

    private static uint Mark(int x, int y)
    {
        float away = float.Hypot(x + .5f - MarkReach, y + .5f - MarkReach);
        return away > MarkReach ? 0 : away > MarkReach - 2 ? Picture.Glowing | Palette.Of("red", 3) : 0x60000000 | Palette.Ink;
    }
}
