using System.Numerics;
using static Forge.Pose;

namespace Forge;

/// <summary>The horse that both mounts are built on, and its flight. The pose's flare spreads the wings and its right arm beats them.</summary>
internal static class Mount
{
    private const float Aloft = 15;                                 // pixels

    private static readonly Motion
        Gallop = new(Beast.Trot, "Move", 70, 70, 70, 70, 70, 70),
        Takeoff = new("Takeoff", 140, 160, 110, 90)
        {
            { p => ref p.Flare, .4f, 1 },
            { p => ref p.ArmRight, .5f, 1, -1, 0 },
            { p => ref p.Bob, -4, -1, 0 },
            { p => ref p.Tool, 0, 0, 7, 13 },
            { p => ref p.Lean, .1f, -.6f, -.45f, -.2f },
            { p => ref p.LegRight, 0, .6f, .8f },
            { p => ref p.Jaw, 0, 1 },
        },
        Fly = new("Fly", 100, 95, 100, 95)
        {
            { p => ref p.Flare, 1 },
            { p => ref p.ArmRight, 1, 0, -1, 0 },
            { p => ref p.Tool, Aloft - 1, Aloft, Aloft + 2, Aloft + 1 },
            { p => ref p.LegRight, .8f },
            { p => ref p.Nod, .2f },
            { p => ref p.Jaw, 1 },
        },
        Touchdown = new("Touchdown", 90, 110, 160, 200)
        {
            { p => ref p.Flare, 1, 1, .6f, .2f },
            { p => ref p.ArmRight, 1, -.6f, -1, 0 },
            { p => ref p.Tool, 7, 0 },
            { p => ref p.Bob, 0, -5, -3, -1 },
            { p => ref p.Lean, -.3f, .15f, .1f, 0 },
        },
        Rear = new(Beast.Snap) { { p => ref p.Lean, -.4f, -.8f, .12f, .1f, 0 }, { p => ref p.Flare, .3f, .6f, .3f, 0 } };

    public static Beast Horse(string ramp, string hooves, float length, float lit) => new()
    {
        Ramp = ramp, Paws = hooves, Lit = lit, Length = length, Height = 20, Sprawl = 3.5f, Hoop = -.5f,
        Chest = 6, Waist = 3.4f, Haunch = 5.4f, Thick = 1.35f, Neck = new(0, 12, 6), Tail = 3, TailThick = 1.6f, TailCurl = 1.5f,
    };

    public static void AddMount(this Sketchbook book, string name, Beast horse, string stain, string? rim = null) =>
        book.AddEnemy(name, horse, attackSpeed: .48f, stain, rim, own:
        [
            new("Takeoff", Takeoff, "Takeoff") { End = ["TakeoffAnimEnd"], Sound = "Special" },
            new("Fly", Fly, "Fly") { Loops = true },
            new("Touchdown", Touchdown, "Touchdown") { End = ["TouchdownAnimEnd"], Sound = "Foes/Hooves" },
            EnemyClip.Attack with { Motion = Rear }, EnemyClip.Move with { Motion = Gallop },
            EnemyClip.Die with { Motion = Beast.Collapse.Lasting(1300) },
        ]);

    /// <summary>Draws with x pointing forward and z to the viewer.</summary>
    public static void Flank(this Model m, Vector3 at, Action draw) => m.Bone(at, 0, -Facing.Long, 0, draw);

    /// <summary>A long head that hangs from the neck, with its ears laid back.</summary>
    /// <param name="harness">Draws in the head's own space, where x runs to the muzzle.</param>
    public static void HorseHead(this Model m, Pose p, float lit, Action harness) =>
        m.Flank(Vector3.Zero, () => m.Bone(new(0, 1, 1), 0, 0, p.Jaw * .35f - .6f, () => DrawHead(m, p, lit, harness)));

    private static void DrawHead(Model m, Pose p, float lit, Action harness)
    {
        m.Blend(1.5f, () =>
        {
            m.Ball("bone", new(1.5f, 0, 0), new Vector3(4.6f, 3.9f, 3), lit);
            m.Limb("bone", new(3, .5f, 0), new(11, .2f, 0), 2.8f, 2.1f, lit);
        });
        m.Limb("bone", new(2, -2.4f, 0), new(10, -2.4f - p.Jaw * 4, 0), 1.6f, 1, lit - .2f);
        m.Limb("bone", new(-1, 2.5f, 1.5f), new(-5, 6, 1.5f), 1.3f, .4f, lit);
        m.Mark(new(11.5f, .6f, 2), "#");
        harness();
        m.Swell("sea", p, new(14, -2.5f, 1), 4);
        m.Warn(p, new(11, 7, 0));
    }

    /// <summary>Hair that hangs from a line and trails in a run.</summary>
    public static void Hair(this Model m, string ramp, Pose p, Vector3 from, Vector3 to, int count, float length, float lit = 0)
    {
        for (int i = 0; i < count; i++)
        {
            var root = Vector3.Lerp(from, to, i / (count - 1f));
            float blown = .35f + .4f * MathF.Max(p.Stride, p.Flare) + .1f * Wave(p.Time + i * .3f);
            var end = new Vector3(0, blown - 1.2f, -blown - .3f) * length;
            m.Rod(ramp, 1.7f, .5f, lit - i % 2 * .2f, root, root + new Vector3(0, 0, -.45f * length), root + end);
        }
    }
}
