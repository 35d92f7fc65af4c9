/// <summary>A tool for placing the pins of a map by dragging them: --scene MapEditor. It draws their links, and marks a link to no pin in red.</summary>
public sealed class UIMapEditor : Component
{
    private const int ButtonPitch = 24, BrokenMarkSize = 8;         // pixels

    public MapConfig? config;
    public required UIMapController mapController;

    public void LoadConfig()
    {
        if (!HasConfig()) return;
        mapController.BuildPins(config!);
        foreach (var pin in mapController.pins) pin.Object.Add(new PinDrag(pin, DrawLinks));
        DrawLinks();
    }

    /// <summary>Changes the loaded asset, and logs the places for its file.</summary>
    public void SaveConfig()
    {
        if (!HasConfig()) return;
        var placed = mapController.GetMapProperty();
        config!.map = placed.map;
        config.pins = placed.pins;
        foreach (var pin in placed.pins) Log.Info($"{pin.id}: [{pin.position.X:0}, {pin.position.Y:0}]");
    }

    public void ClearMap() => mapController.ClearMap();

    private bool HasConfig()
    {
        if (config == null) Log.Error("Config file not found");
        return config != null;
    }

    private void DrawLinks()
    {
        var pins = mapController.pins;
        var threads = mapController.pinConnection;
        threads.DeleteAllConnections();
        foreach (var (index, pin) in pins.Index())
            foreach (string id in pin.connections)
            {
                var other = UIMapController.GetPinOfId(pins, id);
                var line = threads.ShowConnection(pin, other ?? pin);
                line.sprite = "";
                line.color = other == null ? Color.Red : Color.Lerp(Color.Blue, Color.White, (index + 1f) / pins.Count);
                if (other == null) line.rect.extraSize = new(BrokenMarkSize * Ui.UnitsPerPixel);
            }
    }

    [Scene("MapEditor")]
    private static void Build()
    {
        var screen = Widgets.Screen("MapEditor").Object;
        screen.Add<UiEvents>();
        var table = MapTable.Make(screen);
        var editor = screen.Add(new UIMapEditor { mapController = UIMapController.Make(table), config = MapConfig.getAllMapConfigs.FirstOrDefault() });
        (string Name, Action Act)[] buttons = [("Load", editor.LoadConfig), ("Save", editor.SaveConfig), ("Clear", editor.ClearMap)];
        foreach (var (row, (name, act)) in buttons.Index()) Widgets.Button(table, MapTable.SideLeft, row * ButtonPitch, MapTable.SideWidth, name, act);
        editor.LoadConfig();
    }

    private sealed class PinDrag(UIPin pin, Action moved) : Component, IDragNotice
    {
        public void OnDragBegin(PointerEvent pointer) { }

        public void OnDrag(PointerEvent pointer)
        {
            pin.button.rect.position = pointer.place;
            moved();
        }

        public void OnDragEnd(PointerEvent pointer) { }
    }
}
