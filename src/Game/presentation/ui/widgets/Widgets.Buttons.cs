/// <summary>Builds buttons, list rows and tabs.</summary>
public static partial class Widgets
{
    private const int ButtonPadding = 4, LeastButton = 100, KeyGap = 5, RowPadding = 8;

    /// <summary>A brass-rimmed plate; its key, if it has one, stands at the left end. Long texts make it higher.</summary>
    public static Button Button(SceneObject parent, float x, float y, int width,
        string text, Action? clicked = null, string? key = null, Vector2? from = null) =>
        parent.Element<Button>(text == "" ? "Button" : text, button =>
        {
            var own = button.Object;
            button.rect.pivot = Spot.Upper;
            button.rect.Put(x, y, width, Theme.ButtonHeight, from);
            var plate = own.Add<Image>();
            var line = Line(own, Around(Theme.ButtonHeight, key == null ? ButtonPadding : KeyGap, ButtonPadding), KeyGap);
            if (key != null) KeyCap.Make(own, key);
            var label = Label(own, text, Spot.Middle);
            var studs = new[] { Stud(own, -1, Spot.Left), Stud(own, 0, Spot.Right) };
            own.Add<UIButtonSoundHelper>();
            if (clicked != null) button.Clicked += clicked;
            Follow(button, state =>
            {
                plate.sprite = "Ui/Plate_" + state;
                label.color = Theme.Of(state);
                line.padding = Around(Theme.ButtonHeight, line.padding.left / Ui.UnitsPerPixel, ButtonPadding, lower: state == WidgetState.Pressed ? 1 : 0);
                foreach (var stud in studs) stud.enabled = state == WidgetState.Selected;
            });
        });

    /// <summary>A small control that a finger hits in a larger square around it.</summary>
    public static void WidenForFingers(SceneObject control) => control.Element<Image>("Finger", area =>
    {
        const int size = Theme.FingerSize;
        area.color = Color.Transparent;
        area.rect.Put(-size / 2, -size / 2, size, size, Spot.Middle);
        area.Object.Add<LayoutWish>(wish => wish.isFree = true);
    });

    /// <summary>One line of a list, with a value at the right end if there is one.</summary>
    public static Button Row(SceneObject parent, string text, Action? clicked = null,
        string? value = null, Color? valueColor = null, int height = Theme.RowHeight) =>
        parent.Element<Button>(text == "" ? "Row" : text, row =>
        {
            var own = row.Object;
            row.rect.pivot = Spot.Upper;
            row.rect.Put(0, 0, LeastButton, height);
            var ground = own.Add<Image>();
            Line(own, Around(height, RowPadding, RowPadding), RowPadding);
            var label = Label(own, text, Spot.Left);
            var number = value == null ? null : own.Element<TextView>("Value", view =>
            {
                view.text = value;
                view.style = TextStyle.Shadow;
                view.wraps = false;
            });
            var stud = Stud(own, 0, Spot.Left);
            own.Add<UIButtonSoundHelper>();
            if (clicked != null) row.Clicked += clicked;
            Follow(row, state =>
            {
                bool isLit = state is WidgetState.Selected or WidgetState.Pressed;
                ground.sprite = isLit ? "Ui/Row_Selected" : "Ui/Row_Pointed";
                ground.color = isLit || state == WidgetState.Pointed ? Color.White : Color.Transparent;
                label.color = Theme.Of(state);
                if (number != null) number.color = state == WidgetState.Disabled ? Theme.Off : valueColor ?? Theme.Text;
                stud.enabled = state == WidgetState.Selected;
            });
        });

    /// <summary>An index card on the upper edge of paper; the open one is bright and higher. The place is where the paper begins.</summary>
    public static Button Tab(SceneObject parent, float x, float y, string text, Action? clicked = null)
    {
        const int openHeight = 20, closedHeight = 17, room = 20, textTop = 4;      // the text stands at one height in both
        return parent.Element<Button>(text, tab =>
        {
            var card = tab.Object.Add<Image>();
            var label = tab.Object.Element<TextView>("Text", view =>
            {
                view.text = text;
                view.align = Spot.Upper;
            });
            tab.Object.Add<UIButtonSoundHelper>(sound => sound.soundType = Sounds.UISoundClipType.Open);
            if (clicked != null) tab.Clicked += clicked;
            Follow(tab, state =>
            {
                bool isOpen = state == WidgetState.Pressed;
                int height = isOpen ? openHeight : closedHeight;
                tab.rect.Put(x, y - height, Fonts.WidthOf(label.text) + room, height);
                label.rect.Span(top: textTop + height - openHeight);
                card.sprite = isOpen ? "Ui/Tab_Open" : "Ui/Tab_Closed";
                label.color = isOpen ? Theme.Name : state == WidgetState.Normal ? Colors.Parse("bd8d58") : Theme.Of(state);
                label.style = isOpen ? TextStyle.Plain : TextStyle.Shadow;
            });
        });
    }

    /// <summary>Shows a widget's state now and whenever it changes.</summary>
    private static void Follow(Selectable widget, Action<WidgetState> show)
    {
        widget.StateChanged += show;
        show(widget.state);
    }

    private static HorizontalGroup Line(SceneObject own, Padding padding, int gap)
    {
        own.Add<SizeFitter>();
        return own.Add<HorizontalGroup>(line =>
        {
            line.padding = padding;
            line.gap = gap * Ui.UnitsPerPixel;
            line.align = Spot.Left;
        });
    }

    /// <summary>Adds a label that fills the rest of its line.</summary>
    private static TextView Label(SceneObject own, string text, Vector2 align) => own.Element<TextView>("Text", view =>
    {
        view.text = text;
        view.style = TextStyle.Shadow;
        view.align = align;
        view.Object.Add<LayoutWish>(wish =>
        {
            wish.width = 0;
            wish.stretchX = 1;
        });
    });

    private static Image Stud(SceneObject own, int x, Vector2 from)
    {
        var stud = Mark(own, "Ui/Stud", x, 0, from);
        stud.Object.Add<LayoutWish>(wish => wish.isFree = true);
        return stud;
    }
}
