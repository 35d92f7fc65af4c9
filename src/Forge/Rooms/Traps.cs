using System.Numerics;
using Engine;

namespace Forge;

/// <summary>
/// Traps in the floor; pivots are the middles of their cells. The trigger "Activate" sets them off, their
/// clips raise "Activate", "SetDamage", "Deactivate" and "AnimEnd".
/// </summary>
public sealed class Traps() : Family(Page.Scene)
{
    private const int Cell = 32, Height = 64, Foot = 44;            // room for what rises above the cell

    public override void Fill(Sketchbook book)
    {
        Needles(book);
        Fire(book);
        Eggs(book);
        Wind(book);

        book.Flat("Traps/Stone", Cracked());
        book.Prop("Traps/Stone_Falling", m => m.Blend(2, () =>
        {
            m.Box("stone", new(0, 11, 0), new(11, 9, 9), 5, -.16f, turn: Quaternion.CreateFromYawPitchRoll(.4f, .2f, .3f)).Textured(.16f, .25f);
            m.Ball("stone", new(-4, 7, 4), new Vector3(8, 6, 6), -.16f).Textured(.16f, .25f);
        }));
    }

    private static void Needles(Sketchbook book)
    {
        const string name = "Traps/Needles";
        float[] risen = [0, .12f, .12f, 1, .9f, .9f, .5f, .2f];     // the tips warn before the needles strike
        float[] seconds = [1, .12f, .25f, .06f, .25f, .2f, .08f, .08f];
        book.Frames(name, Cell / 2, Foot, risen.Length, frame =>
        {
            const int apart = 10, longest = 14;
            var trap = new Picture(Cell, Height);
            trap.Blit(Plate(), 0, Foot - Cell / 2);
            for (int row = 0; row < 3; row++)
                for (int column = 0; column < 3; column++)
                {
                    int x = (row == 1 ? 11 : 6) + column * apart, y = Foot - Cell / 2 + 7 + row * apart, length = (int)(longest * risen[frame]);
                    if (x > Cell - 4) continue;
                    for (int i = -2; i <= 2; i++) trap.Dot(x + i, y, Palette.Ink);
                    for (int i = -1; i <= 1; i++) trap.Dot(x + i, y + 1, Palette.Ink);
                    for (int up = 0; up < length; up++)
                    {
                        int thick = up < length - 4 ? 2 : 1;        // the tip is one pixel wide
                        trap.Dot(x - 1, y - up, Palette.Ink);
                        trap.Dot(x + thick, y - up, Palette.Ink);
                        trap.Dot(x, y - up, Palette.Of("stone", thick == 1 ? 5 : 4));
                        if (thick > 1) trap.Dot(x + 1, y - up, Palette.Of("stone", 2));
                    }
                }
            return trap;
        });
        var clip = new ClipData();
        for (int i = 1; i < risen.Length; i++) clip.frames.Add(new() { sprite = $"{name} {i + 1}", seconds = seconds[i] });
        clip.frames[0].events.Add("Activate");
        clip.frames[2].events.Add("SetDamage");
        clip.frames[^1].endEvents.AddRange(["Deactivate", "AnimEnd"]);
        book.Look(name, Armed(name, clip));
    }

    private static void Fire(Sketchbook book)
    {
        const string name = "Traps/Fire";
        const float seconds = .09f;
        float[] high = [0, .3f, .7f, 1, 1, 1, 1, .6f, .3f];
        book.Frames(name, Cell / 2, Foot, high.Length, frame =>
        {
            var trap = new Picture(Cell, Height);
            trap.Blit(Grate(lit: high[frame] > 0), 0, Foot - Cell / 2);
            if (high[frame] > 0)
                for (int jet = 0; jet < 5; jet++)
                {
                    int tall = (int)((jet % 2 == 0 ? 22 : 28) * high[frame]);
                    trap.Blit(Flame.Draw(12, tall, (frame + jet * 3) % Flame.Frames), 1 + jet * 5, Foot + (jet % 2 == 0 ? 9 : 1) - tall);
                }
            return trap;
        });
        var burning = PropBook.Clip(name, 2, 2, seconds);
        burning.frames[0].events.Add("Activate");
        burning.frames[1].endEvents.Add("SetDamage");
        var dying = PropBook.Clip(name, 8, 2, seconds);
        dying.frames[^1].endEvents.AddRange(["Deactivate", "AnimEnd"]);
        var look = Armed(name, burning, next: "Burning");
        look.rows.Insert(0, new() { kind = ParameterKind.Trigger, parameter = "Stop", clip = "Stop", next = "Idle" });
        look.clips["Stop"] = dying;
        look.clips["Burning"] = PropBook.Clip(name, 4, 4, seconds, loop: true);
        book.Look(name, look);
    }

    private static void Eggs(Sketchbook book)
    {
        const string name = "Traps/ParasiteEggs";
        float[] burst = [0, .05f, 0, .4f, .8f, 1];
        book.Frames(name, 32, 64, burst.Length, frame => PropBook.Stand(m =>
        {
            m.Ball("vio", new(0, .4f, 0), new Vector3(13, 1, 10), -.25f).Textured(.2f);
            for (int i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 1.26f);
                float away = i == 0 ? 0 : 7, size = (i == 0 ? 5 : 3.6f + i % 2 * .6f) * (1 + (i % 2 == 0 ? burst[1] : 0)), left = 1 - burst[frame] * .75f;
                var at = new Vector3(cos * away, size * left * .9f, sin * away * .7f);
                m.Ball("ghoul", at, new Vector3(size, size * 1.2f * left, size), burst[frame] == .05f && i % 2 == 0 ? .12f : .02f).Glossy(.5f);
                if (burst[frame] < .3f) m.Ball("red", at + new Vector3(0, size * .3f, size * .75f), size * .34f).Glowing(.6f);
                else m.Ball("red", at + new Vector3(0, size * left * 1.1f, 0), new Vector3(size * .7f, .8f, size * .7f), -.2f);
            }
        }));
        var clip = PropBook.Clip(name, 4, 3, .07f, end: "AnimEnd");   // never "Deactivate", or they would hatch again
        clip.frames[0].events.AddRange(["Activate", "SetDamage"]);
        var look = Armed(name, clip);
        look.clips["Idle"] = PropBook.Clip(name, 1, 3, .4f, loop: true);
        book.Look(name, look);
    }

    /// <summary>A vent in the floor, and the streaks that blow out of it to the right; turned for the other three.</summary>
    private static void Wind(Sketchbook book)
    {
        const int frames = 6, length = 96;
        book.Flat("Traps/WindVent", Grate(lit: false));
        book.Moving("Traps/WindStreaks", 0, Cell / 2, frames, .07f, frame => Picture.Of(length, Cell, (x, y) =>
        {
            int line = y / 4;
            if (y % 4 != (int)(Noise.At(line, 1, 6) * 3 + .8f * MathF.Sin(x / 9f + line))) return 0;
            float place = (x - frame * length / frames + Noise.At(line, 2, 6) * length) % length;
            if (place < 0) place += length;
            return place < 20 && x > 4 && x < length - 4 - line % 3 * 7 ? Floors.Tone("stone", place > 14 ? 5 : place > 7 ? 4 : 3) : 0;
        }));
    }

    private static LookData Armed(string name, ClipData clip, string next = "Idle") => new()
    {
        rows = { new() { kind = ParameterKind.Trigger, parameter = "Activate", clip = "Activate", next = next }, new() { clip = "Idle" } },
        clips = { ["Activate"] = clip, ["Idle"] = PropBook.Clip(name, 1, 1, 1) },
    };

    private static Picture Plate() => Picture.Of(Cell, Cell, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, Cell - 1 - x), Math.Min(y, Cell - 1 - y));
        return edge == 0 ? Picture.Solid | Palette.Ink : edge == 1 ? Floors.Tone("coat", x == 1 || y == 1 ? 3 : 1)
            : Floors.Tone("coat", Noise.Cloud(x / 6f, y / 6f, 3) > .6f ? 1 : 2);
    });

    private static Picture Grate(bool lit) => Picture.Of(Cell, Cell, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, Cell - 1 - x), Math.Min(y, Cell - 1 - y));
        if (edge == 0) return Picture.Solid | Palette.Ink;
        if (edge < 4) return Floors.Tone("coat", edge == 1 ? x == 1 || y == 1 ? 3 : 1 : edge == 3 ? 0 : 2);
        if (x % 6 is 4 or 5) return Floors.Tone("coat", x % 6 == 4 ? 3 : 1);
        return lit ? Picture.Glowing | Palette.Of("red", 3) : Picture.Solid | Palette.Ink;
    });

    /// <summary>The floor where stones have come down before.</summary>
    private static Picture Cracked()
    {
        var floor = new Picture(Cell + 8, Cell + 2);
        floor.Blit(Decals.Patch(Cell + 8, Cell + 2, 8, .5f, Palette.Of("stone", 0), Palette.Of("stone", 1)), 0, 0);
        floor.Blit(Decals.Crack(Cell + 6, Cell, 4, "stone"), 0, 0);
        floor.Blit(Decals.Pebbles(Cell, Cell - 6, 6, 8, "stone"), 4, 4);
        return floor;
    }
}
