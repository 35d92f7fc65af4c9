/*
 * Builds a static panel: a picture in the middle, seven lines on its left and six on its right.
 * Make pairs each action with its key pictures and name through Line, then AddColumn and AddLine
 * set them out in pixels. No state is kept here; the caller receives the panel and decides when it
 * is seen.
 */
using Localization;

/// <summary>A picture of a controller between two columns that say what its controls do. These bindings are fixed.</summary>
internal static class ControllerLayout
{
    [TextId] private const int WalkText = 1452, AttackText = 1453, BeltText = 1454;

    /// <summary>
    /// Seven lines, as in the left column: 7 * 20 = 140 pixels. A longer column would run past the
    /// panel.
    /// </summary>
    public const int Height = 7 * LinePitch;

    // Pixels
    private const int LinePitch = 20, Edge = 10, RightColumn = 220, CapWidth = 20, NameGap = 4, NameWidth = 102, PictureMiddle = 158, PictureTop = 84;

    public static SceneObject Make(SceneObject page, int top)
    {
        var panel = page.Element("Controller", rect => rect.Put(OptionWidgets.Left, top, OptionWidgets.Width, Height));
        Widgets.Mark(panel, "Ui/Controller", PictureMiddle, PictureTop);
        var keys = new PlayerActionKey();
        AddColumn(panel, Edge,
            Line(keys.spell1), Line(keys.spell3), Line(keys.up, WalkText), Line(keys.shootUp, AttackText), Line(keys.belt1, BeltText), Line(keys.escape),
            Line(keys.help, with: keys.map));
        AddColumn(panel, RightColumn, Line(keys.spell2), Line(keys.map), Line(keys.inventory), Line(keys.swapWeapon), Line(keys.reload), Line(keys.use));
        return panel;
    }

    /// <param name="with">Only both together do it.</param>
    private static (string[] Keys, Func<string> Name) Line(InputAction action, int? textId = null, InputAction? with = null) => (
        [.. new[] { action, with }.OfType<InputAction>().Select(one => KeyCap.ButtonPicture(InputActionKeyName.GetKeyName(InputDeviceType.XJoystick, one)))],
        () => textId is { } id ? LocalizationManager.GetText(id) : ActionWords.NameOf(action));

    private static void AddColumn(SceneObject panel, int x, params (string[] Keys, Func<string> Name)[] lines)
    {
        foreach (var (index, line) in lines.Index()) AddLine(panel, x, index * LinePitch, line);
    }

    private static void AddLine(SceneObject panel, int x, int y, (string[] Keys, Func<string> Name) line)
    {
        foreach (string key in line.Keys)
        {
            var place = panel.Element("Place", rect => rect.Put(x, y, CapWidth, Theme.KeyHeight));
            place.Add<HorizontalGroup>(group => group.align = Spot.Middle);
            KeyCap.Make(place, key);
            // Moving x for each key lets the name follow the last one: in the left column it
            // starts at 10 + 20 + 4 = 34 after one key and at 54 after two.
            x += CapWidth;
        }
        Widgets.Text(panel, x + NameGap, y, NameWidth, "").Says(line.Name);
    }
}
