using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>The bellows of the chapel's harmonium, with four of its pipes stuck in crosswise. It pumps without rest.</summary>
internal sealed class FlyingPolyp() : Family(Page.Scene)
{
    private const int Pleats = 7;
    private const float Askew = .08f;                               // radians by which the cross is turned
    private static readonly float[] PipeLengths = [14, 16, 12, 15];

    public override void Fill(Sketchbook book) => book.AddEnemy(Name, new Flyer { Body = Bellows, Depth = 11 }, stain: "sea",
        own: EnemyClip.Die with { Motion = new(Flyer.Drop) { { p => ref p.Lean, -.4f, -.2f, 0 } } });

    private static void Bellows(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () => m.Bone(Vector3.Zero, -.3f - p.Limp * .7f, 0, 0, () =>
    {
        float breath = Wave(p.Time + .1f) * (1 - p.Limp);
        for (int i = 0; i < PipeLengths.Length; i++)
            m.Bone(new(0, 0, -1), 0, 0, Askew + i * MathF.PI / 2 + p.Limp * i * .25f, () => Pipe(m, p, PipeLengths[i] - breath));
        float gap = 2.5f + .45f * breath - p.Limp;
        for (int i = 0; i < Pleats; i++)
            m.Bone(new((i - 3) * gap, 0, 1), 0, 0, (3 - i) * (.05f + .04f * breath), () =>
            {
                if (i is 0 or Pleats - 1) m.Box("bone", Vector3.Zero, new(1.2f, 7.5f, 3), .4f, .15f).Textured(.15f);
                else m.Box("skin", Vector3.Zero, new(1.3f, i % 2 == 0 ? 6.4f : 4.6f, i % 2 == 0 ? 3 : 2), .5f, i % 2 == 0 ? .1f : -.25f);
            });
        m.Ball("bone", new(0, -.5f, 4), new Vector3(3.5f, 3.5f, 2), .2f);
        m.Mark(new(.3f, -.5f, 6), breath > .5f ? ["##.##", ".....", "..##.", "..##."] : ["##.##", "k...k", ".....", "..#.."]);
        m.Rags("skin", p, new(-8, -7, 2), new(8, -7, 2), 2, 7, .9f, -.25f);
    }));

    private static void Pipe(Model m, Pose p, float length)
    {
        m.Cone("gold", new(0, length / 2, 0), length / 2, 1.1f, 1.7f, lit: -.05f).Glossy(.3f);
        m.Cone("gold", new(0, length - 1, 0), 1.2f, 1.7f, 3.1f, lit: .1f);
        if (p.Limp == 0) m.Ball("sea", new(0, length + .6f, 0), new Vector3(2, 1.2f, 2)).Glowing(.9f);
    }
}
