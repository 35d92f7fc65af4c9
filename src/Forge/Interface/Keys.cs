using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>
/// "Ui/Key" is a typewriter key 13 high for any word: width of the word + 8, at least 13. What a controller or mouse has is a finished picture,
/// "Keys/A" to "Keys/MouseLeft", with its pivot at the upper left.
/// </summary>
public sealed class Keys() : Family(Page.Interface)
{
    private const int Height = 13, Round = 6;                       // Round: half the width of a key for one letter

    public override void Fill(Sketchbook book)
    {
        book.AddFrame("Ui/Key", Round, Cap(Round * 2 + 2));

        (string Text, uint Colour)[] letters = [("A", Of("green", 4)), ("B", Of("red", 4)), ("X", Of("blue", 3)), ("Y", Of("gold", 3)),
            ("LB", Of("bone", 4)), ("RB", Of("bone", 4)), ("LT", Of("bone", 4)), ("RT", Of("bone", 4)), ("R3", Of("bone", 4))];
        foreach (var (text, colour) in letters)
        {
            int width = text.Sum(c => Alphabet.Glyphs[c].Width + 1) - 1;
            var key = text[^1] == 'T' ? Trigger(width + 8) : Cap(Math.Max(Height, width + 8));
            Write(key, (key.Width - width + 1) / 2, 3, text, colour);
            book.Add("Keys/" + text, key);
        }
        book.Add("Keys/LeftStick", Stick('L'));
        book.Add("Keys/RightStick", Stick('R'));
        book.Add("Keys/Cross", Drawn("""
            ....#####....
            ....#555#....
            ....#505#....
            ....#000#....
            #####000#####
            #55500000555#
            #50000300005#
            #33300000333#
            #####000#####
            ....#000#....
            ....#303#....
            ....#333#....
            ....#####....
            """));
        book.Add("Keys/Menu", Marked("oooo", "....", "oooo", "....", "oooo"));
        book.Add("Keys/MouseLeft", Mouse());
    }

    private static uint Metal(float distance, int y) => Opaque | (distance > 5.5f ? Ink : Of("stone", distance <= 4.5f ? 0 : y < 5 ? 5 : y < 9 ? 3 : 2));

    private static Picture Cap(int width) => Picture.Of(width, Height, (x, y) =>
    {
        int across = Math.Max(0, Math.Max(Round - x, x - (width - 1 - Round))), down = y - Round;
        float distance = MathF.Sqrt(across * across + down * down);
        return distance > 6.4f ? 0 : Metal(distance, y);
    });

    /// <summary>Draws a trigger button, round above and flat below.</summary>
    private static Picture Trigger(int width) => Picture.Of(width, Height, (x, y) =>
    {
        int across = Math.Max(0, Math.Max(Round - x, x - (width - 1 - Round))), down = y < Round ? y - Round : 0;
        float distance = MathF.Max(MathF.Sqrt(across * across + down * down), y - Round);
        return distance > 6.4f ? 0 : Metal(distance, y);
    });

    private static Picture Stick(char side)
    {
        var stick = new Picture(15, 15);
        stick.Disc(7, 7, 7.4f,
            (i, j, distance) => distance > 6.5f ? Ink : distance > 5.5f ? Of("stone", j < 0 ? 5 : 2) : distance > 4.5f ? Ink : Of("stone", j < -2 ? 2 : 1));
        Write(stick, 6, 4, side.ToString(), Of("bone", 4));
        return stick;
    }

    private static Picture Marked(params string[] sign)
    {
        var key = Cap(Height);
        var mark = Picture.Map(sign);
        key.Blit(mark, (Height - mark.Width + 1) / 2, (Height - mark.Height) / 2);
        return key;
    }

    /// <summary>A mouse seen from above; its left button is gold.</summary>
    private static Picture Mouse() => Picture.Of(11, Height, (x, y) =>
    {
        int across = Math.Abs(x - 5), down = Math.Max(0, Math.Max(5 - y, y - 7));
        float distance = MathF.Sqrt(across * across + down * down);
        if (distance > 5.5f) return 0;
        if (distance > 4.5f) return Opaque | Ink;
        bool wheel = x == 5 && y is > 1 and < 6;
        if (y == 6 || x == 5 && y < 6 && !wheel) return Opaque | Ink;
        return Opaque | (x < 5 && y < 6 ? Of("gold", 3) : wheel ? Of("stone", 2) : distance > 3.5f ? Of("stone", 5) : Of("stone", 4));
    });

    private static void Write(Picture on, int x, int y, string text, uint colour)
    {
        foreach (char sign in text)
        {
            foreach (var (i, j) in Alphabet.Glyphs[sign].Pixels) on.Dot(x + i, y + j, colour);
            x += Alphabet.Glyphs[sign].Width + 1;
        }
    }
}
