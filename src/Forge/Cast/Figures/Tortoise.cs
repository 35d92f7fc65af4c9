using System.Numerics;
using Engine;

namespace Forge;

/// <summary>It carries a candle stub, whose wax has run down its shell. It has one clip, in which it plods.</summary>
internal sealed class Tortoise() : Family(Page.Scene)
{
    private const string Look = "Enemies/WanderingUnit";
    private const int Frames = 8, Size = 48, Foot = 38;
    private const float FrameSeconds = .16f;

    public override void Fill(Sketchbook book)
    {
        book.Frames(Look, Size / 2, Foot, Frames, Draw);
        var plod = PropBook.Clip(Look, 1, Frames, FrameSeconds, loop: true);
        plod.frames[0].events.Add("Step");
        plod.frames[Frames / 2].events.Add("Step");
        book.Look(Look, new LookData { rows = { new() { clip = "Plod" } }, clips = { ["Plod"] = plod } });
    }

    private static Picture Draw(int frame)
    {
        var model = new Model();
        Build(model, frame * MathF.Tau / Frames);
        var picture = Caster.Draw(model, Size, Size, Size / 2, Foot, Facing.Side);
        picture.Blit(Flame.Draw(4, 7, frame % Flame.Frames, null), Size / 2 - 2, Foot - 25);
        return picture;
    }

    private static void Build(Model m, float stride)
    {
        foreach (int side in new[] { -1, 1 })
            foreach (int end in new[] { -1, 1 })
            {
                float swing = side * end * MathF.Sin(stride) * 2, lift = MathF.Max(0, side * end * MathF.Cos(stride));
                m.Limb("ghoul", new(side * 4.6f, 4, end * 5), new(side * 6.4f, 1.2f + lift, end * 6 + swing), 1.9f, 1.7f, .05f);
            }
        float reach = MathF.Sin(2 * stride) * .7f;
        m.Limb("ghoul", new(0, 4.6f, 7), new(0, 7, 12 + reach), 1.8f, 1.5f, .05f);
        m.Ball("ghoul", new(0, 7.6f, 13.4f + reach), new Vector3(2.3f, 2.2f, 3), .18f);
        m.Stamp(new(-1.8f, 8.2f, 14.2f + reach), new(-.8f, 0, .6f), ["#"], inset: 0);
        m.Ball("bone", new(0, 4, 0), new Vector3(8, 1.4f, 10), -.15f);
        m.Ball("green", new(0, 5.4f, 0), new Vector3(7.2f, 6.4f, 9), -.05f);
        m.Stamp(new(-6, 7.4f, 3), new(-.88f, 0, .47f), ["..B...B...B..", ".B.BBB.BBB.B.", "B...B...B...B", "....B...B...."], inset: 0);
        m.Blend(1, () =>
        {
            m.Cone("bone", new(0, 15, 0), 4, 2, 1.8f, lit: .3f);
            m.Ball("bone", new(0, 11.2f, 0), new Vector3(3.6f, 1.2f, 4), .2f);
            m.Limb("bone", new(-3, 11, 1), new(-6, 8.4f, 2), 1.1f, .9f, .2f);
        });
    }
}
