namespace Forge;

/// <summary>What hangs on the railings of the graveyard and lies in its grass.</summary>
public sealed class GraveyardDecor() : Family(Page.Scene)
{
    private const int Shapes = 2;                                   // of each large decal

    private static readonly Picture[] Leaves = [Picture.Map(".cd", "cc."), Picture.Map("uv.", ".uu"), Picture.Map("q.", "pq"), Picture.Map("cdc")];

    public override void Fill(Sketchbook book)
    {
        void Small(string name, params string[] rows) => book.Flat("Decor/Graveyard/Small/" + name, Picture.Map(rows));
        void Large(string name, Picture picture) => book.Flat("Decor/Graveyard/Large/" + name, picture);
        void Wall(string name, Picture picture) => book.Flat("Decor/Graveyard/Wall/" + name, picture.Outlined());

        Small("Spade", "d............233.", "dccccccccccc23332", "d.bbbbbbbbbb12222", ".............111.");
        Small("Ribbon", "..OO.....O.", ".O.NO...ON.", "ON..NOOON..", "N....NNN...");
        Small("Card", "lmmmmmmmml", "mqqmqmqqmm", "mmmmmmmmmm", "lmkkkkkmml", "....cb....", "....cb....", "...AAAA...");
        Small("Lily", ".mn......", "mnm.C....", ".lCCBCCB.", "...B....B");
        Small("Tuft", "..C...C.", "C.C.D.C.", ".CBCCB.C", ".BBBBBB.");
        Small("Thistle", "..P..", ".OPO.", "..C..", "C.C.C", ".CBC.", "..B..");
        Small("Toadstools", ".qrq....", "qmqrq...", "..l..qr.", "..k..l..");
        Small("Hand", "Z.Z.Z.", "Z.Z.Z.", "YZZZY.", ".YZY.Z", ".YZYY.", "bcbcbb");
        Small("Molehill", "...cc...", ".bcbccb.", "bbcbbbba", ".aabaaa.");
        book.Flat("Decor/Graveyard/Small/Bone", Litter.Bone);
        book.Flat("Decor/Graveyard/Small/Leaves", Decals.Strewn(20, 14, 3, 5, Leaves));

        for (int shape = 1; shape <= Shapes; shape++)
        {
            Large("Leaves" + shape, Decals.Strewn(40 + shape * 14, 34, shape, 20 + shape * 8, Leaves));
            Large("Plot" + shape, Plot(shape == 1 ? 24 : 46, shape == 1 ? 40 : 24));
            Large("Ledger" + shape, Ledger(shape));
            Large("Puddle" + shape, Decals.Puddle(36 + shape * 12, 22 + shape * 4, 20 + shape));
        }

        Wall("Wreath", Roomy(Memorials.Wreath("bone")));
        Wall("WreathRed", Roomy(Memorials.Wreath("red")));
        Wall("Plate", Roomy(Plate("gold", 22, 14)));
        Wall("PlateWhite", Roomy(Plate("bone", 16, 20)));
        Wall("Angel", PropBook.Stand(Mourner, slant: .3f).Crop(10, 14, 44, 54));
        Wall("Cross", Picture.Of(28, 40, (x, y) => !Memorials.Cross(MathF.Abs(x - 13.5f) / 1.3f, (int)((38 - y) / 1.35f)) || y > 38 ? 0
            : Floors.Tone("stone", x < 14 ? 4.3f : 3.5f)));

        book.Moving("Decor/GateLamp", 7, 12, Flame.Frames, .11f, GateLamp);
    }

    private static void Mourner(Model m)
    {
        m.Wings("stone", 30, .1f);
        m.Praying("stone", 40, .16f, bow: .8f);
    }

    /// <summary>With a free pixel all round, for the ink line.</summary>
    private static Picture Roomy(Picture picture) => picture.Crop(-1, -1, picture.Width + 2, picture.Height + 2);

    private static Picture Plate(string ramp, int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        int edge = Math.Min(Math.Min(x, width - 1 - x), Math.Min(y, height - 1 - y));
        return Floors.Tone(ramp, edge == 0 ? 3 : edge > 2 && y % 3 == 1 && Noise.At(x, y, 2) > .25f ? .5f : 2.2f);
    });

    /// <summary>The turf is lifted and pegged out, but nobody has dug yet: it must not look like a hole.</summary>
    private static Picture Plot(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        int across = Math.Min(x, width - 1 - x), down = Math.Min(y, height - 1 - y), edge = Math.Min(across, down);
        if (across < 2 && down < 3) return Floors.Tone("wood", 3.4f);
        if (edge == 1) return Floors.Tone("bone", 1.2f);
        return edge < 3 ? 0 : Greenery.Earth(x, y, y < 6 ? .6f : 1.3f);
    });

    /// <summary>A flat stone that the grass is taking back.</summary>
    private static Picture Ledger(int seed) => Picture.Of(24, 38, (x, y) =>
    {
        if (Noise.Cloud(x / 5f, y / 5f, seed + 30) - Math.Min(Math.Min(x, 23 - x), Math.Min(y, 37 - y)) * .05f > .5f) return 0;
        bool isCut = x is 11 or 12 && y is > 4 and < 18 || y is 8 or 9 && x is > 7 and < 16 || y > 20 && y % 3 == 0 && x is > 4 and < 19;
        return Floors.Tone("ghoul", isCut || y > 35 ? .6f : x == 0 || y == 0 ? 1.9f : 1.4f);
    });

    private static Picture GateLamp(int frame)
    {
        var lamp = Picture.Map(
            "......33......", ".....3..2.....", "......32......", "....333221....", "..3333322211..", "...2......1...", "...2......1...", "...2......1...",
            "...2......1...", "...2......1...", "...2......1...", "...2......1...", "...2......1...", "...33332221...", ".....3221.....", "......21......");
        lamp.Blit(Picture.Of(6, 8, (x, _) => Picture.Glowing | Palette.Of("gold", x is 0 or 5 ? 1 : 2)), 4, 5);
        lamp.Blit(Flame.Draw(6, 8, frame), 4, 5);
        return Roomy(lamp).Outlined();
    }
}
