using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>A parlour lampshade with a fringe. There is no lamp under it, but it shines, and somebody's face shows through the silk.</summary>
internal sealed class DeadLight() : Family(Page.Scene)
{
    private const int Ribs = 7, Tassels = 16, Frames = 6;
    private const int Reach = 56;                                   // pixels: as far as it hurts

    private static readonly Motion Topple = new(Flyer.Drop) { { p => ref p.Lean, -.3f, 0 }, { p => ref p.Tilt, 0, .2f, -.2f, .5f, 1, 1.1f } };

    public override void Fill(Sketchbook book)
    {
        book.AddEnemy(Name, new Flyer { Body = Shade, Depth = 10 }, stain: "sea", own: EnemyClip.Die with { Motion = Topple });
        book.Add(new Film("Lamplight", Frames, 130) { Loops = true }, frame => Picture.Of(Reach * 2, Reach * 2, (x, y) => Pool(x, y, frame)));
    }

    private static void Shade(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () => m.Bone(Vector3.Zero, -.3f, 0, .1f * Wave(p.Time), () =>
    {
        m.Cone("sea", new(0, 2, 0), 3, 10.5f, 6.6f, lit: -.05f).Textured(.15f).Glowing(.55f);
        m.Cone("sea", new(0, 8, 0), 3, 6.6f, 4.6f, lit: -.05f).Textured(.15f).Glowing(.45f);
        for (int i = 0; i < Ribs; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Ribs);
            m.Rod("sea", .55f, .55f, -.5f, new(sin * 10.6f, -1, cos * 10.6f), new(sin * 6.8f, 5, cos * 6.8f), new(sin * 4.8f, 11, cos * 4.8f));
        }
        m.Ring("bone", new(0, -1, 0), 10.4f, .9f, .1f);
        m.Ring("bone", new(0, 11, 0), 4.6f, .8f, .1f);
        m.Rod("gold", .6f, .6f, 0, new(0, 11, 0), new(0, 15, 0), new(2, 17, 0), new(3.5f, 15, 0));
        m.Tatters("bone", p, new(0, -1.5f, 0), 10, Tassels, 9, .65f, .1f);
        m.Ball("sea", new(.3f, 3.5f, 6.4f), new Vector3(3.8f, 4.2f, 2.2f), .3f).Glowing(.9f);
        m.Mark(new(.3f, 3.5f, 8.6f), "GG.GG", "H...H", ".....", "..G..", "..G..");
    }));

    /// <summary>A scalloped ring like the shadow of its fringe, and sparse ripples that run out to it.</summary>
    private static uint Pool(int x, int y, int frame)
    {
        float across = x + .5f - Reach, up = y + .5f - Reach, distance = MathF.Sqrt(across * across + up * up);
        float edge = Reach - 4 + 3 * MathF.Abs(MathF.Sin(MathF.Atan2(up, across) * Tassels / 2 + frame * MathF.PI / Frames));
        if (distance > edge) return 0;
        if (distance > edge - 1.3f) return Picture.Glowing | Palette.Of("sea", 3);
        bool isRipple = (distance + 18 - frame * 18f / Frames) % 18 < 1.2f && distance > 12;
        return (x + y) % 2 == 0 && (isRipple || distance > edge - 5) ? Picture.Glowing | Palette.Of("sea", 2) : 0;
    }
}
