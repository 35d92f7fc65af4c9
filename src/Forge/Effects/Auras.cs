using Engine;

namespace Forge;

/// <summary>The overlays of effects on a unit: small symbols that rise, fall or circle about the body.</summary>
internal sealed class Auras() : Family(Page.Scene)
{
    private enum Path { Rise, Fall, Circle, Flicker }

    private const int Width = 40, Height = 48, FootY = 44, Body = 30;      // pixels
    private const int StartFrames = 7, LoopFrames = 8, FrameTime = 80;

    public override void Fill(Sketchbook book)
    {
        Add(book, "Acid", Path.Rise, [".EE.", "E..D", "E..D", ".DD."], [".E.", "D.D", ".D."]);
        Add(book, "Fire", Path.Rise, [".w..", ".xw.", "wxxs", "sxws", ".ss."], ["w", "s", "r"]);
        Add(book, "Poison", Path.Rise, [".JJ.", "J..I", "I..I", ".II."], [".I.", "I.H", ".H."]);
        Add(book, "Mental", Path.Rise, [".PPP.", "PQ#QP", ".PPP."], ["PP"]);
        Add(book, "Electrical", Path.Flicker, ["...x", "..x.", ".xxx", "..x.", ".x..", "x..."], ["..z", ".x.", "x.."]);
        Add(book, "Ice", Path.Fall, ["V.V.V", ".VUV.", "VU.UV", ".VUV.", "V.V.V"], [".V.", "VzV", ".V."]);
        Add(book, "Debuff", Path.Fall, ["P...P", "PP.PP", ".PPP.", "..P.."], ["O.O", ".O."]);
        Add(book, "Bleeding", Path.Fall, [".s.", ".s.", "srs", "rrr", ".r."], ["s", "r"]);
        Add(book, "Heal", Path.Rise, ["..F..", "..F..", "FFFFF", "..E..", "..E.."], [".F.", "FFF", ".E."]);
        Add(book, "Improvement", Path.Rise, ["..x..", ".xxx.", "xx.xx", "w...w"], [".x.", "w.w"]);
        Add(book, "Invulnerability", Path.Circle, [".x.", "xox", ".x."], ["x"]);
        Add(book, "Invisibility", Path.Rise, [".333.", "34443", "33433", ".222."], [".3.", "343", ".2."]);
        Add(book, "LoseMind", Path.Fall, [".TTT.", "TV#VT", ".TTT."], ["TT"]);
        Add(book, "GainMind", Path.Rise, [".UUU.", "UV#VU", ".UUU."], ["UU"]);
        string[] star = ["..x..", "xxwxx", ".www.", ".w.w."];
        book.Add(new Film("Stars", LoopFrames, FrameTime) { Loops = true },
            frame => Draw(Path.Circle, star, star, frame, loops: true), (Width / 2, FootY - Body - 2));
        book.Add(new Film("Spark", 2, 60) { Loops = true }, frame => Picture.Map(frame == 0 ? [".x.", "xox", ".x."] : ["x"]), (1, 1));
    }

    /// <summary>Adds three animations: one that begins and ends empty, its reverse, and a loop.</summary>
    private static void Add(Sketchbook book, string name, Path path, string[] large, string[] small)
    {
        book.AddFrames(name, StartFrames, Width / 2, FootY, frame => Draw(path, large, small, frame, loops: false));
        book.AddFrames(name + "Loop", LoopFrames, Width / 2, FootY, frame => Draw(path, large, small, frame, loops: true));
        var start = new Film(name, StartFrames, FrameTime).Clip();
        var look = new LookData
        {
            clips =
            {
                ["Initial"] = start,
                ["Reverse"] = new() { frames = [.. start.frames.AsEnumerable().Reverse()] },
                ["Loop"] = new Film(name + "Loop", LoopFrames, FrameTime) { Loops = true }.Clip(),
            },
            rows =
            {
                new() { kind = ParameterKind.Flag, parameter = "Reverse", clip = "Reverse", group = "Initial" },
                new() { kind = ParameterKind.Flag, parameter = "IsCanLoop", clip = "Initial", group = "Initial", next = "Loop" },
                new() { kind = ParameterKind.Always, clip = "Initial", group = "Initial" },
            },
        };
        book.Look($"Effects/{name}", look);
    }

    private static Picture Draw(Path path, string[] large, string[] small, int frame, bool loops)
    {
        int signs = path == Path.Circle ? 4 : 6;
        var picture = new Picture(Width, Height);
        for (int i = 0; i < signs; i++)
        {
            float age = loops || path == Path.Circle
                ? (frame / (float)LoopFrames + i / (float)signs) % 1
                : frame / (StartFrames - 1f) * 1.35f - .35f * i / signs;
            if (age is < 0 or > 1 || path == Path.Flicker && (frame + i) % 3 != 0) continue;
            bool full = age is > .15f and < .75f;
            var (x, y) = Place(path, i, signs, age, frame);
            var sign = Picture.Map(full || path == Path.Circle ? large : small);
            picture.Blit(sign, Width / 2 + x - sign.Width / 2, FootY - y - sign.Height / 2);
        }
        return picture.Glowing().Outlined();
    }

    /// <summary>Returns a symbol's position relative to the foot.</summary>
    private static (int X, int Y) Place(Path path, int sign, int signs, float age, int frame)
    {
        int column = (int)((sign * 2.4f % signs / signs - .42f) * 22);
        switch (path)
        {
            case Path.Rise: return (column + (int)MathF.Round(MathF.Sin((age + sign * .3f) * MathF.Tau)), 4 + (int)(age * Body));
            case Path.Fall: return (column, 4 + (int)((1 - age) * Body));
            case Path.Flicker: return ((int)((Noise.At(sign, frame, 5) - .5f) * 22), 4 + (int)(Noise.At(sign, frame, 6) * Body));
            default:
                return ((int)MathF.Round(MathF.Cos(age * MathF.Tau) * 11), Body + 4 + (int)MathF.Round(MathF.Sin(age * MathF.Tau) * 3.4f));
        }
    }
}
