/*
 * Registers four portraits through AddPortrait, each built by one method on a fresh Model. Mother
 * and Digger dress the standard Busts head with hair, hat and whiskers. Boy and Bird do without
 * it, because a child and a penguin need other proportions, and so they set their own heights for
 * eyes and mouth. Nothing is shared between the methods, so one sitter can be changed without
 * touching the rest.
 */
using static Forge.Growths;
using V3 = System.Numerics.Vector3;

namespace Forge;

/// <summary>Those who have errands for the Detective and the Professor.</summary>
internal sealed class ErrandPortraits() : Family(Page.Interface)
{
    public override void Fill(Sketchbook book)
    {
        book.AddPortrait("Mother", "blue", Mother);
        book.AddPortrait("Boy", "sea", Boy);
        book.AddPortrait("Archaeologist", "wood", Digger);
        book.AddPortrait("Penguin", "blue", Bird);
    }

    /// <summary>A strand of weed has caught in her hair.</summary>
    private static void Mother(Model m)
    {
        m.Shoulders("ghoul");
        // The hair's front lies at -4 + 12 = 8 and the skull's at 11, so the face comes through
        // while the hair, 15 wide against 11, covers the sides. That is why the head is asked for
        // without ears.
        m.Blend(4, () =>
        {
            m.Ball("ghoul", new(0, 33, -4), new V3(15, 15.6f, 12), .08f);
            foreach (int side in Sides) m.Limb("ghoul", new(side * 12, 28, 0), new(side * 3, 11, 8), 4, 3.4f, .1f);
            m.Limb("ghoul", new(0, 11, 10), new(-4, 0, 13), 3, 4, .14f);
        });
        m.Head(jaw: 4.8f, lit: .1f, ears: false);
        foreach (int side in Sides) m.Limb("wood", new(side, 40, 6.6f), new(side * 9.6f, 33, 5), 2.8f, 2, -.12f);
        m.Rod("sea", 1.1f, .7f, .05f, new(-7, 39, 9), new(-10, 32, 9), new(-9, 25, 9), new(-11, 19, 8));
        // The inner end of each brow stands a row above the outer one, which gives the worried
        // look. The right map mirrors the left.
        m.Eyes(["...bb.", ".bb...", ".####.", "#oTTo.", ".hhhh."], [".bb...", "...bb.", ".####.", ".oTTo#", ".hhhh."]);
        m.Mouth(".qqq.", "h...h");
    }

    private static void Boy(Model m)
    {
        // The body is 14 wide where Shoulders would make it at least 19, and the skull is centred
        // at 27 instead of 31, which makes the sitter small.
        m.Ball("bone", new(0, 1, 0), new V3(14, 11, 8), .12f);
        foreach (int side in Sides)
        {
            m.Limb("red", new(side * 7, 10, 3), new(side * 6, 0, 8), 1.4f, 1.4f);
            m.Limb("bone", new(side * 4, 12, 4), new(side * 2, 8, 8), 2, 1, .3f);
            m.Ball("skin", new(side * 12, 24, 0), new V3(2.8f, 3.4f, 2), .02f);
        }
        m.Limb("skin", new(0, 8, 1), new(0, 16, 1), 3.4f, 3.4f, -.05f);
        m.Blend(3, () =>
        {
            m.Ball("skin", new(0, 27, 0), 11, .12f);
            m.Ball("skin", new(0, 21, 3), new V3(8.4f, 6, 7), .12f);
            m.Ball("skin", new(0, 23, 11), 1.5f, .16f);
        });
        m.Ball("gold", new(0, 33, -2), new V3(12, 8.4f, 11.4f), -.05f);
        // The fringe fans out and follows the forehead: the middle tuft ends at z 10.4, the outer
        // two at 8.4. The extra 1 sweeps the tips to one side.
        for (int tuft = -2; tuft <= 2; tuft++) m.Limb("gold", new(tuft * 3, 37, 6), new(tuft * 4.4f + 1, 32, 10.4f - Math.Abs(tuft)), 2.6f, .8f, .02f);
        m.Limb("gold", new(0, 40, -2), new(-4, 47, -2), 2.2f, .6f);
        m.Eyes([".###.", "o#oTo", "o##To", ".....", "h.h.."], [".###.", "o#oTo", "o##To", ".....", "..h.h"], 25);
        // Stamped directly because Mouth has a fixed height of 20.6, too high for this face.
        m.Stamp(new(.4f, 18.4f, 10), V3.UnitZ, ["TTT"]);
    }

    private static void Digger(Model m)
    {
        m.Shoulders("wood");
        m.Head(jaw: 6.8f, lit: -.02f);
        m.Shirt();
        m.Lapels("wood", .28f);
        m.Ball("red", new(0, 11, 10), new V3(3.4f, 2.4f, 2));
        foreach (int side in Sides) m.Limb("stone", new(side, 23, 12.6f), new(side * 9, 19, 10), 2.2f, 1.3f, .45f);
        // The maps differ on purpose: only the right eye is closed in by a rim of w.
        m.Eyes(["5555..", "......", ".####.", ".oC#o.", "..hh.."], [".wwww.", "wVoVVw", "wV##Vw", "wVC#Vw", ".wwww."]);
        m.Hat(36.6f, .06f, () =>
        {
            m.Ball("bone", new(0, 3.6f, 0), new V3(12.4f, 10, 12), .12f);
            m.Cone("bone", new(0, .4f, 0), 1.4f, 19, 13, .85f, lit: .08f);
            m.Ring("red", new(0, 3, 0), 12, 1.4f, -.05f);
        });
    }

    private static void Bird(Model m)
    {
        m.Blend(6, () =>
        {
            m.Ball("coat", new(-1, 4, -2), new V3(17, 20, 12), -.12f);
            m.Ball("coat", new(-1, 31, 0), 11, -.1f);
        });
        // The pale front reaches z 14 and the dark body only 10, so the belly shows before the
        // coat.
        m.Ball("bone", new(0, 3, 5), new V3(12, 17, 9), .25f);
        m.Ball("gold", new(0, 18, 6.6f), new V3(7, 4, 4.6f), .25f);
        m.Ball("gold", new(-9, 25, 4), new V3(3, 5, 3.4f), .2f);
        // The beak points to the right and forward, so the head is seen half from the side and
        // gets a single eye. The red lower half is shorter and stays under it.
        m.Limb("gold", new(3, 29, 9), new(16, 27, 20), 3, .7f, .05f).Glossy(.4f);
        m.Limb("red", new(3, 26.6f, 9), new(13, 25.4f, 18), 1.8f, .6f, .15f);
        m.Rod("red", 1.8f, 1.8f, 0, new(12, 16, 5), new(4, 8, 14), new(-8, -2, 14));
        m.Stamp(new(-3.4f, 32, 10.6f), V3.UnitZ, [".ooo.", "oo##o", "oo##o", ".ooo."]);
        m.Hat(39, .16f, () =>
        {
            m.Cone("red", new(-1, 3, 0), 3, 8.4f, 10, lit: .02f);
            m.Ball("stone", new(1, .4f, 7), new V3(7, 1, 5), -.1f).Glossy(.5f);
            m.Ball("gold", new(0, 3.6f, 9), 1.8f, .2f);
        });
    }
}
