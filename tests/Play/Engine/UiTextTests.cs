/// <summary>Text knows its height in the call that sets it, and breaks as its language wants.</summary>
public sealed class UiTextTests
{
    [SetUp]
    public void Begin() => World.Reset();

    [Test]
    public void The_height_is_known_at_once()
    {
        var view = Text(100, "One line");
        // The fitter sets the rect's height from the text. No World.Step follows in this test, so
        // each height has to be right as soon as the setter returns.
        view.Object.Add<SizeFitter>();
        Assert.That(view.rect.height, Is.EqualTo(Fonts.LineHeight * Ui.UnitsPerPixel));
        view.text = "This is long enough for a second line";
        Assert.That(view.rect.height, Is.EqualTo(2 * Fonts.LineHeight * Ui.UnitsPerPixel));
        // This asks for the height at another width: the same text that fills two lines in its own
        // rect needs just one here.
        Assert.That(view.HeightFor(1000), Is.EqualTo(Fonts.LineHeight * Ui.UnitsPerPixel));
        view.textSize = 2;
        // Signs of double size make each line twice as high, and at least two lines remain in the
        // same width, hence at least four plain heights. The wider words may need further lines,
        // so there is no upper bound.
        Assert.That(view.rect.height, Is.GreaterThanOrEqualTo(4 * Fonts.LineHeight * Ui.UnitsPerPixel));
    }

    /// <summary>
    /// A bar in the expected text stands for a line break. Besides breaks at blanks the cases cover
    /// a word too long for a line, which is cut where the room ends, Chinese, which breaks between
    /// signs but puts no closing mark first and no opening quote last, tags, which take no width,
    /// and numbers, which stay with a short unit ("2 s", "30 %") but not with a following word ("6
    /// sat").
    /// </summary>
    [TestCase("Zur Bibliothek der vergessenen Namen", 100, "Zur Bibliothek der|vergessenen Namen")]
    [TestCase("Über den größten Fluß.\nUnd zurück", 300, "Über den größten Fluß.|Und zurück")]
    [TestCase("Donaudampfschifffahrtsgesellschaft", 100, "Donaudampfschifffahrt|sgesellschaft")]
    [TestCase("你好，世界。这是一个", 36, "你好，|世界。|这是|一个")]
    [TestCase("他说“你好”。", 36, "他说|“你|好”。")]
    [TestCase("返回 Lullmouth 车站", 74, "返回 Lullmouth|车站")]
    [TestCase("a <color=red>long</color> way", 30, "a long|way")]
    [TestCase("Melee attack speed +0.2.", 96, "Melee attack|speed +0.2."), TestCase("Volume 30 %", 50, "Volume|30 %")]
    [TestCase("Gift 0,4 je Sekunde, 2 s lang.", 96, "Gift 0,4 je Sekunde,|2 s lang."), TestCase("All 6 sat down", 30, "All 6|sat|down")]
    [TestCase("Оглушает на 2 с и отбрасывает.", 62, "Оглушает на|2 с и|отбрасывает.")]
    [TestCase("近战攻击速度+0.4", 74, "近战攻击|速度+0.4"), TestCase("每秒一，持续2秒。弹药五", 84, "每秒一，持续|2秒。弹药五")]
    [TestCase("One for brushes, one for teeth", 128, "One for brushes, one|for teeth")]
    [TestCase("An utterly incomprehensible", 100, "An utterly|incomprehensible")]
    [TestCase("10\u00A0000 years", 34, "10000|years")]
    public void Lines_break_where_the_language_allows(string text, int width, string expected)
    {
        var layout = new TextLayout();
        layout.Build(text, 1, TextStyle.Plain, width, width, 0);
        // Letters with and without a face have different offsets within a line. Taking the right
        // one off gives the letters of a line one common key, otherwise a line that mixes Chinese
        // and Latin would fall into two groups.
        var lines = layout.letters.GroupBy(l => l.y - (l.face == null ? Fonts.SignRowsAbove : Fonts.RowsAbove)).OrderBy(g => g.Key);
        Assert.That(string.Join('|', lines.Select(WithBlanks)), Is.EqualTo(expected));
        Assert.That(layout.width, Is.LessThanOrEqualTo(width));

        string WithBlanks(IEnumerable<Letter> line)
        {
            // Larger than any index, so the first letter of a line never gets a blank before it,
            // though one was dropped at the break.
            int before = int.MaxValue;
            return string.Concat(line.Select(l =>
            {
                bool follows = before < l.index && text[before..l.index].Contains(' ');
                before = l.index;
                return follows ? " " + l.sign : l.sign.ToString();
            }));
        }
    }

    [TestCase("他说“第5章·Low”……", "Low"), TestCase("“5…”", "“5…”")]
    public void Quotes_dots_and_digits_among_Chinese_signs_come_from_their_font(string text, string ownLetters)
    {
        var layout = new TextLayout();
        layout.Build(text, 1, TextStyle.Plain, 1000, 1000, 0);
        // Letters with a face come from the game's own font, those without from the Chinese one.
        // Beside Chinese signs the quotes, dots and digits must change over and only "Low" stays.
        // Without a Chinese sign the same marks all keep the own font.
        Assert.That(string.Concat(layout.letters.Where(l => l.face != null).Select(l => l.sign)), Is.EqualTo(ownLetters));
    }

    [TestCase("Leave? Everything since the last save is lost.", 190, 2, .6f)]
    [TestCase("Donaudampfschifffahrtsgesellschaft", 100, 2, 1f)]
    public void Centred_lines_are_equally_long_and_split_no_word_for_it(string text, int width, int lines, float share)
    {
        var view = Text(width, text);
        // Measured before the text is centred, as the width that the share below refers to.
        int widest = view.inkArea.Width;
        // Centring evens out the lines without adding one: the question shrinks to about 60 % of
        // its former width. The single long word keeps its full width, since its break is forced
        // and must not be moved for looks.
        view.align = Spot.Upper;
        Assert.That((view.lineCount, (float)view.inkArea.Width / widest), Is.EqualTo((lines, share)).Within(.05f));
    }

    [Test]
    public void Foreign_text_shows_as_it_is()
    {
        const string typed = "<color=red>x</color>";
        var layout = new TextLayout();
        // Once escaped, the tags have to come out as letters, sign by sign, and must colour
        // nothing.
        layout.Build(RichText.Escape(typed), 1, TextStyle.Plain, 1000, 1000, 0);
        Assert.That(string.Concat(layout.letters.Select(l => l.sign)), Is.EqualTo(typed));
        Assert.That(layout.letters.Select(l => l.tint), Is.All.Null);
        // The counterpart: a tint made by code colours its own letters and ends there, so y has
        // none.
        layout.Build(RichText.Tint("x", Color.Red) + "y", 1, TextStyle.Plain, 1000, 1000, 0);
        Assert.That(layout.letters.Select(l => l.tint), Is.EqualTo(new Color?[] { Color.Red, null }));
    }

    [Test]
    public void Typing_moves_nothing()
    {
        var view = Text(80, "The tide takes you, and nobody asks");
        var brush = new Listed();
        new UiDrawing().Draw(brush);
        // A copy is needed, because the same list is cleared and filled again below.
        var whole = brush.Places.ToList();
        // Cuts the text within "takes". If the lines were broken anew for the visible part, a word
        // could begin on one line and jump to the next while it is typed, and its letters would
        // stand at places unknown to the full text.
        view.shownLength = 12;
        brush.Places.Clear();
        new UiDrawing().Draw(brush);
        // Without this an empty drawing would pass, as no places at all are part of any set.
        Assert.That(brush.Places, Has.Count.GreaterThan(5));
        Assert.That(whole, Is.SupersetOf(brush.Places));
    }

    [Test]
    public void Every_letter_of_our_languages_is_in_the_font()
    {
        const string letters = "AZaz09.,!?äöüÄÖÜßñÑáéíóú¿¡«»—…АЯаяЁёЙй";
        // Font sprites are named after the sign's code as four hexadecimal digits, so A is looked
        // up as Font/0041. The signs that have no sprite are listed in the failure.
        Assert.That(letters.Where(l => Sprites.Find($"Font/{(int)l:X4}") == null), Is.Empty);
    }

    /// <summary>
    /// The width is in pixels. The height of 50 stays until a test adds a SizeFitter.
    /// </summary>
    private static TextView Text(int width, string text) => SceneObject.Make("Screen").Add<Canvas>().Object.Element<TextView>("Text", view =>
    {
        view.text = text;
        view.rect.Put(0, 0, width, 50);
    });

    /// <summary>
    /// A brush that paints nothing and notes where each piece and each sign would go. The list
    /// grows from drawing to drawing until the test clears it.
    /// </summary>
    private sealed class Listed : IUiBrush
    {
        public readonly List<Vector2> Places = [];

        public void Clip(Rectangle area) { }
        public void Use(string? material) { }
        public void Draw(in UiPiece piece) => Places.Add(piece.at);
        public void DrawSign(char sign, Vector2 at, float cell, ReadOnlySpan<Color> shades) => Places.Add(at);
    }
}
