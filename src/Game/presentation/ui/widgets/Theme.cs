/// <summary>Colours by role and the common sizes, in pixels of interface art. Texts take their colour from here and from nowhere else.</summary>
public static class Theme
{
    public const int Edge = 6, HintsHeight = 19, LineHeight = Fonts.LineHeight, RowHeight = 16, ButtonHeight = 20, SlotSize = 28;

    /// <summary>7 mm on a phone that is 13.5 cm wide.</summary>
    public const int FingerSize = 33;

    public const int KeyHeight = 13, SliderHeight = 14;

    /// <summary>From a window's edge, or that of a paper, to what stands in it.</summary>
    public const int WindowPadding = 14;

    /// <summary>From the upper edge of a window with a title to its content.</summary>
    public const int TitleHeight = 44;

    // on dark grounds and over the scene
    public static readonly Color Text = Colors.Parse("d8cda4"), Strong = Colors.Parse("f7f1d6"), Lit = Colors.Parse("fbe98a"),
        Quiet = Colors.Parse("9498a0"), Off = Colors.Parse("686a7d"),
        Gain = Colors.Parse("ebb93f"), Good = Colors.Parse("a8b561"), Harm = Colors.Parse("f0875a"), Eerie = Colors.Parse("8acfa6");

    /// <summary>A price that can't be paid: lighter than <see cref="Off"/>, since it is read, yet no eye takes it for gold or sea green.</summary>
    public static readonly Color TooDear = Colors.Parse("7e8290");

    // on paper
    public static readonly Color Written = Colors.Parse("41262a");
    public static readonly Color Faded = Colors.Parse("693f33");
    public static readonly Color Name = Colors.Parse("5c1429");
    public static readonly Color Warning = Colors.Parse("96202f");

    /// <summary>The colour of text shadows and of the veil behind windows.</summary>
    public static readonly Color Ink = Colors.Parse("0c0a14"), Shadow = Colors.Parse("45445c");

    public const byte HintsOpacity = 140;

    /// <summary>The colour of a widget's text.</summary>
    public static Color Of(WidgetState state) => state switch
    {
        WidgetState.Normal => Text,
        WidgetState.Pointed => Strong,
        WidgetState.Selected => Lit,
        WidgetState.Pressed => Gain,
        WidgetState.Disabled => Off,
    };
}
