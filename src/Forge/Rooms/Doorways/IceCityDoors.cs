namespace Forge;

/// <summary>Two wings of clear ice with a five-armed star, and the gable that makes an upper door three tiles high.</summary>
public sealed class IceCityDoors() : Family(Page.Scene)
{
    private const int GableWidth = 64, GableHeight = 96;

    public override void Fill(Sketchbook book)
    {
        book.Door("IceCity", new(Wings, Leaf.Halves, "blue", Roundness: 1.25f), bars: "stone");
        book.Add("Doors/IceCity/Gable", GableWidth / 2, GableHeight, () => Picture.Of(GableWidth, GableHeight, Gable));
    }

    /// <summary>Below 1 inside the star.</summary>
    private static float Star(float x, float y, float radius) => float.Hypot(x, y) / radius / (.68f + .32f * MathF.Cos(5 * MathF.Atan2(x, -y)));

    private static Picture Wings(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        float star = Star(x - width / 2f + .5f, y - height * .52f, width * .36f);
        if (x == width / 2) return Floors.Tone("blue", .6f);
        if (star < 1) return Floors.Tone("blue", star < .3f ? 4 : star < .75f ? 1 : 4);
        return Floors.Tone("blue", (x + y / 2) % 17 < 2 ? 3.5f : 2.1f + Noise.Cloud(x / 6f, y / 12f, 5) * .9f);
    });

    private static uint Gable(int x, int y)
    {
        float across = MathF.Abs(x - GableWidth / 2f + .5f), inside = MathF.Min(GableWidth / 2f - 1 - across, (y - across * 1.05f) * .7f);
        if (inside < 0) return 0;
        if (inside < 1) return Picture.Solid | Palette.Ink;
        if (inside < 4) return Floors.Tone("blue", x < GableWidth / 2 ? 4 : 3);
        if (Star(x - GableWidth / 2f + .5f, y - 23, 9) < 1) return Picture.Glowing | Palette.Of("blue", 4);
        return Floors.Tone("blue", inside < 5 ? 1 : (int)across % 4 == 0 ? 1.5f : 2.3f);
    }
}
