using ZoneGeneration;

/// <summary>For developers: labels on the rooms, the seed, checks of viewport and pointer, and the samples of the screen.</summary>
public sealed partial class MiniMap
{
    private const string roomLabelTemplate = "UI/MiniMapRoomLabel";

    /// <summary>Labels and corridors are green inside the viewport and red outside.</summary>
    public bool debugVieport;

    /// <summary>A marker follows the pointer.</summary>
    public bool initTestObj;

    private bool showLabels;
    private MapMarker? testObj;

    private bool IsWhollyShown => Vector2.Max(contentSize * GetZoom(), ViewportSize) == ViewportSize;

    /// <summary>Puts the test marker on a tile of the zone, turned like a border.</summary>
    [Established]
    public MapMarker DrawTestTile(int x, int y, TileContent content, MappedRoom mapped)
    {
        var marker = MakeMarker(MapMarker.testTemplate, mapped, Tile2Map(new RoomCoord(x, y)));
        marker.Object.rotation = content.borderRotation;
        return marker;
    }

    private void TestMouse(Vector2 pointer) => testObj?.rect.anchoredPosition = Mouse2Map(pointer);

    private void ShowLabels()
    {
        if (!IsShowing || !showLabels) return;
        labelContainer.SetActive(true);
        seed.Object.SetActive(true);
        if (debugVieport) RecolorByViewport();
    }

    private void HideLabels()
    {
        labelContainer.SetActive(false);
        seed.Object.SetActive(false);
    }

    private void RecolorByViewport()
    {
        RecolorLabels();
        RecolorCorridors();
    }

    private void RecolorLabels()
    {
        foreach (var (room, mapped) in rooms) mapped.label.color = Signal(IsRoomWithinViewport(room));
    }

    private void RecolorCorridors()
    {
        foreach (var (corridor, mapped) in corridors)
            foreach (var tiles in mapped.walls) tiles.color = Signal(IsCorridorWithinViewport(corridor));
    }

    private static Color Signal(bool isWithin) => isWithin ? Color.Green : Color.Red;

    private TextView MakeLabel(RoomDisposition planned)
    {
        var label = Template.Get(roomLabelTemplate).Make<TextView>(labelContainer);
        label.text = $"{planned.room!.number}\n{planned.config.roomName.Replace("_", "_\n")} ({planned.config.layer})";
        label.rect.anchoredPosition = World2Map(planned.room.center);
        return label;
    }

    [Template(roomLabelTemplate)]
    private static SceneObject BuildLabel()
    {
        var label = new SceneObject("Label");
        label.Add(new TextView { color = Theme.Strong, style = TextStyle.Outline, align = Spot.Middle, wraps = false });
        return label;
    }

    /// <summary>With --zone and --seed, the whole map of that zone.</summary>
    [ScreenSample(SceneLoader.GamePlay, ScreenName + "/Revealed")]
    private static void OpenRevealed()
    {
        var map = OpenExplored();
        map.ShowAll(true, debugMode: false);
        while (map.zoomStep > map.minZoomStep && !map.IsWhollyShown) map.SetZoomStep(map.zoomStep - 1);
    }

    [ScreenSample(SceneLoader.GamePlay, ScreenName + "/Legend")]
    private static void OpenLegend() => OpenExplored().ToggleLegend();

    [ScreenSample(SceneLoader.GamePlay, ScreenName + "/Travel")]
    private static void OpenTravel()
    {
        var map = OpenExplored();
        map.SetState(map.stateSelectRoom);
        map.chooser = Chooser.Keys;
        map.ShowFastTravelUIDescriptions();
    }

    /// <summary>The first half of the zone counts as visited.</summary>
    [ScreenSample(SceneLoader.GamePlay, ScreenName)]
    private static MiniMap OpenExplored()
    {
        foreach (var room in zoneManager.roomCatalog.Take(zoneManager.roomCatalog.Count / 2))
        {
            room.isVisited = true;
            Instance!.CheckEnemies(Instance.GetMappedRoom(room));
        }
        GameplayUIManager.Inst!.ShowUIElement(ScreenName);
        return Instance!;
    }
}
