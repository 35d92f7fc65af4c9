using Engine;
using static Forge.Canvas;
using static Forge.StationBook;

namespace Forge;

/// <summary>The things of the hall that are used or lit: "Props/Hall/NAME".</summary>
public sealed class HallFittings() : Family(Page.Scene)
{
    private const string Hall = "Props/Hall/";
    private const int PlatformLamps = 5;

    public override void Fill(Sketchbook book)
    {
        book.Switched(Hall + "Timetable", Timetable, (0, -WallFoot));
        book.Switched(Hall + "Sconce", Sconce, (0, -WallFoot));
        book.Switched(Hall + "Press", Press);
        book.Switched(Hall + "Stove", Stove);
        book.Switched(Hall + "Clock", Clock);
        book.Sketch(Hall + "Lever", () => Drawn(c => Lever(c, -9, "red")));
        book.Sketch(Hall + "Lever_Thrown", () => Drawn(c => Lever(c, 4, "sea")));
        book.Sketch(Hall + "Lever_Calling", () => Drawn(c => Lever(c, 4, "gold")));
        book.Sketch(Hall + "Gate", () => Drawn(Gate, isLarge: true), isLarge: true);
        book.Sketch(Hall + "RailSign", () => Drawn(RailSign));
        book.Sketch(Hall + "Bell", () => Drawn(Bell));
        book.Look(Hall + "CatBench", new()
        {
            rows = { new() { clip = "Idle" } },
            clips = { ["Idle"] = book.Film(Hall + "CatBench", 4, .6f, frame => Drawn(c => CatBench(c, frame)), loop: true) },
        });
        book.Look(Hall + "LightRoad", Road());
    }

    /// <summary>It has no picture: its clips tell the platform lamps when to come on.</summary>
    private static LookData Road() => new()
    {
        rows =
        {
            new() { kind = ParameterKind.Trigger, parameter = "LightOn", clip = "LightOn" },
            new() { kind = ParameterKind.Trigger, parameter = "HardLightOn", clip = "HardLightOn" },
        },
        clips =
        {
            ["LightOn"] = new() { frames = [.. Enumerable.Range(0, PlatformLamps).Select(_ => new FrameData { seconds = .7f, events = { "NextLamp" } })] },
            ["HardLightOn"] = new() { frames = { new() { seconds = 1, events = { "AllLamps" } } } },
        },
    };

    /// <summary>Five lines of flaps, each behind its god's colour.</summary>
    private static void Timetable(Canvas c)
    {
        foreach (int x in new[] { -27, 24 }) c.Post("wood", 2, x, -3, 3, 14);
        c.Panel("wood", 2.6f, -31, 8, 62, 46);
        c.Box("stone", .2f, -28, 11, 56, 40);
        for (int line = 0; line < HallArches.Ramps.Length; line++)
        {
            int y = 44 - line * 8, seed = line;
            c.Paint(-26, y, 5, 5, (_, _) => Glow(HallArches.Ramps[seed], 2.6f));
            c.Paint(-19, y, 45, 5, (i, j) => i % 4 == 3 || i / 4 == 7 ? 0 : j == 2 ? Tone("stone", 0)
                : Noise.At(i, j, seed) > .42f && (i / 4 > 7 || i / 4 < 4 + seed * 5 % 4) ? Glow(i > 30 ? "gold" : "bone", 2.5f) : Tone("stone", 1.3f));
        }
        c.Paint(-33, 54, 66, 7, (i, j) => Math.Min(i, 65 - i) < j * j / 2 ? 0 : Tone("wood", j == 0 ? 1.4f : 3.2f));
        c.Dial(0, 61, 5, 6.17f, glows: true);
    }

    private static void Sconce(Canvas c)
    {
        c.Oval("gold", 1.8f, 0, 34, 3, 5);
        c.Post("gold", 2.6f, -2, 37, 4, 4);
        c.Globe(0, 45, 5);
    }

    /// <summary>Red iron with a flywheel; a ribbon of tickets runs to the floor.</summary>
    private static void Press(Canvas c)
    {
        c.Paint(2, 8, 22, 22, (i, j) => float.Hypot(i - 10.5f, j - 10.5f) switch
        {
            > 11 => 0,
            > 8.5f => Tone("gold", j > i ? 3 : 1.8f),
            _ => Math.Abs(i - j) < 1 || i + j == 21 || j == 10 ? Tone("gold", 1.6f) : 0,
        });
        c.Block("stone", 1.8f, -14, -8, 26, 6, 4);
        c.Block("red", 1.9f, -12, 0, 22, 30, 6);
        c.Panel("gold", 2.4f, -10, 17, 18, 11);
        c.Paint(-8, 19, 14, 7, (i, j) => i % 5 == 4 ? Tone("stone", 0) : j is > 1 and < 5 && i % 5 is 1 or 2 ? Tone("red", 1) : Glow("bone", 2.4f));
        for (int key = 0; key < 4; key++) c.Oval("bone", 3.4f, -7 + key * 4, 13, 1, 1);
        c.Post("gold", 2.6f, -3, 33, 4, 9);
        c.Post("gold", 2.8f, -12, 41, 22, 2);
        foreach (int x in new[] { -13, 11 }) c.Oval("gold", 2.8f, x, 42, 3, 3);
        c.Box("stone", 0, -7, 7, 11, 3);
        c.Paint(-16, -13, 19, 22, (i, j) =>
            Math.Abs(i - 14 + Math.Max(0, 11 - j) * Math.Max(0, 11 - j) / 11) < 4 ? j % 5 == 0 ? Tone("red", 3) : Tone("bone", 3.4f) : 0);
    }

    /// <summary>The waiting room's stove, with the kettle on.</summary>
    private static void Stove(Canvas c)
    {
        c.Block("red", 1.2f, -15, -11, 30, 2, 14);
        c.Post("stone", 1.9f, -3, 22, 7, 56);
        foreach (int y in new[] { 44, 64 }) c.Post("stone", 2.8f, -4, y, 9, 2);
        c.Sculpt(0, -2, m => m.Lathe("stone", 0, 0, -.14f, (0, 10), (3, 8), (9, 12), (18, 12), (25, 8), (27, 11), (29, 11)));
        c.Opening(0, -2, 7, 13, (i, j, inside) => inside < 1.2f || j == 0 ? Tone("gold", 2) : (i + 9) % 3 == 0 ? Tone("stone", 0)
            : Glow(j < 7 ? "gold" : "red", j < 4 ? 4 : 3.2f));
        c.Map(-11, 20, ".....uuuu...", "....u....u..", "w...uwwvvu..", "wv.wxwwvvvu.", ".vvwxwwvvvu.", "..vwwwvvvuu.", "...vvvvuuu..");
    }

    /// <summary>The one clock that is right.</summary>
    private static void Clock(Canvas c)
    {
        c.Sculpt(0, 0, m => m.Lathe("sea", 0, 0, -.2f, (0, 7.5f), (4, 7), (6, 4.4f), (18, 3.6f), (20, 2.2f), (44, 2), (47, 5)));
        c.Post("gold", 2.6f, -4, 15, 8, 2);
        c.Oval("sea", 1.8f, 0, 51, 15, 15);
        c.Dial(0, 51, 11, 11.9f, glows: true);
        c.Map(-3, 65, "..xw..", "..wv..", ".JIIH.", "JIIIHH");
    }

    /// <summary>A signal lever in its quadrant, and the lamp that it works.</summary>
    private static void Lever(Canvas c, int lean, string lamp)
    {
        c.Post("bone", 3, 10, 0, 3, 34);
        foreach (int y in new[] { 6, 16, 26 }) c.Post("stone", 1, 10, y, 3, 5);
        c.Opening(11, 32, 7, 16, (i, _, _) => Tone("stone", i < 0 ? 2.2f : 1.4f));
        c.Globe(11, 40, 5, lamp);
        c.Block("wood", 2, -14, -8, 29, 4, 7);
        c.Line("red", 3, -3, 2, lean * 2 / 3 - 3, 19, 3);
        c.Line("stone", 5, lean * 2 / 3 - 3, 20, lean - 3, 28, 3);
        c.Opening(-2, -1, 10, 10, (i, _, inside) => inside < 2.4f ? Tone("gold", i % 3 == 0 ? 1.4f : 3) : Tone("stone", 1.6f));
        c.Oval("gold", 3, -2, 1, 2, 2);
    }

    /// <summary>A cage of scissor lattice on a chain.</summary>
    private static void Gate(Canvas c)
    {
        c.Paint(-2, 66, 4, 130, (i, j) => j % 6 < 4 == i is 0 or 3 ? Tone("stone", i < 2 ? 3.4f : 2.2f) : 0);
        c.Paint(-23, -10, 46, 58, (i, j) => (i + j / 2) % 9 == 0 || (i - j / 2 + 90) % 9 == 0 ? Tone("gold", 2.8f - i / 40f) : 0);
        foreach (int x in new[] { -25, 22 }) c.Post("sea", 2, x, -10, 3, 58);
        c.Panel("sea", 1.8f, -26, -13, 52, 7);
        c.Paint(-27, 46, 54, 20, (i, j) => Math.Min(i, 53 - i) < j * j / 16 ? 0 : j is 0 or 4 ? Tone("gold", 2.6f)
            : Tone("sea", (i + j / 3 * 2) % 5 == 0 ? 1.2f : 2.8f - i / 36f));
        c.Oval("gold", 2.6f, 0, 67, 4, 4);
    }

    private static void RailSign(Canvas c)
    {
        c.Post("stone", 2.4f, -1, -6, 3, 20);
        c.Panel("red", 2.6f, -10, 10, 21, 20);
        c.Box("bone", 3.6f, -8, 12, 17, 16);
        c.Map(-4, 13, "....rrrr.", "...rrrr..", "...rrr...", "..rrr....", ".rrrrrrr.", "rrrrrrr..", "....rr...", "...rr....", "..rr.....", "r.r......",
            "rr.......", "rrr......");
    }

    private static void Bell(Canvas c)
    {
        c.Paint(-8, 18, 16, 22, (i, j) => j > i && (i + j) % 5 == 0 || j == i * 2 + 4 ? Tone("stone", 3) : 0);
        c.Post("wood", 1.8f, -11, -6, 4, 48);
        c.Panel("wood", 2, -12, 39, 24, 4);
        c.Relief(5, 24, m => m.Lathe("gold", 0, 0, -.02f, (0, 7.5f), (2, 5.6f), (9, 4.4f), (13, 2), (15, 1)));
        c.Line("bone", 2.4f, 5, 22, 6, 7);
        c.Oval("red", 2.4f, 6, 6, 2, 3);
    }

    /// <summary>The Station's cat sleeps on the bench by the stove. Its back rises and its tail stirs.</summary>
    private static void CatBench(Canvas c, int frame)
    {
        StationPieces.Bench(c, 0, 15);
        c.Lay(Drawn(cat =>
        {
            cat.Oval("gold", 2.4f, 2, 7, 8, frame is 1 or 2 ? 6 : 5);
            foreach (int x in new[] { 1, 4, 7 }) cat.Box("gold", 1.2f, x, 7, 1, 4);
            cat.Map(-10, 3, "w.....w.", "ww...ww.", "wwwvwww.", "wwwwwwwv", "wuuwuuwv", "wwwswwwv", ".ooooov.");
            cat.Line("gold", 2.4f, 8, 3, frame == 3 ? 9 : 6, -4, 2);
        }), -Beside, -Below);
    }
}
