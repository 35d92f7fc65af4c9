using System.Numerics;
using Engine;
using static Forge.Growths;

namespace Forge;

/// <summary>A family vault with a shop bell over its door. The door is a look of its own, so that it moves by itself.</summary>
internal sealed class ZombieGenerator() : Family(Page.Scene)
{
    private const float Wide = 16, High = 24, Deep = 7;             // pixels: half the front, the walls, half the side
    private const float DoorWide = 7, DoorHigh = 20;                // pixels: one leaf

    private static readonly Motion
        Ring = new("Ring", 90, 110, 110, 110, 110, 110, 110, 110)
        {
            { p => ref p.Twist, .5f, .9f, -.8f, .7f, -.5f, .3f, -.15f, 0 },
            { p => ref p.Tilt, .03f, -.03f, .015f, 0 },
        },
        Opening = new("Opening", 110, 110, 110, 110) { { p => ref p.Jaw, .15f, .4f, .7f, 1 } },
        Closing = new("Closing", 130, 110, 90, 90) { { p => ref p.Jaw, .85f, .6f, .3f, 0 } };

    public override void Fill(Sketchbook book)
    {
        var vault = new Fixture { Body = Vault };
        book.AddEnemy(Name, vault, stain: "coat", own:
        [
            EnemyClip.Die with { Motion = Fixture.Break, Sound = "Graves/Collapse" },
            new("Ring", Ring, "Idle") { Sound = "Graves/Bell" },
        ]);
        AddDoor(book, vault.Yaw);
    }

    private static void AddDoor(Sketchbook book, float yaw)
    {
        var door = new Actor(book, "Nests/VaultDoor", Door);
        var look = new LookData();
        Add("Closing", door.Clip(Closing, yaw), "ClosedTrigger");
        Add("Opening", door.Clip(Opening, yaw), "OpenedTrigger");
        Add("Open", door.Clip(Opening, yaw, order: [3]));
        look.clips["Shut"] = door.Clip(Closing, yaw, order: [3]);
        look.rows.Add(new() { clip = "Shut" });
        book.Look("Nests/VaultDoor", look);

        void Add(string flag, ClipData clip, params string[] endEvents)
        {
            clip.frames[^1].endEvents.AddRange(endEvents);
            look.clips[flag] = clip;
            look.rows.Add(new() { kind = ParameterKind.Flag, parameter = flag, clip = flag });
        }
    }

    private static void Vault(Model m, Pose p)
    {
        const int courses = 4;
        const float course = High / courses;
        m.Box("ghoul", new(0, .8f, -Deep + 1), new(Wide + 2.5f, 1, Deep + 2.5f), .5f, -.15f).Textured(.2f, .25f);
        foreach (int side in Sides)
        {
            for (int i = 0; i < courses; i++)
                m.Box("ghoul", new(side * (Wide + DoorWide) / 2, (i + .5f) * course, -Deep), new((Wide - DoorWide) / 2, course / 2 - .1f, Deep), .6f,
                    Noise.At(i, side) * .16f - .22f).Textured(.2f, .25f);
            m.Lathe("ghoul", side * (Wide - 3), 1, .15f, (2, 2.8f), (4, 1.9f), (High - 3, 1.7f), (High, 2.8f));
            m.Bone(new(side * (Wide + 2) / 2, High + 7.5f, -Deep + 1), 0, 0, side * -.45f, () =>
                m.Box("sea", Vector3.Zero, new(Wide / 2 + 2.6f, 1.1f, Deep + 2.5f), .4f, -.36f).Textured(.2f, .3f));
            m.Ball("green", new(side * Wide, 2.5f, 1), new Vector3(3.4f, 2.6f, 2.4f), -.1f).Textured(.35f, .8f);
        }
        if (p.Limp < .5f) m.Box("stone", new(0, High / 2, -Deep - 1), new(DoorWide + 1, High / 2, Deep - 1), lit: -1);
        m.Mark(new(0, 12, -2), "E.E.....", "........", "........", ".....E.E");
        for (int i = 0; i < 4; i++) m.Box("ghoul", new(0, High - 1 + i * 3, -Deep), new(Wide + 1 - i * 4.4f, 1.8f, Deep + .5f), .4f, i == 0 ? .1f : -.1f);
        Bell(m, p);
    }

    private static void Bell(Model m, Pose p)
    {
        m.Rod("stone", .8f, .7f, .2f, new(0, High + 8, 0), new(0, High + 13, 3), new(0, High + 12, 6));
        m.Bone(new(0, High + 12, 6), 0, 0, p.Twist, () =>
        {
            m.Lathe("gold", 0, 0, .2f, (-9, 5), (-7.5f, 3.6f), (-3, 2.8f), (-1, 1));
            m.Ball("gold", new(-p.Twist * 2, -10.5f, 0), 1.3f, -.1f);
        });
    }

    private static Model Door(Pose p)
    {
        var m = new Model();
        foreach (int side in Sides)
            m.Bone(new(side * DoorWide, 1.5f, .5f), 0, side * p.Jaw * 2, 0, () =>
            {
                float middle = -side * DoorWide / 2;
                m.Box("sea", new(middle, DoorHigh / 2, 0), new(DoorWide / 2 - .2f, DoorHigh / 2, .7f), .3f, -.08f).Textured(.2f, .3f);
                m.Box("stone", new(middle, DoorHigh * .74f, 0), new(1.5f, 2.6f, .9f), lit: -1);
                m.Box("gold", new(middle, 2, 0), new(DoorWide / 2 - .8f, 1, .9f), lit: -.2f);
                m.Ball("gold", new(-side * (DoorWide - 1.6f), DoorHigh * .42f, 1), 1, .2f);
            });
        return m;
    }
}
