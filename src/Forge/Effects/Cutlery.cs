namespace Forge;

/// <summary>What the Thief throws and swings. A knife bears the key of its item; all point to the right.</summary>
internal sealed class Cutlery() : Family(Page.Scene)
{
    private const int LashWidth = 144, LashHeight = 64, LashRoot = 48;      // pixels; the root lies so far left of the middle

    public override void Fill(Sketchbook book)
    {
        Knife(book, "Knife_Throwing",
            ".##.....#####...",
            "#44#####55555##.",
            "#4.4YZY455ooooo#",
            "#44#####44433##.",
            ".##.....#####...");
        Knife(book, "Knife_Barbed",
            ".....#.#..#.....",
            "....#Z#5##5#....",
            "#####Z##55#55##.",
            "#dedeZ5555ooooo#",
            "#####Z##44#44##.",
            "....#Z#4##4#....",
            ".....#.#..#.....");
        Knife(book, "Knife_Sleep",
            ".##...#.........",
            "#st###x#######..",
            "#rsYZYxQoooooo##",
            "#rr###w#PQQQ##..",
            ".##...#.####....");
        Knife(book, "Knife_Powder",
            "x..######.......",
            "ox#ttdtt######..",
            "xnnssdss555ooo##",
            "..#rrcrr#4443#..",
            "...######.###...");
        book.Add(new Film("Lash", 4, 40, 60, 60, 50) { End = ["OnAnimationEnd"] }, Lash, (LashWidth / 2 + 21, LashHeight / 2));
    }

    private static void Knife(Sketchbook book, string name, params string[] rows) => book.Add(new Film(name, 1, 100) { Loops = true }, _ => Picture.Map(rows));

    /// <summary>A thong that unrolls from the hand, and the wide arc of its hook.</summary>
    private static Picture Lash(int frame)
    {
        float length = new[] { 46, 66, 64, 50 }[frame], swing = new[] { -9, 2, 6, 9 }[frame];
        var picture = new Picture(LashWidth, LashHeight);
        picture.Blit(Brush.Crescent("stone", LashHeight, 31, .22f, frame), LashWidth / 2 - 42, 0);
        for (float along = 12; along < length; along += .5f)
        {
            float share = along / length;
            int x = (int)(LashWidth / 2 - LashRoot + along), y = (int)(LashHeight / 2 + swing * share * MathF.Sin(share * 6 - frame));
            picture[x, y] = share > .92f ? Brush.White : Picture.Solid | Palette.Of("wood", 5);
            picture[x, y + 1] = Picture.Solid | Palette.Of("wood", 2);
        }
        return picture;
    }
}
