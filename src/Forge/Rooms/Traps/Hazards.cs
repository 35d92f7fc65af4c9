using System.Numerics;
using Engine;

namespace Forge;

/// <summary>Small dangers and nuisances of the floor: the mine, a pole's discharge, acid, a hot pipe, maggots.</summary>
public sealed class Hazards() : Family(Page.Scene)
{
    private const int Reach = 48;                                   // pixels around a lightning pole
    private const int Charges = 3, Bolts = 4, Wriggles = 4, Burrows = 4;

    public override void Fill(Sketchbook book)
    {
        book.Frames("Traps/Mine", 16, 22, 2, frame => Mine(isLit: frame == 1));
        var ticking = PropBook.Clip("Traps/Mine", 1, 2, .2f, loop: true);
        ticking.frames[0].seconds = .8f;
        ticking.frames[1].sound = "Traps/Tick";
        book.Look("Traps/Mine", new() { rows = { new() { clip = "Idle" } }, clips = { ["Idle"] = ticking } });

        Discharge(book);
        Maggots(book);
        book.Moving("Traps/AcidPuddle", 18, 13, 6, .15f, Puddle);
        book.Moving("Traps/HotPipe", 16, 26, 6, .11f, Pipe);
    }

    /// <summary>A horned iron ball, half buried, in a red ring that flares when it ticks.</summary>
    private static Picture Mine(bool isLit)
    {
        var m = new Model();
        m.Ball("wood", Vector3.Zero, new Vector3(10, 1.5f, 9), -.3f).Textured(.3f);
        m.Ball("coat", new(0, 3, 0), new Vector3(8.5f, 8, 8.5f), -.2f).Glossy(.5f);
        for (int horn = 0; horn < 6; horn++)
        {
            var (sin, cos) = MathF.SinCos(horn * MathF.Tau / 6);
            m.Limb("coat", new(cos * 7, 5, sin * 7), new(cos * 10.5f, 7, sin * 10.5f), 1.5f, 1.3f, .1f);
        }
        m.Ball("red", new(0, 11, 0), 3).Glowing(isLit ? 1 : .6f);
        var mine = Picture.Of(32, 36, (x, y) =>
        {
            float dx = x - 15.5f, dy = (y - 22) * 1.3f, away = float.Hypot(dx, dy);
            bool isDash = isLit || MathF.Sin(MathF.Atan2(dy, dx) * 8) > -.3f;
            return away is > 13.6f and < 15.4f && isDash ? Canvas.Glow("red", isLit ? 4 : 2.6f) : 0;
        });
        mine.Blit(Caster.Draw(m, 32, 36, 16, 22, slant: .75f), 0, 0);
        return mine;
    }

    /// <summary>A circle warns for 0.45 s; then bolts run out to it.</summary>
    private static void Discharge(Sketchbook book)
    {
        const string name = "Traps/Discharge";
        book.Frames(name, Reach + 2, Reach + 2, Charges + Bolts, frame =>
        {
            var floor = new Picture(2 * Reach + 4, 2 * Reach + 4);
            int dots = frame < Charges ? 60 * (frame + 2) : 240;
            for (int i = 0; i < dots; i++)
            {
                var (sin, cos) = MathF.SinCos((i + frame * .5f) * MathF.Tau / dots);
                float radius = Reach - (frame < Charges ? 0 : Noise.At(i / 2, frame) * 3);
                Spark(floor, cos * radius, sin * radius, 4 - i % 2);
                if (frame < Charges && i % 6 == 0)
                    for (int tick = 1; tick <= 2 * frame + 2; tick++) Spark(floor, cos * (radius - tick), sin * (radius - tick), 3);
            }
            for (int bolt = 0; frame >= Charges && bolt < 7; bolt++)
                Bolt(floor, (bolt + Noise.At(bolt, frame)) * MathF.Tau / 7, 6, bolt + frame * 9, forks: true);
            return floor;
        });
        var charge = PropBook.Clip(name, 1, Charges, .15f, end: "Attack");
        charge.frames[0].sound = "Traps/Charge";
        var bolts = PropBook.Clip(name, Charges + 1, Bolts, .085f, loop: true);
        bolts.frames[0].sound = "Traps/Spark";
        book.Look(name, new() { rows = { new() { clip = "Charge", next = "Bolts" } }, clips = { ["Bolts"] = bolts, ["Charge"] = charge } });
    }

    /// <summary>Runs outwards in a zigzag.</summary>
    private static void Bolt(Picture floor, float angle, float from, int seed, bool forks)
    {
        for (float away = from; away < (forks ? Reach : from + 14); away += .5f)
        {
            angle += (Noise.At((int)(away / 4), seed) - .5f) * 1.5f / away;
            var (sin, cos) = MathF.SinCos(angle);
            if (forks) Spark(floor, cos * away + 1, sin * away + 1, 2);
            Spark(floor, cos * away, sin * away, forks ? 4 : 3);
            if (forks && away == 24) Bolt(floor, angle, away, seed + 50, forks: false);
        }
    }

    private static void Spark(Picture floor, float x, float y, int step) =>
        floor[Reach + 2 + (int)x, Reach + 2 + (int)y] = Picture.Glowing | Palette.Of("blue", step);

    private static void Maggots(Sketchbook book)
    {
        const string name = "Traps/Maggots";
        book.Frames(name, 20, 16, Wriggles + Burrows, frame => Heap((float)frame / Wriggles, Math.Max(0, frame + 1 - Wriggles) / (float)Burrows));
        var away = PropBook.Clip(name, Wriggles + 1, Burrows, .1f);
        away.frames[0].sound = name;
        var back = PropBook.Clip(name, Wriggles + 1, Burrows, .25f);
        back.frames.Reverse();
        book.Look(name, new()
        {
            rows =
            {
                new() { kind = ParameterKind.Trigger, parameter = "Enter", clip = "Enter" },
                new() { kind = ParameterKind.Trigger, parameter = "Leave", clip = "Leave", next = "Idle" },
                new() { clip = "Idle" },
            },
            clips = { ["Enter"] = away, ["Leave"] = back, ["Idle"] = PropBook.Clip(name, 1, Wriggles, .14f, loop: true) },
        });
    }

    /// <summary>When they have gone, one sees the hand that they fed on.</summary>
    private static Picture Heap(float time, float gone)
    {
        var m = new Model();
        m.Ball("red", new(0, -1, 0), new Vector3(11, 1, 11), -.45f).Textured(.2f);
        m.Limb("bone", new(-8, .5f, 1), new(-1, .5f, 0), 1, 2, -.05f);
        for (int i = 0; i < 4; i++) m.Limb("bone", new(0, .5f, i * 1.6f - 2.4f), new(7 - MathF.Abs(i - 1.5f), .5f, i * 4.4f - 6.6f), .7f, .5f, -.05f);
        var heap = Caster.Draw(m, 40, 32, 20, 16, slant: Caster.PropSlant);
        for (int i = 0; i < 26 * (1 - gone); i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float away = MathF.Sqrt(i + .5f) * 2.5f + gone * 9;
            var maggot = (((int)(time * Wriggles) + i) % 4) switch
            {
                0 => Picture.Map("onnm", "kkk."),
                1 => Picture.Map(".on.", "nkkm"),
                2 => Picture.Map("o..", "knm", ".kk"),
                _ => Picture.Map("..o", "mnk", "kk."),
            };
            heap.Blit(maggot, 18 + (int)(cos * away), 14 + (int)(sin * away * .6f), flip: i % 3 == 0);
        }
        return heap;
    }

    private static Picture Puddle(int frame)
    {
        var puddle = Picture.Of(36, 26, (x, y) =>
        {
            float depth = 1 - float.Hypot((x - 17.5f) / 16, (y - 12.5f) / 11.5f) + (Noise.Smooth(x / 5f, y / 4f, 3) - .55f) * .55f;
            return depth < 0 ? 0 : depth < .12f ? Floors.Tone("green", 1) : depth < .28f ? Floors.Tone("green", 2) : Picture.Glowing | Palette.Of("green", 3);
        });
        Picture[] bubble = [Picture.Map("...", ".E."), Picture.Map(".F.", "ECE"), Picture.Map(".FE.", "FCCE", ".EE."), Picture.Map("F..F", "....", "E..E")];
        for (int i = 0; i < 4; i++)
            if ((frame + i * 2 + i / 3) % 6 is var age and < 4) puddle.Blit(bubble[age], 9 + i * 5, 8 + i * 5 % 7);
        return puddle;
    }

    /// <summary>Its ends join those of the next tile; steam leaks at the flange.</summary>
    private static Picture Pipe(int frame)
    {
        var m = new Model();
        m.Limb("red", new(-30, 3, 0), new(30, 3, 0), 4, 4, -.05f).Textured(.15f, .25f).Glossy(.3f);
        foreach (int x in (int[])[-2, 1]) m.Box("coat", new(x, 3, 0), new(1.1f, 5.4f, 5.4f), 1, .1f);
        var pipe = Caster.Draw(m, 40, 36, 20, 26, slant: Caster.PropSlant).Crop(4, 0, 32, 36);
        for (int x = 0; x < 32; x++)
            for (int y = 21; y <= 25 && Math.Abs(x - 15) > 3; y++)
            {
                float heat = 1 - MathF.Abs(y - 23) * .3f + .2f * Pose.Wave(x / 32f - frame / 6f) - Noise.At(x / 2, y) * .2f;
                pipe[x, y] = heat > .65f ? Canvas.Glow("gold", heat > .9f ? 5 : 4) : Canvas.Glow("red", heat > .35f ? 4 : 3);
            }
        pipe.Blit(Picture.Of(32, 18, (x, y) =>
        {
            float steam = 1 - MathF.Abs(x - 16 - MathF.Sin(y * .4f + frame) * 1.5f) / (6 - y * .28f);
            steam -= Noise.Smooth(x / 2.5f, (y + frame * 3) / 3f, 2, wrapDown: 6);
            return steam > .2f || steam > 0 && (x + y) % 2 == 0 ? Floors.Tone("stone", y > 8 ? 5 : 4) : 0;
        }), 0, 0);
        return pipe;
    }
}
