namespace Forge;

/// <summary>One glyph as filled pixels. Row 0 is the top of the capitals; accents stand above at negative rows.</summary>
internal sealed record Glyph(HashSet<(int X, int Y)> Pixels)
{
    public int Width => Pixels.Count == 0 ? 0 : Pixels.Max(p => p.X) + 1;

    public bool Has(int x, int y) => Pixels.Contains((x, y));
}

/// <summary>The shapes of the text font: Latin with accents, Cyrillic, digits, punctuation. <see cref="HeadlineAlphabet"/> needs them all too.</summary>
internal static class Alphabet
{
    /// <summary>Each entry is the character, then one digit (0-9, A-V) per row from the top; its five bits are pixels, the highest at the left.</summary>
    private const string Shapes = """
        AEHHVHHH BUHHUHHU CEHGGGHE DUHHHHHU EVGGUGGV FVGGUGGG GEHGNHHF HHHHVHHH IS88888S J72222IC KHIKOKIH LGGGGGGV MHRLLHHH NHPLJHHH OEHHHHHE PUHHUGGG
        QEHHHLID RUHHUKIH SFGGE11U TV444444 UHHHHHHE VHHHHHA4 WHHHLLRH XHHA4AHH YHHA4444 ZV1248GV
        a00C2EIE bGGSIIIS c00EGGGE d22EIIIE e00CIUGE fC8S8888 g00EIIIE2C hGGSIIII iG0GGGGG j80888888G kGGIKOKI lGGGGGG8 m00QLLLL n00SIIII o00CIIIC p00SIIISGG
        q00EIIIE22 r00KOGGG s00EGC2S t88S8884 u00IIIIE v00HHHA4 w00HLLLA x00IICII y00IIIIE2C z00U48GU
        0CIIIIIC 14C4444E 2CI248GU 3CI2C2IC 44CKKU44 5UGS22IC 6CGSIIIC 7U224488 8CIICIIC 9CIIE22C .000000G ,0000008G :00G000G ;0080008G !GGGGG0G ?CI24808 'GG
        "KK -000S +0008S8 =000S0S /44888GG (8GGGGG8 )G88888G %PP248JJ *0K8K [OGGGGGO ]O88888O &8KK8LID #0AVAVA <0048G84 >00G848G «000AKA »000KAK —000V
        _0000000V ¿808GGIC ¡G0GGGGG …000000L ı00GGGGG ßCIIKIIK æ00U5FKF œ00FLNKF ø00EMMQS ŒFKKNKKF ÆFKKVKKN Ł8ACO88F ł88CO888 ØEJLLLPE
        БVGGUHHU ГVGGGGGG Д6AAAAAVH ЖLLLELLL ЗEH161HE ИHHJLPHH Л799999H ПVHHHHHH УHHHF1HE Ф4ELLLE4 ЦIIIIIIV1 ЧHHHF111 ШLLLLLLV ЩLLLLLLV1 ЪO88E99E ЫHHHPLLP
        ЬGGGUHHU ЭEH171HE ЮILLTLLI ЯFHHF59H ЄEHGSGHE
        бEGSIIIC в00SISIS г00SGGGG д006AAAVH ж00LLELL з00S2C2S и00HJLPH к00IKOKI л00EAAAI м00HRLHH н00IIUII п00UIIII т00S8888 ф04ELLLE44 х00HA4AH ц00IIIIV1
        ч00IIE22 ш00LLLLV щ00LLLLV1 ъ00O8E9E ы00HHPLP ь00GGSIS э00S2E2S ю00ILTLI я00EIEAI є00EGSGE
        $4FKE5U4 @EHNLNGF \GG88844 ^4AH `G8 {688G886 }O44244O |GGGGGGGG ~0009M –000U −000S ·000G •00OO ×000K8K °8K8 “KK ”KK „000000AK ‘GG ’GG ‚0000008G
        →0042V24 ←0048V84 ↑4EL4444 ↓4444LE4 ↵1159V84 ˽0000HHV
        """;

    /// <summary>Characters that share another character's glyph.</summary>
    private const string Twins = """
        АA ВB ЕE КK МM НH ОO РP СC ТT ХX ІI аa еe оo рp сc уy іi
        """;

    /// <summary>Accents of two rows.</summary>
    private const string Marks = "´48 `G8 ^8K ¨K0 ~AK ˇK8 ˘IC °OO ˙08 ¸8G ˛GO", HangingMarks = "¸˛";

    /// <summary>Each entry is the accented letter, its base letter and its accent.</summary>
    private const string Accented = """
        ÁA´ ÀA` ÂA^ ÄA¨ ÃA~ ÅA° ĄA˛ ÇC¸ ĆC´ ČCˇ ÉE´ ÈE` ÊE^ ËE¨ ĘE˛ ĚEˇ ÍI´ ÌI` ÎI^ ÏI¨ ĞG˘ İI˙ ÑN~ ŃN´ ÓO´ ÒO` ÔO^ ÖO¨ ÕO~ ŘRˇ ŚS´ ŠSˇ
        ŞS¸ ÚU´ ÙU` ÛU^ ÜU¨ ŮU° ÝY´ ŹZ´ ŻZ˙ ŽZˇ áa´ àa` âa^ äa¨ ãa~ åa° ąa˛ çc¸ ćc´ čcˇ ée´ èe` êe^ ëe¨ ęe˛ ěeˇ íı´ ìı` îı^ ïı¨ ğg˘ ñn~
        ńn´ óo´ òo` ôo^ öo¨ õo~ řrˇ śs´ šsˇ şs¸ úu´ ùu` ûu^ üu¨ ůu° ýy´ źz´ żz˙ žzˇ ЁE¨ ёe¨ ЙИ˘ йи˘ ЇI¨ їı¨
        """;

    private const int CapitalHeight = 7, MarkHeight = 3;             // an accent takes two rows and one empty row

    public static readonly SortedDictionary<char, Glyph> Glyphs = [];

    static Alphabet()
    {
        foreach (var entry in Entries(Shapes)) Glyphs[entry[0]] = Read(entry[1..]);
        AddRelated(Glyphs, Entries(Marks).ToDictionary(e => e[0], e => Read(e[1..])), CapitalHeight, MarkHeight);
    }

    /// <summary>Adds the letters that look like another one, and those with an accent.</summary>
    public static void AddRelated(IDictionary<char, Glyph> glyphs, IDictionary<char, Glyph> marks, int capitalHeight, int markHeight)
    {
        foreach (var pair in Entries(Twins)) glyphs[pair[0]] = glyphs[pair[1]];
        foreach (var entry in Entries(Accented))
            glyphs[entry[0]] = Joined(glyphs[entry[1]], marks[entry[2]], entry[2], capitalHeight, markHeight);
    }

    private static string[] Entries(string table) => table.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    private static Glyph Read(string rows)
    {
        var pixels = new HashSet<(int, int)>();
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < 5; x++)
                if ((Digit(rows[y]) >> 4 - x & 1) == 1) pixels.Add((x, y));
        return new(pixels);
    }

    private static int Digit(char c) => c <= '9' ? c - '0' : c - 'A' + 10;

    private static Glyph Joined(Glyph letter, Glyph mark, char kind, int capitalHeight, int markHeight)
    {
        int top = HangingMarks.Contains(kind) ? capitalHeight : letter.Pixels.Min(p => p.Y) - markHeight;
        int right = kind == '˛' ? letter.Width - mark.Width : (int)MathF.Round((letter.Width - mark.Width) / 2f + .01f), shift = Math.Max(0, -right);
        return new([.. letter.Pixels.Select(p => (p.X + shift, p.Y)), .. mark.Pixels.Select(p => (p.X + right + shift, p.Y + top))]);
    }
}
