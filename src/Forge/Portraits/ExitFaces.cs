/*
 * Registers six pictures: five faces and one view through a porthole. AddPortrait runs the chosen
 * build method on an empty Model and frames the outcome. The faces begin with the shoulders and
 * head from Busts and then add costume, and two of them share the closed eyes drawn by Shut. Rows
 * of teeth, pleats, stripes and bolts come from loops whose index also sets the position, so
 * changing a loop's range changes the shape's outline as well as the number of pieces.
 */
using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>Portraits for the feast, the parlour, and the ways out of the lecture hall, the jetty and the laboratory.</summary>
internal sealed class ExitFaces() : Family(Page.Interface)
{
    /// <summary>
    /// Some names differ from their methods: Spirit is built by Guest and Figurehead by PageBoy.
    /// The string alone decides the picture's name.
    /// </summary>
    public override void Fill(Sketchbook book)
    {
        book.AddPortrait("FeastHost", "green", Host);
        book.AddPortrait("Singer", "sea", Singer);
        book.AddPortrait("Spirit", "blue", Guest);
        book.AddPortrait("Lecturer", "violet", Lecturer);
        book.AddPortrait("Figurehead", "sea", PageBoy);
        book.AddPortrait("HillPorthole", "stone", Porthole);
    }

    /// <summary>
    /// Closed eyes for Host and PageBoy. The lid's ends stand a row above its middle, so the lashes
    /// curve downwards, and there is no iris.
    /// </summary>
    private static void Shut(Model m) => m.Eyes(["kkkk..", "......", "#....#", ".####."], ["..kkkk", "......", "#....#", ".####."]);

    private static void Host(Model m)
    {
        m.Shoulders("red", "bone");
        m.Ring("red", new(0, 13, 0), 10, 4, -.1f);
        m.Head("bone", jaw: 8.4f, lit: .05f);
        foreach (int side in Sides) m.Ball("skin", new(side * 6.6f, 23, 8), 2.8f, .1f);
        Shut(m);
        m.Mouth("#.......#", ".#######.", "..#ooo#..", "...###...");
        m.Hat(37, .14f, () =>
        {
            m.Cone("gold", new(0, 1, 0), 2.6f, 10.4f, 11.4f, lit: .15f);
            // Subtracting the square bends the row of teeth around the crown. Depths are 6, 9, 10,
            // 9 and 6, which keeps each foot 10 to 11 from the axis, close to the band's radius.
            // Only the front is given teeth.
            for (int tooth = -2; tooth <= 2; tooth++)
                m.Limb("gold", new(tooth * 4.6f, 3, 10 - tooth * tooth), new(tooth * 5.6f, 11, 10 - tooth * tooth), 2.4f, .4f, .2f);
        });
    }

    private static void Singer(Model m)
    {
        m.Shoulders("red", "bone");
        // Nine pleats curve back and up around the neck: the middle one lies at y 12 and z 8, the
        // outermost at 14.4 and 1.6.
        for (int pleat = -4; pleat <= 4; pleat++) m.Ball("bone", new(pleat * 3.6f, 12 + pleat * pleat * .15f, 8 - pleat * pleat * .4f), 3, .3f);
        m.Head("bone", jaw: 4.6f, lit: -.05f);
        // The strands draw together towards the tip and end at y -2, below the picture's edge. The
        // middle one is lit by .4 and the outer two by .3, which rounds the beard.
        for (int strand = -2; strand <= 2; strand++) m.Limb("stone", new(strand * 3, 19, 9), new(strand * 2, -2, 15), 2.6f, 2, .4f - Math.Abs(strand) * .05f);
        m.Eyes(["...55.", ".55...", ".####.", "#oT#o.", ".kkkk."], [".55...", "...55.", ".####.", ".oT#o#", ".kkkk."]);
        // An open mouth of seven rows, set at z 15 to lie before the beard, whose roots are at z
        // 9.
        m.Mark(new(.4f, 19, 15), "..###..", ".#o#o#.", "#######", "#######", "##qqq##", ".#qrq#.", "..###..");
    }

    private static void Guest(Model m)
    {
        m.Shoulders("sea", "sea");
        m.Head("sea", jaw: 7.6f, lit: .35f);
        m.Cone("bone", new(0, 6, 11), 7, 2, 8, squash: .3f, lit: .35f);
        m.Ball("red", new(3, 6, 13), new Vector3(1.6f, 2.2f, 1), .15f);
        foreach (int side in Sides)
        {
            m.Ball("bone", new(side * 10.6f, 32, 0), new Vector3(3, 4.6f, 5), .25f);
            m.Limb("bone", new(side, 23, 12.6f), new(side * 8, 20, 10), 2.2f, 1.2f, .3f);
        }
        m.Eyes(["..III.", "......", ".GGGG.", ".GGLG.", ".GGGG.", "..II.."], [".III..", "......", ".GGGG.", ".GGLG.", ".GGGG.", "..II.."]);
        m.Limb("stone", new(-19, 4, 14), new(-18, 22, 14), 1, 1, .5f);
        // The flat oval reaches down to 21.4 and so overlaps the top of its handle at 22.
        m.Ball("stone", new(-18, 26, 14), new Vector3(3.2f, 4.6f, 1.2f), .5f).Glossy(.6f);
        m.Ball("sea", new(-19, 9, 15), 3.6f, .35f);
    }

    private static void Lecturer(Model m)
    {
        m.Shoulders("blue", "stone");
        // The step of 3.6 is twice the half height of 1.8, so the stripes meet without a gap. Half
        // widths grow from 8 to 21.6 on the way down, which spreads the cloth towards the
        // shoulders.
        for (int i = 0; i < 9; i++) m.Box(i % 2 == 0 ? "gold" : "blue", new(0, 45 - i * 3.6f, -3), new(8 + i * 1.7f, 1.8f, 4), .6f);
        // The flaps begin with blue where the headcloth begins with gold, and hang at z 11, in
        // front of the shoulders.
        foreach (int side in Sides)
            for (int i = 0; i < 5; i++) m.Box(i % 2 == 0 ? "blue" : "gold", new(side * 11, 15 - i * 3.6f, 11), new(3.6f, 1.8f, 1.6f), .5f, .05f);
        // The strong negative light leaves the face nearly dark, so that the eyes and the gold
        // stand out.
        m.Head("stone", jaw: 5, lit: -.55f, ears: false);
        m.Box("gold", new(0, 37, 6), new(10, 1.6f, 5.4f), .8f, .2f);
        m.Rod("gold", 1.6f, 1.8f, .3f, new(0, 38, 12), new(-1, 43, 12), new(2, 46, 13));
        m.Limb("gold", new(0, 15, 10), new(1, 6, 14), 1.6f, 2.2f, .1f);
        m.Eyes(["wwwww.", ".ooQow", "..www."], [".wwwww", "wooQo.", ".www.."]);
        m.Mouth("o.......o", ".ooooooo.");
    }

    /// <summary>Carved and painted; the paint has cracked and a barnacle has settled.</summary>
    private static void PageBoy(Model m)
    {
        m.Shoulders("red", "wood");
        m.Ring("gold", new(0, 14, 1), 6, 1.6f, .1f);
        foreach (int y in (int[])[3, 9]) m.Ball("gold", new(0, y, 11), 1.8f, .25f);
        m.Head("wood", jaw: 5.6f, lit: .35f);
        Shut(m);
        m.Mouth(".rr.rr.", "..rrr..");
        m.Mark(new(-7, 23, 10), "b..", ".b.", ".b.", "..b", ".b.");
        m.Cone("bone", new(9, 23, 8), 1.6f, 2.6f, 1.2f, lit: .2f);
        m.Hat(38, -.2f, () =>
        {
            m.Cone("red", new(0, 3, 0), 4, 8.6f, 8.6f);
            m.Ring("gold", new(0, .4f, 0), 8.8f, 1, .2f);
        });
        m.Rod("sea", 2, .7f, 0, new(-16, 12, 6), new(-13, 6, 11), new(-16, 0, 12));
    }

    /// <summary>Through the glass: the moon, a hill and a standing stone.</summary>
    private static void Porthole(Model m) => m.Bone(new(0, 25, 0), 0, -.32f, 0, () =>
    {
        // Layers are ordered by depth alone: wall at -4, sky at -2, moon at 0, hill and stone at
        // 1, brass ring at 2. The bone around them undoes the portrait yaw of .32, so the window
        // is seen from straight ahead.
        m.Box("sea", new(0, 0, -4), new(32, 32, 1), .2f, -.1f).Textured(.12f);
        m.Ball("blue", new(0, 0, -2), new Vector3(18, 18, 1)).Glowing(.5f);
        m.Ball("bone", new(6, 7, 0), new Vector3(5.4f, 5.4f, 1)).Glowing(1);
        m.Ball("green", new(-1, -11, 1), new Vector3(14, 7, 1), -.3f);
        m.Box("stone", new(-4, -1, 1), new(2, 5, 1), .8f, -.3f);
        m.Ring("gold", new(0, 0, 2), 19, 2.8f, 0, Dread.Along(Vector3.UnitZ));
        // Eight bolts, 45 degrees apart, on the ring's own radius of 19. The ring's front is at
        // about 4.8, so at z 5 they stand out from it.
        for (int bolt = 0; bolt < 8; bolt++) m.Ball("gold", new(MathF.Cos(bolt * MathF.PI / 4) * 19, MathF.Sin(bolt * MathF.PI / 4) * 19, 5), 1.3f, .35f);
    });
}
