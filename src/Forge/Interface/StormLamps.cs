/*
 * Draws the storm lamps and the menu lantern, and registers each as eight sprites, a look with two
 * clips, and a halo. Fill gives Flickering a function that draws one frame, and Flickering calls
 * it with a flare of 0 for the steady clip and .3 for the other. A lamp is a rendered model laid
 * over a flame painted pixel by pixel; the lantern flickers only by the glow of its cone. Frames
 * find their pictures by name, so both strings must be built alike.
 */
using System.Numerics;
using Engine;
using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>
/// Lamps that say how hard the night will be: looks "Lamps/High", "Lamps/Low" and "Lamps/Ember", 60x90
/// around their pivot, with "Lamps/High_Halo" and so on below;
/// and the small lantern on the corners of the menu, look "Lamps/Lantern". The trigger "Special" lets each flare up once.
/// </summary>
public sealed class StormLamps() : Family(Page.Interface)
{
    /// <summary>
    /// Flame divides by this too, so a new count changes its motion per frame as well as the length
    /// of the clips.
    /// </summary>
    private const int Flickers = 4;
    private const float FlickerTime = .12f, LampSize = 3.2f;
    private static readonly uint[] Heat = [Of("red", 2), Of("red", 3), Of("gold", 2), Of("gold", 3), Of("gold", 4), Of("bone", 4)];

    public override void Fill(Sketchbook book)
    {
        foreach (var (name, flame) in new[] { ("High", 1f), ("Low", .58f), ("Ember", .16f) })
        {
            // Rendered when the first sprite of this name is drawn, then shared by all eight.
            var glass = new Lazy<Picture>(() => Caster.Draw(Lamp().Resized(LampSize), 60, 90, 30, 46, .2f, .2f));
            Flickering(book, "Lamps/" + name, 30, 46, (frame, flare) =>
            {
                var lamp = new Picture(60, 90);
                // An ember flares from .16 to .46 and so grows from 8x11 to 12x18 pixels; the cap
                // keeps every flame within 20x33.
                float height = MathF.Min(1, flame + flare);
                var fire = Flame((int)(6 + 14 * height), (int)(7 + 26 * height), frame);
                // The foot rests on row 63 at any height. The fire goes in before the glass, so
                // that the bars cover it.
                lamp.Blit(fire, 30 - fire.Width / 2, 63 - fire.Height);
                lamp.Blit(glass.Value, 0, 0);
                return lamp;
            });
            int reach = (int)(30 + 50 * flame);
            book.Add($"Lamps/{name}_Halo", reach, reach, () => Halo(reach, flame > .3f ? Of("gold", 3) : Of("red", 3), .7f));
        }

        Flickering(book, "Lamps/Lantern", 12, 14, (frame, flare) =>
        {
            var lantern = Caster.Draw(Lantern(.8f - frame % 2 * .1f + flare), 24, 28, 12, 14, .3f, .2f);
            return lantern.Flat();
        });
        book.Add("Lamps/Lantern_Halo", 28, 28, () => Halo(28, Of("gold", 3), .8f));
    }

    private static void Flickering(Sketchbook book, string name, int middleX, int middleY, Func<int, float, Picture> draw)
    {
        List<FrameData> steady = [], flaring = [];
        for (int i = 0; i < Flickers; i++)
        {
            // The drawing functions capture this copy; they would all share the loop's own
            // variable and could see its final value.
            int frame = i;
            book.Add($"{name}_{i}", middleX, middleY, () => draw(frame, 0));
            book.Add($"{name}_Flare{i}", middleX, middleY, () => draw(frame, .3f));
            steady.Add(new() { sprite = $"{name}_{i}", seconds = FlickerTime });
            flaring.Add(new() { sprite = $"{name}_Flare{i}", seconds = FlickerTime });
        }
        book.Look(name, new()
        {
            rows =
            [
                new() { kind = ParameterKind.Trigger, parameter = "Special", clip = "Special", next = "Base" },
                new() { kind = ParameterKind.Trigger, parameter = "Base", clip = "Base" },
                new() { clip = "Base" },
            ],
            clips = { ["Base"] = new() { loop = true, frames = steady }, ["Special"] = new() { frames = flaring } },
        });
    }

    /// <summary>A roof, a foot and four bars; the flame stands between them.</summary>
    private static Model Lamp()
    {
        var lamp = new Model();
        lamp.Lathe("stone", 0, 0, 0, (-9, 5.6f), (-7, 5));
        lamp.Lathe("stone", 0, 0, .05f, (4, 5.2f), (7.4f, 1.8f));
        lamp.Ring("stone", new(0, 10, 0), 2.8f, .5f, .2f, Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
        lamp.Ball("gold", new(0, -6.4f, 0), new Vector3(3, 1.2f, 3));
        // The bars run from -7, where the foot ends, to 4, where the roof begins; change these
        // heights together.
        Bars(lamp, 5, -7, 4, .45f);
        return lamp;
    }

    private static Model Lantern(float glow)
    {
        var lantern = new Model();
        lantern.Lathe("stone", 0, 0, 0, (-9, 5), (-7, 4.6f));
        lantern.Cone("gold", new(0, -2, 0), 5, 3.8f, 3.8f, lit: .2f).Glowing(MathF.Min(1, glow));
        lantern.Lathe("stone", 0, 0, .05f, (3, 5), (6.4f, 1.8f));
        lantern.Ring("stone", new(0, 8.4f, 0), 2.4f, .6f, .2f, Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
        Bars(lantern, 4.4f, -7, 3, .6f);
        return lantern;
    }

    private static void Bars(Model on, float radius, float foot, float top, float thick)
    {
        for (int i = 0; i < 4; i++)
        {
            // Quarter turns, shifted by .6 radians so that no bar lies on the x or z axis.
            float angle = i * MathF.PI / 2 + .6f, x = MathF.Cos(angle) * radius, z = MathF.Sin(angle) * radius;
            on.Limb("stone", new(x, foot, z), new(x, top, z), thick, thick);
        }
    }

    /// <summary>Noise that moves up and narrows; the middle is white.</summary>
    private static Picture Flame(int width, int height, int frame) => Picture.Of(width, height, (x, y) =>
    {
        float up = 1 - (y + .5f) / height, across = (x + .5f - width / 2f) / (width / 2f);
        // The sway grows from nothing at the foot. Its phase makes one full turn in Flickers
        // frames, so it joins up when the clip repeats.
        float sway = MathF.Sin((up * 1.2f - (float)frame / Flickers) * MathF.Tau) * .35f * up;
        // Starts at about .55 of the width, swells until up is .15, then tapers to the tip.
        float wide = MathF.Pow(1 - up, .75f) * MathF.Min(1, .55f + up * 3);
        float heat = 1 - MathF.Abs(across - sway) / MathF.Max(wide, .02f);
        heat += (Noise.Smooth(x * .45f + 9, (y + frame * (float)height / Flickers) * .38f, 5) - .5f) * .55f - up * .25f;
        // A heat of .5 gives 3.2, hence entry 3; from about .78 on it is the last, palest entry.
        return heat <= 0 ? 0 : Opaque | Heat[(int)Math.Clamp(heat * 6.4f, 0, Heat.Length - 1)];
    });
}
