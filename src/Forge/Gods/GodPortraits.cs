using System.Numerics;

namespace Forge;

/// <summary>"Portraits/Dagon" and the others: each god as he stands in his arena, reduced to fit the brass frame. They load no god's page.</summary>
internal sealed class GodPortraits() : Family(Page.Scene)
{
    private const int Margin = 4, Inner = Busts.Size - 2 * Margin;
    private const float Sharpness = .55f, Brightness = 1.16f, GlowWeight = 3;

    public override void Fill(Sketchbook book)
    {
        Add(new Dagon(), "Awake", height: 148, reduction: 4);
        Add(new Cthulhu(), "Rest2", height: 168, reduction: 3);
        Add(new Nyarlathotep(), "Idle", height: 176, reduction: 2);
        Add(new ShubNiggurath(), "Special", height: 176, reduction: 3);
        Add(new Azathoth(), "Listening", height: 126, reduction: 5);

        // The height is that of the portrait's middle above the floor, in pixels.
        void Add(Family god, string clip, int height, int reduction) =>
            book.Add("Portraits/" + god.Name, 0, 0, () => Framed(Reduced(Sitting(god, clip, height, Inner * reduction), reduction)));
    }

    /// <summary>A square of the backdrop with all pieces before it, in the first frame of a clip.</summary>
    private static Picture Sitting(Family god, string clip, int height, int side)
    {
        var (studio, picture) = (new Sketchbook(), new Picture(side, side));
        god.Fill(studio);
        picture.Fill(Palette.Ink);
        var pieces = studio.Looks.Where(look => look.Key.StartsWith($"Gods/{god.Name}/", StringComparison.Ordinal));
        foreach (string sprite in pieces.Select(look => look.Value.clips[clip].frames[0].sprite).Prepend($"Arenas/{god.Name}/Back"))
            if (sprite != "") studio.DrawOn(picture, sprite, side / 2, side / 2 + height);
        return picture;
    }

    /// <summary>Averages each block of pixels, in which glowing ones count more, and sharpens the result.</summary>
    private static Picture Reduced(Picture large, int by)
    {
        Vector3 Block(int x, int y)
        {
            Vector4 sum = default;
            for (int i = 0; i < by * by; i++)
            {
                uint p = large[Math.Clamp(x, 0, Inner - 1) * by + i % by, Math.Clamp(y, 0, Inner - 1) * by + i / by];
                sum += new Vector4(p >> 16 & 255, p >> 8 & 255, p & 255, 1) * ((p & Picture.Solid) == Picture.Glowing ? GlowWeight : 1);
            }
            return sum.AsVector3() / sum.W;
        }

        return Picture.Of(Inner, Inner, (x, y) =>
        {
            Vector3 own = Block(x, y), around = (Block(x - 1, y) + Block(x + 1, y) + Block(x, y - 1) + Block(x, y + 1)) / 4;
            var colour = Vector3.Clamp((own + (own - around) * Sharpness) * Brightness, Vector3.Zero, new(255));
            return Picture.Solid | (uint)colour.X << 16 | (uint)colour.Y << 8 | (uint)colour.Z;
        });
    }

    private static Picture Framed(Picture face)
    {
        var portrait = Busts.Framed(new(), "blue");
        portrait.Blit(face, Margin, Margin);
        return portrait;
    }
}
