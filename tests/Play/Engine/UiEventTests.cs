/// <summary>Pointer and keys reach the element that the player means, and no other.</summary>
public sealed class UiEventTests
{
    private const float Frame = 1 / 60f;
    private SceneObject screen = null!;
    private List<string> heard = null!;

    [SetUp]
    public void Begin()
    {
        World.Reset();
        heard = [];
        screen = SceneObject.Make("Screen").Add<Canvas>().Object;
        screen.Add<UiEvents>();
        // One step before each test, so that canvas and UiEvents are already running when it adds
        // its elements.
        World.Step(Frame);
    }

    [Test]
    public void The_old_one_is_deselected_first_and_at_once()
    {
        var (one, two) = (Listener("one"), Listener("two"));
        World.Step(Frame);
        Selection.Select(one);
        Selection.Select(two);
        // Selecting what is already selected is silent, and selecting null only deselects; hence
        // four lines from four calls.
        Selection.Select(two);
        Selection.Select(null);
        Assert.That(heard, Is.EqualTo(new[] { "one selected", "one deselected", "two selected", "two deselected" }));
    }

    [Test]
    public void A_click_reaches_the_topmost_only()
    {
        // Both buttons lie at the same place, and of equals the later one is on top.
        Button("below", 0);
        var top = Button("top", 0);
        Click();
        Assert.That(heard, Is.EqualTo(new[] { "top" }));

        // The image is what the pointer meets. Without it the upper button is out of reach, and
        // the click goes to the one below.
        top.Object.Get<Image>()!.takesPointer = false;
        Click();
        Assert.That(heard, Is.EqualTo(new[] { "top", "below" }), "the pointer reaches through what takes no clicks");
    }

    [TestCase("opacity")]
    [TestCase("canvas")]
    [TestCase("group")]
    [TestCase("clipped")]
    [TestCase("hidden")]
    public void What_is_not_seen_takes_no_clicks(string how)
    {
        Button("below", 0);
        // The cover is made after the lower button and spans the screen, so its button would win
        // the click if the case did not take it away.
        var cover = screen.Element("Cover", rect => rect.Span());
        Button("top", 0, cover);
        switch (how)
        {
            case "opacity": cover.Add<GroupOpacity>().opacity = 0; break;
            case "canvas": cover.Add<Canvas>().enabled = false; break;
            case "group": cover.Add<GroupOpacity>().takesPointer = false; break;
            case "clipped":
                // The cover begins 400 to the right and its button is put 400 back. The button
                // thus lies under the pointer but outside the area that clips it.
                cover.Get<UiRect>()!.Span(left: 400);
                cover.Add<ClipArea>();
                cover.children[0].Get<UiRect>()!.Put(-400, 0, 20, 20);
                break;
            case "hidden": cover.SetActive(false); break;
        }
        Click();
        Assert.That(heard, Is.EqualTo(new[] { "below" }));
    }

    [Test]
    public void Higher_canvases_lie_above_those_they_hang_in()
    {
        // Made before "later", which would put it underneath; its order of 5 is what lifts it.
        var layer = screen.Element<Canvas>("Layer", canvas =>
        {
            canvas.order = 5;
            canvas.rect.Span();
        });
        Button("layer", 0, layer.Object);
        Button("later", 0);
        Click();
        Assert.That(heard, Is.EqualTo(new[] { "layer" }));
    }

    /// <summary>The key is handled early in the frame, as the game's input is, before the interface looks at it.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void The_key_that_opens_a_window_presses_nothing_in_it(bool byCanvas)
    {
        var window = screen.Element<Canvas>("Window", canvas => canvas.rect.Span());
        var button = Button("pressed", 0, window.Object);
        // Two ways to hide the window: its canvas alone, or the whole object.
        if (byCanvas) window.enabled = false; else window.Object.SetActive(false);
        screen.Add<Opener>(opener => opener.open = () =>
        {
            if (byCanvas) window.enabled = true; else window.Object.SetActive(true);
            // Selected in the same frame in which the key is pressed, the case in which the
            // interface could take that key as a press of the new button.
            button.Select();
        });
        World.Step(Frame);
        // The pointer already rests where the button will appear, so the mouse press of that frame
        // must not count for it either.
        Hands.MoveTo(new(30, 30));
        Hands.Press(Key.Return);
        Hands.Press(PointerButton.Left);
        for (int i = 0; i < 3; i++) World.Step(Frame);
        Assert.That(heard, Is.Empty);
        // By now the opener no longer reacts, so this key belongs to the selected button alone.
        Hands.Press(Key.Return);
        World.Step(Frame);
        Assert.That(heard, Is.EqualTo(new[] { "pressed" }));
    }

    [Test]
    public void A_press_that_leaves_is_no_click_and_a_drag_is_none()
    {
        Button("one", 0);
        Button("two", 40);
        Hands.MoveTo(new(30, 30));
        Hands.Hold(PointerButton.Left);
        World.Step(Frame);
        // Pressed over "one", released over "two": the first misses the release, the second the
        // press, so neither is clicked, though the selection has followed the pointer.
        Hands.MoveTo(new(150, 30));
        World.Step(Frame);
        Hands.Release(PointerButton.Left);
        World.Step(Frame);
        Assert.That(heard, Is.Empty);
        Assert.That(Selection.Current?.name, Is.EqualTo("two"), "pointing selects");
    }

    [Test]
    public void A_press_selects_what_pointing_selects_and_nothing_else([Values] bool byPointing)
    {
        // Selected beforehand and away from the pointer, so it shows whether the click on "two"
        // moves the selection. The click itself is heard in both cases.
        Button("one", 40).Select();
        Button("two", 0).isSelectedByPointing = byPointing;
        Click();
        Assert.That((heard.Single(), Selection.Current?.name), Is.EqualTo(("two", byPointing ? "two" : "one")));
    }

    [Test]
    public void A_press_that_ends_because_the_window_loses_the_focus_is_no_click()
    {
        Button("one", 0);
        Hands.MoveTo(new(30, 30));
        Hands.Hold(PointerButton.Left);
        World.Step(Frame);
        // The button is still held when the focus goes, which ends the press without a click.
        Hands.Focus(false);
        World.Step(Frame);
        Assert.That(heard, Is.Empty);
        // Let go while the window has no focus, so the click that follows begins from an untouched
        // button and is heard once.
        Hands.Release(PointerButton.Left);
        Hands.Focus(true);
        Click();
        Assert.That(heard, Is.EqualTo(new[] { "one" }));
    }

    [Test]
    public void A_failing_listener_stops_nobody_else()
    {
        // Added after the listener that Button sets up, which therefore runs first. The second
        // click shows that the exception has not put the button out of order.
        Button("one", 0).Clicked += () => throw new InvalidOperationException("on purpose");
        Click();
        Click();
        Assert.That(heard, Is.EqualTo(new[] { "one", "one" }));
    }

    [Test]
    public void A_field_takes_what_is_typed_until_return()
    {
        var field = screen.Element<InputField>("Field", made => made.view = made.Object.Element<TextView>("Text", _ => { }));
        string? ended = null;
        field.Ended += text => ended = text;
        World.Step(Frame);
        field.Activate();
        // The backspaces at work: "kilm" becomes "kil", then "kill", two back to "ki", then "kill"
        // and at last "kill <".
        Hands.Type("kilm\bl\b\bll <");
        World.Step(Frame);
        Assert.That(field.text, Is.EqualTo("kill <"));
        // Typing goes in at the caret, so the s lands in front; return is not added to the text
        // but ends the typing and hands the text to Ended.
        field.caretPlace = 0;
        Hands.Type("s\r");
        World.Step(Frame);
        Assert.That((ended, field.isTyping), Is.EqualTo(("skill <", false)));
    }

    [Test]
    public void An_open_list_chooses_and_gives_the_selection_back()
    {
        var dropdown = screen.Element<Dropdown>("Sizes", made =>
        {
            made.options = ["small", "large"];
            made.build = owner =>
            {
                var list = owner.Object.Element<Canvas>("List", layer =>
                {
                    // The list lies above the screen's canvas, and its image catches the pointer
                    // over its whole area, also between the entries.
                    layer.order = 1;
                    layer.Object.Add<Image>();
                    layer.rect.Put(0, 0, 400, 300);
                }).Object;
                // Entries start at x = 100, away from where Click points, so the click below meets
                // the list but no entry.
                return (list, [.. owner.options.Select((name, i) => Button(name, 100 + i * 30, list))]);
            };
        });
        World.Step(Frame);
        dropdown.Select();
        dropdown.OnSubmit();
        // Hits the list beside its entries: it stays open, and the first entry keeps the
        // selection.
        Click();
        Assert.That((dropdown.isOpen, Selection.Current?.name), Is.EqualTo((true, "small")), "what lies under the list is not meant");
        // Moves from "small" to its sibling "large", index 1. Submitting takes that index as the
        // value, closes the list and selects the dropdown again.
        Selection.Select(Selection.Current!.parent!.children[1]);
        Selection.Submit();
        Assert.That((dropdown.value, dropdown.isOpen, Selection.Current), Is.EqualTo((1, false, dropdown.Object)));
    }

    private void Click()
    {
        // A step first, so that elements made just before are in place when the pointer arrives.
        // Two more follow, to leave time for the press and for its release.
        World.Step(Frame);
        // In window pixels, while buttons are placed in picture pixels. The numbers fit a picture
        // enlarged by three: 30 falls on 10, the middle of a button at 0, and 150 on 50, the
        // middle of one at 40.
        Hands.MoveTo(new(30, 30));
        Hands.Press(PointerButton.Left);
        World.Step(Frame);
        World.Step(Frame);
    }

    /// <summary>20 pixels wide and high, in a row at the picture's upper edge.</summary>
    private Button Button(string name, int x, SceneObject? parent = null) => (parent ?? screen).Element<Button>(name, button =>
    {
        button.rect.Put(x, 0, 20, 20);
        // Gives the pointer something to meet; the button itself is only told of the click.
        button.Object.Add<Image>();
        button.Clicked += () => heard.Add(name);
    });

    /// <summary>
    /// The callback is set while the part is added, so it is there before any selection can call
    /// it.
    /// </summary>
    private SceneObject Listener(string name) =>
        screen.Element(name, rect => rect.Object.Add<Listening>(part => part.hear = what => heard.Add($"{name} {what}")));

    private sealed class Listening : Component, ISelectNotice
    {
        public Action<string> hear = null!;

        public void OnSelected() => hear("selected");
        public void OnDeselected() => hear("deselected");
    }

    [FrameOrder(frame: -300)]
    private sealed class Opener : Component
    {
        public Action open = null!;

        protected override void Frame()
        {
            // Open only in the first frames. The first return comes in the third step after the
            // reset and opens the window; the second comes in the sixth and is left to the button.
            if (Devices.WasPressed(Key.Return) && Clock.frameCount < 5) open();
        }
    }
}
