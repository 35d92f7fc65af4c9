using System.Numerics;

namespace Forge;

/// <summary>What makes a hall a platform: benches, lamps and the clock.</summary>
public sealed class StationPieces() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        book.Prop("Props/StationBench", Bench);
        book.Prop("Props/PlatformLamp", Lamp, height: 96);
        book.Prop("Props/StationClock", Clock, height: 100);
    }

    private static void Bench(Model m)
    {
        for (int slat = 0; slat < 3; slat++)
        {
            m.Box("wood", new(0, 9, 4.6f - slat * 4), new(21, .8f, 1.5f), .3f, .04f).Textured(.08f, .3f);
            m.Box("wood", new(0, 13 + slat * 4.2f, -6 - slat * .6f), new(21, 1.5f, .8f), .3f).Textured(.08f, .3f);
        }
        foreach (float x in new[] { -20f, 20 })
        {
            m.Limb("sea", new(x, 0, 6), new(x, 14, 5), 1.3f, 1.1f, -.25f);
            m.Limb("sea", new(x, 14, 5), new(x, 15, -5), 1.2f, 1.2f, -.15f);
            m.Limb("sea", new(x, 0, -5), new(x, 24, -7), 1.3f, 1.2f, -.25f);
        }
    }

    private static void Lamp(Model m)
    {
        Post(m, height: 38);
        m.Cone("gold", new(0, 44, 0), 5, 3, 5).Glowing(1);
        m.Cone("sea", new(0, 51, 0), 2, 6, 1.2f, lit: -.25f);
        m.Ball("gold", new(0, 54.5f, 0), 1.2f);
    }

    /// <summary>The face leans back, so that it is round on the screen.</summary>
    private static void Clock(Model m)
    {
        Post(m, height: 36);
        m.Bone(new Vector3(0, 47, 0), -Caster.PropSlant, 0, 0, () =>
        {
            m.Ring("gold", default, 10, 1.7f, turn: Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2));
            m.Ball("bone", default, new Vector3(9.5f, 9.5f, 1.4f)).Glowing(.8f);
            m.Stamp(new(0, 0, 1.5f), Vector3.UnitZ,
            [
                "......l......",
                "...l.....l...",
                "......#......",
                ".l....#....l.",
                "......#......",
                "......#......",
                "l.....####..l",
                ".............",
                ".............",
                ".l.........l.",
                ".............",
                "...l.....l...",
                "......l......",
            ]);
        });
    }

    private static void Post(Model m, float height)
    {
        m.Lathe("sea", 0, 0, -.22f, (0, 5.5f), (3, 5), (5, 3), (12, 2.6f), (14, 1.7f), (height - 2, 1.5f), (height, 3));
        m.Ring("gold", new(0, 13, 0), 2.4f, .8f, -.1f);
    }
}
