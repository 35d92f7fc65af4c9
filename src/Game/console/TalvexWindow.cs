/// <summary>Builds the console's window: a plain dark panel over the upper half of the screen.</summary>
internal static class TalvexWindow
{
    private const int LongestLine = 500;                            // characters
    private const int Order = 850;                                  // above all but the pointer
    private const int KeptOutput = 4000;                            // characters: the list of commands outlasts the next lines of the log
    private const int Suggestions = 8;
    private const byte SheetOpacity = 220;

    // pixels
    private const int SheetHeight = 196, OutputEdge = 6, LineTop = 168, SendWidth = 50, ListLeft = 20, ListWidth = 380, ListEdge = 4;

    private static readonly Color Rim = Colors.Parse("42998a");

    /// <summary>
    /// Builds from the back to the front: panel, rim and suggestion list first, because the view
    /// takes references to them in its initializer. The view joins the screen last, when its
    /// references to these parts are set.
    /// </summary>
    public static Canvas Build()
    {
        var canvas = Widgets.Screen("Console", order: Order);
        var screen = canvas.Object;
        screen.Add<Image>(cover => cover.color = Color.Transparent);                    // the menus below are out of the pointer's reach
        // Takes the theme's ink colour but replaces its alpha with 220 of 255, so the game stays
        // faintly visible behind the text.
        var sheet = Band(screen, "Sheet", 0, SheetHeight, new(Theme.Ink.R, Theme.Ink.G, Theme.Ink.B, SheetOpacity));
        Band(screen, "Rim", SheetHeight, 1, Rim);
        var list = SuggestionList(screen);
        var output = Widgets.Scrolling(Band(sheet, "Output", 0, LineTop, Color.Transparent), OutputEdge);
        // One notch of the wheel moves two lines of text, converted from pixels to the units of
        // the interface.
        output.wheelStep = 2 * Theme.LineHeight * Ui.UnitsPerPixel;
        var view = new TalvexView
        {
            max_OutputLength = KeptOutput,
            clearOnSubmit = true,
            outputArea = output,
            consoleOutput = Text(output.content.Object),
            input = Line(sheet),
            suggestionList = list,
            suggestions = [.. Enumerable.Range(0, Suggestions).Select(_ => Suggestion(list))],
        };
        // Comes after the initializer because the button needs view.OnInput. Its left edge lies
        // SendWidth plus the theme's edge from the right border, in the gap that Line leaves free
        // on mobile.
        view.mobileSendButton = Widgets.Button(sheet, -Theme.Edge - SendWidth, LineTop, SendWidth, "Send", view.OnInput, from: Spot.UpperRight);
        screen.Add(view);
        return canvas;
    }

    /// <summary>Adds a coloured strip across the full width.</summary>
    private static SceneObject Band(SceneObject screen, string name, int top, int height, Color color) => screen.Element<Image>(name, band =>
    {
        band.color = color;
        // The width of 0 counts from the anchors: with the right one moved to the far edge, the
        // strip spans its parent.
        band.rect.Put(0, top, 0, height).upperRightAnchor = Spot.UpperRight;
    }).Object;

    private static TextView Text(SceneObject output) => output.Element<TextView>("Text", text =>
    {
        text.color = Theme.Text;
        text.style = TextStyle.Shadow;
    });

    /// <summary>
    /// The line fills the strip under the output. On a mobile platform its right end moves inwards
    /// by the button's width and one more edge, so that it doesn't lie under the Send button.
    /// </summary>
    private static InputField Line(SceneObject sheet)
    {
        var line = Widgets.Field(sheet, 0, 0, 0);
        EndAt(Theme.Edge);
        line.Object.Add<CurrentPlatformTypeHelper>(platform => platform.OnMobile += () => EndAt(Theme.Edge + SendWidth + Theme.Edge));
        line.longest = LongestLine;
        line.Object.Add<TalvexViewInput>();
        return line;

        // Span takes distances from the four sides, so the bottom one is what remains of the
        // sheet: 196 - 168 = 28 pixels, less the height of a button.
        void EndAt(int right) => line.rect.Span(Theme.Edge, LineTop, right, SheetHeight - LineTop - Theme.ButtonHeight);
    }

    /// <summary>Builds the suggestion list, which is as high as its visible rows.</summary>
    private static SceneObject SuggestionList(SceneObject screen)
    {
        var list = Widgets.Case(screen, 0, 0, 0, 0, name: "Suggestions");
        var rect = list.Get<UiRect>()!;
        // With the pivot in the upper left corner the list grows downwards from the line. Its
        // height starts at 0 and is left to the SizeFitter.
        rect.pivot = Spot.UpperLeft;
        rect.Put(ListLeft, LineTop + Theme.ButtonHeight, ListWidth, 0);
        list.Add<SizeFitter>();
        list.Add<VerticalGroup>(rows =>
        {
            rows.sizeAcross = ChildSize.Full;
            rows.padding = new(ListEdge * Ui.UnitsPerPixel);
        });
        return list;
    }

    /// <summary>
    /// The component must sit on the row's own object, since TalvexViewSuggestion looks for its
    /// Button there. The empty text is replaced later through ShowSuggestion.
    /// </summary>
    private static TalvexViewSuggestion Suggestion(SceneObject list)
    {
        var row = Widgets.Row(list, "").Object;
        return row.Add(new TalvexViewSuggestion { label = row.GetBelow<TextView>()! });
    }
}
