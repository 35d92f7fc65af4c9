/*
 * Builds small scenes out of formulas and turns them into photographs for the interface. Fill
 * walks through the scene methods; each returns a Vista that has been given a sky, levels, walls,
 * upright flats and lamps, and drawing it yields the picture that is cropped, halved and exposed.
 * A scene is laid out in metres: x from the middle, y upward, z away from the viewer. The
 * functions passed in return a tone, or null where nothing stands and what lies behind shows
 * through. Shared helpers at the end supply the visitor, beds, doors, joints and grain.
 */
using static System.MathF;

namespace Forge;

/// <summary>A photograph of each kind of place below the town: "Photos/KIND", and its middle as "Photos/KIND_Small".</summary>
public sealed class ZonePhotos() : Family(Page.Interface)
{
    private const int SmallWidth = 206, SmallHeight = 100, SnapshotWidth = 50, SnapshotHeight = 36;
    /// <summary>
    /// Dark is the tone of most near silhouettes. Some scenes go below 0 for a deeper black or
    /// above 1 for a light, so tones are not bound to the range from 0 to 1.
    /// </summary>
    private const float Dark = .04f, Exposure = 1.15f;

    public override void Fill(Sketchbook book)
    {
        // The method's own name becomes part of the sprite names: IceCity gives "Photos/IceCity",
        // "Photos/IceCity_Small" and "Travel/Snapshot_IceCity". Renaming a scene method therefore
        // renames its sprites, and a new scene has to be listed here to be added.
        foreach (var build in new[]
        {
            Station, Marsh, Field, Wood, Hill, Ward, Works, Crypt, Graveyard, Deep, Desert, IceCity, Stage,
            Counter, House, Bandstand, Bedroom, Nursery,
        })
        {
            // The scene is built and drawn when the first of its three pictures is asked for, and
            // the other two reuse the same Picture. Since they share one instance, whatever is
            // done to it for one of them must not change it.
            var view = new Lazy<Picture>(() => build().Draw());
            string name = "Photos/" + build.Method.Name;
            book.Add(name, 0, 0, () => view.Value.Photographed(Exposure));
            book.Add(name + "_Small", 0, 0, () => view.Value.Crop((Vista.Width - SmallWidth) / 2, 2, SmallWidth, SmallHeight).Photographed(Exposure));
            book.Add("Travel/Snapshot_" + build.Method.Name, 0, 0, () => Snapshot(view.Value));
        }
    }

    /// <summary>The middle of a view at half its size, to lie on the chapter map.</summary>
    public static Picture Snapshot(Picture view, float exposure = Exposure)
    {
        // Twice the snapshot's size is taken around the middle, 100 by 72 pixels. A smaller view
        // would make left or top negative and read outside the picture.
        int left = view.Width / 2 - SnapshotWidth, top = view.Height / 2 - SnapshotHeight;
        uint Pair(int x, int y) => Picture.Mix(view[left + 2 * x, top + y], view[left + 2 * x + 1, top + y], .5f);
        // Each pixel is the even mix of a block of 2 by 2: Pair joins two neighbours in one row,
        // and the outer mix joins two such rows. Pixel 0, 0 takes columns left and left + 1 of
        // rows top and top + 1. The halving comes before the exposure, so the border of 3 is not
        // halved with it.
        var photo = Picture.Of(SnapshotWidth, SnapshotHeight, (x, y) => Picture.Mix(Pair(x, 2 * y), Pair(x, 2 * y + 1), .5f)).Photographed(exposure, border: 3);
        var lying = new Picture(photo.Width + 2, photo.Height + 2);
        // The shadow has the photo's size but lies 2 pixels right and down. The photo is laid over
        // it afterwards, which leaves a strip of 2 at the right and lower edges.
        lying.Box(2, 2, photo.Width, photo.Height, Palette.Of("bone", 2));
        lying.Blit(photo, 0, 0);
        return lying;
    }

    /// <summary>Iron arches over a track bed without rails, a clock, and one traveller.</summary>
    private static Vista Station()
    {
        var view = new Vista(Glow(150, 56, 110, .3f, .95f), 26, horizon: 64);
        view.Level(0,
            (x, z) => Abs(x) < 1.3f ? .1f + Grain(x * 6, z * 6, .14f) : Abs(x) < 1.55f ? .85f : IsJoint(x, .9f, .05f) || IsJoint(z, 1.2f, .09f) ? .2f : .42f);
        view.Walls(6.4f, (z, y) => y is > 1.2f and < 2.9f && Part(z, 3.4f) is > .3f and < .7f ? .6f + Grain(z * 3, y * 4, .5f) : y < .9f ? .12f : .28f);
        for (float z = 5.4f; z < 34; z += 3.4f)
        {
            view.Flat(0, z, (x, y) =>
            {
                // Up to 1.6 the height counts as 0, so the arch stands on straight posts 4.4 from
                // the middle. Above that it bends into a flattened curve whose inner crown lies at
                // 1.6 + 4.4 / 2.1, about 3.7.
                float ring = Length(x, Max(0, y - 1.6f) * 2.1f) - 4.4f;
                // The lattice lies between the inner and outer bands. A bar moves through one step
                // of .2 radians while ring goes from 0 to .9, which makes it slant across the
                // girder.
                bool isLattice = ring is > 0 and < .9f && y > 1.6f && (ring > .72f || Abs(Part(Atan2(y - 1.6f, x / 2.1f), .2f) - ring / .9f) < .2f);
                return ring is > 0 and < .2f || isLattice ? Dark : null;
            });
            view.Lamp(-4, 2.1f, z, .1f);
            view.Lamp(4, 2.1f, z, .1f);
        }
        // The rings are tested from the middle outward: face, rim, then the rod that holds the
        // clock up. The long hand points up and the short one right, so it shows three o'clock.
        view.Flat(-2.3f, 4.6f, (x, y) => Length(x, y - 2.9f) switch
        {
            < .4f => Abs(x) < .03f && y is > 2.9f and < 3.25f || Abs(y - 2.9f) < .03f && x is > 0 and < .24f ? Dark : 1,
            < .5f => Dark,
            _ => Abs(x) < .04f && y > 2.9f ? Dark : null,
        });
        view.Flat(2.5f, 6.6f, (x, y) => Figure(x, y) ?? (x is > .35f and < .9f && y < .42f ? Dark : null));
        return view;
    }

    /// <summary>A visitor before a counter. The hand that rests on it is larger than he is, and so is whoever hangs the lamp.</summary>
    private static Vista Counter()
    {
        const float Black = -.3f;
        var view = new Vista(Glow(150, 30, 170, .4f, .8f), 30, horizon: 62);
        view.Level(0, (x, z) => (IsJoint(z, .55f, .05f) ? .04f : .14f) + Max(0, 1 - Length(x, z - 7) / 5) * .5f);
        view.Lamp(.2f, 3.6f, 9.4f, .34f);
        view.Flat(0, 12, (x, y) => IsJoint(x, .8f, .1f) || IsJoint(y, .7f, .1f) ? .16f : .42f);
        view.Flat(0, 9.6f, (x, y) =>
        {
            bool isHead = Length((x - 7.6f) / 1.5f, y - 2.4f) < 2.9f - Abs(Sin(x * 2.4f)) * .25f;
            // The stalk is the upper part of a flattened ring. Its left side comes down at x = 2.7
            // - 2.5 = .2, which is where the lamp above hangs; move one and the other must follow.
            bool isStalk = Abs(Length(x - 2.7f, (y - 3.5f) * 1.6f) - 2.5f) < .09f;
            return isHead || isStalk && y > 3.8f && x < 5.2f ? Black : null;
        });
        view.Flat(0, 9, (x, y) => y > 1.3f ? null : y > 1.15f ? .8f : IsJoint(x, 1.4f, .1f) ? .05f : .2f + Grain(x * 3, y * 3, .1f));
        view.Flat(4, 8.8f, Hand);
        view.Flat(-1.5f, 6.8f, Figure);
        return view;

        static float? Hand(float x, float y)
        {
            // Part repeats over a width of 1, so the hand from -2 to 2 gets four fingers. The
            // finger value is the distance from the middle of its own finger, and the rising lower
            // bound rounds the tips. Below .6 the tone is light, for the nails.
            float finger = Part(x + 2, 1) - .5f;
            if (y > 1.2f) return y < 2.6f - x * x * .12f + x * .5f && x > -2 ? Black : null;
            return x is > -2 and < 2 && Abs(finger) < .36f && y > .35f + Abs(finger) * .8f ? y < .6f ? .9f : Black : null;
        }
    }

    /// <summary>Front doors without houses stand in the water, a light behind one of them.</summary>
    private static Vista Marsh()
    {
        var sky = Glow(196, 22, 170, .42f, .75f);
        // Cloud is subtracted only where its noise passes .5, so the rest of the glow stays as it
        // is. Dividing the column by much more than the row stretches the clouds into flat bands.
        // Other skies here work the same way.
        var view = new Vista((x, y) => sky(x, y) - Max(0, Noise.Cloud(x / 46f, y / 8f, 4) - .5f) * .8f, 34);
        view.Level(0, (x, z) => Grain(x, z * 3, .16f));
        view.Lamp(15, 11.5f, 40, 2.3f);
        // Each stretch of 6 metres is one peak with its own noise. It stands 2.2 plus the noise's
        // share high in the middle and drops 2.5 towards its ends, so low peaks leave gaps between
        // them.
        view.Flat(0, 34, (x, y) => y < 2.6f * Noise.At((int)Floor(x / 6), 2) + 2.2f - Abs(Part(x, 6) - .5f) * 5 ? Dark : null);
        foreach (var (at, z, lean, isLit) in new[]
        {
            (-3.1f, 6.4f, .09f, false),
            (-.9f, 9f, -.05f, true),
            (2.1f, 12f, .1f, false),
            (5.6f, 8f, -.13f, false),
            (-9f, 13f, -.1f, false),
        })
            view.Flat(at, z, (x, y) => Door(x - y * lean, y, isLit));
        view.Mirror(9, .75f);
        foreach (float z in new[] { 3.4f, 4.2f })
            view.Flat(0, z, (x, y) =>
                IsJoint(x + z - y * y * .14f, .13f, .035f) && y < (Abs(x) - 1.9f) * 1.1f * Noise.At((int)Floor((x + z - y * y * .14f) / .13f), 7) ? 0 : null);
        return view;
    }

    /// <summary>Two sisters hand in hand on the one field without snow, and the light that keeps it warm.</summary>
    private static Vista Field()
    {
        const float Near = 4, Far = 17, Split = 7.6f;               // metres to the edges of the field and to the crack in it
        var sky = Glow(150, 40, 170, .2f, .5f);
        var view = new Vista((x, y) => Noise.At(x, y, 3) > .993f ? 1 : sky(x, y) - Max(0, Noise.Cloud(x / 50f, y / 7f, 5) - .5f) * .5f, 60, horizon: 38);
        view.Level(0, (x, z) =>
        {
            // The field is an ellipse in the picture, not on the ground. Height on the picture
            // follows 1 / z, so down runs evenly from 1 at the near edge (z = 4) to -1 at the far
            // edge (z = 17), and x / z does the same for the width. Grain frays the outline.
            float down = (1 / z - 1 / Far) / (1 / Near - 1 / Far) * 2 - 1, away = Length(x / z / .95f, down) + Grain(x * 3, z * 3, .14f);
            if (away > 1.07f) return .92f - Grain(x, z * 2, .2f);
            // Negative inside the crack, which is .24 to either side at x = 0 and closes at 3
            // metres. Outside, the same value is the distance that dims its glow, gone at .4 / .3,
            // about 1.3.
            float crack = Abs(z - Split - Sin(x * 3) * .12f) - .24f + Abs(x) * .08f;
            return crack < 0 ? 1.4f : (IsJoint(z, .8f, .3f) ? .04f : .2f) + Max(0, .4f - crack * .3f);
        });
        view.Flat(0, 30, (x, y) => y > 1.4f ? null : y > 1.1f ? .95f : .1f + Grain(x * 2, y * 5, .2f));
        // Abs(x) mirrors one sister to both sides, .48 from the middle. The hanging curve of their
        // joined hands is tested first and reaches into both bodies.
        view.Flat(-.6f, 5.6f, (x, y) => Abs(x) < .4f && Abs(y - .7f - x * x * .8f) < .045f ? -.1f : Sister(Abs(x) - .48f, y));
        return view;

        static float? Sister(float x, float y)
        {
            // The half width of skirt, body and neck by height. Above the neck it is 0, which no
            // distance is below, so there only the circle of the head counts.
            float across = Abs(x), half = y switch { < .85f => .42f - y * .34f, < 1.26f => .17f, < 1.34f => .05f, _ => 0 };
            return across < half || Length(x, y - 1.47f) < .14f ? -.1f : null;
        }
    }

    /// <summary>A path between trunks that have come down through a ceiling. The postman is on his round.</summary>
    private static Vista Wood()
    {
        var view = new Vista(Glow(150, 50, 110, .12f, 1), 17, horizon: 62);
        view.Level(0, (x, z) => Abs(x - Sin(z * .6f) * .5f) < .75f ? .62f - Grain(x * 6, z * 5, .2f) : .1f + Grain(x * 6, z * 4, .24f));
        view.Level(5.2f, (x, z) => IsJoint(z, 1.8f, .4f) ? .02f : .16f);
        foreach (var (at, z, thick) in new[]
        {
            (-3.1f, 4.2f, .3f), (2.9f, 4.6f, .34f), (-1.9f, 6.8f, .24f), (4.6f, 7, .3f), (-5.4f, 7.4f, .3f), (2.2f, 9.4f, .26f),
            (-3.6f, 10.5f, .3f), (6.6f, 11, .3f), (-8, 12, .36f), (4, 14, .3f), (-1.9f, 15, .26f), (-6, 17, .3f), (9.5f, 16, .4f),
        })
            view.Flat(at, z, (x, y) =>
            {
                // The trunk widens by .5 at the floor and by 1.3 at the ceiling, which lies at
                // 5.2. Side is the place across the trunk, from -1 to 1. Where the widening passes
                // .3, the next line cuts gaps with a sine, so the foot splits into roots.
                float bend = Sin(y * 1.1f + at * 3) * .12f, root = Exp(-y * 4) * .5f + Exp((y - 5.2f) * 1.6f) * 1.3f, side = (x - bend) / (thick + root);
                if (y > 5.2f || Abs(side) > 1 || root > .3f && Sin(x * 16 + at) < -.4f) return null;
                // Lights the side that faces the path. For a trunk at -3.1 this holds where side
                // is above .5, for one at 2.9 where it is below -.5. A trunk at exactly 0 would
                // get no lit side.
                return side * at < -.5f * Abs(at) ? .42f : Dark + Grain(x * 9, y * 3, .08f);
            });
        view.Flat(1.25f, 5.4f, LetterBox);
        // The postman's bag is tested before the figure, so it covers the coat.
        view.Flat(-.1f, 7.4f, (x, y) => x is > .1f and < .42f && y is > .62f and < .98f ? .75f : Figure(x, y));
        return view;

        static float? LetterBox(float x, float y)
        {
            float across = Abs(x);
            if (y > 1.5f - x * x || across > (y is > 1.25f or < .14f ? .34f : .28f)) return null;
            return y is > 1.04f and < 1.12f && across < .19f ? 0 : y is > .62f and < .9f && across < .14f ? .9f : x < -.14f ? .62f : .34f;
        }
    }

    /// <summary>A witch tied to a stone on top of a bare hill, and wings before the moon.</summary>
    private static Vista Hill()
    {
        const float Black = -.4f;                                   // against the moon
        var sky = Glow(150, 30, 160, .26f, .7f);
        var view = new Vista((x, y) => sky(x, y) - Max(0, Noise.Cloud(x / 50f, y / 7f, 9) - .5f) * .7f, 40, horizon: 82);
        view.Level(0, (x, z) => Grain(x * 4, z * 3, .14f) - .1f);
        view.Flat(0, 38, (x, y) => Length(x, y - 16.5f) < 11 ? 2 : null);
        view.Flat(5, 30, (x, y) => Wings(Abs(x), y - 18.2f - x * .12f) ? Black : null);
        view.Flat(0, 10, (x, y) =>
        {
            // Height above the uneven ground, whose top is 4 metres high. The standing stones take
            // this value and follow the slope, while the altar takes y less a fixed 3.95 and stays
            // level.
            float up = y - 4 * Exp(-x * x / 60) - Grain(x * 9, 0, .14f);
            if (up < 0) return up > -.1f ? .45f : Grain(x * 4, up * 6, .14f) - .1f;
            return Altar(x, y - 3.95f) ?? (IsStanding(x, up) ? Black : null);
        });
        return view;

        static float? Altar(float x, float up)
        {
            const string Heights = "ccddeffgghhijjppjkkkknmlllkifghjklkkllllkkjjkkkjjjiijjjiiihhhhhhiiflmk";       // of each column, "a" for none
            const string Tones = "#################fffffffffff######--######--######--######--######ffff";         // dress, face, rope
            const float Top = 1.4f, PixelsPerMetre = 12;
            float across = Abs(x), lying = (up - Top) * PixelsPerMetre;
            // Turns metres into a column of the two strings, with x = 0 at the middle; x = .5 is 6
            // columns further right. A letter stands for its distance from 'a' in pixels, so 'c'
            // is 2 high. Only the length of Heights is checked below, so Tones must be at least as
            // long.
            int column = (int)Floor(x * PixelsPerMetre) + Heights.Length / 2;
            if (up < Top - .5f) return Abs(across - 2) < .5f ? Black : null;
            if (lying < 0) return across > 3.4f ? null : lying > -1 ? .75f : .1f + Grain(x * 5, up * 5, .24f);
            if (column < 0 || column >= Heights.Length || lying >= Heights[column] - 'a') return null;
            return Tones[column] switch { 'f' when lying > 3 => .3f, '-' => .5f, _ => Black };
        }

        static bool IsStanding(float x, float up)
        {
            foreach (var (at, tall, lean) in new[] { (-7.6f, 2, .1f), (-4.6f, 2.7f, -.08f), (4.3f, 2.5f, .1f), (7.3f, 2.1f, -.05f) })
                if (up < tall + (x - at) * .5f && Abs(x - at - up * lean) < .5f - up * .06f) return true;
            return false;
        }

        static bool Wings(float across, float y)
        {
            if (across < .5f) return y is > -1.5f and < .9f;
            float upper = 1.9f - Abs(across - 2) * .7f, lower = .2f - across * .16f + Abs(Sin(across * 1.55f)) * .7f;
            return across < 5 && y < upper && y > lower - .6f;
        }
    }

    /// <summary>Two rows of iron beds, and the night nurse in the far door.</summary>
    private static Vista Ward()
    {
        var view = new Vista(Glow(150, 50, 90, .3f, .75f), 24, horizon: 48);
        // Floor before the cast keeps the tiles even left of the middle, where a bare cast would
        // round towards 0 and make a double tile. The & 1 also works for negative sums, and its
        // brackets are needed because == binds tighter.
        view.Level(0, (x, z) => ((int)Floor(x / .7f) + (int)Floor(z / .7f) & 1) == 0 ? .55f : .16f);
        view.Level(3.7f, (_, z) => IsJoint(z, 2.2f, .3f) ? .08f : .22f);
        view.Walls(4, (z, y) =>
        {
            if (y is > 1.6f and < 3.1f && Part(z, 2.2f) is > .3f and < .72f) return IsJoint(y - 1.6f, .5f, .06f) ? .2f : .98f;
            return Abs(y - 1.35f) < .06f ? .1f : y > 1.35f ? .3f : IsJoint(y, .3f, .04f) ? .42f : .62f;
        });
        view.Flat(0, 14, (x, y) => Abs(x) < .9f && y < 2.7f ? 1.5f : Dark);
        // Taking .5 from a null gives null again, so only the nurse herself darkens, to -.6,
        // against the bright door.
        view.Flat(0, 10, (x, y) => Figure(x, y) - .5f);
        for (float z = 3.9f; z < 13; z += 1.9f)
            foreach (int side in new[] { -1, 1 }) view.Flat(side * 2.7f, z, (x, y) => Bed(x * side, y));
        return view;
    }

    /// <summary>Vaults, and the beam of the lighthouse that comes down on a tomb.</summary>
    private static Vista Crypt()
    {
        var view = new Vista((x, y) => .16f + Max(0, 1 - Abs(x - 150) / (15 + y * .36f)) * 1.5f, 15, horizon: 62);
        view.Level(0, (x, z) => (IsJoint(x, .8f, .05f) || IsJoint(z, 1, .08f) ? .08f : .24f) + Max(0, 1 - Length(x, z - 7) / 2.6f) * 1.3f);
        view.Walls(6, (z, y) => Part(z, 1.1f) > .3f && Part(y, .9f) > .4f ? 0 : .3f);
        foreach (float z in new[] { 4.4f, 6.6f, 9.5f, 13.5f })
            view.Flat(0, z, (x, y) =>
            {
                // Each half of the nave is an arc around a point .8 beyond the middle, so the two
                // meet in a point about 4 metres up. Below 1.9 the height counts as 0 and the
                // sides run straight, 2.5 from the middle. The round aisles stand at 4.4 to either
                // side.
                float across = Abs(x), nave = Length(across + .8f, Max(0, y - 1.9f) * 1.5f) - 3.3f, aisle = Length(across - 4.4f, Max(0, y - 1.9f)) - 1.2f;
                if (nave < 0 || aisle < 0) return null;
                // Each course of .36 is shifted by .35, half a stone of .7, so upright joints
                // don't run through from one course to the next.
                bool isJoint = IsJoint(y, .36f, .05f) || IsJoint(across + Floor(y / .36f) * .35f, .7f, .04f);
                return nave < .12f ? .7f : isJoint ? Dark : .2f + Grain(x * 4, y * 4, .16f);
            });
        // From the ground up: the chest with its joints, the wider slab, and above it somebody
        // lying down, a flat ellipse for the body and a circle for the head.
        view.Flat(0, 6.2f, (x, y) => y switch
        {
            < .7f => Abs(x) < 1.05f ? IsJoint(x + .05f, .42f, .1f) ? 0 : -.25f : null,
            < .86f => Abs(x) < 1.2f ? .9f : null,
            _ => Length((x - .1f) / 4.2f, y - .86f) < .2f || Length(x + .85f, y - 1) < .15f ? -.3f : null,
        });
        return view;
    }

    /// <summary>Crosses before railings and a low moon, and one plot that stands open.</summary>
    private static Vista Graveyard()
    {
        var sky = Glow(186, 34, 170, .36f, .9f);
        var view = new Vista((x, y) => sky(x, y) - Max(0, Noise.Cloud(x / 52f, y / 7f, 6) - .5f) * .8f, 36, horizon: 62);
        // The open plot is simply a black patch of the floor. It ends at 6.6, before the cross
        // that stands at .5, 7.2, so the two have to move together.
        view.Level(0, (x, z) => Abs(x - .5f) < .55f && z is > 4.9f and < 6.6f ? 0 : .26f + Grain(x * 5, z * 4, .24f));
        view.Lamp(9, 9.5f, 40, 2.6f);
        view.Flat(0, 11, (x, y) =>
        {
            bool isPier = IsJoint(x, 4.8f, .6f) && y < 3.7f, isBar = IsJoint(x, .4f, .08f) && y < 3.2f || Abs(y - 2.7f) < .05f;
            return y < .7f || isPier || isBar ? Dark : null;
        });
        foreach (var (at, z, lean) in new[] { (-3.6f, 4.6f, .1f), (-1.9f, 6.4f, -.06f), (.5f, 7.2f, 0), (2.7f, 5.4f, -.12f), (5.4f, 7.4f, .08f), (-6, 8, 0) })
            view.Flat(at, z, (x, y) =>
                y < 2 && Abs(x - y * lean) < (y < .25f ? .4f : y is > 1.25f and < 1.55f ? .55f : .15f) ? x - y * lean > .08f ? .55f : .9f : null);
        return view;
    }

    /// <summary>The sea bed with a stranded boat, and stairs that lead up to a gate of the wrong shape.</summary>
    private static Vista Deep()
    {
        var sky = Glow(172, 30, 170, .42f, .85f);
        var view = new Vista((x, y) => sky(x, y) - Max(0, Noise.Cloud(x / 60f, y / 6f, 8) - .5f) * .7f, 40, horizon: 66);
        view.Level(0, (x, z) => Noise.Cloud(x / 2.2f, z / 1.1f, 3) > .6f ? .8f : .34f + Sin(z * 9 + Sin(x * 2) * 2) * .06f);
        view.Flat(2, 12, (x, y) =>
        {
            // The half width shrinks by .45 with each step of .4, from 4.6 at the ground. The gate
            // starts at 2.4, on top of the sixth step. It is the space between an outer shape and
            // an opening whose top lies 1 metre lower, both slanted by x * .2.
            if (y < 2.4f) return Abs(x) > 4.6f - Floor(y / .4f) * .45f ? null : Abs(x) < 1.7f - y * .25f && Part(y, .4f) > .55f ? .8f : Dark;
            float across = Abs(x - (y - 2.4f) * .14f);
            return y < 6.4f + x * .2f && across < 2.1f - y * .07f && (across > 1.05f || y > 5.4f + x * .2f) ? Grain(x * 3, y * 3, .16f) : null;
        });
        foreach (var (at, z, tall) in new[] { (-12f, 22f, 7f), (-4.5f, 28f, 6f), (14f, 17f, 6.4f), (19f, 26f, 8f) })
            view.Flat(at, z, (x, y) => Abs(x + y * Sin(at) * .2f) < .9f - y * .05f && y < tall + x ? Dark : null);
        view.Flat(-4, 6.4f, (x, y) =>
        {
            // Along and up are slanted axes, so the boat lies heeled over while its hull and mast
            // are written as if upright. The hull is tested first and hides the foot of the mast.
            float along = x + y * .3f, up = y - x * .22f;
            if (up < .95f + along * along * .06f && up > Pow(Abs(along) / 1.9f, 4) * 1.2f - .2f) return IsJoint(up, .24f, .05f) ? 0 : .17f;
            return up is > 0 and < 3.3f && Abs(along) < .05f || Abs(up - 2.5f) < .04f && Abs(along) < .8f ? Dark : null;
        });
        return view;
    }

    /// <summary>Dunes and obelisks under the beams of a cellar, lit by a bulb.</summary>
    private static Vista Desert()
    {
        var view = new Vista(Glow(150, 54, 190, .4f, .9f), 36, horizon: 56);
        view.Level(4.6f, (x, z) => IsJoint(z, 2.4f, .7f) ? 0 : IsJoint(x, .8f, .08f) ? .06f : .2f);
        foreach (float z in new[] { 4.4f, 7f, 12f, 22f })
            view.Flat(0, z, (x, y) =>
            {
                // Dividing x by z makes the waves about equally wide in the picture at any
                // distance, and z * 1.9 shifts one row against the next. Crests grow with the
                // distance: at z = 22 the factor is 2.06, at 4.4 about .65.
                float phase = x * 4 / z + z * 1.9f, crest = (.6f + Sin(phase) * .45f) * (.3f + z * .08f);
                return y > crest ? null : Cos(phase + (crest - y) * 2) < 0 ? .26f : .74f + Sin(y * 260 / z + x * 3) * .07f;
            });
        view.Level(0, (x, z) => .6f + Sin(z * 22 + Sin(x * 3) * 2) * .08f);
        // The smaller of two widths wins: the shaft narrows slowly, and close to the top the
        // steeper line takes over and forms a point at 4.2.
        foreach (var (at, z) in new[] { (-3.4f, 8f), (6.5f, 14f), (-13f, 15f) })
            view.Flat(at, z, (x, y) => Abs(x) > Min(.5f - y * .05f, (4.2f - y) * .7f) ? null : x > .16f ? .5f
                : Part(y, .4f) > .5f && Noise.At((int)Floor(x * 8), (int)(y * 5)) > .5f ? .3f : .08f);
        view.Flat(1.4f, 6, (x, y) => Abs(x) < .03f && y > 3.1f || y is > 2.95f and < 3.2f && Abs(x) < (3.24f - y) * 1.3f ? 0 : null);
        view.Lamp(1.4f, 2.85f, 6, .12f);
        return view;
    }

    /// <summary>A swept street of ice whose doors dwarf the visitor.</summary>
    private static Vista IceCity()
    {
        var view = new Vista(Glow(150, 60, 80, .25f, 1), 34, horizon: 72);
        view.Level(0, (x, z) => IsJoint(x + z * .5f, 1.6f, .07f) || IsJoint(x - z * .5f, 1.6f, .07f) ? .3f : .6f);
        view.Walls(5.5f, (z, y) =>
        {
            // House is the place along a front of 4.4 metres and door the distance from its
            // middle. Subtracting door from a height gives a point, so the one value shapes the
            // gable, the doorway and its pale frame. The doorway is asked before the larger frame,
            // which would otherwise cover it.
            float house = Part(z, 4.4f), door = Abs(house - .5f);
            if (y > 7 + Noise.At((int)(z / 4.4f), 3) * 5 - door * 6) return null;
            if (door < .19f && y < 4.4f - door * 5) return Dark;
            return house < .07f ? .22f : door < .25f && y < 4.9f - door * 5 ? .95f : .6f + Sin(z * 13) * .1f + Grain(z, y, .2f);
        });
        view.Flat(0, 30, (x, y) => Abs(x) < 3.4f - Floor(y / 3) * .62f && (Abs(x) > .8f || y > 4.6f - Abs(x)) ? -.5f : null);
        view.Flat(-.9f, 8.5f, Figure);
        // Icicles close to the viewer: each stretch of .2 has its own length, greatest in the
        // middle and 0 at its ends.
        view.Flat(0, 3, (x, y) => y > 3.32f - Noise.At((int)Floor(x / .2f), 5) * (1 - Abs(Part(x, .2f) - .5f) * 2) * .7f ? .92f : null);
        return view;
    }

    /// <summary>Rows of heads before a lantern slide that looks back.</summary>
    private static Vista Stage()
    {
        var view = new Vista(Glow(150, 44, 150, .2f, .6f), 30, horizon: 60);
        view.Flat(0, 9, (x, y) =>
        {
            // Lid is half the height to which the eye is open: 1 in the middle and 0 about 2.1 to
            // either side. The tests below go from the stage edge over curtains and frame to the
            // slide, so the eye is reached only inside the frame.
            float lid = 1 - x * x / 4.4f, iris = Length(x, y - 3.1f);
            if (y < 1) return y > .85f ? .6f : .1f;
            if (Abs(x) > 3.4f + Max(0, 3 - y) * .5f || y > 5.1f + Abs(Sin(x * 1.4f)) * .35f) return .24f + Sin(x * 7 + Sin(y) * 1.2f) * .14f;
            if (Abs(x) > 2.9f || y is < 1.4f or > 4.8f) return Dark;
            if (Abs(y - 3.1f) > lid + .14f) return .82f;
            return Abs(y - 3.1f) > lid || iris < .32f ? 0 : iris < .78f ? .36f : 1.2f;
        });
        foreach (float z in new[] { 2.7f, 3.7f, 5.2f })
            view.Flat(0, z, (x, y) =>
            {
                float seat = (Part(x + z, .72f) - .5f) * .72f, head = Length(seat, (y - 1.12f) * .82f), shoulders = Length(seat / 2.1f, y - .8f);
                // One seat of the front row stays empty. The bounds 2.88 and 3.6 are 4 and 5 times
                // the seat width of .72, so they must change with it. The seat has no head above
                // it and a small bright label on its back.
                bool isReserved = z < 3 && x + z is > 2.88f and < 3.6f;
                if (y < .8f) return isReserved && Abs(seat) < .15f && y is > .62f and < .73f ? 1 : Abs(seat) > .32f ? 0 : y > .76f ? .36f : .12f;
                return isReserved || head > .14f && shoulders > .16f ? null : head is > .115f and < .14f && y > 1.14f ? .6f : 0;
            });
        return view;
    }

    /// <summary>Lamps taller than a man, in two rows. One is lit, stands in the aisle and looks.</summary>
    private static Vista Works()
    {
        const float Row = 2.3f, Lit = -.5f, Near = 4.5f;            // metres: of a row and of the lit lamp
        var view = new Vista(Glow(150, 52, 90, .1f, .42f), 22, horizon: 50);
        view.Level(0, (x, z) => IsJoint(x, .6f, .06f) || IsJoint(z, .6f, .09f) ? .05f : .2f + Max(0, 1 - Length(x - Lit, z - Near) / 3) * .8f);
        view.Level(4.4f, (x, z) => IsJoint(z, 1.9f, .3f) ? .02f : .1f);
        view.Walls(5, (z, y) => y is > 2.2f and < 3.6f && Part(z, 1.9f) > .25f ? IsJoint(y, .46f, .06f) || IsJoint(z, .47f, .08f) ? .06f : .34f : .12f);
        foreach (var (side, z) in new[] { (-1, 3.6f), (1, 3.6f), (-1, 5.4f), (1, 5.4f), (-1, 7.4f), (1, 7.4f), (-1, 10f), (1, 10f), (-1, 14f), (1, 14f) })
            view.Flat(side * Row, z, (x, y) => Bulb(x, y, isLit: false));
        view.Flat(Lit, Near, (x, y) => Bulb(x, y, isLit: true));
        view.Flat(1, 5.4f, Figure);
        return view;

        static float? Bulb(float x, float y, bool isLit)
        {
            // Glass is negative inside the round bulb and neck inside the cone that leads down to
            // the socket. Below 1.7 either is enough, above it only the round part counts. Foot
            // and socket are returned before this matters.
            float across = Abs(x), glass = Length(x, y - 2.15f) - .72f, neck = across - .3f - Max(0, y - 1.3f) * .4f;
            if (y < .7f) return across < .5f ? y > .62f ? .5f : .12f : null;
            if (y < 1.15f) return across < .32f ? IsJoint(y, .15f, .06f) ? .08f : .62f : null;
            if (glass > 0 && (neck > 0 || y > 1.7f)) return across < .03f && y > 2.8f ? .04f : null;
            float lid = .3f - x * x * 1.1f - Abs(y - 2.15f), iris = Length(x, y - 2.15f);
            // The lit lamp has an open eye with outline, pupil and iris. The unlit one below shows
            // a single arc in its place, a closed lid.
            if (isLit) return lid is > -.06f and < 0 || iris < .1f ? 0 : lid > 0 && iris < .24f ? .4f : 1.2f;
            bool isGleam = glass is < -.08f and > -.16f && x < -.1f && y > 2.2f;
            return isGleam ? .8f : glass > -.05f ? .46f : Abs(y - 2.05f + x * x * .8f) < .035f && across < .36f ? .5f : .14f;
        }
    }

    /// <summary>Somebody on a stage, seen from behind. All in the house have one face.</summary>
    private static Vista House()
    {
        const float Edge = 8, Width = 1.7f;                         // metres to the footlights, and of a seat
        var view = new Vista((_, _) => .02f, 60, horizon: 72);
        view.Level(0, (x, z) => z > Edge ? null : IsJoint(x, .4f, .04f) ? .06f : .2f + Max(0, 1 - Length(x, z - 6.4f) / 1.5f) * 1.2f);
        for (int tier = 0; tier < 5; tier++)
        {
            // Foot and carpet are locals of the loop body, so the function of each tier holds its
            // own values. Tiers rise by 2 and stand 1.1 further back, and the carpet darkens
            // upward from .6 to .24.
            float foot = .2f + tier * 2, carpet = .6f - tier * .09f;
            view.Flat(0, Edge + 1 + tier * 1.1f, (x, y) => (Abs(x) - 1) switch
            {
                >= 0 and var fromAisle => Seat(Part(fromAisle, Width) * Width - Width / 2, y - foot),
                _ => y > foot + 2 ? null : IsJoint(y, .5f, .14f) ? carpet * .5f : carpet,
            });
        }
        view.Flat(0, Edge, (x, y) => y < .07f ? .6f : Length(Part(x, 1.5f) * 1.5f - .75f, y) < .2f ? 1 : null);
        view.Flat(0, Edge - .5f, (x, y) => Abs(x) > 7.4f + Sin(y * .9f) * .3f ? .2f + Sin(x * 7) * .14f : null);
        view.Flat(0, 6.4f, Figure);
        return view;

        static float? Seat(float x, float y)
        {
            float across = Abs(x), up = y - 1.3f;
            if (y < .5f) return y > .4f ? .42f : .12f;
            if (Length(x * 1.2f, up) > .62f) return Length(x / 1.5f, y - .5f) < .46f ? .1f : null;
            // The curve rises by 1.2 times x squared, so its ends lie higher than its middle and
            // it smiles. The eyes sit .22 to either side.
            bool isEye = Length(across - .22f, (up - .12f) * 1.3f) < .1f, isSmile = Abs(up + .3f - x * x * 1.2f) < .045f && across < .32f;
            return isEye || isSmile ? 0 : .95f - across * .7f;
        }
    }

    /// <summary>A visitor and a piper on a floor in nothing, before a mouth that is larger than the floor.</summary>
    private static Vista Bandstand()
    {
        // Tooth fits 18 times into a full turn. It has to fit a whole number of times, or a seam
        // would show on the left, where Atan2 jumps from PI to -PI. The whole factors of turn in
        // the sines below serve the same end.
        const float Black = -.3f, Far = 9.2f, MouthHeight = 3.7f, Tooth = PI / 9;
        var view = new Vista(Spiral, 60, horizon: 62);
        view.Level(0, (x, z) => Abs(x) > 5.6f || z > 8.6f ? null : ((int)Floor(x / .8f) + (int)Floor(z / .8f) & 1) == 0 ? .6f : .24f);
        view.Flat(0, 8.6f, (x, y) => Abs(x) < 5.7f && y < .08f ? .95f : null);
        view.Flat(0, Far, (x, y) =>
        {
            float up = y - MouthHeight, away = Length(x, up), turn = Atan2(up, x), tooth = Abs(Part(turn + away * .2f, Tooth) - .5f) * 2;
            return away switch
            {
                < .5f => 2,
                < 1.75f => tooth < (away - .55f) / 1.2f ? .95f - tooth * .3f : Black,
                < 2.15f => .36f + Sin(turn * 24) * .16f,
                _ => away < 3 + Sin(turn * 7) * .22f + Sin(turn * 11) * .18f ? .3f + Grain(x * 4, y * 4, .24f) - Max(0, up) * .1f : Horn(away, turn),
            };
        });
        foreach (float at in new[] { -4.4f, 4.4f })
            view.Flat(at, 8, (x, y) => Abs(x) < .34f && y is > 1 and < 1.5f ? .95f : Abs(x) < .04f && y < 1 || Abs(x) < .3f && y < .06f ? Black : null);
        view.Flat(-1, 6.2f, Figure);
        view.Flat(2.2f, 6.6f, (x, y) => x is > -1 and < -.05f && Abs(y - 1.45f - x * .12f) < .035f ? 1 : Figure(x, y));
        return view;

        static float Spiral(int x, int y)
        {
            float across = x - 150, up = (y - 36) * 1.7f, away = Length(across, up);
            float footlights = Max(0, 1 - Length(across / 2, y - 84) / 60) * .5f;
            // Twice the angle gives two arms, and the logarithm of the distance winds them up. The
            // 4 keeps the logarithm finite in the middle, and the last factor fades the arms out
            // 190 pixels away.
            return .08f + footlights + Max(0, Sin(2 * Atan2(up, across) + Log(away + 4) * 5)) * Max(0, 1 - away / 190) * .36f;
        }

        static float? Horn(float away, float turn)
        {
            const float Apart = .42f, Bell = 4.5f, Rim = 5.1f;
            // Side is the angle from the horizontal, 0 at left and right alike. Rounding finds the
            // nearest horn, and the limit of 1 admits 0, .42 and .84, above and below, so five
            // horns fan out on either side. Angle times distance gives a width in metres, which
            // opens into a bell beyond 4.5.
            float side = Min(Abs(turn), PI - Abs(turn)), nearest = Round(side / Apart) * Apart;
            bool isHorn = away < Rim + .1f && nearest < 1 && Abs(side - nearest) * away < .09f + Max(0, away - Bell) * .5f;
            return isHorn ? away > Rim ? .95f : .4f : null;
        }
    }

    /// <summary>A visitor with a candle before a bed for a giant, who sleeps in it by the light of a lighthouse.</summary>
    private static Vista Bedroom()
    {
        const float Bed = 10, Quilt = 2.5f, Post = 5.6f, Table = -7.3f, Patch = 1.3f;
        var view = new Vista(Glow(150, 30, 130, .08f, .4f), 60, horizon: 74);
        view.Level(0, (x, z) => IsJoint(x, 1.1f, .06f) || IsJoint(z, 1.6f, .1f) ? .1f : .3f);
        view.Flat(0, 17, (x, y) =>
        {
            float up = y - 6.6f, away = Length(x, up);
            // The sine is 0 at ten angles, which makes ten bars. Multiplying by the distance keeps
            // them about equally wide from hub to rim.
            return away > 6.4f ? null : away > 6.1f || Abs(away - 3.6f) < .09f || Abs(Sin(Atan2(up, x) * 5)) * away < .4f ? .1f : .95f - away * .07f;
        });
        view.Flat(0, 12, Sleeper);
        view.Flat(0, Bed, (x, y) =>
        {
            float across = Abs(x);
            if (Abs(across - Post) < .34f + (Part(y, 2.2f) < .12f ? .14f : 0)) return x - Post * Sign(x) < 0 ? .62f : .3f;
            if (across > Post || y > Quilt - across * .04f + Sin(x * 1.7f) * .1f) return null;
            if (y < .9f) return y > .78f ? .55f : .14f + Grain(x * 5, y * 2, .1f);
            // The diagonals x + y and x - y number the patches. Both numbers are merged into one
            // for the noise, so a patch has one tone throughout.
            int patch = (int)Floor((x + y) / Patch) * 3 + (int)Floor((x - y) / Patch) * 5;
            return IsJoint(x + y, Patch, .07f) || IsJoint(x - y, Patch, .07f) ? .12f : .34f + Noise.At(patch, 7) * .5f;
        });
        view.Flat(0, Bed - .1f, Beard);
        view.Flat(Table, Bed, (x, y) =>
        {
            float across = Abs(x), tower = .62f - (y - 1.7f) * .09f;
            if (y < 1.7f) return across > 1.1f ? null : y > 1.5f ? .6f : Abs(y - .8f) < .06f ? .08f : .22f;
            return y > 5.2f || across > (y > 4.9f ? 5.2f - y : tower) ? null : y > 4.3f ? 1 : Part(y, .9f) > .5f ? .85f : .3f;
        });
        view.Lamp(Table, 4.6f, Bed, .34f);
        view.Flat(2.6f, 6.4f, Figure);
        view.Lamp(2.1f, 1.3f, 6.4f, .07f);
        return view;

        static float? Beard(float x, float y)
        {
            const float Strand = .46f, Root = 4.35f;
            float along = x * (1 - Max(0, Root - y) * .08f) - Sin(y * 2.4f + x * .5f) * .13f, number = Floor(along / Strand), away = Abs(number + .5f);
            // Along spreads the strands below the root and waves them. Number + .5 makes left and
            // right alike: strands -1 and 0 are both .5 away. Each strand has its own end, and its
            // width grows from 0 there, so it tapers to a tip. The limit of 4 leaves eight
            // strands.
            float end = 1.3f + away * .14f + Noise.At((int)number, 3) * .9f, edge = Abs(Part(along, Strand) - .5f) * 2, width = Min(1, (y - end) * 1.6f);
            if (away > 4 || y < end || y > Root - away * .1f || edge > width) return null;
            return edge > width - .24f ? .02f : .62f - edge * .4f;
        }

        static float? Sleeper(float x, float y)
        {
            float up = y - 5.6f, head = Length(x / 2.1f, up / 2.3f), shoulders = Length(x / 4.9f, y / 4.6f);
            if (head < 1) return Abs(Abs(x) - .85f) < .55f && Abs(up + .35f - Abs(x) * .12f) < .09f ? 0 : .34f - x * .07f - head * .14f;
            return shoulders < 1 ? .2f - x * .02f + Grain(x * 4, y * 4, .12f) : null;
        }
    }

    /// <summary>A visitor before a playpen. The nurse behind its rail knits him something, from a ball of wool that comes up to his chest.</summary>
    private static Vista Nursery()
    {
        const float Black = -.3f, Pen = 9, Rail = 2.3f;
        var view = new Vista(Glow(150, 26, 120, .16f, .95f), 60, horizon: 70);
        view.Level(0, (x, z) => IsJoint(x, .9f, .05f) ? .08f : .3f + Max(0, 1 - Length(x, z - 7) / 4) * .3f);
        view.Flat(0, 12, Nurse);
        foreach (var (at, up) in new[] { (-10.4f, 4.4f), (-7.2f, 5.3f), (7.4f, 4.7f), (10.6f, 5.5f) }) view.Flat(at, 11, (x, y) => Cradle(x, y - up));
        view.Flat(0, Pen, (x, y) =>
        {
            float turned = .12f + Sin(y * 8) * .04f;
            if (y > Rail + .3f) return null;
            if (y > Rail || y is > .1f and < .3f) return y > Rail + .2f ? .95f : .5f;
            return Abs(Part(x, .8f) - .5f) * .8f < turned ? Part(x, .8f) < .5f ? .75f : .4f : null;
        });
        view.Flat(0, Pen - .1f, (x, y) =>
        {
            // The needles return first and so lie over the knitting. Their knobs sit at 2.1, 3.4,
            // where the rising line of the needle ends.
            foreach (int side in new[] { -1, 1 })                   // needles
                if (x * side is > .2f and < 2 && Abs(y - 2.55f - x * side * .4f) < .07f || Length(x * side - 2.1f, y - 3.4f) < .17f) return 1;
            bool isKnitting = Abs(x) < 1 && y is > .8f and < 2.65f;
            return isKnitting ? Abs(Part(x, .4f) - .5f) + Part(y, .3f) is > .5f and < .9f ? .3f : .9f : null;
        });
        view.Flat(3.1f, 7, (x, y) =>
        {
            // The threads of the ball run in two directions, divided by a slanting line, and the
            // joints are counted along whichever applies.
            float away = Length(x, y - .72f) / .72f, turn = x > y - .9f ? x + y * .6f : y - x * .5f;
            return away > 1 ? null : away > .9f ? .1f : IsJoint(turn, .2f, .07f) ? .2f : .95f - away * .3f - x * .3f;
        });
        view.Flat(-3.9f, 6.6f, Figure);
        return view;

        static float? Nurse(float x, float y)
        {
            float across = Abs(x), up = y - 5.4f;
            float horn = Length(across - 2.5f, up - .5f), ear = Abs(up + .05f + (across - .8f) * .35f);
            bool isEye = Length((across - .5f) * .8f, up) < .17f, isPupil = Abs(up) < .05f;
            float beside = across - .42f - Max(0, up + 1.8f) * .32f + Max(0, up - .3f);
            // The face comes first, so collar, ears, horns and body show only around it. The pupil
            // is a flat bar left in the black of the face.
            if (up is > -2.2f and < 1.1f && beside < 0) return isEye && !isPupil ? 1 : Black;
            if (up is > -2.6f and < -.9f && beside < .24f) return 1;      // a lace collar
            if (across < 2.6f && ear < .3f - Abs(across - 1.7f) * .25f) return Black;
            if (horn is > .75f and < 1.7f && (across > 1.6f || up > .5f)) return IsJoint(Atan2(up - .5f, across - 2.5f), .26f, .08f) ? .1f : .75f - horn * .26f;
            return Length(x / 5.4f, y / 4.6f) < 1 ? Black : null;
        }

        static float? Cradle(float x, float up)
        {
            // Up is 0 at the rim: above it hang the cord, the bow and a pale head, below it the
            // bowl.
            if (up > 0) return Abs(x) < .05f || up < .8f && Abs(Abs(x) - .8f + up) < .06f ? Black : Length(x + .4f, up) < .3f ? .9f : null;
            return Length(x, up * 1.3f) < .95f ? IsJoint(up, .24f, .07f) ? .4f : Black : null;
        }
    }

    private static float? Door(float x, float y, bool isLit)
    {
        // The tests go from the gable down and from the frame inward, so later lines may take the
        // earlier ones as settled. If isLit is set, the light shows in the window above the leaf
        // and in a gap at its right edge.
        float across = Abs(x);
        if (y > 2.5f) return y < 3.1f - across * .7f && across < .85f ? Dark : null;
        if (across > .68f) return null;
        if (across > .5f || y > 2.35f) return Dark;
        if (y > 1.95f) return isLit && across > .04f ? 1.2f : .34f;
        return across is > .08f and < .4f && Part(y, .95f) is > .2f and < .85f ? .06f : isLit && x > .42f ? 1.2f : .24f;
    }

    /// <summary>Seen from its side, the head to the right.</summary>
    private static float? Bed(float x, float y)
    {
        // The posts are asked first because they also stand below .36, where the rest of the bed
        // is open. Head post 1.25, foot post .95; the blanket bulges to .86 in the middle.
        if (Abs(x - 1) < .04f && y < 1.25f || Abs(x + 1) < .04f && y < .95f) return 0;
        if (Abs(x) > 1 || y < .36f) return null;
        if (y < .44f) return 0;
        return y < .7f + Max(0, .16f - x * x * .3f) || Length((x - .75f) / 2, y - .76f) < .11f ? .62f + (y - .44f) * 1.1f : null;
    }

    /// <summary>Somebody in a long coat and a hat.</summary>
    private static float? Figure(float x, float y)
    {
        float across = Abs(x);
        // Bands from the shoes up: legs with a gap of .06, a coat that widens downward, head, brim
        // and crown, 1.9 metres in all. Null elsewhere lets callers add things with ?? or test
        // their own shapes first.
        bool isThere = y switch
        {
            < .4f => across is > .03f and < .16f,
            < 1.42f => across < .36f - y * .08f,
            < 1.68f => across < .11f,
            < 1.75f => across < .25f,
            _ => y < 1.9f && across < .13f,
        };
        return isThere ? -.1f : null;
    }

    /// <summary>A haze that is bright around one pixel and dim from so many pixels on.</summary>
    private static Func<int, int, float> Glow(int x, int y, float radius, float dim, float bright) =>
        (column, row) => float.Lerp(bright, dim, Min(1, Length(column - x, (row - y) * 1.5f) / radius));

    private static float Length(float x, float y) => Sqrt(x * x + y * y);

    /// <summary>Where in its period a place lies, from 0 to 1.</summary>
    private static float Part(float at, float period) => at / period - Floor(at / period);

    /// <summary>
    /// The joint lies at the start of a period, and its width is in the unit of the place: with 1.2
    /// and .09 it covers 0 to .09, then 1.2 to 1.29.
    /// </summary>
    private static bool IsJoint(float at, float period, float width) => Part(at, period) * period < width;

    /// <summary>
    /// The shift by 500 lets places left of the middle, down to -500, ask the noise for positive
    /// coordinates too.
    /// </summary>
    private static float Grain(float x, float y, float strength) => Noise.Smooth(x + 500, y + 500, 2) * strength;
}
