/// <summary>Where the parts of the loading screen stand.</summary>
public sealed partial class UILoadingScreen
{
    private const int Order = 600;                                  // above the scene's fade
    private const int HeadlineTop = 12, StatusTop = 277;            // pixels
    private const string AnySnapshot = "Travel/Snapshot_Quay";      // until the hero's zones are known

    private readonly List<UIPin> pins = [];
    private readonly List<Image> snapshots = [];
    private UIZoneInfo zoneInfo = null!;
    private UIPinConnections conections = null!;
    private SceneObject evidenceConteiner = null!;
    private TextView chapterTextView = null!;
    private Image fade = null!;
    private UILoadingStatusPanel statusPanel = null!;

    [Template(LoadingScreen.screenPatch)]
    private static SceneObject Build()
    {
        var root = new SceneObject("LoadingScreen");
        root.Add<Canvas>(canvas => canvas.order = Order).rect.Span();
        var screen = root.Add<UILoadingScreen>();
        var table = MapTable.Make(root);
        var map = UIMapController.Make(table);
        screen.conections = map.pinConnection;
        screen.evidenceConteiner = map.evidenceContainer;
        screen.chapterTextView = Widgets.Headline(map.map.Object, 0, HeadlineTop, UIMapController.MapWidth, "", Spot.Upper, onPaper: true);
        screen.zoneInfo = UIZoneInfo.Make(table);
        screen.statusPanel = UILoadingStatusPanel.Make(table, MapTable.SideLeft, StatusTop, MapTable.SideWidth);
        screen.fade = Widgets.Cover(root, Color.Black);

        screen.AddPin(map, 52, 222, Evidence(AnySnapshot, 44, 254), Evidence("Icons/Pocket_Watch", 90, 238));
        screen.AddPin(map, 108, 156, Evidence(AnySnapshot, 62, 122), Evidence("Icons/TollReceipt", 104, 116));
        screen.AddPin(map, 180, 214, Evidence("Icons/Skeleton_Key", 152, 228), Evidence(AnySnapshot, 200, 248));
        screen.AddPin(map, 268, 172, Evidence(AnySnapshot, 300, 204), Evidence("Icons/NightNotes", 298, 160));
        screen.AddPin(map, 214, 86, Evidence(AnySnapshot, 266, 78), Evidence("Icons/TideBook", 184, 78));
        return root;
    }

    /// <summary>Places are pixels from the map's upper left corner.</summary>
    private static Vector2 Place(int x, int y) => new Vector2(x, -y) * Ui.UnitsPerPixel;

    private static EvidenceProps Evidence(string picture, int x, int y) => new() { evidence = picture, position = Place(x, y) };

    private void AddPin(UIMapController map, int x, int y, params EvidenceProps[] evidence)
    {
        var pin = UIPin.Make(map.Object);
        var property = new PinProperty { id = $"Chapter {pins.Count + 1}", position = Place(x, y), evidenceProps = [.. evidence] };
        pin.Init(property, evidenceConteiner, null);
        pin.button.enabled = false;
        pin.evidence.SetParent(evidenceConteiner, keepPlace: false);
        pin.evidence.Get<UIPinEvidence>()!.ShowEvidence(property.evidenceProps, pin.evidence);
        pins.Add(pin);
        snapshots.Add(pin.evidence.GetAllBelow<Image>(inactive: true).Single(image => image.sprite == AnySnapshot));
    }
}
