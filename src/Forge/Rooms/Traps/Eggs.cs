using System.Numerics;
using Engine;

namespace Forge;

/// <summary>Both clutches. "NAME_Whole" is what can be shot; the look NAME is the nest below it, and the burst.</summary>
public sealed class Eggs() : Family(Page.Scene)
{
    private const int Breaths = 6, Bursts = 4;

    public override void Fill(Sketchbook book)
    {
        Clutch(book, "Traps/ParasiteEggs", Slime, Spawn);
        Clutch(book, "Traps/BeeEggs", Honey, Skep);
    }

    /// <param name="eggs">Gets the time within a breath, and how far it has burst; both from 0 to 1.</param>
    private static void Clutch(Sketchbook book, string name, Action<Model> nest, Action<Model, float, float> eggs)
    {
        book.Moving(name + "_Whole", 32, 64, Breaths, .16f, frame => PropBook.Stand(m => eggs(m, (float)frame / Breaths, 0)));
        book.Frames(name, 32, 64, Bursts + 1, frame => PropBook.Stand(m =>
        {
            nest(m);
            if (frame > 0) eggs(m, 0, (float)frame / Bursts);
        }));
        var burst = PropBook.Clip(name, 2, Bursts, .07f, end: "AnimEnd");   // never "Deactivate", or they would hatch again
        burst.frames[0].events.Add("Activate");
        book.Look(name, new()
        {
            rows =
            {
                new() { kind = ParameterKind.Flag, parameter = "Spent", clip = "Spent" },
                new() { kind = ParameterKind.Trigger, parameter = "Activate", clip = "Activate" },
                new() { clip = "Idle" },
            },
            clips = { ["Spent"] = PropBook.Clip(name, Bursts + 1, 1, 1), ["Activate"] = burst, ["Idle"] = PropBook.Clip(name, 1, 1, 1) },
        });
    }

    private static void Slime(Model m)
    {
        m.Ball("red", new(0, -.5f, 0), new Vector3(14, 1, 13), -.35f).Wet();
        for (int i = 0; i < 7; i++) m.Tentacle("red", new(0, 0, 0), i * .9f + .3f, 0, 19 + i % 3 * 2, 2.2f, time: i * .3f, sway: .8f, lit: -.3f, floor: -1);
    }

    /// <summary>Leathery eggs of several sizes, each with something red that turns over inside.</summary>
    private static void Spawn(Model m, float time, float burst)
    {
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.26f + .5f);
            float size = (i == 0 ? 6.4f : 3.4f + i % 3 * .7f) * (1 + .07f * Pose.Wave(time + i * .37f)), away = i == 0 ? 0 : 11;
            var foot = new Vector3(cos * away, 0, sin * away - (i == 0 ? 1 : 0));
            if (burst > 0) Shell(m, foot, size, burst, i);
            else
            {
                var middle = foot + new Vector3(0, size * 1.2f, 0);
                m.Ball("ghoul", middle, new Vector3(size, size * 1.45f, size), .08f).Textured(.14f, .5f).Glossy(.5f);
                var curl = new Vector3(Pose.Wave(time + i * .2f) * size * .2f, size * .25f, size * .72f);
                m.Ball("red", middle + curl, new Vector3(size * .4f, size * .55f, size * .36f)).Glowing(.55f);
                m.Mark(middle + new Vector3(0, size * 1.4f, 1), i == 0 ? [".q.", "q#q"] : ["q"]);
            }
        }
    }

    private static void Shell(Model m, Vector3 foot, float size, float burst, int seed)
    {
        m.Ball("red", foot + Vector3.UnitY, new Vector3(size * .8f, 1, size * .8f), -.15f).Glossy(.5f);
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 4 + seed);
            var side = new Vector3(sin, 0, cos) * size;
            m.Limb("ghoul", foot + side * .7f, foot + side * (.6f + burst * .8f) + new Vector3(0, size * (2.2f - burst * 1.8f), 0), size * .42f, .5f);
        }
        if (burst < 1) m.Ball("green", foot * (1 + burst) + new Vector3(0, size * 2 + 14 * MathF.Sin(burst * 2.6f), 0), 1.5f, .3f);
    }

    private static void Honey(Model m) => m.Blend(2, () =>
    {
        m.Ball("gold", new(0, -.5f, 1), new Vector3(13, 1, 12), -.3f).Glossy(.6f);
        m.Ball("gold", new(6, -.5f, 13), new Vector3(6, 1, 6), -.25f).Glossy(.6f);
    });

    /// <summary>Coils of straw that breathe. Its door has teeth.</summary>
    private static void Skep(Model m, float time, float burst)
    {
        const int coils = 7;
        for (int i = 0; i < coils; i++)
        {
            float share = (float)i / coils, radius = 9.5f * MathF.Sqrt(1 - share * share * 1.25f) + .5f * Pose.Wave(time - share);
            float side = Noise.At(i, 3) * 2 - 1;
            float flown = i < 2 ? 0 : burst, height = float.Lerp(1.6f + i * 3, 1.5f + i % 2, flown) + 9 * MathF.Sin(flown * MathF.PI);
            var middle = new Vector3((i % 2 * 2 - 1) * (7 + i) * flown, height, side * 11 * flown);
            var tilt = Quaternion.CreateFromYawPitchRoll(0, side * flown * .4f, 0);
            m.Ring("wood", middle, radius * (1 - flown * .3f), 1.8f - flown * .5f, i % 2 * .16f - .04f, tilt).Textured(.2f, .9f);
        }
        m.Ball("wood", new(0, burst > 0 ? 2 : 11, 0), new Vector3(7, burst > 0 ? 1 : 10, 7), -.4f);
        if (burst > 0) return;
        m.Mark(new(0, 4, 11), "..#####..", ".#o#o#o#.", "##o###o##", "####o####", ".#o#o#o#.", "..wvvwv..", "...w..v..");
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos((time + i / 3f) * MathF.Tau);
            m.Stamp(new(cos * 13, 17 + i * 4 + sin * 2, 6 + sin * 4), Vector3.UnitZ, [".5.", "w#w"], free: true, inset: 0, facing: -1);
        }
    }
}
