using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The five heroes, seen from the front, from the side and from behind.</summary>
internal sealed class Heroes() : Family(Page.Scene)
{
    private static readonly string[] Eyes = ["#..#", "#..#"], EyesAside = ["#.#", "#.#"];

    public override void Fill(Sketchbook book)
    {
        new HeroLook("Detective", Detective).AddTo(book);
        new HeroLook("Professor", Professor) { ShotMoment = (Up: .5f, Down: .75f, Side: 7 / 12f) }.AddTo(book);
        new HeroLook("Thief", Thief) { Gait = Motions.Move, Seconds = { ["Throw"] = .36f } }.AddTo(book);
        new HeroLook("Witch", Witch) { ShotMoment = default, TellsReload = true }.AddTo(book);
        new HeroLook("Ghoul", Ghoul) { Gait = Motions.Move, SurvivesMadness = true, StrikesWithBothHands = true }.AddTo(book);
    }

    /// <summary>Brown overcoat, hat with a red band, service revolver; strikes with the cane.</summary>
    private static Humanoid Detective => new()
    {
        Top = "wood",
        Legs = "stone",
        Boots = "wood",
        Face = [".#..#.", ".#..#.", "......"],
        FaceSide = EyesAside,
        OnBody = (m, p) =>
        {
            m.Cone("wood", new(0, -1.8f, -.3f), 4, 5.8f, 4.2f, .85f, .5f, 5, p.LegLeft);
            m.Ring("wood", new(0, 1.6f, 0), 3.7f, .55f, -.3f);
            m.Ring("wood", new(0, 8, -.4f), 3.2f, 1, .16f);
            m.Limb("bone", new(0, 6.8f, 2.6f), new(0, 4, 3.3f), 1.2f, .7f, .2f);
            m.Limb("red", new(0, 6.2f, 3.4f), new(0, 3, 4), .6f, .7f);
        },
        OnHead = (m, p) => m.Bone(Vector3.Zero, -.12f, 0, 0, () =>
        {
            m.Ball("coat", new(0, 8.2f, 0), new Vector3(7.2f, .8f, 6.6f), .1f);
            m.Cone("coat", new(0, 10.2f, -.2f), 2.2f, 4.9f, 3.9f, .95f, lit: .1f);
            m.Ring("red", new(0, 9, -.1f), 4.6f, .6f);
        }),
        InRight = (m, p) => m.Upright(p.Tool, () =>
        {
            if (p.Motion == "Attack")
            {
                m.Limb("wood", new(0, 0, -2), new(0, 0, 11), .75f, .6f, .2f);
                m.Ball("gold", new(0, 0, 11.4f), 1.1f);
                return;
            }
            m.Limb("stone", new(0, 1.4f, 2), new(0, 1.4f, 6.5f), .8f, .8f, .15f);
            m.Ball("stone", new(0, 1, 2.4f), new Vector3(1.4f, 1.6f, 1.5f), -.05f);
            m.Limb("wood", new(0, .6f, 0), new(0, -1.4f, -.6f), .9f, .9f);
        }),
    };

    /// <summary>White mane and moustache, green jacket, a red book and a pistol that hums.</summary>
    private static Humanoid Professor => new()
    {
        Top = "green",
        Legs = "coat",
        Boots = "wood",
        FaceHeight = 1.05f,
        Face = ["44..44", ".#..V.", ".#..#."],
        FaceSide = ["4.4", "#.V", "#.#"],
        OnBody = (m, p) =>
        {
            m.Cone("green", new(0, -.6f, -.2f), 2.6f, 5, 4.1f, .85f, .3f, 5, p.LegLeft);
            m.Limb("bone", new(0, 6.8f, 2.6f), new(0, 3.5f, 3.6f), 1.3f, .7f, .2f);
            m.Ball("red", new(0, 6.2f, 3.9f), new Vector3(1.3f, .8f, .6f), .1f);
        },
        OnHead = (m, p) =>
        {
            m.Blend(1, () =>
            {
                m.Ball("stone", new(0, 6.4f, -2.2f), new Vector3(5.6f, 4.4f, 4.4f), .25f);
                foreach (int side in Sides) m.Ball("stone", new(side * 5, 4.4f, -.6f), new Vector3(1.5f, 2.4f, 2), .25f);
            });
            m.Ball("stone", new(0, .6f, 4.2f), new Vector3(2.9f, 1.3f, 1.2f), .3f);
        },
        InLeft = (m, p) => m.Box("red", new(0, -1.5f, 1.2f), new(.9f, 2.6f, 2), .2f),
        InRight = (m, p) => m.Upright(p.Tool, () =>
        {
            m.Limb("gold", new(0, .6f, 0), new(0, .8f, 4.6f), 1.1f, .9f);
            m.Ball("blue", new(0, .8f, 6), 1.3f).Glowing(.9f);
        }),
    };

    /// <summary>Flat cap, blue jacket, red neckerchief, stiletto.</summary>
    private static Humanoid Thief => new()
    {
        Top = "blue",
        Legs = "stone",
        Boots = "wood",
        Chest = 3.8f,
        Belly = 3.4f,
        Face = Eyes,
        FaceSide = EyesAside,
        OnHead = (m, p) =>
        {
            m.Ball("coat", new(0, 7.2f, -.3f), new Vector3(5.7f, 3.2f, 5.5f), .08f);
            m.Ball("coat", new(0, 6.7f, 4.2f), new Vector3(3.9f, .7f, 2.4f), .1f);
            m.Ball("red", new(0, .4f, .8f), new Vector3(4.7f, 1.7f, 4.6f), .1f);
            m.Limb("red", new(1, .5f, -4), new(3, -3 - p.Bob, -6.5f), 1.1f, .5f, .1f);
        },
        InRight = (m, p) => m.Upright(p.Tool - .15f, () => m.Limb("stone", Vector3.Zero, new(0, .4f, 7), .8f, .3f, .5f)),
    };

    /// <summary>Pointed hat over red hair, violet robe, staff with a pale green light.</summary>
    private static Humanoid Witch => new()
    {
        Top = "vio",
        Robe = 6.6f,
        Chest = 3.6f,
        Belly = 3.2f,
        Face = Eyes,
        FaceSide = EyesAside,
        OnHead = (m, p) =>
        {
            m.Ball("red", new(0, 3.2f, -2), new Vector3(6.2f, 6.4f, 4.4f), .12f);
            m.Bone(Vector3.Zero, -.14f, 0, 0, () =>
            {
                m.Ball("vio", new(0, 8, -.2f), new Vector3(8.2f, .8f, 7.2f), -.05f);
                m.Cone("vio", new(0, 11, -.4f), 3.2f, 4.5f, 1.8f);
                m.Limb("vio", new(0, 13.6f, -.6f), new(1.8f, 16, -2.5f), 1.7f, .5f);
                m.Ring("gold", new(0, 8.9f, -.2f), 4.5f, .6f);
            });
        },
        OnBody = (m, p) => m.Ring("gold", new(0, 1.4f, 0), 3.2f, .7f),
        InRight = (m, p) => m.Upright(p.Motion == "Attack" ? p.Tool * .5f : .1f, () =>
        {
            m.Limb("wood", new(0, -6, 1), new(0, 8, 1), .65f, .65f, .12f);
            m.Ball("sea", new(0, 9.6f, 1), 1.9f).Glowing(.9f);
        }),
    };

    /// <summary>A hyena's head on a bent back, claws to the knees, the rags of a coat.</summary>
    private static Humanoid Ghoul => new()
    {
        Skin = "ghoul",
        Top = "coat",
        Sleeves = "ghoul",
        Legs = "coat",
        Boots = "ghoul",
        Hunch = .4f,
        Arm = 11,
        Claws = true,
        Head = 5.2f,
        SkinLight = .02f,
        OnBody = (m, p) => m.Cone("wood", new(0, -1, -.3f), 3, 5.6f, 4.3f, .85f, .9f, 7, p.LegLeft),
        OnHead = (m, p) =>
        {
            m.Ball("ghoul", new(0, .6f - p.Jaw * 1.2f, 5), new Vector3(2, .9f, 2.8f), -.12f);
            m.Limb("bone", new(0, 1.7f - p.Jaw, 5), new(0, 1.7f - p.Jaw, 6.6f), 1.4f, 1, .1f);
            m.Blend(1, () =>
            {
                m.Ball("ghoul", new(0, 3.2f, 3.6f), new Vector3(2.6f, 2, 3), .04f);
                m.Ball("ghoul", new(0, 3.2f, 6.4f), new Vector3(1.7f, 1.3f, 1.8f), .04f);
            });
            m.Ball("vio", new(0, 4, 8), new Vector3(.9f, .7f, .7f), -.6f);
            foreach (int side in Sides) m.Limb("ghoul", new(side * 3.4f, 7.2f, -1), new(side * 5.2f, 12.4f, -2.6f), 1.7f, .3f, -.05f);
            m.Blend(1, () =>
            {
                for (int i = 0; i < 5; i++)                         // the mane
                    m.Limb("wood", new(0, 9.4f - i * 2.2f, -1 - i * 1.1f), new((i % 2 - .5f) * 1.6f, 10.6f - i * 2.7f, -4.2f - i * .9f), 2, .5f, -.05f);
            });
            m.Stamp(new(0, 6.4f, 5), Vector3.UnitZ, ["#....#", "xw..wx"], ["#.#", "x.x"]);
            m.Stamp(new(0, 4.4f, 7.6f), Vector3.UnitZ, ["##"], inset: 0);
        },
    };
}
