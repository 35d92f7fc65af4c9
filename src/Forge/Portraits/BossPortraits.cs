/*
 * Registers three portrait busts with the sketchbook. Fill pairs a name and a backdrop with a
 * build method; the callback that AddPortrait registers creates an empty Model, runs that method
 * on it and has the result framed. The build methods share no state and lean on the parts in
 * Busts, where y counts up from the lower edge and a larger z lies nearer the viewer.
 */
using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The three bosses who talk before they fight.</summary>
internal sealed class BossPortraits() : Family(Page.Interface)
{
    public override void Fill(Sketchbook book)
    {
        book.AddPortrait("Castro", "green", Sailor);
        book.AddPortrait("Tillinghast", "violet", Engineer);
        book.AddPortrait("Uncle", "blue", Uncle);
    }

    private static void Sailor(Model m)
    {
        m.Shoulders("blue");
        m.Head(lit: -.06f);
        m.Eyes(["oooo..", ".oooon", ".####.", "..hh.."], ["..oooo", "noooo.", ".#o#o.", ".hhhh."], height: 30);
        foreach (int side in Sides) m.Limb("bone", new(side, 23.4f, 13), new(side * 10, 21, 8), 2, 2.6f, .15f);
        m.Bone(new(0, 21, 13), -.1f, 0, 0, () => Castro.Net(m, width: 11, length: 19, thread: .9f));
        // Shapes in the callback are placed from the hat's own origin at height 37, so the crown's
        // y of 3 comes to about 40 in the picture.
        m.Hat(37, .1f, () =>
        {
            m.Ball("gold", new(0, 3, 0), new Vector3(11.6f, 8, 11.6f), -.14f);
            m.Cone("gold", new(0, 0, -3), 1.6f, 19, 13, ripple: .8f, folds: 5, lit: -.18f);
        });
    }

    private static void Engineer(Model m)
    {
        m.Ring("gold", new(0, 27, -12), 19, 1.3f, -.2f, Dread.Along(Vector3.UnitZ));
        for (int i = -3; i <= 3; i++)
        {
            var way = new Vector3(MathF.Sin(i * .6f), MathF.Cos(i * .6f), 0);
            // The product is read from the left as ((i % 2) * i) % 2: -3 gives 3 % 2 = 1 and 2
            // gives 0, so the gold rays glow and the blue ones do not.
            m.Limb(i % 2 == 0 ? "blue" : "gold", new Vector3(0, 27, -12) + way * 21, new Vector3(0, 27, -12) + way * 25, 2, 2.8f).Glowing(i % 2 * i % 2);
        }
        m.Shoulders("bone");
        m.Head(jaw: 4.6f);
        m.Shirt("blue");
        m.Lapels("bone", -.1f);
        m.Spikes("coat", new(-10, 36, 0), new(10, 38, 0), 7, new(-1, 11, -2), 3.4f);
        m.Ring("wood", new(0, 30, 0), 11, 1.2f, -.1f);
        foreach (int side in Sides)
        {
            m.Ring("gold", new(side * 5, 29.6f, 11.5f), 4, 1.2f, .05f, Dread.Along(Vector3.UnitZ));
            m.Ball("blue", new(side * 5, 29.6f, 11.4f), new Vector3(3.6f, 3.6f, 1.4f), .25f).Glossy(.8f);
        }
        m.Mouth(".XXXXXX.", "XX....XX", "..gggg..");
    }

    /// <summary>The face is a little too small for what is behind it.</summary>
    private static void Uncle(Model m)
    {
        m.Shoulders("red", "bone");
        m.Shirt();
        m.Lapels("gold", -.2f);
        m.Bone(new(-1, 28, -5), 0, 0, .15f, () => MigoBoss.Gauze(m, new(), size: 2.5f));
        // Empties whatever stamps the model holds after Gauze. It has to stay ahead of the Stamp
        // calls below, or the eyes and mouth would go too.
        m.Stamps.Clear();
        m.Limb("wood", new(-7, 0, 15), new(-2, 22, 13), 1.1f, 1.1f, .2f);
        // The ball is only 4 deep around z 12, so its front reaches z 16, the depth at which the
        // eyes and mouth are stamped.
        m.Ball("skin", new(0, 28, 12), new Vector3(10, 12, 4), .22f).Glossy(.3f);
        m.Ball("skin", new(0, 26.5f, 16), new Vector3(1.8f, 2.6f, 1.6f), .1f);
        foreach (int side in Sides)
        {
            m.Ball("stone", new(side * 10, 31, 11), new Vector3(2.4f, 4.4f, 2.4f), .5f);
            m.Limb("bone", new(side * .8f, 23.4f, 16), new(side * 6, 22.4f, 15), 1.7f, 1, .25f);
            m.Stamp(new(side * 4.4f, 31, 16), Vector3.UnitZ, [".ZZZ.", "Z...Z", ".....", ".###.", side < 0 ? "#####" : "##V##", ".###."]);
        }
        m.Stamp(new(0, 19.6f, 16), Vector3.UnitZ, ["g....g", ".gggg."]);
    }
}
