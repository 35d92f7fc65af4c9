/*
 * Builds one screen in code with widgets side by side, each kind of control once per WidgetState,
 * for looking at and for WidgetTests to run. Build makes the canvas and its background, then lets
 * one method per region add its widgets at fixed pixel places, and last starts a routine on the
 * canvas. That routine finds the dropdown that Handles has made, opens and closes it, and puts a
 * window on a second screen. As it waits in world time, the later parts appear only while the
 * world is stepped.
 */
using System.Collections;

/// <summary>A scene that shows every widget in every state. After a second a list opens, after two a window.</summary>
internal static class WidgetScene
{
    private const int StatePitch = 24;
    /// <summary>
    /// The index of a state is also its row in Handles, 24 pixels below the one before.
    /// </summary>
    private static readonly WidgetState[] States = Enum.GetValues<WidgetState>();

    public static void Build()
    {
        var canvas = Widgets.Screen("Widgets");
        var screen = canvas.Object;
        screen.Add<UiEvents>();
        var ground = Widgets.Picture(screen, "", 0, 0, 0, 0);
        ground.color = Colors.Parse("191726");
        // Spans the canvas without margins, so the background follows the window size. It replaces
        // the empty rect given above.
        ground.rect.Span();

        Surfaces(screen);
        Handles(screen);
        Keys(screen);
        Notes(screen);
        var hints = Widgets.Hints(screen);
        Widgets.Hint(hints, "Enter", "Choose");
        Widgets.Hint(hints, "Esc", "Back");
        // Has to come after Handles, which makes the only dropdown at this point. Earlier there
        // would be none to find.
        canvas.StartRoutine(OpenThings(screen.GetBelow<Dropdown>()!));
    }

    private static IEnumerator OpenThings(Dropdown dropdown)
    {
        // The first step of the world runs no further than this wait. The list is open from second
        // one to second two, and then the window takes its place, so a test must run past two
        // seconds to meet both.
        yield return Wait.Seconds(1);
        dropdown.Open();
        yield return Wait.Seconds(1);
        dropdown.Close();
        // A screen of its own with a higher order than the first, so that the whole window goes
        // when this one object is destroyed.
        var window = Widgets.WindowScreen("Question", order: 10);
        var question = Widgets.Window(window.Object, 220, 76, "Question");
        // The button destroys the screen it stands on. It is selected at once, so the window opens
        // with a choice already made.
        Widgets.Button(question, 14, 42, 92, "Yes", window.Object.Destroy, "Enter").Select();
        Widgets.Hint(Widgets.Hints(window.Object), "Esc", "Close");
    }

    private static void Surfaces(SceneObject screen)
    {
        // The five surfaces are 116 wide and 126 apart, which leaves 10 pixels between them. The
        // last ends at 514 + 116 = 630, within the narrowest picture of 640.
        Widgets.Deep(screen, 10, 6, 116, 42);
        Widgets.Paper(screen, 136, 6, 116, 42);
        Widgets.Tag(screen, 262, 6, 116, 42);
        Widgets.Case(screen, 388, 6, 116, 42);
        Widgets.Well(screen, 514, 6, 116, 42);
    }

    private static void Handles(SceneObject screen)
    {
        const int top = 56;
        var list = Widgets.List(screen, 290, top, 158, 90);
        for (int i = 0; i < States.Length; i++)
        {
            var state = States[i];
            Set(Widgets.Button(screen, 14, top + i * StatePitch, 130, state.ToString()), state);
            // Each row shows another filling, for instance .15 + 2 * .17 = .49 in the third.
            Set(Widgets.Slider(screen, 160, top + 3 + i * StatePitch, 84, .15f + i * .17f), state);
            Set(Widgets.Switch(screen, 254, top + 4 + i * StatePitch, i % 2 == 0), state);
            // The first row shows a word in the colour of harm, the others a number in their usual
            // colour (null), such as 40 in the third.
            Set(Widgets.Row(list.content.Object, state.ToString(), value: i == 0 ? "Empty" : $"{i * 20}",
                valueColor: i == 0 ? Theme.Harm : null, height: 20), state);
        }

        var paper = Widgets.Paper(screen, 456, top + 18, 178, 68);
        Widgets.Headline(paper, 14, 8, 150, "Headline", onPaper: true);
        // Three tints within one text that is meant to wrap, so colours and line breaks are seen
        // together.
        Widgets.Writing(paper, 14, 34, 150,
            $"Text {RichText.Tint("faded", Theme.Faded)} {RichText.Tint("name", Theme.Name)} {RichText.Tint("warning", Theme.Warning)} and a second line");
        Widgets.Tab(screen, 460, top + 19, "Open").isOpen = true;
        Widgets.Tab(screen, 506, top + 19, "Closed");
        Widgets.Dropdown(screen, 456, top + 92, ["1280 x 720", "1920 x 1080", "2560 x 1440", "3840 x 2160"], 1);
    }

    /// <summary>
    /// Brings a widget into a state through its own properties, as no key or mouse is held here.
    /// Pressed is shown by isOpen. States without a branch of their own leave the widget usable,
    /// closed and unselected.
    /// </summary>
    private static void Set(Selectable widget, WidgetState state)
    {
        widget.isUsable = state != WidgetState.Disabled;
        widget.isOpen = state == WidgetState.Pressed;
        if (state == WidgetState.Selected) widget.Select();
    }

    private static void Keys(SceneObject screen)
    {
        const int top = 194;
        var keys = screen.Element<HorizontalGroup>("Keys", line =>
        {
            // The gap is in units and therefore multiplied, while Put below takes pixels.
            line.gap = 5 * Ui.UnitsPerPixel;
            line.rect.Put(14, top - 18, 400, Theme.KeyHeight);
        }).Object;
        // Short names and names of pictures under "Keys/" are mixed on purpose in one row, so
        // their heights and distances can be compared.
        foreach (var key in new[] { "E", "Q", "1", "Tab", "Shift", "Esc", "Space", "Keys/MouseLeft",
            "Keys/A", "Keys/B", "Keys/X", "Keys/Y", "Keys/LB", "Keys/RT" }) KeyCap.Make(keys, key);

        var locked = Widgets.Picture(screen, "Icons/AidKit_Big", 440, top + 2, 24, 24);
        // Grey material and a partial filling at once, to see that the two work together on one
        // picture.
        locked.material = Graphic.Grey;
        locked.fill = .7f;
    }

    private static void Notes(SceneObject screen)
    {
        const int top = 232;
        Widgets.Label(screen, 14, top, "Not enough energy", Theme.Gain);
        Widgets.Headline(screen, 120, top, 200, "The tide");
        Widgets.Rule(screen, 14, top + 30, 200);
        // The text is wider than the 100 pixels of the field, and the field is active, so it shows
        // how an overlong entry is cut while it is edited.
        Widgets.Field(screen, 210, top, 100, "A line that is longer than its field").Activate();
        // A very long word and, below, a sentence without blanks: the two cases in which a line
        // cannot simply break at a blank. WidgetTests checks that no text needs more height than
        // it has.
        Widgets.Text(screen, 14, top + 36, 180,
            "Donaudampfschifffahrtsgesellschaftskapitän Müller überquerte den größten Ozean der Welt, ohne ein einziges Mal zu fragen.");
        Widgets.Text(screen, 210, top + 36, 100, "你好，世界。这是一个很长的句子，它必须换行。");
        var window = Widgets.Deep(screen, 330, top - 2, 176, 100);
        string[] names = ["返回游戏", "Zur Bibliothek der vergessenen Namen zurückkehren", "Настройки"];
        // The second label is too long for one line, so what follows it moves down by 13 more: the
        // buttons stand at 10, 33 and 10 + 46 + 13 = 69.
        for (int i = 0; i < names.Length; i++) Widgets.Button(window, 14, 10 + i * 23 + (i > 1 ? 13 : 0), 148, names[i], key: i == 0 ? "E" : null);
    }
}
