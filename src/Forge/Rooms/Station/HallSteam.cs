using Engine;
using static Forge.Canvas;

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

    private static Picture Cloud(float age) => Picture.Of(Size, Size, (x, y) =>
    {
        for (int i = 0; i < Billows; i++)
        {
            float up = (float)i / Billows, radius = MathF.Sin(Math.Clamp(age * 1.25f - up * .25f, 0, 1) * MathF.PI) * (8 + Noise.At(i, 1) * 5);
            float dx = x - Size / 2 - (i % 3 - 1) * (5 + age * (22 - up * 16)), dy = y - (Size - 22 - up * age * 62 - Noise.At(i, 2) * 5);
            if (float.Hypot(dx, dy) < radius && (age < .7f || (x + y) % 2 == 0)) return Tone("stone", dx + dy > radius * .6f ? 3.2f : dx + dy > 0 ? 4.2f : 5);
        }
        return 0;
    });
}
