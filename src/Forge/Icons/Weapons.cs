using static Forge.BaseShapes;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>Weapons lie with their front to the right and fill the wide case of the HUD, 36x22. In a slot they are smaller and stand at a slant.</summary>
internal sealed class Weapons : IconTable
{
    /// <summary>A hero's starting weapon is listed under the hero's name.</summary>
    public override Dictionary<string, Thing> ShortWeapons => new()
    {
        ["Own_Detective"] = Revolver("stone", "wood"),
        ["Revolver_Silver"] = Revolver("stone", "bone").With(m =>
        {
            m.Box("stone", new(4, 4.6f, 1), new(9.4f, 1, 1.2f), .4f, .4f);
            m.Emblem(-1.6f, 3.4f, 5, ".x.", "xxx", ".x.");
        }),
        ["Flare_Pistol"] = new(m =>
        {
            m.Limb("gold", new(-3, 4, 0), new(10, 4, 0), 3, 3.2f); m.Limb("red", new(11, 4, 0), new(12.4f, 4, 0), 3.4f, 3.4f, .1f);
            Grip(m, "wood", -5);
        }, Yaw: 0, Pitch: 0),
        ["Own_Professor"] = new(m =>
        {
            m.Limb("gold", new(-6, 4, 0), new(2, 4, 0), 3.4f, 2.6f);
            for (int i = 0; i < 3; i++) m.Ball("gold", new(4 + i * 3, 4, 0), new V3(1, 3.4f - i * .6f, 3), .1f);
            m.Limb("blue", new(2, 4, 0), new(12, 4, 0), 1.4f, 1.2f, .2f).Glowing(.8f); m.Ball("blue", new(13, 4, 0), 2.2f, .3f).Glowing(1);
            Grip(m, "coat", -7);
        }, Yaw: 0, Pitch: 0),
        ["Vitriol_Thrower"] = new(m =>
        {
            m.Limb("green", new(-5, 7, 0), new(1, 7, 0), 2.8f, 2.8f, .12f).Glossy(.5f);
            m.Limb("stone", new(-7, 3, 0), new(10, 3, 0), 2, 1.6f, .1f); m.Cone("stone", new(12, 3, 0), 1.8f, 2.6f, 2.6f);
            Grip(m, "wood", -7);
        }, Yaw: 0, Pitch: 0),
        ["Cold_Projector"] = new(m =>
        {
            m.Limb("stone", new(-6, 4, 0), new(4, 4, 0), 3.6f, 2.8f, .15f);
            m.Limb("blue", new(5, 4, 0), new(12, 4, 0), 1.6f, 3, .2f);
            m.Emblem(-2, 4, 5, "V.V.V", ".VVV.", "V.V.V");
            Grip(m, "blue", -7);
        }, Yaw: 0, Pitch: 0),
        ["Resonator"] = new(m =>
        {
            m.Limb("wood", new(-7, 4, 0), new(3, 4, 0), 2.6f, 2);
            for (int i = 0; i < 3; i++)
                m.Ring("gold", new(5 + i * 3.4f, 4, 0), 2.4f + i * 1.2f, .7f, .1f, System.Numerics.Quaternion.CreateFromAxisAngle(V3.UnitZ, 1.25f));
            Grip(m, "wood", -8);
        }, Yaw: 0, Pitch: 0),
    };

    public override Dictionary<string, Thing> LongWeapons => new()
    {
        ["Shotgun_Double"] = new(m =>
        {
            m.Limb("wood", new(-15, -4, 0), new(-6, 1, 0), 3.4f, 2.3f, .05f);
            m.Box("stone", new(-4, 2, 0), new(3.4f, 3.2f, 1.5f), .6f, .05f);
            foreach (float y in new[] { 4.4f, 0 })
            {
                m.Limb("stone", new(-3, y, 0), new(10, y, 0), 2, 2, y > 0 ? .2f : .02f);
                m.Ball("stone", new(11, y, 1), new V3(2.6f, 2.6f, 2), .36f);    // the muzzle, turned to the viewer
                m.Ball("coat", new(11.4f, y, 3), new V3(1.5f, 1.5f, 1), -1);
            }
            m.Limb("wood", new(-1, -2.6f, 0), new(4, -2.6f, 0), 1.2f, 1, .1f);
        }, Yaw: 0, Pitch: 0),
        ["Rifle_Lever"] = Rifle("stone", "wood", 16, m =>
        {
            m.Limb("wood", new(0, 1, 0), new(9, 1.4f, 0), 1.5f, 1.2f, .08f);
            m.Ring("gold", new(-5, -2.4f, 0), 2.2f, .6f, 0, Upright);
        }),
        ["Trench_Gun"] = Rifle("stone", "wood", 12, m =>
        {
            m.Cone("stone", new(1, -2.6f, 0), 4, 2.4f, 2, lit: .05f);
            m.Limb("wood", new(6, .6f, 0), new(6, -4, 0), 1.3f, 1.2f);
            m.Emblem(8, 2, 3, "2.2.2.2");
        }),
        ["Elephant_Gun"] = new(m =>
        {
            m.Limb("red", new(-15, -4, 0), new(-6, .6f, 0), 3.8f, 2.6f, .05f);
            m.Box("stone", new(2, 2.4f, 0), new(7.4f, 3.5f, 3.4f), 1.4f, .1f);
            foreach (float x in new[] { -1.4f, 4 }) m.Box("gold", new(x, 2.4f, .4f), new(.9f, 3.8f, 3.4f), .4f, .1f);
            m.Box("stone", new(10.6f, 2.4f, 0), new(1.7f, 5, 4), .7f, .22f);
            m.Limb("gold", new(-6, 4, 1), new(-9.4f, 9, 1), 1.5f, 1.3f, .12f);       // the hammer
            m.Limb("gold", new(-9.4f, 9, 1), new(-6, 9.8f, 1), 1.3f, .9f, .2f);
        }, Yaw: 0, Pitch: 0),
        ["Arc_Lamp"] = Rifle("gold", "coat", 8, m =>
        {
            m.Ball("blue", new(11, 2.4f, 0), 3.6f, .2f).Glowing(.9f);
            m.Ring("gold", new(11, 2.4f, 0), 4.4f, .8f, 0, Upright);
        }),
        ["Coil_Rifle"] = Rifle("stone", "green", 16, m =>
        {
            m.Limb("gold", new(-1, 1.6f, 0), new(12, 1.6f, 0), 1.7f, 1.5f, .05f);
            foreach (float x in new[] { .4f, 5.6f, 10.8f })
            {
                m.Limb("gold", new(x, 3, 0), new(x, 4.6f, 0), 1.7f, 1.5f, .15f);
                m.Ball("blue", new(x, 7, 0), new V3(2.1f, 2.7f, 2), .2f).Glowing(.85f);
            }
        }),

        ["Own_Witch"] = Staff("wood", m =>
        {
            m.Limb("wood", new(7, 0, 0), new(11, 3.4f, 0), .9f, .4f, .1f);
            m.Ball("sea", new(13, 0, 0), 2.4f, .2f).Glowing(.9f);
        }),
        ["Ember_Branch"] = Staff("coat", m =>
        {
            m.Limb("coat", new(5, 0, 0), new(10, 4.6f, 0), 1, .5f);
            m.Limb("coat", new(7, 0, 0), new(12, -3.6f, 0), 1, .5f);
            m.Spark(13, 0, 1.6f);
            m.Spark(10.4f, 5, 1);
        }),
        ["Bone_Rattle"] = Staff("wood", m =>
        {
            m.Ball("bone", new(10, 0, 0), new V3(5, 4.4f, 4), .08f);
            m.Ring("red", new(5, 0, 0), 1.4f, .8f);
            m.Emblem(10, 0, 5, "##..##", "##..##", "..##..", "......", "n.nn.n");
        }),
        ["Raven_Staff"] = Staff("coat", m =>
        {
            m.Ball("stone", new(10, 1, 0), new V3(3.4f, 3, 3), -.2f);
            m.Limb("stone", new(12, 1, 0), new(16, -.4f, 0), 1.4f, .3f, .1f);
            m.Limb("stone", new(8, 2, 0), new(3, 6.4f, 0), 2, .6f, -.2f);
            m.Emblem(11, 2, 4, "x");
        }),
        ["Moon_Mirror"] = Staff("stone", m =>
        {
            m.Ring("stone", new(9, 0, 0), 5.4f, 1.3f, .2f, Upright);
            m.Ball("blue", new(9, 0, 0), new V3(5, 5, 1), .25f).Glossy(.5f);
            m.Emblem(8, 1, 3, ".oo", "o..", "o..", ".oo");
        }),

        ["Own_Thief"] = Sword("stone", "gold", "red", 10, 1.5f),
        ["Crowbar"] = new(m =>
        {
            m.Limb("red", new(-13, -1, 0), new(11, -1, 0), 1.5f, 1.5f, .05f);
            m.Limb("red", new(11, -1, 0), new(14, 3.4f, 0), 1.5f, 1, .1f);
            m.Limb("red", new(14, 3.4f, 0), new(11, 6, 0), 1.2f, .6f, .2f);
            m.Limb("red", new(-13, -1, 0), new(-16, 1.4f, 0), 1.4f, .6f, .2f);
        }, Yaw: 0, Pitch: 0),
        ["Sabre"] = new(m =>
        {
            V3 at = new(-6, -2, 0);
            for (int i = 1; i <= 7; i++)
            {
                V3 next = new(-6 + i * 3, -2 + i * i * .13f, 0);
                m.Limb("stone", at, next, 1.7f - i * .14f, 1.6f - i * .15f, .3f);
                at = next;
            }
            m.Limb("coat", new(-8, -2, 0), new(-14, -3, 0), 1.4f, 1.2f, .1f); m.Ring("gold", new(-10.6f, -3.6f, 0), 3.6f, .7f, 0, Upright);
        }, Yaw: 0, Pitch: 0),
        ["Razors"] = new(m =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                m.Box("stone", new(5, side * 4, 0), new(6, 1.9f, .6f), .4f, .25f);
                m.Limb("bone", new(-2, side * 4, 0), new(-12, side * 2, 0), 1.4f, 1.1f, .05f);
                m.Ball("gold", new(-1.6f, side * 4, 1), .9f);
            }
        }, Yaw: 0, Pitch: 0),
        ["Hook_Whip"] = new(m =>
        {
            m.Limb("wood", new(-15, -4, 0), new(-8, -2, 0), 1.8f, 1.5f, .05f);
            V3 at = new(-8, -2, 0);
            for (int i = 1; i <= 10; i++) { V3 next = new(-8 + i * 2.1f, MathF.Sin(i * .75f) * 4.6f, 0); m.Limb("coat", at, next, 1, .9f, .15f); at = next; }
            m.Limb("stone", at, at + new V3(3, -2, 0), 1, .7f, .3f); m.Limb("stone", at + new V3(3, -2, 0), at + new V3(1, -4.4f, 0), .7f, .3f, .3f);
        }, Yaw: 0, Pitch: 0),
        ["Ash Chainsaw"] = new(m =>
        {
            m.Box("red", new(-7, 0, 0), new(6, 4.6f, 3), 1.2f, -.05f); m.Ring("coat", new(-6, 5, 0), 3.6f, .9f, .05f, Upright);
            m.Box("stone", new(7, -.6f, 0), new(8.6f, 2, .8f), 1.6f, .15f);
            m.Emblem(8, .6f, 2, "2.2.2.2.2.2.2.2.", "................", "................", "................", ".2.2.2.2.2.2.2.2");
            m.Emblem(-7, 0, 4, "#.#.#", "#.#.#", "#.#.#");
        }, Yaw: 0, Pitch: 0),

        ["Own_Ghoul"] = Claws("ghoul", "bone"),
        ["Iron_Claws"] = Claws("coat", "stone"),
        ["Plague_Nails"] = Claws("ghoul", "green"),
        ["Hot_Skewers"] = new(m =>
        {
            m.Ball("ghoul", new(-9, 0, 0), new V3(5, 5.5f, 3.5f), .04f);
            for (int i = -1; i <= 1; i++)
            {
                m.Limb("stone", new(-7, i * 2.6f, 3), new(4, i * 4.6f, 3), 1, .9f, .2f);
                m.Limb("red", new(4, i * 4.6f, 3), new(14, i * 6.4f, 3), 1.1f, .4f, .4f);
            }
        }, Yaw: 0, Pitch: 0),
        ["Femur_Club"] = new(m =>
        {
            m.LongBone(new(-12, 0, 0), new(11, 0, 0), 3);
            m.Limb("red", new(-8, 0, .6f), new(-3, 0, .6f), 2.4f, 2.4f);
        }, Yaw: 0, Pitch: 0),
        ["Tomb_Lid"] = new(m =>
        {
            m.Bone(V3.Zero, 0, 0, -MathF.PI / 2, () =>
            {
                m.Cone("stone", new(0, -5, 0), 10, 5, 9.6f, .16f, lit: -.05f);
                m.Cone("stone", new(0, 9.6f, 0), 4.6f, 9.6f, 5.6f, .16f, lit: -.05f);
            });
            m.Limb("stone", new(-10, 0, 2), new(11, 0, 2), 1.5f, 1.5f, .4f);
            m.Limb("stone", new(4.6f, -5, 2), new(4.6f, 5, 2), 1.5f, 1.5f, .4f);
        }, Yaw: .15f, Pitch: .15f),
    };

    public static void Grip(Model m, string ramp, float x)
    {
        m.Limb(ramp, new(x, 2, 0), new(x - 2.6f, -7, 0), 2.5f, 2.8f, .05f);
        m.Ring("stone", new(x + 4.6f, -1.4f, 0), 2.4f, .7f, 0, Upright);
    }

    public static Thing Revolver(string metal, string grip) => new(m =>
    {
        m.Box(metal, new(4, 4.8f, 0), new(9.6f, 1.6f, 1.4f), .6f, .12f);
        m.Limb(metal, new(-4, 3.6f, 0), new(1, 3.6f, 0), 3.5f, 3.5f, .05f);
        m.Box(metal, new(-6.8f, 4.4f, 0), new(2.6f, 2.4f, 1.4f), .5f);
        m.Limb(metal, new(-9.4f, 7.4f, 0), new(-11, 8.8f, 0), 1, .8f);
        Grip(m, grip, -8);
    }, Yaw: 0, Pitch: 0);

    public static Thing Rifle(string metal, string stock, float muzzle, Action<Model> more) => new Thing(m =>
    {
        m.Limb(stock, new(-15, -3.4f, 0), new(-6, 1, 0), 3, 1.9f, .05f);
        m.Box(metal, new(-5, 2, 0), new(3, 2, 1.5f), .5f, .05f);
        m.Limb(metal, new(-3, 2.4f, 0), new(muzzle, 2.4f, 0), 1.4f, 1.3f, .12f);
        m.Ring(metal, new(-6, -1.4f, 0), 1.6f, .5f, 0, Upright);
    }, Yaw: 0, Pitch: 0).With(more);

    public static Thing Staff(string wood, Action<Model> head) => new Thing(m =>
    {
        m.Limb(wood, new(-15, -1, 0), new(-4, .6f, 0), 1.3f, 1.1f, .08f);
        m.Limb(wood, new(-4, .6f, 0), new(9, 0, 0), 1.1f, .9f, .12f);
    }, Yaw: 0, Pitch: 0).With(head);

    public static Thing Sword(string blade, string guard, string grip, float length, float width) => new(m =>
    {
        m.Limb(blade, new(-3, 0, 0), new(length + 4, 0, 0), width, .3f, .3f);
        m.Limb(guard, new(-4, -4, 0), new(-4, 4, 0), 1, 1);
        m.Limb(grip, new(-5, 0, 0), new(-12, 0, 0), 1.3f, 1.2f);
        m.Ball(guard, new(-13.4f, 0, 0), 1.7f);
    }, Yaw: 0, Pitch: 0);

    public static Thing Claws(string hand, string nail) => new(m =>
    {
        m.Blend(1.5f, () => { m.Limb(hand, new(-15, -2, 0), new(-8, 0, 0), 2.6f, 3.2f); m.Ball(hand, new(-5, 0, 0), new V3(5, 5, 3), .04f); });
        for (int i = 0; i < 4; i++)
        {
            float y = 5 - i * 3.2f;
            m.Limb(hand, new(-2, y * .8f, 1), new(4, y, 1), 1.4f, 1.2f, .06f);
            m.Limb(nail, new(5, y, 1), new(12.4f - MathF.Abs(i - 1.4f), y - 1.6f, 1), 1.2f, .3f, .2f);
        }
    }, Yaw: 0, Pitch: 0);
}
