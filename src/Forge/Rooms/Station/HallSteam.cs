using Engine;

namespace Forge;

/// <summary>The cloud of steam out of which the hero arrives, and a puff for chimneys and kettles.</summary>
public sealed class HallSteam() : Family(Page.Scene)
{
    private const string Arrival = "Effects/Arrival";
    private const int Size = 88, Frames = 12, Thickest = 5, Billows = 13;

    public override void Fill(Sketchbook book)
    {
        book.Frames(Arrival, Size / 2, Size - 20, Frames, frame => Cloud((frame + 1f) / Frames));
        var clip = PropBook.Clip(Arrival, 1, Frames, .08f);
        clip.frames[Thickest].events.Add("ShowHero");
        book.Look(Arrival, new()
        {
            rows = { new() { kind = ParameterKind.Trigger, parameter = "Teleportation", clip = "Arrive", next = "Gone" }, new() { clip = "Gone" } },
            clips = { ["Arrive"] = clip, ["Gone"] = new() { frames = { new() { seconds = 1 } } } },
        });
        book.Add("Effects/SteamPuff", Picture.Map("..555..", ".55554.", "5555544", "5555444", ".54444.", "..444.."), 3, 3);
    }

    /// <summary>Billows shoot up from the floor and spread. The cloud is as opaque as it is thick, in three steps.</summary>
    private static Picture Cloud(float age) => Picture.Of(Size, Size, (x, y) =>
    {
        float thick = 0;
        for (int i = 0; i < Billows; i++)
        {
            float up = (float)i / Billows, radius = MathF.Sqrt(Math.Clamp(age * 1.5f - up * .3f, 0, 1)) * (10 + Noise.At(i, 1) * 6);
            float across = (i % 3 - 1) * (4 + MathF.Sqrt(age) * (24 - up * 20)), high = up * MathF.Sqrt(age) * 50 + Noise.At(i, 2) * 5;
            thick += MathF.Max(0, 1 - float.Hypot(x - Size / 2 - across, y - Size + 22 + high) / MathF.Max(radius, .1f));
        }
        thick *= (.5f + Noise.Cloud(x / 6f, y / 6f + age * 5, 3)) * MathF.Min(1, (1.05f - age) * 2.2f);
        return thick < .12f ? 0 : (thick < .3f ? 0x50u : thick < .6f ? 0xa0u : 0xe8u) << 24 | Palette.Of("stone", thick < .3f ? 4 : 5);
    });
}
