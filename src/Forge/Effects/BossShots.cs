using System.Numerics;

namespace Forge;

/// <summary>The Seamstress's pin, the Colour's spark, and the mark on which a falling shot will land.</summary>
internal sealed class BossShots() : Family(Page.Scene)
{
    private const int SparkSize = 20, Beats = 4;                    // pixels; frames
    private const int MarkReach = 42;                               // pixels: nearly as far as the blast hurts

    public override void Fill(Sketchbook book)
    {
        book.Add(new Film("HostilePin", 1, 100) { Loops = true }, _ => Glowing(Picture.Map(
            ".sss...........", "sttss..........", "stsss555555555o", "ssssr..........", ".srr...........")));
        book.Add(new Film("HostileBloom", Beats, 70) { Loops = true }, Bloom);
        book.Add("Effects/FallMark", MarkReach, MarkReach, () => Brush.Peril(MarkReach));
    }

    private static Picture Glowing(Picture picture) => picture.Recoloured((_, _, colour) => Picture.Glowing | colour & 0xffffff).Outlined();

    /// <summary>A bud of five petals that turns and throbs.</summary>
    private static Picture Bloom(int frame)
    {
        float radius = 6 + frame % 2;
        return Picture.Of(SparkSize, SparkSize, (x, y) =>
        {
            var at = new Vector2(x + .5f, y + .5f) - new Vector2(SparkSize / 2);
            float away = at.Length() / radius / (1 + .22f * MathF.Cos(MathF.Atan2(at.Y, at.X) * 5 + frame * MathF.Tau / Beats));
            return away < 1 ? Picture.Glowing | Palette.Letters["LKQtts"[(int)(away * 6)]] : 0;
        }).Outlined();
    }
}
