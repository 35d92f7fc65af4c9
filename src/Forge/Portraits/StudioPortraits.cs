using static Forge.Growths;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>The portraits of the painter, of his wall, and of the book on the lectern.</summary>
internal sealed class StudioPortraits() : Family(Page.Interface)
{
    public override void Fill(Sketchbook book)
    {
        book.AddPortrait("Pickman", "violet", Painter);
        book.AddPortrait("HandsWall", "red", Hands);
        book.AddPortrait("Necronomicon", "sea", Tome);
    }

    /// <summary>His ears have begun to point.</summary>
    private static void Painter(Model m)
    {
        m.Shoulders("green");
        m.Ball("coat", new(0, 29, -5), new V3(13, 12, 9), -.1f);
        m.Head(jaw: 5, lit: -.03f);
        m.BowTie("bone");
        foreach (int side in Sides)
        {
            m.Limb("skin", new(side * 10, 28, 1), new(side * 16, 35, -1), 2.6f, .6f, -.05f);
            m.Limb("coat", new(side, 22.8f, 12.4f), new(side * 7, 23.4f, 10), 1.1f, .4f, -.1f);
        }
        m.Limb("coat", new(0, 17, 9), new(.6f, 11, 12), 2.6f, .7f, -.1f);
        m.Eyes(["#####..", "...####", ".#xx#x#", "..ggg.."], ["..#####", "####...", "#x#xx#.", "..ggg.."]);
        m.Mouth("#o###o#", ".o...o.");
        m.Hat(38, .25f, () => m.Ball("red", new(-2, 3, 0), new V3(16, 5.4f, 13)));
        m.Limb("wood", new(-20, 0, 14), new(-19, 20, 14), 1, 1.2f, .3f);
        m.Limb("red", new(-19, 22, 14), new(-18, 29, 14), 2.4f, .6f, .15f);
    }

    private static void Hands(Model m)
    {
        m.Box("bone", new(0, 26, -8), new(34, 32, 2), 1, -.4f).Textured(.15f, .2f);
        m.PlasterHand(new(-14, 6, 0), roll: .35f, size: 1.7f, curl: .2f);
        m.PlasterHand(new(15, 4, 0), roll: -.3f, size: 1.6f, curl: .7f);
        m.PlasterHand(new(1, 22, 4), roll: 0, size: 2, curl: 0);
    }

    /// <summary>Shut, clasped, and looking.</summary>
    private static void Tome(Model m) => m.Bone(new(0, 26, 0), 0, -.5f, .06f, () =>
    {
        m.Box("bone", new(1, 0, -1), new(16, 19, 4), .5f, .1f);
        m.Box("red", new(0, 0, 4), new(17, 21, 1.6f), 1, -.22f).Textured(.14f, .3f);
        m.Limb("red", new(-17, -20, 1), new(-17, 20, 1), 4, 4, -.3f);
        foreach (int across in Sides) foreach (int up in Sides) m.Box("gold", new(across * 13.6f, up * 17.6f, 5), new(3.6f, 3.6f, 1), .8f).Glossy(.4f);
        m.Box("gold", new(15, 0, 4), new(4, 2.6f, 3), .6f).Glossy(.4f);
        m.Ball("red", new(-1, 1, 5), new V3(11, 8, 3), -.1f);
        m.Ball("bone", new(-1, 1, 7), new V3(8.6f, 4.8f, 2.6f), .25f);
        m.Ball("sea", new(-1, 1, 9), new V3(3.8f, 4, 1.4f)).Glowing(.7f);
        m.Ball("stone", new(-1, 1, 10.2f), new V3(1, 3.2f, .8f), -.9f);
    });
}
