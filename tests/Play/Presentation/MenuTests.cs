/*
 * Drives windows by simulated keys, controller and pointer and reads back what the player would
 * notice: which button was pressed, which row is selected, where a list stands and what the hint
 * panel says. OpenWindow gives each test an empty window, which most tests fill through Column or
 * with a list. Clicks on Column's buttons end up in pressed, while Hints reads the words from the
 * panel's live objects, so it has to be called again after a change. Input sent through Hands
 * takes effect only as frames pass, so a game.Run comes before the result is read.
 */
using Localization;

/// <summary>A window can be used with keys or a controller alone, and its hints name the device in use.</summary>
public sealed class MenuTests : StageTests
{
    /// <summary>
    /// Names of the clicked buttons in the order of their clicks. NUnit by default runs all tests
    /// of a class on one instance, so SetUp has to empty the list.
    /// </summary>
    private readonly List<string> pressed = [];
    private SceneObject window = null!;

    private static UIDescriptionInputPanel Panel => UIDescriptionInputPanel.instance!;

    /// <summary>Key and words of each hint.</summary>
    private static List<string> Hints => Panel.Object.GetAllBelow<UIDescriptionInputKey>()
        .ConvertAll(hint =>
            string.Join(' ', hint.Object.GetAllBelow<TextView>().Select(view => view.text == "" ? hint.Object.GetBelow<KeyCap>()!.key : view.text)));

    [SetUp]
    public void OpenWindow()
    {
        pressed.Clear();
        game.State.DisableInput();
        window = Widgets.Screen("Window", game.Screens.Object).Object;
    }

    /// <summary>Upwards from the origin: one element straight ahead and far, if any, and one near and aside.</summary>
    [TestCase(25, true, "aside")]
    [TestCase(30, true, "aside")]
    [TestCase(35, true, "ahead")]
    [TestCase(60, false, "aside")]
    [TestCase(-60, false, "aside")]
    [TestCase(60.1f, false, null)]
    public void The_nearest_of_the_straightest_is_next(float degrees, bool hasAhead, string? next)
    {
        // The angle is counted from straight up, positive to the right: 30 degrees put "aside" at
        // about (25, 43), always 50 away, while "ahead" is 200 away.
        var (sin, cos) = float.SinCos(float.DegreesToRadians(degrees));
        var (here, ahead, aside) =
            (SceneObject.Make("here"), SceneObject.Make("ahead", at: new(0, 200)), SceneObject.Make("aside", at: new Vector2(sin, cos) * 50));
        ahead.SetActive(hasAhead);
        // The cases pin both limits. Up to 30 degrees off, the nearer element wins over the
        // straight one; at 35 the straight one wins though four times as far. Alone, an element is
        // reached up to 60 degrees and no longer at 60.1. The list also holds "here", which must
        // not be its own neighbour, and a switched-off "ahead" doesn't count.
        Assert.That(new NavigationList(30, 60) { connections = [here, ahead, aside] }.GetConnectionObject(here, 90)?.name, Is.EqualTo(next));
    }

    [Test]
    public void Keys_walk_a_column_without_wrapping_and_press_once()
    {
        var group = Column("a", "b", "c", "d");
        List<SceneObject> told = [];
        group.OnSelectItem += chosen => told.Add(chosen.Object);
        group.buttons[2].SetActive(false);
        // The group is asked to start on "c", which is switched off, and is enabled twice. Each
        // key must still press once, so a second call may not hook up the keys again.
        group.EnableGroup(group.buttons[2]);
        group.EnableGroup(group.buttons[2]);
        foreach (var key in new[] { Key.W, Key.Return, Key.S, Key.D, Key.Space, Key.DownArrow, Key.S, Key.E, Key.Digit3, Key.Digit9 }) game.Press(key);
        // Return presses "a", where the group starts as "c" is off, and W finds nothing above it.
        // S leads to "b", D has no neighbour, and Space presses "b". DownArrow skips "c" to "d",
        // the next S doesn't wrap, and E presses "d". Digit3 goes by index and presses "c" even
        // though it is off; Digit9 has no button.
        Assert.That(pressed, Is.EqualTo(["a", "b", "d", "c"]));
        Assert.That(Hints, Is.EqualTo(["↵ Choose"]));
        // The starting selection "a" isn't reported, only the moves to "b" and "d"; pressing "c"
        // by its number doesn't select it.
        Assert.That(told, Is.EqualTo([group.buttons[1], group.buttons[3]]));

        group.DisableGroup(isUnselectCurrentElement: true);
        foreach (var key in new[] { Key.W, Key.Return, Key.E, Key.Digit1 }) game.Press(key);
        Assert.That((pressed.Count, Selection.Current, Hints.Count), Is.EqualTo((4, (SceneObject?)null, 0)));
    }

    [Test]
    public void A_controller_goes_on_from_where_the_mouse_pointed()
    {
        var group = Column("a", "b", "c");
        group.EnableGroup();
        game.Step();
        // The point lies on "c", so one step up gives "b". Had the pointer been ignored, the
        // selection would have stayed on "a".
        Hands.MoveTo(new(200, 3 * 90));
        game.Run(.1f);
        foreach (var control in new[] { PadControl.DPadUp, PadControl.Action1 })
        {
            Hands.Press(control);
            game.Run(.1f);
        }
        Assert.That(pressed, Is.EqualTo(["b"]));
    }

    [Test]
    public void A_list_scrolls_to_what_the_keys_select()
    {
        var list = Widgets.List(window, 20, 20, 150, 80);
        list.Object.Add<UIInputScrollFocusHelper>();
        var rows = Enumerable.Range(0, 12).Select(row => Widgets.Row(list.content.Object, $"{row}")).ToArray();
        var group = window.Add<UISelectionInputGroup>();
        group.InitSelectGroup(rows);
        group.EnableGroup();
        for (int step = 1; step <= 22; step++)
        {
            game.Press(step <= 11 ? Key.S : Key.W);
            game.Run(.1f);
            // Steps 1 to 11 go down to row 11, steps 12 to 22 back up to row 0: step 12 gives 11 -
            // 1 = 10.
            var row = rows[11 - Math.Abs(11 - step)].rect;
            // Compares the row's centre with the view's. They may differ by half the spare height,
            // so the whole row is in view, give or take one unit: a row of 20 in a view of 80 may
            // be 31 off.
            Assert.That(MathF.Abs(row.position.Y - row.height / 2 - list.view.position.Y),
                Is.LessThanOrEqualTo((list.view.height - row.height) / 2 + 1), $"step {step}");
        }
    }

    /// <summary>The hand doesn't keep to the bar, which is seven pixels wide.</summary>
    [Test]
    public void A_list_goes_as_far_as_the_handle_of_its_bar_is_dragged_and_keeps_its_mark()
    {
        var list = Widgets.List(window, 20, 20, 150, 80);
        var rows = Enumerable.Range(0, 12).Select(row => Widgets.Row(list.content.Object, $"{row}")).ToArray();
        var group = window.Add<UISelectionInputGroup>();
        group.InitSelectGroup(rows);
        group.EnableGroup();
        game.Run(.1f);
        var handle = UiPen.AreaOf(list.barY!.Object.Find("Thumb")!.rect!);
        // The distance the handle can travel; half of it must move the list by half.
        float way = UiPen.AreaOf(list.barY.rect).Height - handle.Height;
        // Grips the handle near its lower edge, not in the middle, so that a handle which centres
        // itself on the pointer would show as a jump.
        Vector2 grip = new(handle.Center.X, handle.Bottom - 3);
        Hands.MoveTo(grip * Ui.scale);
        Hands.Hold(PointerButton.Left);
        game.Run(.1f);
        Assert.That(list.positionY, Is.EqualTo(1), "the handle doesn't jump into the hand");
        Hands.MoveTo((grip + new Vector2(-40, way / 2)) * Ui.scale);
        game.Run(.1f);
        Hands.Release(PointerButton.Left);
        game.Run(.1f);
        Assert.That((list.positionY, list.barY.value), Is.EqualTo((.5f, .5f)).Within(.05f));
        Assert.That(rows[0].isSelected);

        // The handle now stands halfway, so this press hits the bare bar below it and must bring
        // the list to its end, where positionY is 0.
        Hands.MoveTo(new Vector2(handle.Center.X, UiPen.AreaOf(list.barY.rect).Bottom - 2) * Ui.scale);
        Hands.Press(PointerButton.Left);
        game.Run(.1f);
        Assert.That((list.positionY, rows[0].isSelected), Is.EqualTo((0f, true)));
        // Row 0 is scrolled out of view but still selected, so the keys go on from there to row 1.
        game.Press(Key.S);
        Assert.That(rows[1].isSelected);
    }

    [Test]
    public void Hints_follow_device_and_language()
    {
        DesciptionKey back = new(ActionDescriptionInputType.Back, LocalizationInterface.choose);
        DesciptionKey zoom = new(ActionDescriptionInputType.ZoomIn, LocalizationInterface.choose);
        // The repeated key gives one hint and null gives none.
        Panel.ShowDescriptionsKey(back, zoom, back, null);
        Assert.That(Hints, Is.EqualTo(["+ Choose", "Esc Choose"]));
        // A press on the controller is enough to change the device; the hints already shown must
        // follow without being shown again, and likewise with the language.
        Hands.Press(PadControl.DPadUp);
        game.Run(.1f);
        LocalizationManager.ChangeLanguage(GameLanguage.Russian);
        Assert.That(Hints, Is.EqualTo(["Keys/X Выбрать", "Keys/B Выбрать"]));
        // One of the two hints stays, although the second argument has the same key and
        // description as back.
        Panel.HideDescriptions(zoom, new(back.key, back.description));
        Assert.That(Hints, Has.Count.EqualTo(1));
        Panel.HideAllDescriptions();
        Assert.That(Pictures(Panel.Object), Is.Empty);
    }

    /// <summary>
    /// One hint can have a key on one device only: SelectRoom gives "None" on the keyboard. A
    /// number outside the enum gives "Null" instead of an exception.
    /// </summary>
    [TestCase(ActionDescriptionInputType.Use, "E", "A")]
    [TestCase(ActionDescriptionInputType.Apply, "↵", "Y")]
    [TestCase(ActionDescriptionInputType.Spell2, "˽", "RT")]
    [TestCase(ActionDescriptionInputType.FireLeft, "←", "RS")]
    [TestCase(ActionDescriptionInputType.Inventory, "i", "Y")]
    [TestCase(ActionDescriptionInputType.ZoomOut, "Minus", "Y")]
    [TestCase(ActionDescriptionInputType.SelectRoom, "None", "RT"), TestCase((ActionDescriptionInputType)99, "Null", "Null")]
    public void Keys_have_short_names(ActionDescriptionInputType hint, string keyboard, string controller) =>
        Assert.That((InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, hint), InputActionKeyName.GetKeyName(InputDeviceType.XJoystick, hint)),
            Is.EqualTo((keyboard, controller)));

    /// <summary>
    /// Names aren't simply split at capitals: "Caps Lock" has a space, "PageUp" has none.
    /// </summary>
    [TestCase(Key.RightControl, "Right Control")]
    [TestCase(Key.Pad0, "Pad 0")]
    [TestCase(Key.PadEnter, "Pad Enter")]
    [TestCase(Key.Digit7, "7")]
    [TestCase(Key.F12, "F12")]
    [TestCase(Key.CapsLock, "Caps Lock"), TestCase(Key.Numlock, "Numlock"), TestCase(Key.Backquote, "Backquote"), TestCase(Key.PageUp, "PageUp")]
    public void Other_keys_have_their_full_names(Key key, string name) =>
        Assert.That(InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, new InputAction("Any", key)), Is.EqualTo(name));

    private UISelectionInputGroup Column(params string[] names)
    {
        var group = window.Add<UISelectionInputGroup>(buttons => buttons.isEnter = buttons.isSpace = buttons.isE = buttons.isInputNumberKey = true);
        // Buttons stand 30 apart from 20 downwards, so the third begins at 80. The order of the
        // names is also the order of the number keys.
        group.InitSelectGroup([.. names.Select((name, row) => Widgets.Button(window, 20, 20 + 30 * row, 100, name, () => pressed.Add(name)))]);
        return group;
    }
}
