/// <summary>Lists that scroll and lists that open.</summary>
public static partial class Widgets
{
    private const int DropdownWidth = 144, MostEntries = 8, CaseEdge = 4, WellEdge = 2, ListsOrder = 100, StudReach = 5;

    /// <summary>Rows below each other in a sunken field; add them to the content of the result.</summary>
    public static ScrollView List(SceneObject parent, float x, float y, int width, int height) =>
        Scrolling(Well(parent, x, y, width, height, name: "List"), WellEdge);

    /// <summary>Makes the inside of a surface scroll. Its content is a column that grows with what is in it.</summary>
    public static ScrollView Scrolling(SceneObject surface, int edge) => surface.Element<ScrollView>("View", view =>
    {
        var own = view.Object;
        view.rect.Span(edge, edge, edge, edge);
        own.Add<ClipArea>(clip => clip.sideRoom = Devices.isTouch ? ScrollBar.FingerRoom : StudReach);
        own.Add<Image>(image => image.color = Color.Transparent);
        view.content = own.Element("Content", content =>
        {
            content.pivot = Spot.Upper;
            content.Span(right: ScrollBar.Width + 1);
            content.lowerLeftAnchor = Spot.UpperLeft;
            content.Object.Add<SizeFitter>();
            content.Object.Add<VerticalGroup>(column => column.sizeAcross = ChildSize.Full);
        }).Get<UiRect>()!;
        ScrollBar.Make(own, view);
    });

    /// <summary>A button with the chosen entry; its list opens right below, or above if there is no room.</summary>
    public static Dropdown Dropdown(SceneObject parent, float x, float y, IReadOnlyList<string> options,
        int chosen = 0, Action<int>? changed = null, int width = DropdownWidth) =>
        parent.Element<Dropdown>("Dropdown", dropdown =>
        {
            var own = dropdown.Object;
            dropdown.rect.Put(x, y, width, Theme.ButtonHeight);
            var plate = own.Add<Image>();
            var label = own.Element<TextView>("Text", view =>
            {
                view.style = TextStyle.Shadow;
                view.align = Spot.Left;
                view.wraps = false;
                view.rect.Span(left: RowPadding, right: RowPadding);
            });
            var arrow = Mark(own, "Ui/Arrow_Down", -RowPadding - 2, 0, Spot.Right);
            Image[] studs = [Mark(own, "Ui/Stud", -1, 0, Spot.Left), Mark(own, "Ui/Stud", 0, 0, Spot.Right)];
            dropdown.Refreshed += _ => label.text = dropdown.shownText;
            dropdown.options = options;
            dropdown.value = chosen;
            if (changed != null) dropdown.Changed += changed;
            dropdown.build = OpenList;
            UIButtonSoundHelper.AddWithTrigger(own, Sounds.UISoundClipType.Open);
            Follow(dropdown, state =>
            {
                plate.sprite = "Ui/Plate_" + state;
                label.color = arrow.color = Theme.Of(state);
                foreach (var stud in studs) stud.enabled = state == WidgetState.Selected;
            });
        });

    private static (SceneObject List, List<Button> Entries) OpenList(Dropdown dropdown)
    {
        int width = (int)(dropdown.rect.width / Ui.UnitsPerPixel), shown = Math.Min(MostEntries, dropdown.options.Count);
        int height = shown * Theme.RowHeight + 2 * CaseEdge;
        float below = dropdown.rect.position.Y - dropdown.rect.height / 2;
        bool opensUp = below < height * Ui.UnitsPerPixel;

        var layer = dropdown.Object.Element<Canvas>("Opened", canvas =>
        {
            canvas.order = ListsOrder;
            canvas.rect.Span();
        }).Object;
        layer.Element<Button>("Outside", outside =>                 // a click beside the list closes it
        {
            outside.isSelectedByPointing = false;
            outside.rect.size = 2 * Ui.size;
            outside.Object.Add<Image>(image => image.color = Color.Transparent);
            outside.Clicked += dropdown.Close;
        });
        var list = Scrolling(Case(layer, 0, opensUp ? -height : Theme.ButtonHeight, width, height), CaseEdge);
        var entries = new List<Button>();
        foreach (var option in dropdown.options) entries.Add(Row(list.content.Object, option));
        foreach (var entry in entries) entry.Object.Add<SelectionButtonHandler>().OnShow += () => list.Show(entry.rect);
        if (shown == entries.Count) FitToEntries(list.Object.parent!.Get<UiRect>()!, dropdown, entries[0].rect);
        return (layer, entries);
    }

    /// <summary>A list that needs no scroll bar is as high as its rows turn out.</summary>
    private static void FitToEntries(UiRect list, Dropdown dropdown, UiRect row)
    {
        const float edges = 2 * CaseEdge * Ui.UnitsPerPixel;
        list.Object.Add(new UIResizeDropdown { content = list, sourceItem = row, dropdown = dropdown, addHeight = edges });
    }
}
