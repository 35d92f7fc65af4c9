using static Forge.Canvas;
using static Forge.Icework;
using static Forge.StationBook;

namespace Forge;

/// <summary>What hangs and lies about in the city in the ice, and its lamps.</summary>
public sealed class IceCityDecor() : Family(Icework.Page)
{
    public override void Fill(Sketchbook book)
    {
        void Small(string name, params string[] rows) => book.Flat("Decor/IceCity/Small/" + name, Picture.Map(rows));
        void Large(string name, Picture picture) => book.Flat("Decor/IceCity/Large/" + name, picture);
        void Wall(string name, Action<Canvas> draw) => book.Flat("Decor/IceCity/Wall/" + name, Cropped(draw));

        book.Flat("Decor/WallGlobe", Cropped(c =>
        {
            c.Star(0, 0, 6, "stone", 2.6f);
            c.Post("stone", 2.4f, -1, 2, 3, 6);
            c.Globe(0, 13, 6, "blue");
            c.Post("stone", 2.6f, -4, 6, 8, 2);
        }));
        book.Flat("Decor/LowGlobe", Cropped(c =>
        {
            foreach (int foot in new[] { -8, -1, 6 }) c.Line("stone", 2.6f, foot, foot == -1 ? -4 : -2, -1, 1, 2);
            c.ClawedGlobe(10);
        }));

        Wall("Frieze", c => Frieze(c, 4));
        Wall("ShortFrieze", c => Frieze(c, 2));
        Wall("Jars", c => Jars(c, 2));
        Wall("JarShelf", c => Jars(c, 1));
        Wall("Elder", c =>
        {
            c.Recess(0, 0, 19, 50);
            c.Citizen(0, 5, .7f, "blue");
        });
        Wall("Tools", Tools);
        Wall("Broom", c =>
        {
            c.Line("wood", 3, 0, 10, 5, 50, 2);
            c.Paint(-7, 0, 15, 13, (i, j) => Math.Min(i, 14 - i) < j / 3 ? 0 : j == 9 ? Tone("red", 2) : Tone("gold", 1.6f + i % 2));
        });

        for (int i = 1; i <= 3; i++)
        {
            Large("Crack" + i, Shatter(56 + i * 14, i));
            Large("Sawdust" + i, Decals.Patch(40 + i * 10, 26 + i * 4, i, .6f, Tone("wood", 1.6f), Tone("wood", 2.2f), Tone("wood", 2.7f)));
        }
        Large("Drift", Decals.Patch(76, 30, 8, .2f, Snow(1.2f), Snow(1.6f), Snow(2)));

        Small("Tongs", "33.......333..", "..33...33...3.", "....333......4", "....232......4", "..22...22...2.", "22.......222..");
        Small("Feather", "......44.", "...44454.", ".445543..", ".4533....", "3........");
        Small("BlackFeather", "3.......", ".2111...", ".112211.", "...11121");
        Small("Mitten", ".qqq...", "qrrqq..", "qrqqq.q", "qqqqqqq", "qqqqqp.", ".lllk..", ".lllk..");
        Small("GreyMitten", "..YY....", "lYZZZZY.", "lYZYYYYY", "kYYYYYX.", ".XXXXX..");
        Small("Chips", "..U......", ".UTS...U.", "......TS.", "...U.....", "..UUT....", "..TSS..T.");
        Small("Footprint", "....T....", "T...T...T", ".TT.T.TT.", "...TTT...", "..T...T..", ".T.....T.");
        Small("Hook", ".333.......", "3...3......", "4....2bcccb", ".4.........");
        book.Flat("Decor/IceCity/Small/Fish", Litter.Fish);
    }

    private static void Frieze(Canvas c, int stars)
    {
        int left = -stars * 8;
        c.Panel("blue", 1.2f, left, 0, stars * 17 + 4, 21);
        for (int i = 0; i < stars; i++) c.Star(left + 10 + i * 17, 9, 7, i == 2 ? "sea" : "blue", 3.9f);
        c.Eaves(left - 2, 20, stars * 17 + 8, 4);
    }

    private static void Jars(Canvas c, int shelves)
    {
        c.Panel("blue", .8f, 0, 0, 44, shelves * 16 + 3);
        for (int shelf = 0; shelf < shelves; shelf++)
        {
            for (int i = 0; i < 4; i++) if (i + shelf != 3) c.BrassJar(7 + i * 10, 3 + shelf * 16);
            c.Panel("blue", 3.4f, -2, shelf * 16, 48, 3);
        }
        c.Eaves(-2, shelves * 16 + 2, 48, 3);
    }

    private static void Tools(Canvas c)
    {
        c.Panel("wood", 2.6f, 0, 30, 36, 4);
        c.Paint(3, 0, 8, 27, (i, j) => i == 0 && j % 2 == 0 || i > 3 + j / 6 ? 0 : Tone("stone", i < 2 ? 5 : 3.6f));
        c.Panel("red", 2.2f, 1, 26, 12, 3);
        foreach (int side in Growths.Sides)
        {
            c.Line("stone", 2.4f, 25 - side * 4, 28, 25 + side * 7, 12, 2);
            c.Line("stone", 2.4f, 25 + side * 7, 12, 25 + side * 2, 5, 2);
        }
    }

    /// <summary>Cracks that run out from a blow.</summary>
    private static Picture Shatter(int width, int seed) => Picture.Of(width, width * 2 / 3, (x, y) =>
    {
        const int Rays = 7;
        float across = x - width / 2f, down = y * 1.5f - width / 2f, away = float.Hypot(across, down);
        float ray = (MathF.Atan2(down, across) / MathF.Tau + 1) * Rays + Noise.Smooth(x / 7f, y / 7f, seed) * .3f;
        float reach = width * (.25f + .25f * Noise.At((int)ray % Rays, seed)), beside = MathF.Abs(ray % 1 - .5f) * away;
        return away < reach && (beside < .65f || MathF.Abs(away - reach * .35f) < .6f) ? Snow(2.6f - away / reach * 1.3f) : 0;
    });
}
