using System.Numerics;
using static Forge.Canvas;

namespace Forge;

/// <summary>A railway's lost property office at the bottom of the world. The owners have a door of their own, and it is a large one.</summary>
public sealed class LostPropertyRoom() : Furnishing("LostProperty")
{
    private protected override void Furnish()
    {
        Low("Counter", 3, 1, [new("Open", 1, 1, (c, _) => Counter(c, hasGun: false)), new(null, 1, 1, (c, _) => Counter(c, hasGun: true))], Lamp);
        Hung("OwnersDoor", [new("Open", 8, 1, OwnersDoor, Loops: false, Sound: "LostProperty/Door"), new(null, 1, 1, OwnersDoor)], Eerie);
        Hung("Sign", Sign);
        Tall("Shelves", 3, 1, Shelves);
        Low("Bench", 2, 1, Bench);
        Tall("Trunks", 2, 1, Trunks);
        Low("Umbrellas", 2, 1, Umbrellas, Candle);
        Flat("Tracks", Picture.Of(84, 110, Track));
        Strewn("Label", "..nnnnn", "mn#n33n", "..nnnnn");
        Strewn("Glove", ".d.d.d.d", ".d.d.d.d", ".ddddddd", "dccccccc", "..ccccc.", "..bbbbb.");
    }

    /// <summary>Webbed prints, from the last time that somebody waited.</summary>
    private static uint Track(int x, int y)
    {
        float across = x - (y / 27 % 2 == 0 ? 26 : 56) + y / 27 * 3, along = y % 27;
        bool isPrint = MathF.Abs(across) < along * .55f && along < 17 + 4 * MathF.Cos(across * .8f);
        return isPrint ? CaveParts.Veil(Tone("sea", 2.4f), .55f - y / 280f) : 0;
    }

    private static void Counter(Canvas c, bool hasGun)
    {
        c.Cabinet("wood", 2.4f, 2, 3, 92, 17, 17, 4);
        c.Panel("bone", 2.6f, 17, 22, 62, 13);
        c.TableLamp(9, 28, "green");
        c.Map(82, 24, "...x...", "..www..", ".wxwwv.", ".wwwwv.", "1111111");
        c.Line("bone", 2.6f, 40, 26, 44, 18);
        c.Print(41, 8, 9, 11, "red");
        if (!hasGun) return;
        c.Sculpt(48, 25, m =>
        {
            m.Limb("wood", new(-26, 3, 0), new(-11, 5, 0), 4.4f, 2.2f, -.05f);
            m.Limb("wood", new(-4, 4, 1), new(8, 4, 1), 2, 1.6f, -.05f);
            m.Box("gold", new(-7, 5.6f, 0), new(4.4f, 2.6f, 2), .6f, .2f);
            foreach (int z in new[] { -2, 1 }) m.Limb("stone", new(-4, 7 - z * .4f, z), new(29, 7 - z * .4f, z), 1.6f, 1.8f, -.2f).Glossy(.3f);
        });
    }

    /// <summary>Two slabs with a star on them draw apart.</summary>
    private static void OwnersDoor(Canvas c, float open)
    {
        const int Half = 44, Height = 68;
        c.Paint(-Half, 0, 2 * Half, Height, (i, j) =>
        {
            float x = i - Half + .5f, inside = Half - new Vector2(x, MathF.Max(0, j - 34) * 1.3f).Length(), slab = MathF.Abs(x) - open * 31;
            if (inside < 0) return 0;
            if (inside < 8) return Tone("stone", inside > 7 || (int)(MathF.Atan2(j - 20, x) * 30) % 8 == 0 ? 1 : inside < 2 ? 4 : 3 - x / 90);
            if (slab < 0) return Glow("sea", MathF.Max(0, 2.4f - j / 16f + Noise.Smooth(i / 9f, j / 3f) * .8f));
            if (slab < 1) return Glow("sea", 3.4f);
            float star = Icework.InStar(slab, j - 33, 21);
            if (star is > .8f and < 1) return Tone("gold", 2.8f);
            return Tone("sea", (star < 1 ? 1 : 1.7f) + Noise.Cloud(slab / 7, j / 7f) * .7f - (j % 15 == 0 ? .7f : 0));
        });
        c.Paint(-26, -9, 52, 8, (i, j) => Tone("gold", i is < 2 or > 49 || j is 0 or 7 ? .8f : 1.2f + (i + j) % 2 * .6f));
    }

    /// <summary>An umbrella and a question, in enamel.</summary>
    private static void Sign(Canvas c)
    {
        c.Panel("bone", 3.2f, -26, 30, 52, 24);
        c.Box("blue", 1.6f, -24, 32, 48, 20);
        c.Map(-18, 35, ".......o.......", "....ooooooo....", "..ooooooooooo..", ".ooooooooooooo.", "ooooooooooooooo", "o..o...o...o..o", ".......o.......",
            ".......o.......", ".......o.......", ".......o.......", "....o..o.......", ".....oo........");
        c.Map(7, 35, ".oooooo.", "oo....oo", "oo....oo", "......oo", "....ooo.", "...oo...", "...oo...", "...oo...", "........", "...oo...", "...oo...");
        c.Map(17, 31, "..bb", ".bab", "babb");
    }

    private static void Shelves(Canvas c)
    {
        c.Rack(2, 5, 92, 4, 15, low =>
        {
            for (int x = 7; x < 84; x += 16)
            {
                switch ((x / 16 * 2 + low / 15 * 3) % 7)
                {
                    case 0: c.Map(x, low, "...3333...", "..344332..", "..333332..", "..rrrrrq..", "3333333322"); break;
                    case 1: c.Cabinet("red", 2.2f, x, low, 13, 7, 2, 1); break;
                    case 2: c.Map(x + 2, low, "..nnnn..", ".noonnm.", "nooonnmm", "n##n##mm", "n##n##m.", ".nn#nm..", ".n.n.m.."); break;
                    case 3: c.Books(x, low, 12); break;
                    case 4: c.Bottle(x + 3, low, "sea"); c.Bottle(x + 9, low); break;
                    case 5: c.Map(x, low, "x..x..x..x", "wx.ww.w.xw", "wwwwwwwwwv", "wrwwJwwrwv", "vvvvvvvvvv"); break;
                    default: c.Map(x + 1, low, ".iii....", ".ihh....", ".ihh....", ".ihh....", ".ihh....", ".222....", ".232222.", ".1111111"); break;
                }
                c.Box("bone", 3.4f, x + 4, low - 3, 3, 3);
            }
        });
    }

    /// <summary>Somebody has waited here already.</summary>
    private static void Bench(Canvas c)
    {
        foreach (int y in new[] { 21, 28 }) c.Block("wood", 2.6f, 3, y, 58, 4, 1);
        c.Table("wood", 2.6f, 2, 4, 60, 9, 8);
        c.Sculpt(22, 14, m => m.Sitter(Vector3.Zero, "green"));
        c.Print(46, 14, 9, 7, "red");
    }

    private static void Trunks(Canvas c)
    {
        c.Cabinet("blue", 2.2f, 2, 4, 38, 16, 10, 1);
        c.Cabinet("red", 2.2f, 6, 24, 28, 11, 8, 1);
        c.Cabinet("wood", 3, 11, 39, 17, 7, 6, 1);
        foreach (int x in new[] { 8, 32 }) c.Box("wood", 3.4f, x, 4, 2, 19);
        c.Sculpt(51, 9, m =>
        {
            m.Cone("gold", new(0, 3, 0), 3, 10, 8, lit: -.1f);
            m.Ball("gold", new(0, 14, 0), 9.6f, -.05f).Glossy(.5f);
            m.Ring("gold", new(0, 14, 8.6f), 5, 1.3f, .2f, Busts.Lying(MathF.PI / 2));
            m.Ball("sea", new(0, 14, 8.4f), new Vector3(4.6f, 4.6f, 1.6f), -.3f);
            m.Mark(new(0, 14, 10), "x..x");
        }, Caster.ActorSlant);
        foreach (var (x, y) in new[] { (14, 8), (22, 26), (56, 6) }) c.Print(x, y, 6, 7);
    }

    private static void Umbrellas(Canvas c)
    {
        string[] cloths = ["coat", "red", "blue", "coat", "green", "vio"];
        foreach (var (i, cloth) in cloths.Index())
        {
            int x = 8 + i * 7, top = 30 + i * 5 % 7;
            c.Paint(x - 2, 8, 5, top - 8, (a, b) => Math.Abs(a - 2) * 9 > b + 4 ? 0 : Tone(cloth, 2.8f - a * .35f));
            c.Map(x, top, ".ee.", "e..e", "e...", "e...", "e...");
        }
        c.Block("wood", 2.4f, 2, 4, 48, 11, 1);
        c.Candle(57, 7, 9);
    }
}
