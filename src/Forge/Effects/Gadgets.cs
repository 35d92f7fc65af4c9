using System.Numerics;

namespace Forge;

/// <summary>What the Professor lays and fires. A mine bears the key of its item; its lamp blinks.</summary>
internal sealed class Gadgets() : Family(Page.Scene)
{
    private const int ArcSize = 17, BallSize = 31, BurstSize = 56, BlastSize = 140;     // pixels

    public override void Fill(Sketchbook book)
    {
        Mine(book, "MineFire", "red", (m, glow) => m.Ball("gold", new(0, 4.6f, 0), 2.2f, glow * .3f - .1f).Glowing(.4f + glow * .6f));
        Mine(book, "Mine_Nail", "wood", (m, glow) =>
        {
            for (int i = 0; i < 5; i++)
            {
                var side = new Vector3(MathF.Cos(i * 1.26f + .3f), 0, MathF.Sin(i * 1.26f + .3f));
                m.Limb("stone", side * 3.4f + new Vector3(0, 3, 0), side * 6 + new Vector3(0, 8, 0), .9f, .4f, .4f);
            }
            m.Ball("red", new(0, 4.4f, 0), 1.6f, glow * .3f).Glowing(glow);
        });
        Mine(book, "Mine_Coil", "gold", (m, glow) =>
        {
            for (int i = 0; i < 2; i++) m.Ring("gold", new(0, 4.4f + i * 2, 0), 1.8f, .7f, .1f);
            m.Ball("blue", new(0, 9.4f, 0), 1.9f, glow * .3f).Glowing(.4f + glow * .6f);
        });
        Mine(book, "Mine_Frost", "blue", (m, glow) =>
        {
            foreach (var (x, height) in new[] { (-2.8f, 4f), (0, 7), (2.8f, 3) })
                m.Cone("blue", new(x, 3 + height / 2, 0), height / 2, 1.8f, .2f, lit: .25f + glow * .2f).Glowing(glow);
        });
        book.Add(new Film("ShotDischarge", 4, 45) { Loops = true }, Ball);
        book.Add(new Film("ShotArc", 4, 35) { Loops = true }, frame => Bolts(ArcSize, count: 5, from: 0, to: 7, seed: frame));
        book.Add(new Film("ImpactDischarge", 5, 50) { End = ["OnAnimationEnd"] }, frame => Burst(BurstSize, frame));

        // an empty last picture lasts until the smoke has cleared
        book.Add(new Film("ExplosionLightning", 6, 50, 60, 60, 70, 80, 1000) { End = ["ReturnToPool"] },
            frame => frame == 5 ? new(1, 1) : Burst(BlastSize, frame));
        book.Add(new Film("ShotWave", 2, 50) { Loops = true }, Wave);
    }

    /// <param name="lid">Draws what is on top, with the lamp off (0) or on (1).</param>
    private static void Mine(Sketchbook book, string name, string metal, Action<Model, float> lid) =>
        book.Add(new Film(name, 2, 500, 140) { Loops = true }, frame =>
    {
        var m = new Model();
        m.Cone("stone", new(0, 1, 0), 1, 7, 6.2f, lit: .1f);
        m.Cone(metal, new(0, 2.8f, 0), .8f, 5.6f, 4.4f, lit: .1f);
        lid(m, frame);
        return Caster.Draw(m, 24, 26, 12, 18, slant: Caster.PropSlant);
    }, (12, 18));

    private static Picture Ball(int frame)
    {
        var picture = Bolts(BallSize, count: 4, from: 4, to: 14, seed: frame);
        var core = Brush.Shot("blue", 6, frame % 2 == 0 ? .55f : .75f);
        picture.Blit(core, (BallSize - core.Width) / 2, (BallSize - core.Height) / 2);
        return picture;
    }

    /// <summary>A ball of lightning that flares up and shrinks, while its bolts run out.</summary>
    private static Picture Burst(int size, int frame)
    {
        float radius = size * .3f * new[] { .75f, 1, .9f, .55f, .25f }[frame];
        var picture = Bolts(size, count: size / 7 - frame, from: size * frame * .07f, to: size * (.27f + frame * .05f), seed: frame + 7);
        var core = Brush.Burst(Brush.Heat.Cold, (int)radius, time: .35f);
        picture.Blit(core, (size - core.Width) / 2, (size - core.Height) / 2);
        return picture;
    }

    /// <summary>Three arcs of sound, one behind the other, that run to the right.</summary>
    private static Picture Wave(int frame) => Picture.Of(16, 17, (x, y) =>
    {
        const float Front = 15, Gap = 4, Cone = .6f;                // pixels; radians to each side
        float behind = Front - frame - float.Hypot(x + .5f, y - 8);
        if (behind is < 0 or >= 3 * Gap || behind % Gap > 1.6f || MathF.Abs(MathF.Atan2(y - 8, x + .5f)) > Cone) return 0;
        return behind < Gap ? Brush.White : Picture.Glowing | Palette.Of("blue", behind < 2 * Gap ? 4 : 3);
    });

    /// <summary>Jagged lines that run outwards between two radii; the inner half of each is white.</summary>
    private static Picture Bolts(int size, int count, float from, float to, int seed)
    {
        const float Jag = 3.5f, Stray = 5;                          // pixels: the length of a straight piece, and how far its ends lie apart sideways
        var picture = new Picture(size, size);
        for (int bolt = 0; bolt < count; bolt++)
        {
            var (sin, cos) = MathF.SinCos((bolt + Noise.At(bolt, seed)) * MathF.Tau / count);
            for (float away = from; away < to; away += .4f)
            {
                int piece = (int)(away / Jag);
                float aside = (float.Lerp(Noise.At(piece + bolt * 9, seed), Noise.At(piece + 1 + bolt * 9, seed), away / Jag - piece) - .5f) * Stray;
                int x = Math.Clamp((int)(size / 2f + cos * away - sin * aside), 0, size - 1);
                int y = Math.Clamp((int)(size / 2f + sin * away + cos * aside), 0, size - 1);
                picture[x, y] = away < (from + to) / 2 ? Brush.White : Picture.Glowing | Palette.Of("blue", 4);
            }
        }
        return picture;
    }
}
