using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>The remaining HUD sprites: ammunition, the boss's bar, marks and pointers.</summary>
public sealed class Instruments() : Family(Page.Interface)
{
    private const int BossWidth = 224, BossHeight = 12, BossCap = 4;

    public override void Fill(Sketchbook book)
    {
        Rounds(book);
        Boss(book);

        book.Add("Ui/Save", Drawn("""
            ..........nn
            .........no.
            mmmmmm..no..
            mlllll.no...
            ml111.no.lm.
            mllll#o.llm.
            ml11#.1lllm.
            mlllllllllm.
            mmmmmmmmmmm.
            """));
        book.Add("Ui/Aim", Drawn("""
            .......###.......
            ......#####......
            .....###o###.....
            ....####o####....
            ...##oo#o#oo##...
            ..##o#.###.#o##..
            .###o#.....#o###.
            ######.###.######
            ##ooo#.#o#.#ooo##
            ######.###.######
            .###o#.....#o###.
            ..##o#.###.#o##..
            ...##oo#o#oo##...
            ....####o####....
            .....###o###.....
            ......#####......
            .......###.......
            """), 8, 8);
        book.Add("Ui/Pointer", Drawn("""
            #.........
            ##........
            #x#.......
            #xx#......
            #xxx#.....
            #xxww#....
            #xxwww#...
            #xwwwww#..
            #wwwvvvv#.
            #wwv#####.
            #wv#......
            #v#.......
            ##........
            """));
        book.Add("Ui/Money", Picture.Map("..####..", ".#xwww#.", "#xwvvvw#", "#wvuvvw#", "#wvvuvv#", "#wvvvvv#", ".#vvvu#.", "..####.."));
        book.Add("Ui/Evidence", Picture.Map(".####...", "#5VV5#..", "#VUUV#..", "#VUUV#..", "#5VV5#..", ".####d#.", "....#dd#", ".....##."));
    }

    /// <summary>5x9 each. The game draws a spent one as a grey shadow.</summary>
    private static void Rounds(Sketchbook book)
    {
        book.Add("Ammo/Round", Picture.Map(".###.", "#ed##", "#edd#", "#xwv#", "#xwv#", "#xwv#", "#xwv#", "#xwv#", ".###."));
        book.Add("Ammo/Shell", Picture.Map(".###.", "#tsr#", "#tsr#", "#tsr#", "#tsr#", "#tsr#", "#xwv#", "#xwv#", ".###."));
        book.Add("Ammo/Silver", Picture.Map(".###.", "#54##", "#543#", "#543#", "#543#", "#543#", "#543#", "#xwv#", ".###."));
        book.Add("Ammo/Charge", Picture.Map(".###.", "#xwv#", "#VUT#", "#oVU#", "#VUT#", "#oVU#", "#VUT#", "#xwv#", ".###."));
        book.Add("Ammo/Drop", Picture.Map("..#..", ".#F#.", ".#E#.", "#FED#", "#FED#", "#FED#", "#EED#", "#DDC#", ".###."));
        book.Add("Ammo/Frost", Picture.Map("..#..", ".#V#.", "#VVU#", "#oVU#", "#VVU#", "#VUT#", "#VUT#", ".#T#.", "..#.."));
        book.Add("Ammo/Spark", Picture.Map(".....", "..#..", ".#L#.", "#LLK#", "#LoL#", "#KLJ#", ".#J#.", "..#..", "....."));
        book.Add("Ammo/Ember", Picture.Map("..#..", ".#s#.", ".#ss#", "#sws#", "#wxw#", "#wxw#", "#sws#", "#rsr#", ".###."));
        book.Add("Ammo/Feather", Picture.Map("..##.", ".#VT#", "#VTS#", "#UTS#", "#UTS#", "#UTS#", "#US#.", "#o#..", ".#..."));
        book.Add("Ammo/Moon", Picture.Map("..##.", ".#oo#", "#oV#.", "#oV#.", "#oV#.", "#oV#.", "#oV#.", ".#VV#", "..##."));
        book.Add("Ammo/Bone", Picture.Map("##.##", "#o#n#", "#onn#", ".#n#.", ".#n#.", ".#n#.", "#onn#", "#n#m#", "##.##"));
    }

    /// <summary>The long tube under the upper edge: glass, cracked glass, one column of each boss's liquid, halo and eyes for more than half.</summary>
    private static void Boss(Sketchbook book)
    {
        book.Add("Boss/Tube", Tube(broken: false), BossWidth / 2, 1);
        book.Add("Boss/Tube_Broken", Tube(broken: true), BossWidth / 2, 1);
        foreach (var ramp in Ramps.Keys)
        {
            var column = Liquids.Column(BossHeight, ramp);
            book.Add("Boss/Fill_" + ramp, column);
        }
        book.Add("Boss/Fill_End", Picture.Of(1, BossHeight, (_, y) => Opaque | (y is 0 or BossHeight - 1 ? Ink : Of("bone", 4))));
        book.Add("Boss/Halo", Picture.Of(BossWidth + 8, BossHeight + 8, (x, y) =>
        {
            int outside = Math.Max(0, Math.Max(4 - y, y - (BossHeight + 3)));
            return (x + y & 1) == 0 ? Veil(0xffffff, .5f * (1 - outside / 5f)) : 0;
        }), BossWidth / 2 + 4, 4);
        var eye = Picture.Map("...#######...", ".##wwxxxww##.", "#wwxx###xxww#", "#wwxx###xxww#", ".##wwxxxww##.", "...#######...");
        var eyes = new Picture(33, 6);
        eyes.Blit(eye, 0, 0);
        eyes.Blit(eye, 20, 0);
        book.Add("Boss/Eyes", eyes, 16, -3);
    }

    private static Picture Tube(bool broken)
    {
        var tube = new Picture(BossWidth, BossHeight + 2);
        var glass = Liquids.Column(BossHeight, null);
        for (int x = 2; x < BossWidth - 2; x++)
        {
            float depth = broken ? (Noise.Smooth(x / 7f, 3, 5) - .62f) * 34 : -2;          // of a hole, from the upper edge
            for (int y = 0; y < BossHeight; y++)
                if (y > depth || y > BossHeight - 3) tube[x, y + 1] = y < depth + 1.5f ? Opaque | Of("stone", 4) : glass[0, y];
        }
        foreach (int end in new[] { 0, BossWidth - BossCap })
        {
            tube.Box(end, 0, BossCap, BossHeight + 2, Ink);
            for (int y = 0; y < BossHeight; y++) tube.Box(end + 1, y + 1, 2, 1, Of("gold", y < BossHeight / 3 ? 4 : y < BossHeight * 2 / 3 ? 3 : 1));
        }
        return tube;
    }
}
