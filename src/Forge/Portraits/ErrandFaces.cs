/*
 * Registers seven portraits for the interface page. Fill gives AddPortrait a name, a backdrop and
 * a build method, and the method fills the empty Model it receives before Busts frames it.
 * Human-like sitters start from the shared shoulders, head and eyes, while the fish, the kid and
 * the letter box are put together from plain shapes. Flat detail goes on with Mark or Stamp, at a
 * depth on or just before the surface that carries it, so the two must be moved together.
 */
using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>Portraits of those who have errands for the Thief and the Witch.</summary>
internal sealed class ErrandFaces() : Family(Page.Interface)
{
    /// <summary>
    /// The string becomes the picture's name after "Portraits/", while the method name stays
    /// private to this class. CustomsClerk, for one, is built by Clerk.
    /// </summary>
    public override void Fill(Sketchbook book)
    {
        book.AddPortrait("CustomsClerk", "gold", Clerk);
        book.AddPortrait("Bearer", "violet", Bearer);
        book.AddPortrait("WalledMan", "wood", WalledMan);
        book.AddPortrait("Idol", "blue", Idol);
        book.AddPortrait("Midwife", "green", Midwife);
        book.AddPortrait("LetterBox", "green", LetterBox);
        book.AddPortrait("Nursling", "violet", Nursling);
    }

    /// <summary>A cod under an eyeshade, with his stamp raised.</summary>
    private static void Clerk(Model m)
    {
        m.Shoulders("coat", "sea");
        m.Shirt();
        m.BowTie("red");
        // The skull and the muzzle are blended so that they run into each other. Head is not used
        // here, since it would add a human jaw, nose and ears.
        m.Blend(5, () =>
        {
            m.Ball("sea", new(0, 30, 0), new Vector3(11, 12, 11), .05f).Textured(.1f, .9f);
            m.Ball("sea", new(0, 22, 7), new Vector3(9, 6, 8), .12f);
        });
        m.Rod("bone", 1.5f, 1.5f, -.05f, new(-8, 18, 11), new(-4, 21.5f, 15), new(4, 21.5f, 15), new(8, 18, 11));
        m.Mark(new(0, 19, 15), "..######..", ".#......#.");
        foreach (int side in Sides)
        {
            // The eyeball's front lies at about 9 + 4.2 = 13.2, and the pupil below is marked at z
            // 13 to sit on it.
            m.Ball("bone", new(side * 7.4f, 29.5f, 9), 4.2f, .25f).Glossy(.4f);
            m.Mark(new(side * 7.4f, 29, 13), "llllll", ".###..", ".#o#..", ".###..");
        }
        m.Hat(37, -.08f, () =>
        {
            m.Ring("wood", default, 9.6f, 1.3f);
            // Set 9 forward and 10 deep, the shade reaches from just behind the hat's centre to z
            // 19, well out over the face.
            m.Ball("green", new(0, 0, 9), new Vector3(13, 2.2f, 10), .2f).Glossy(.5f);
        });
        m.Spikes("sea", new(0, 41, 4), new(0, 40, -8), 4, new(0, 8, -2), 1.8f, .1f);
        // The pairs are height and radius, from the foot up: a wide base, a thin neck from 12 to
        // 19, then a knob. The hand further down is centred at 16 so that it closes around the
        // neck.
        m.Lathe("wood", -21, 14, .1f, (8, 5.4f), (11, 5.4f), (12, 1.8f), (19, 1.8f), (21, 3.4f), (25, 2));
        m.Cone("red", new(-21, 7, 14), 1, 5.4f, 5.4f);
        m.Ball("sea", new(-21, 16, 15), 3.4f, .1f);
    }

    private static void Bearer(Model m)
    {
        m.Shoulders("coat", "bone");
        m.Shirt();
        m.Lapels("stone", -.1f);
        m.Blend(2, () =>
        {
            m.Ball("bone", new(0, 28, 0), new Vector3(10, 10, 10.4f), .1f);
            m.Box("bone", new(0, 18.5f, 5), new(5.4f, 4.4f, 4.6f), 2, .1f);
        });
        m.Eyes([".###.", "#####", "##w##", "#####", ".###."], [".###.", "#####", "##w##", "#####", "..##."], height: 27);
        m.Stamp(new(0, 20, 11), Vector3.UnitZ, ["...##...", "..#..#..", "........", "#o#o#o#o", "########", ".o#o#o#."]);
        m.Hat(34, .12f, () =>
        {
            m.Cone("stone", default, .9f, 15, 15, lit: -.1f);
            m.Cone("stone", new(0, 9, 0), 9, 9.4f, 11, lit: -.15f).Glossy(.3f);
            // The ribbon's radius of 10.2 to 10.4 has to stay above the crown's 9.4 near its foot,
            // or the band would sink into the hat.
            m.Cone("violet", new(0, 3.4f, 0), 2.4f, 10.2f, 10.4f);
            // The loose end belongs to the hat's bone and tilts with it. Its last y of -18 is
            // counted from the hat's origin at 34, so it hangs down to about 16.
            m.Rod("violet", 2.4f, 3.4f, 0, new(10, 3, -2), new(16, -4, -2), new(16, -18, 0));
        });
        m.Box("bone", new(-15, 6, 14), new(7.6f, 8, .5f), .2f, .3f);
        // Three glyphs, each three columns wide, with an empty column between them. The card's
        // front lies at 14.5, just behind the mark.
        m.Mark(new(-15, 9, 15), "qqq.qqq.qqq", "q...q.q.q.q", "qqq.q.q.q.q", "..q.q.q.q.q", "qqq.qqq.qqq");
    }

    private static void WalledMan(Model m)
    {
        m.Head(jaw: 5, lit: .1f);
        foreach (int side in Sides)
        {
            m.Ball("bone", new(side * 11, 33, -1), new Vector3(3.4f, 4.4f, 5), .2f).Textured(.2f, .9f);
            m.Ring("gold", new(side * 5, 29, 12), 4, .8f, .1f, Dread.Along(Vector3.UnitZ));
            m.Limb("bone", new(side * .8f, 23, 13), new(side * 6.4f, 20.6f, 11), 1.8f, 1.2f, .2f);
        }
        m.Eyes(["VVVVV", "V##oV", "V##VV", ".VVV."], ["VVVVV", "V##oV", "V##VV", ".VVV."]);
        // This turn is equal and opposite to the Yaw of .32 with which Busts draws, so the wall
        // stands square to the picture while the head behind it keeps its angle.
        m.Bone(default, 0, -.32f, 0, () =>
        {
            for (int row = 0; row < 7; row++)
                for (int column = -2; column <= 2; column++)
                {
                    // Odd rows shift by 8, half the brick spacing of 16, which gives the wall its
                    // bond.
                    float x = column * 16 + row % 2 * 8;
                    // Leaves a rounded hole for the face in rows 2 to 5. The brick's centre is x -
                    // 4, and the limit is 21 in row 4, 18 in rows 3 and 5, and 15 in row 2. Row 4
                    // has centres -36, -20, -4, 12 and 28, so the middle three are left out.
                    if (row is > 1 and < 6 && MathF.Abs(x - 4) < 21 - Math.Abs(row - 4) * 3) continue;
                    m.Box("skin", new(x - 4, 4 + row * 8, 15), new(7.5f, 3.6f, 2), .6f, Noise.At(column, row) * .2f - .45f).Textured(.12f);
                }
        });
        // Lies in front of the bricks, whose faces end at z 17, so it shows on top of the wall.
        // Being outside the bone, it turns with the head.
        m.Ball("skin", new(-12, 15, 18), new Vector3(4.4f, 2.4f, 3), .15f);
    }

    private static void Idol(Model m)
    {
        // Reuses the carving from the room, enlarged and lowered by 16, so its lowest part falls
        // below the picture's edge.
        IdolsRoom.Carve(m, new(0, -16, 0), size: 1.7f);
        m.Rod("bone", 8, 1.6f, .05f, new(0, 38, 0), new(5, 46, 0), new(14, 44, 2), new(18, 36, 4));
        // With radius 3 around y 33, the ball just touches the rod's tip at y 36.
        m.Ball("red", new(18, 33, 4), 3);
    }

    /// <summary>What shows of her under the lid: a cap, two eyes, and the fingers that hold it up.</summary>
    private static void Midwife(Model m)
    {
        // A dark sheet behind the head. Without it the backdrop would show through the gap between
        // lid and chest, since Framed keeps the backdrop wherever the model draws nothing.
        m.Box("stone", new(0, 28, -16), new(30, 18, 1), .2f, -1);
        m.Bone(new(0, -4, -3), 0, 0, 0, () =>
        {
            m.Head("ghoul", jaw: 5, lit: .15f, ears: false);
            m.Eyes(["XXXX..", ".####.", ".oo#o.", ".YYYY."], ["..XXXX", ".####.", ".oo#o.", ".YYYY."]);
            // Eleven balls make the cap's frill, with the angle counted from straight up. The
            // limit of 1.8 lies clear of the last angle, 1.7, so rounding in the float sum cannot
            // drop that ball.
            for (float turn = -1.7f; turn < 1.8f; turn += .34f) m.Ball("bone", new(MathF.Sin(turn) * 12.4f, 29 + MathF.Cos(turn) * 11.4f, 7), 2.9f, .25f);
        });
        m.Box("wood", new(0, 7, 12), new(30, 10, 2), .8f).Textured(.12f);
        m.Box("wood", new(0, 48, 8), new(30, 6, 6), 2).Textured(.12f);
        m.Box("gold", new(0, 10, 14), new(4.4f, 5, 1), 1);
        m.Mark(new(0, 10, 15), "##", "##", ".#", ".#");
        // Each finger starts at y 18, just above the lower board's edge at 17, and bends over its
        // front. The remainder ends the four at 12, 13, 14 and 12, so the tips are uneven.
        foreach (int side in Sides)
            for (int finger = 0; finger < 4; finger++)
                m.Limb("ghoul", new(side * (11 + finger * 2.8f), 18, 13), new(side * (11 + finger * 2.8f), 12 + finger % 3, 15), 1.4f, 1.1f, .25f);
    }

    private static void LetterBox(Model m)
    {
        // Pairs of height and radius again. The profile begins at -4 so that the pillar's foot
        // stays out of the picture.
        m.Lathe("red", 0, 0, -.1f, (-4, 18), (36, 18), (37, 22), (41, 21), (47, 12), (49, 3));
        m.Bone(default, 0, -.2f, 0, () =>
        {
            // Its front reaches 14 + 4.4 = 18.4, barely past the pillar's radius of 18. A smaller
            // depth would bury the slot in the red.
            m.Box("stone", new(0, 27, 14), new(14, 5.4f, 4.4f), 1, -1);
            foreach (int side in Sides)
            {
                m.Ring("gold", new(side * 6, 27, 20), 4.6f, .9f, .2f, Dread.Along(Vector3.UnitZ));
                m.Mark(new(side * 6, 27, 20), ".xxxx.", "xx##xx", "xx##xx", ".wwww.");
            }
            m.Box("bone", new(0, 10, 17), new(8, 7, 1.6f), .4f, .2f);
            m.Mark(new(0, 10, 19), "kkk...k.k", "k.k...k.k", "kkk.k.kkk", "..k.....k", "kkk.....k");
        });
        m.Rod("green", 2.4f, .8f, 0, new(-20, 0, 8), new(-17, 14, 10), new(-20, 24, 6), new(-16, 38, 14));
    }

    /// <summary>A kid in a bonnet with holes cut for its horns.</summary>
    private static void Nursling(Model m)
    {
        m.Ball("blue", new(0, 26, -1), new Vector3(14, 14, 9), .05f);
        m.Blend(3, () =>
        {
            m.Ball("bone", new(0, 26, 5), new Vector3(10, 9.4f, 8), .1f);
            m.Limb("bone", new(0, 23, 10), new(0, 18, 16), 5, 3.6f, .15f);
        });
        // Thirteen balls from -2.1 to 2.1 radians edge the bonnet, reaching further down the
        // cheeks than a half circle would.
        for (float turn = -2.1f; turn < 2.2f; turn += .35f) m.Ball("blue", new(MathF.Sin(turn) * 12.6f, 25 + MathF.Cos(turn) * 12, 8), 2.7f, .25f);
        foreach (int side in Sides)
        {
            m.Rod("gold", 2.6f, .7f, -.05f, new(side * 7, 37, 4), new(side * 11, 45, 3), new(side * 17, 46, 3));
            m.Limb("bone", new(side * 14, 28, 7), new(side * 22, 21, 8), 2, 3.2f, .05f);
            // Rows are written out from left to right for both eyes, so the last two are swapped
            // by hand to keep their single pixel on the outer side of the face.
            m.Mark(new(side * 5.6f, 27, 13), ".kkk.", "kwwwk", "w###w", ".vvv.", side < 0 ? "V...." : "....V", side < 0 ? "U...." : "....U");
        }
        m.Mark(new(0, 18, 19), "h...h", ".hhh.", "..k..", ".k.k.");
        m.Ball("violet", new(0, 1, 8), new Vector3(30, 12, 10)).Textured(.1f);
        m.Limb("bone", new(-28, 10, 15), new(28, 11, 15), 2.6f, 2.6f, .2f);
    }
}
