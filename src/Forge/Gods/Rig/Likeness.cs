using System.Numerics;

namespace Forge;

/// <summary>Still pictures of a god for other pages than his own.</summary>
internal static class Likeness
{
    private const float Sharpness = .55f, Brightness = 1.16f, GlowWeight = 3;

    /// <summary>Draws his pieces in the first frame of a clip, with his foot on a pixel.</summary>
    /// <param name="without">Pieces whose names begin so are left out.</param>
    public static void Draw(Picture on, Family god, string clip, int x, int y, string backdrop = "", params string[] without)
    {
        var studio = new Sketchbook();
        god.Fill(studio);
        bool Is(string look, string piece) => look.StartsWith($"Gods/{god.Name}/{piece}", StringComparison.Ordinal);
        var pieces = studio.Looks.Where(look => Is(look.Key, "") && !without.Any(piece => Is(look.Key, piece)));
        foreach (string sprite in pieces.Select(look => look.Value.clips[clip].frames[0].sprite).Prepend(backdrop))
            if (sprite != "") studio.DrawOn(on, sprite, x, y);
    }

    /// <summary>Averages each block of pixels, in which glowing ones count more, and sharpens the result. Mostly empty blocks stay empty.</summary>
    public static Picture Reduced(this Picture large, int by)
    {
        int width = large.Width / by, height = large.Height / by;
        Vector3? Block(int x, int y)
        {
            Vector4 sum = default;
            for (int i = 0; i < by * by; i++)
            {
                uint p = large[Math.Clamp(x, 0, width - 1) * by + i % by, Math.Clamp(y, 0, height - 1) * by + i / by];
                if (p >= Picture.Glowing) sum += new Vector4(p >> 16 & 255, p >> 8 & 255, p & 255, 1) * (p < Picture.Solid ? GlowWeight : 1);
            }
            return sum.W * 2 < by * by ? null : sum.AsVector3() / sum.W;
        }

        return Picture.Of(width, height, (x, y) =>
        {
            if (Block(x, y) is not { } own) return 0;
            var around = ((Block(x - 1, y) ?? own) + (Block(x + 1, y) ?? own) + (Block(x, y - 1) ?? own) + (Block(x, y + 1) ?? own)) / 4;
            var colour = Vector3.Clamp((own + (own - around) * Sharpness) * Brightness, Vector3.Zero, new(255));
            return Picture.Solid | (uint)colour.X << 16 | (uint)colour.Y << 8 | (uint)colour.Z;
        });
    }
}
