/// <summary>Texts by id.</summary>
public static partial class Widgets
{
    /// <summary>
    /// Makes a text, button or row show the text of an id, in whatever language is chosen. It works before start-up, and a later call changes the id.
    /// </summary>
    public static T Says<T>(this T widget, int textId) where T : UiPart
    {
        var label = LabelOf(widget).Object;
        if (label.Get<UILocalizationText>() is { } localized)
        {
            localized.id = textId;
            localized.SetText();
        }
        else label.Add<UILocalizationText>(text => text.id = textId);
        return widget;
    }

    /// <summary>The same for a text that is put together; the function runs now and after every change of language.</summary>
    public static T Says<T>(this T widget, Func<string> compose) where T : UiPart
    {
        var label = LabelOf(widget).Object;
        var text = label.Get<ComposedText>() ?? label.Add<ComposedText>();
        text.compose = compose;
        text.Write();
        return widget;
    }

    /// <summary>An outlined line near the foot of the picture, transparent until it is faded in.</summary>
    /// <param name="foot">Pixels from the picture's lower edge to the text's upper one.</param>
    public static TextView Subtitle(SceneObject screen, int foot = 60)
    {
        const int width = 600;
        return Text(screen, -width / 2, -foot, width, "", Color.Transparent, Spot.Upper, TextStyle.Outline, Spot.Lower);
    }

    /// <summary>Keeps a headline to the height of one line: where it is too long for that, it takes the next smaller size.</summary>
    public static TextView BestFit(this TextView headline)
    {
        headline.Get<SizeFitter>()?.enabled = false;
        headline.isBestFit = true;
        headline.rect.height = Theme.LineHeight * headline.textSize * Ui.UnitsPerPixel;
        headline.align = headline.align with { Y = Spot.Middle.Y };
        return headline;
    }

    /// <summary>The text itself, or the one on a button or row.</summary>
    public static TextView LabelOf(UiPart widget) => widget as TextView ?? widget.Object.Find("Text")!.Get<TextView>()!;

    /// <summary>A window with its name at the top and a rule below it; its content begins at <see cref="Theme.TitleHeight"/>.</summary>
    public static SceneObject TitledWindow(SceneObject parent, int width, int height, int titleId)
    {
        const int titleTop = 6, ruleTop = 34;
        var window = Window(parent, width, height);
        Headline(window, Theme.WindowPadding, titleTop, width - 2 * Theme.WindowPadding, "", Spot.Upper).Says(titleId).BestFit();
        Rule(window, Theme.WindowPadding, ruleTop, width - 2 * Theme.WindowPadding);
        return window;
    }
}
