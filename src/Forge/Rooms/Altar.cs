using System.Numerics;
using Engine;

namespace Forge;

/// <summary>
/// The altar that offers a choice. With the flag "Start" its runes light up and stay lit, and the sign above it is drawn;
/// "Props/AltarBeam" is the light that falls on it, its pivot the altar's foot.
/// </summary>
public sealed class Altar() : Family(Page.Scene)
{
    private const int Runes = 5, SignFrames = 7, SignSize = 32;
    private const float RuneSeconds = .12f, SignSeconds = .09f;

    public override void Fill(Sketchbook book)
    {
        book.Frames("Props/Altar", 32, 64, Runes, frame => Light(PropBook.Stand(Stone), frame / (Runes - 1f)));
        book.Look("Props/Altar", Starting("Props/Altar", Runes, RuneSeconds, null));

        book.Frames("Props/AltarSign", SignSize / 2, SignSize / 2, SignFrames, frame => Sign((float)frame / (SignFrames - 1)));
        book.Look("Props/AltarSign", Starting("Props/AltarSign", SignFrames, SignSeconds, "AnimationEnd"));

        const int wide = 30, high = 72;
        book.Add("Props/AltarBeam", wide / 2, high - 12, () => Picture.Of(wide, high, (x, y) =>
        {
            float across = MathF.Abs(x - wide / 2f + .5f) / (wide / 2f - (high - y) * .08f);
            bool dust = Noise.At(x, 0, 4) * .6f + Noise.Smooth(x, y / 12f, 4) * .5f > .2f + across * .35f;
            return across < 1 && (x + y) % 2 == 0 && dust ? Picture.Glowing | Palette.Of("sea", across < .5f ? 4 : 3) : 0;
        }));
    }

    private static LookData Starting(string name, int frames, float seconds, string? end) => new()
    {
        rows = { new() { kind = ParameterKind.Flag, parameter = "Start", clip = "Start" }, new() { clip = "Idle" } },
        clips = { ["Start"] = PropBook.Clip(name, 1, frames, seconds, end: end), ["Idle"] = PropBook.Clip(name, 1, 1, 1) },
    };

    private static void Stone(Model m)
    {
        m.Box("stone", new(0, 1.5f, 0), new(20, 1.5f, 11), .4f, -.04f).Textured(.1f);
        m.Box("stone", new(0, 7, 0), new(16, 5, 8.4f), .5f, -.08f).Textured(.12f);
        m.Box("stone", new(0, 13, 0), new(19, 1.8f, 10.4f), .5f, -.08f).Textured(.08f);
        m.Stamp(new(0, 7.5f, 9.6f), Vector3.UnitZ, ["..1....1..", ".1.1111.1.", "1.112211.1", ".1.1111.1.", "..1....1.."], inset: 0);
        m.Ball("red", new(-3, 14.6f, 1), new Vector3(8, .5f, 5), -.12f);
        m.Limb("red", new(4, 14.6f, 5), new(5, 14.6f, 10.4f), 1.4f, 1, -.12f);
        m.Limb("red", new(5, 14.6f, 11), new(5, 9, 11), .9f, .7f, -.08f);
        m.Skull(new(-10, 17.4f, -2), 2.9f);
        m.Candle(new(12, 15, -4), 5);
        m.Candle(new(15.5f, 15, -1), 3);
        m.Candle(new(-15.5f, 15, 2), 4);
    }

    /// <summary>The carved eye in the front takes fire from its middle outwards.</summary>
    private static Picture Light(Picture altar, float lit)
    {
        const int middleX = 32, middleY = 61;
        string[] eye = ["..J....J..", ".J.JJJJ.J.", "J.JKLLKJ.J", ".J.JJJJ.J.", "..J....J.."];
        for (int y = 0; y < eye.Length; y++)
            for (int x = 0; x < eye[y].Length; x++)
                if (eye[y][x] != '.' && MathF.Abs(x - 4.5f) <= lit * 5.5f - .5f)
                    altar[middleX - 5 + x, middleY + y] = Picture.Glowing | Palette.Letters[eye[y][x]];
        return altar;
    }

    /// <summary>A ring with three arms, written in the air.</summary>
    private static Picture Sign(float written)
    {
        var sign = new Picture(SignSize, SignSize);
        void Dot(float angle, float radius, int step)
        {
            var (sin, cos) = MathF.SinCos(angle);
            sign[(int)(SignSize / 2 + cos * radius), (int)(SignSize / 2 + sin * radius)] = Picture.Glowing | Palette.Of("sea", step);
        }
        for (int i = 0; i < 90 * written; i++) Dot(i * MathF.Tau / 90 - MathF.PI / 2, 13, i % 9 < 2 ? 5 : 4);
        for (int arm = 0; arm < 3; arm++)
            for (int i = 0; i < 24 * (written * 2 - 1); i++) Dot(arm * MathF.Tau / 3 + i * .06f, 12 - i * .4f, 3);
        return sign;
    }
}
