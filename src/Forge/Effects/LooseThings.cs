namespace Forge;

/// <summary>What the gods let fall. The pictures are drawn upright and stored lying on their side, as shots point to the right.</summary>
internal sealed class LooseThings() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        Add(book, "Anchor",
            "......nnn......", ".....n...n.....", ".....nn.nm.....", "......nmm......", "..vwwwwxwwwwv..", "......nmm......", "......nmm......",
            ".......m.......", "......nmm......", ".n....nmm....n.", "nnn...nmm...nnn", ".nm...nmm...nm.", ".nmm..nmm..nmm.", "..nmmnnmmnnmm..",
            "...nmmmmmmmm...", ".....mmmmm.....");
        Add(book, "Button",
            ".....wwwww.....", "...wwxxxxxww...", "..wxxwwwwwvvw..", ".wxwwvvvvvwwvv.", ".wxwvvvvvvvwvv.", "wxwvv##v##vvwvv", "wxwvv##v##vvwvv",
            "wxwvvvvvvvvvwvv", "wxwvv##v##vvwvv", "wxwvv##v##vvwvv", ".wvwvvvvvvvwvv.", ".wvwwvvvvvwwvu.", "..vvvwwwwwvvu..", "...vvvvvvvuu...",
            ".....uuuuu.....");
        Add(book, "Sandbag",
            "......nn......", "......mm......", "....ppqqpp....", ".....eeff.....", "....eefff.....", "...deeeffff...", "..deeeeeffff..", "..deeqqqefff..",
            ".ddeqqeqqefff.", ".ddeeqqqeefff.", ".ddeeeqqqefff.", ".dddeqqqeeeff.", ".cddeeeeeeeef.", "..cdddeeeeee..", "...ccddddde...");
        Add(book, "Thimble",
            ".....33333.....", "...334444433...", "..33455555443..", "..3424242424...", "..2434343434...", "..3424242424...", ".32434343434...",
            ".334242424243..",
            ".324343434344..", ".334242424243..", ".224343434343..", "22333444444433.", "23344555555443.", ".122333333322..");
        Add(book, "Note",
            ".......OO......", ".......OPP.....", ".......O.PPP...", ".......O..PPQ..", ".......O....Q..", ".......O....P..", ".......O...P...",
            ".......O.......", ".......O.......", "...OOPPO.......", "..OPPQQO.......", ".OPPQQPO.......", ".OPPPPPN.......", ".NOPPPN........",
            "..NNNN.........");
    }

    private static void Add(Sketchbook book, string name, params string[] rows) => book.Add(new Film(name, 1, 100) { Loops = true }, _ =>
    {
        var upright = Picture.Map(rows);
        return Picture.Of(upright.Height, upright.Width, (x, y) => upright[upright.Width - 1 - y, x]).Outlined();
    });
}
