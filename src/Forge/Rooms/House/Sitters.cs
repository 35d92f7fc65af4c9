namespace Forge;

/// <summary>The family of the house, in oils.</summary>
internal static class Sitters
{
    private const int Border = 3;                                   // pixels of frame on each side

    /// <param name="Ground">The ramp of the canvas behind the figure.</param>
    public sealed record Sitter(string Ground, string[] Rows);

    /// <summary>Peaked cap, white beard, epaulettes.</summary>
    public static readonly Sitter Captain = new("sea",
    [
        "......RRRRRR......", "....RSSSSSSSSR....", "....RSSSwwSSSR....", ".....vwwwwvvv.....", "....##########....", ".....hiiiiihh.....",
        ".....i##ii##h.....", ".....ijiijiih.....", "....nniihhiinm....", "....noooooonnm....", "....nooo##onnm....", ".....nooooonm.....",
        "..www.nooonm.vvv..", ".wvwvSSnonmRRvuvu.", ".vTSSSSSnmRRRRRRu.", ".STSSSSSwSRRrRRRR.", ".STSSSSSSSRRwRRRR.", "SSTSSSSSwSRRRRRRRR",
        "SSSSSSSSSSRRRRRRRR", "SSSSSSSSwSRRRRRRRR",
    ]);

    /// <summary>In profile, her hair piled high, with pearls and a fan.</summary>
    public static readonly Sitter Widow = new("red",
    [
        "...........bbb....", "..........bccba...", ".......bbbbbbaa...", "......bccccbbaw...", ".....bcbbbbbbaa...", ".....jjjibbbbaa...",
        ".....j#jjibbaa....", "....jjjjjiiaa.....", ".....jjjiio.......", ".....sjjiih.......", "......jiiih.......", "........jih.......",
        "........jih.......", ".......ojihn......", ".....jjjonoiih....", "n.o.PPjjjjiiOON...", "nnoonPPPjiOOONNN..", ".nonPPPPOOOONNNN..",
        "..mjjPPOOOONNNNN..", "...jiOOOOONNNNNNN.",
    ]);

    /// <summary>Two girls who share one dress.</summary>
    public static readonly Sitter Twins = new("green",
    [
        "..ss........ss....", "..swww....wwsv....", ".wwwwwv..wwwwwv...", ".wjjjiv..wjjjiv...", ".w#j#iv..w#j#iv...", ".wjjjiv..wjjjiv...",
        ".w.ji.v..w.ji.v...", ".v.ji......ji.v...", "..oooon..oooon....", ".ooooonnooooonm...", ".oonooooooonnnm...", ".jonoooooonnnnmi..",
        ".j.sssssssrrrr.i..", "...oooooonnnnm....", "..ooonoooonnnmm...", "..oonoooonnmnnm...", ".ooonooonnnmnnmm..",
    ]);

    /// <summary>He takes after the sea.</summary>
    public static readonly Sitter Heir = new("blue",
    [
        "......CDDDC.......", ".....CDEEDDC......", "....CDEEDDDCC.....", "...nnnDDDDnnnB....", "...n#nDDDDn#nB....", "...nnmDDDCnnmB....",
        "....CDDDDCCCB.....", "...JCBBBBBBBCI....", "..J.CDDDCCCB..I...", ".....ooCCnn.......", "...XXoosrnnWW.....", "..XYXXosrnWWWW....",
        ".XYXXXXonWWWWWW...", ".XYXXXXonWWoWWW...", "XXYXXXXXWWWWWWWW..", "XXXXXXXXWWWWWWWW..",
    ]);

    /// <summary>By the middle of the frame's lower edge.</summary>
    public static void Hang(Canvas c, int x, int y, Sitter sitter)
    {
        int width = sitter.Rows[0].Length;
        c.Frame(x, y, width + 2 * Border, sitter.Rows.Length + 2 * Border + 2, sitter.Ground);
        c.Map(x - width / 2, y + Border, sitter.Rows);
    }
}
