using Localization;

/// <summary>The chapter map on its paper: evidence, threads above it, and pins on top. The pins are this object's children.</summary>
public sealed class UIMapController : Component
{
    // Pixels
    public const int MapWidth = 346;
    private const int PaperWidth = 372, MapLeft = 12, MapTop = 10, MapHeight = 290;
    private const int NorthX = 46, NorthY = 29, LetterWidth = 16;

    public required Image map;
    public required UIPinConnections pinConnection;
    public required SceneObject evidenceContainer;
    public List<UIPin> pins = [];

    public static UIMapController Make(SceneObject table)
    {
        var map = Widgets.Picture(Widgets.Paper(table, 0, 0, PaperWidth, MapTable.Height), "Travel/Map", MapLeft, MapTop, MapWidth, MapHeight);
        MarkNorth(map.Object);
        var evidence = Layer("Evidence");
        var threads = Layer("Threads").Add<UIPinConnections>();
        return Layer("Pins").Add(new UIMapController { map = map, evidenceContainer = evidence, pinConnection = threads });

        SceneObject Layer(string name) => map.Object.Element(name, rect => rect.Span());
    }

    /// <summary>A pin without an id is never found.</summary>
    public static UIPin? GetPinOfId(List<UIPin> pins, string id) => pins.Find(pin => pin.id != "" && pin.id == id);

    public void BuildPins(MapConfig mapConfig)
    {
        BeginMap(mapConfig);
        foreach (var property in mapConfig.pins) AddPin(property, null);
    }

    public void BuildPins(MapConfig mapConfig, IEnumerable<MissionMap> missionsMap)
    {
        BeginMap(mapConfig);
        foreach (var mission in missionsMap) AddPin(mission.pinProperty, mission);
    }

    public MapConfig GetMapProperty() => new() { map = map.sprite, pins = [.. pins.Select(pin => pin.getProperty)] };

    public void ClearMap()
    {
        foreach (var child in UIPinConnections.GetChild(Object).Concat(UIPinConnections.GetChild(evidenceContainer))) child.Destroy();
        pins = [];
        pinConnection.DeleteAllConnections();
    }

    /// <summary>Shows the first pin, and those that a completed mission opens up.</summary>
    public void CheckProgressPin()
    {
        foreach (var pin in pins) pin.Object.SetActive(pin == pins[0]);
        foreach (string id in pins.Where(pin => pin.misisonMap is { isComplete: true }).SelectMany(pin => pin.connections))
            GetPinOfId(pins, id)?.Object.SetActive(true);
    }

    /// <summary>Puts the letter of the north above the compass rose.</summary>
    private static void MarkNorth(SceneObject map)
    {
        var latin = Letter("N");
        var (russian, chinese) = (Letter("С"), Letter("北"));
        russian.SetActive(false);
        chinese.SetActive(false);
        map.Add(new LocalizationObjectActivator
        {
            defoultObj = latin,
            localiations =
            [
                .. Enum.GetValues<GameLanguage>().Select(language => new LocalizationObjectActivator.LocaliationImageItem
                {
                    language = language,
                    langObj = language switch { GameLanguage.Russian => russian, GameLanguage.Chinese => chinese, _ => latin },
                }),
            ],
        });

        SceneObject Letter(string sign) =>
            Widgets.Writing(map, NorthX - LetterWidth / 2, NorthY, LetterWidth, sign, Theme.Faded, Spot.Upper).Object;
    }

    private void BeginMap(MapConfig mapConfig)
    {
        map.sprite = mapConfig.map;
        ClearMap();
    }

    private void AddPin(PinProperty property, MissionMap? mission)
    {
        var pin = UIPin.Make(Object);
        pins.Add(pin);
        pin.Init(property, evidenceContainer, mission);
    }
}
