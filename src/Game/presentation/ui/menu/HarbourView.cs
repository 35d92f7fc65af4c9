/// <summary>The harbour at night behind all screens of the main menu, for pictures of any size. Clouds drift over it, and the lighthouse turns.</summary>
public sealed class HarbourView : Component
{
    private const float WaterLine = .57f;                           // share of the height, from below
    private const int LampLeft = -184, LampTop = -57;               // pixels from the water line's right end
    private const int CloudWidth = 220, SkyWidth = 1280;            // pixels, at most
    private const int SurfaceDepth = 88;                            // pixels of the sea that lie above the view from its floor
    private const float TurnSeconds = 14, DeepGloom = .45f;

    private static readonly Vector2 AtLeft = new(0, WaterLine), AtRight = new(1, WaterLine);

    private Image beam = null!;

    /// <summary>The view from the sea floor.</summary>
    public static void MakeDeep(SceneObject screen)
    {
        Widgets.Cover(screen, Theme.Ink);
        Widgets.Mark(screen, "Menu/Sea", 0, -SurfaceDepth, Spot.UpperRight);
        Widgets.Mark(screen, "Menu/Sleeper", 0, -SurfaceDepth, Spot.UpperRight);
        Widgets.Cover(screen, new(Theme.Ink, DeepGloom));
    }

    /// <summary>A layer over the great eye, for its lids.</summary>
    public static Image MakeLids(SceneObject screen) => Widgets.Mark(screen, "", 0, 0, AtRight);

    protected override void Frame() => beam.rect.fold = new(0, Clock.frameNow / TurnSeconds % 1 * 360);

    [Overlay(SceneLoader.MainMenu, order: -100)]
    private static void Make(SceneObject root)
    {
        var view = Widgets.Screen("Harbour", root).Object;
        view.siblingIndex = 0;
        view.Get<Canvas>()!.enabled = false;                        // until the menu shows a screen before it
        Widgets.Mark(view, "Menu/Sky", 0, 0, AtRight);
        AddCloud(view, "Menu/Cloud_1", left: 170, height: 150, speed: 1.5f);
        AddCloud(view, "Menu/Cloud_2", left: 510, height: 112, speed: 2.5f);
        AddCloud(view, "Menu/Cloud_3", left: -50, height: 84, speed: 4);
        Widgets.Mark(view, "Menu/Sea", 0, 0, AtRight);
        Widgets.Mark(view, "Menu/Sleeper", 0, 0, AtRight);
        Widgets.Mark(view, "Menu/Town", 0, 0, AtLeft);
        Widgets.Mark(view, "Menu/Cliff", 0, 0, AtRight);
        view.Add(new HarbourView { beam = Widgets.Mark(view, "Menu/Beam", LampLeft, LampTop, AtRight) });
    }

    /// <summary>Places are pixels from the water line's left end; the speed is pixels a second.</summary>
    private static void AddCloud(SceneObject view, string sprite, int left, int height, float speed)
    {
        var cloud = Widgets.Mark(view, sprite, left, -height, AtLeft);
        cloud.Object.Add(new UICloudController
        {
            rcTransform = cloud.rect,
            startPosition = new Vector2(-CloudWidth, height) * Ui.UnitsPerPixel,
            finishPosition = new Vector2(SkyWidth, height) * Ui.UnitsPerPixel,
            speed = speed * Ui.UnitsPerPixel,
        });
    }
}
