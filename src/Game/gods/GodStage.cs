/// <summary>
/// What lies beyond the upper edge of an arena's floor: the backdrop, the god and his scenery, all with their foot on the middle of that edge.
/// It widens the camera's view to hold him. The room needs "wallHeight 2" and a "backgroundHeight" of 5.5 to 7, which lift the view towards him.
/// </summary>
public sealed class GodStage(string god) : Component
{
    public const string Layer = "WallObjs";

    /// <summary>Orders in that layer. The backdrop has 0.</summary>
    public const int BehindOrder = 100, FigureOrder = 200, BeforeOrder = 300;

    /// <summary>For pictures as large as the view that take no tint: it is much cheaper for a software renderer.</summary>
    public static readonly Material AsPainted = new() { shader = "Shaders/Copy" };

    private const int ViewLines = 360;
    private const float AnchorHeight = 2.25f;                       // units above the edge

    private int pictures, fittedScreenHeight;

    public SpriteView backdrop { get; private set; } = null!;

    /// <summary>From here the camera shows the whole god and the first rows of the floor.</summary>
    public SceneObject anchor { get; private set; } = null!;

    /// <summary>What the camera will see of it, in units.</summary>
    public static Vector2 ViewSize
    {
        get
        {
            float scale = Math.Max(1, MathF.Round(Display.Current.height / (float)ViewLines));
            return new Vector2(Display.Current.width, Display.Current.height) / scale / Config.pixelsPerUnit;
        }
    }

    /// <summary>Puts up the backdrop "Arenas/GOD/Back" in the scene's room.</summary>
    public static GodStage Raise(StagedScene scene, string god)
    {
        var (room, place) = (scene.room, new SceneObject("Stage"));
        place.localPosition = scene.Object.ToLocal(room.center + new Vector2(0, room.roomRect.height / 2));
        var stage = place.Add(new GodStage(god));
        stage.backdrop = stage.Set("Back", 0);
        stage.anchor = place.Child("Anchor", anchor => anchor.localPosition = new(0, AnchorHeight));
        World.Place(place, scene.Object);
        return stage;
    }

    /// <summary>Adds the god, or another figure of pieces. See <see cref="GodFigure.Plan"/>.</summary>
    public GodFigure Figure(string? name = null, int order = FigureOrder, Predicate<string>? shows = null)
    {
        var figure = GodFigure.Plan(name ?? god, order, shows);
        World.Place(figure.Object, Object);
        return figure;
    }

    /// <summary>Adds the picture "Arenas/GOD/NAME" between backdrop and god. Later ones cover earlier ones.</summary>
    public SpriteView Behind(string name) => Set(name, BehindOrder);

    /// <summary>Adds the picture "Arenas/GOD/NAME" before the god, but behind all who stand on the floor.</summary>
    public SpriteView Before(string name) => Set(name, BeforeOrder);

    /// <summary>The size changes at once, because a fight may begin with time frozen. As the base size it outlasts a resurrection.</summary>
    protected override void Frame()
    {
        if (fittedScreenHeight == Display.Current.height || CameraManager.Instance is not { IsInit: true } camera) return;
        fittedScreenHeight = Display.Current.height;
        camera.baseSizeLevel = CameraMath.LevelFor(ViewLines, fittedScreenHeight, camera.desiredUnitHeight);
        camera.SetBaseSize();
    }

    private SpriteView Set(string name, int order) =>
        Object.Child(name).Add(new SpriteView($"Arenas/{god}/{name}", Layer) { order = order + pictures++, isLit = false });
}
