/// <summary>What the pages of the options are put together from. Places are pixels from the window's upper left corner.</summary>
internal static class OptionWidgets
{
    [TextId] public const int ApplyText = 1420, ResetText = 1421, BrightnessText = 1422;
    [TextId] private const int UndoText = 1423;

    /// <summary>The well in which the pages stand.</summary>
    public const int Left = 158, Top = Theme.TitleHeight, Width = 346, Height = 218;

    public const int RowHeight = 26, Padding = 8;

    private const int WellEdge = 2, RowsTop = 8, LampSize = 13, FootTop = 270, FootWidth = 106, UndoLeft = 174, ApplyLeft = 286, ResetLeft = 398;

    /// <summary>A page is hidden until it is shown, and spans the window.</summary>
    public static T Page<T>(SceneObject window) where T : UIOptionTemplate, new()
    {
        var own = Panel(window, typeof(T).Name);
        own.SetActive(false);
        own.Add<Canvas>(canvas => canvas.deafTime = Widgets.DeafToTaps);
        return own.Add<T>();
    }

    public static SceneObject Panel(SceneObject parent, string name) => parent.Element(name, rect => rect.Span());

    /// <summary>The column in the well to which a page adds its rows.</summary>
    public static SceneObject Rows(SceneObject page) => page.Element<VerticalGroup>("Rows", column =>
    {
        column.rect.Put(Left + WellEdge, Top + RowsTop, Width - 2 * WellEdge, Height - RowsTop);
        column.sizeAcross = ChildSize.Full;
    }).Object;

    public static Button Row(SceneObject rows, string text, Action clicked) => Widgets.Row(rows, text, clicked, height: RowHeight);

    /// <summary>A row that opens something.</summary>
    public static Button Link(SceneObject rows, int textId, Action clicked)
    {
        var row = Row(rows, "", clicked).Says(textId);
        Widgets.Mark(Cell(row, "Arrow"), "Ui/Arrow_Right", 0, 0, Spot.Middle).color = Theme.Text;
        return row;
    }

    /// <summary>Puts a dark lamp at the end of a row, and returns the lit one that lies over it.</summary>
    public static Image Lamp(Button row)
    {
        var cell = Cell(row, "Lamp");
        Widgets.Mark(cell, "Ui/Lamp_Off", 0, 0, Spot.Middle);
        row.Get<UIButtonSoundHelper>()!.soundType = Sounds.UISoundClipType.Check;
        return Widgets.Mark(cell, "Ui/Lamp_On", 0, 0, Spot.Middle);
    }

    public static Button ApplyButton(SceneObject page, Action clicked) => FootButton(page, ApplyLeft, ApplyText, clicked);

    public static Button ResetButton(SceneObject page, Action clicked) => FootButton(page, ResetLeft, ResetText, clicked);

    public static Button UndoButton(SceneObject page, Action clicked) => FootButton(page, UndoLeft, UndoText, clicked);

    /// <summary>A share from 0 to 1 as a whole number up to 100.</summary>
    public static string Percent(float share) => $"{MathF.Round(share * 100)}";

    /// <summary>Left and Right move a slider by one step. The result is rounded, so that steps don't add up an error.</summary>
    public static void Step(Slider slider, Direction4 direction, float step)
    {
        int sign = direction == Direction4.Right ? 1 : direction == Direction4.Left ? -1 : 0;
        if (sign == 0) return;
        slider.Select();
        slider.value = MathF.Round(slider.value + sign * step, 2);
    }

    /// <summary>These buttons have keys of their own, so the selection stays with the rows.</summary>
    private static Button FootButton(SceneObject page, int x, int textId, Action clicked)
    {
        var button = Widgets.Button(page, x, FootTop, FootWidth, "", clicked).Says(textId);
        button.isSelectedByPointing = false;
        return button;
    }

    private static SceneObject Cell(Button row, string name) => row.Object.Element(name, cell => cell.Put(0, 0, LampSize, LampSize));
}
