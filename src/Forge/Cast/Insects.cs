using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>Seven moths under the boater of a man they ate. They still keep the shape of his head, and bunch before they strike.</summary>
internal sealed class Insects() : Family(Page.Scene)
{
    private static readonly Vector2[] Places = [new(-4, 0), new(4, -.5f), new(0, -4.5f), new(-7.5f, -5.5f), new(7.5f, -6), new(-3, -10), new(4, -11.5f)];
    private static readonly string[] Spread = ["nm.mn", "mnknm", ".lkl."], Folded = [".n.n.", ".mkm.", "..k.."], Staring = ["mm.mm", "mwkwm", ".lkl."];

    public override void Fill(Sketchbook book) => book.AddEnemy("Insects", new Flyer { Body = Swarm, Depth = 11 }, attackSpeed: .65f, stain: "coat",
        own: EnemyClip.Attack.For("Attack", Flyer.Swoop));

    private static void Swarm(Model m, Pose p) => m.Bone(Vector3.Zero, 0, -Facing.Winged, 0, () =>
    {
        m.Bone(new(0, 4.5f * (1 - p.Limp) + p.Charge * 3, 0), -.1f, 0, .2f + p.Limp * .5f, () =>
        {
            m.Cone("gold", Vector3.Zero, .5f, 8.5f, 8.5f, lit: -.25f).Textured(.15f, .9f);
            m.Cone("red", new(0, 1.6f, 0), 1.1f, 4.9f, 4.9f, lit: -.4f);
            m.Cone("gold", new(0, 3.4f, 0), .8f, 4.8f, 4.8f, lit: -.15f).Textured(.15f, .9f);
            m.Warn(p, new(7, 5, 0));
        });
        for (int i = 0; i < Places.Length && p.Limp < .5f; i++)
        {
            var flutter = new Vector2(Wave(p.Time + i * .37f) - p.Stride * i * .7f, Wave(p.Time + i * .61f)) * .9f;
            var at = new Vector3(Places[i] * (1 - p.Charge * .5f + p.Limp * 2) + flutter, 3);
            m.Ball("bone", at, .8f);
            m.Stamp(at, Vector3.UnitZ, (p.Frame + i) % 3 == 2 ? Folded : i < 2 ? Staring : Spread, free: true, inset: 0, facing: -1);
        }
    });
}
