/*
 * Registers six portraits, some modelled here and some borrowed from models that belong to rooms
 * and creatures. Fill uses its own local Add, because the borrowed ones must be scaled to the
 * frame, which AddPortrait cannot do. Each build method fills a fresh Model, which is then resized
 * and passed to Busts.Framed.
 */
using static Forge.Growths;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>The portraits of those whom the Ghoul meets: the cook, the body, the Opinion, the packer, and Tsathoggua asleep and awake.</summary>
internal sealed class GhoulStoryPortraits() : Family(Page.Interface)
{
    public override void Fill(Sketchbook book)
    {
        Add("Cook", "red", Cook);
        Add("Body", "blue", Shoes);
        Add("Opinion", "violet", m => m.Bone(new(0, 3, 0), 0, -.32f, 0, () => OpinionRoom.Vessel(m, bob: 1, isLit: true)), size: 1.25f);
        Add("Packer", "blue", m => m.Bone(new(0, -6, 0), 0, -.2f, 0, () => PostalJar.Build(m, isFull: false)), size: 1.15f);
        Add("TsathogguaAsleep", "violet", m => God(m, awake: 0), size: .92f);
        Add("Tsathoggua", "violet", m => God(m, awake: 2), size: .92f);

        // Uses the same "Portraits/" prefix and frame as AddPortrait. Scaling comes after the
        // build and before the framing, so it changes the sitter but not the brass border.
        void Add(string name, string backdrop, Action<Model> build, float size = 1) => book.Add("Portraits/" + name, 0, 0, () =>
        {
            var bust = new Model();
            build(bust);
            return Busts.Framed(bust.Resized(size), backdrop);
        });
    }

    /// <summary>
    /// Both portraits of the god go through here and differ only in awake, so pose and placing stay
    /// the same. Breath is held at 0 because a portrait is a still.
    /// </summary>
    private static void God(Model m, float awake) => m.Bone(new(-2, -6, 0), 0, -.25f, 0, () => Tsathoggua.Build(m, awake, breath: 0));

    /// <summary>The frame ends at his chins.</summary>
    private static void Cook(Model m)
    {
        m.Ball("bone", new(0, 12, 0), new V3(26, 27, 13), .05f);
        // The chins rise from 42 to 52, each 1 narrower, 2 further forward and slightly lighter
        // than the one below, so they overlap as folds.
        for (int chin = 0; chin < 3; chin++) m.Ball("skin", new(0, 42 + chin * 5, 6 + chin * 2), new V3(14 - chin, 5, 9), chin * .04f);
        foreach (int side in Sides) m.Limb("red", new(side * 13, 39, 8), new(0, 34, 14), 2.6f, 2.6f);
        m.Limb("red", new(0, 34, 15), new(4, 26, 15), 2.4f, 1);
        foreach (int y in (int[])[10, 20]) m.Ball("gold", new(7, y, 13), 1.6f, .2f);
        m.Ball("red", new(13, 14, 10), new V3(4, 6, 2), -.2f).Textured(.2f);
        m.Ball("skin", new(-15, 6, 17), 6.4f);
        m.Box("stone", new(-13, 23, 17), new(6, 10, .6f), .4f, .35f).Glossy(.6f);
        // The blade spans x -19 to -7 and y 13 to 33, so this small hole falls near its upper
        // right corner.
        m.Mark(new(-10, 29, 18), "##", "##");
    }

    /// <summary>Seen from the foot of the trolley.</summary>
    private static void Shoes(Model m)
    {
        m.Box("bone", new(0, 2, 0), new(34, 6, 12), 2);
        m.Ball("coat", new(0, 12, -14), new V3(22, 13, 8), .05f);
        foreach (int side in Sides)
            m.Bone(new(side * 8, 8, 6), 0, 0, -side * .2f, () =>
            {
                m.Blend(3, () =>
                {
                    m.Ball("stone", new(0, 23, 0), new V3(8, 13, 6), -.3f).Glossy(1);
                    m.Ball("stone", new(0, 7, 0), new V3(6.4f, 8, 6), -.3f).Glossy(1);
                });
                // The sole's front is at z 7, one past the leather's 6, so it shows with a dark
                // rim around it.
                m.Ball("wood", new(0, 22, 5), new V3(6, 10.6f, 2), .2f);
                m.Box("wood", new(0, 5, 6), new(4.6f, 4.4f, 1.6f), 1.4f, .05f);
            });
        // The string ends at y 30, exactly the top edge of the tag: 23 + 7.
        m.Limb("bone", new(14, 41, 8), new(18, 30, 13), .6f, .6f, .3f);
        m.Box("gold", new(17, 23, 14), new(4.6f, 7, .4f), .4f, .3f);
        m.Mark(new(17, 22, 15), "aaa.aa", "......", "aa.aaa", "......", "aaaaa.");
    }
}
