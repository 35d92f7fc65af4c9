/// <summary>The sheet of paper and what lies on it.</summary>
public sealed partial class MiniMap
{
    public const string ScreenName = "MiniMap";

    private const int PaperWidth = 580, PaperHeight = 318, Margin = 12, TitleTop = 8, MapTop = 38, SeedWidth = 100;      // pixels
    private const int MapWidth = 554, MapHeight = 266;

    private UiRect contents = null!, selectionCursor = null!;
    private SceneObject roomsContainer = null!, playerContainer = null!, labelContainer = null!;
    private TextView mapTitle = null!, seed = null!;
    private MiniMapLegend legend = null!;

    [Screen(SceneLoader.GamePlay, ScreenName)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.WindowScreen(ScreenName, root, deafTime: 0);       // the game goes on behind it
        canvas.sinks = false;                                       // the rooms go at once, and blank paper would stay for a moment
        var map = new MiniMap
        {
            baseRoomColor = Colors.Parse("ccba88"),
            visitedRoomColor = Theme.Strong,
            secretRoomColor = Colors.Parse("e8845c"),
            bossRoomColor = Colors.Parse("bd8d55"),
            symbolColor = Theme.Written,
            haloColor = Theme.Strong,
            playerColor = Theme.Warning,
            markedColor = Colors.Parse("1f6a62"),
            hoverColor = Theme.Warning,
            clickedColor = Theme.Name,
            updateTime = .1f,
            panSpeed = 720,
            qHShftX = -.5f,
            qVShftY = -.5f,
        };
        map.LayOut(Widgets.Paper(canvas.Object, -PaperWidth / 2f, -(PaperHeight + Theme.HintsHeight + 1) / 2f, PaperWidth, PaperHeight, Spot.Middle));
        map.MakeDescriptions();
        MapTouchButtons.Make(
            canvas.Object, map, map.zoomInButtonDescription, map.zoomOutButtonDescription, map.legendButtonDescription, map.jumpButtonDescription);
        canvas.Object.Add(map);
        return canvas;
    }

    private void LayOut(SceneObject paper)
    {
        mapTitle = Widgets.Headline(paper, Margin, TitleTop, PaperWidth - 2 * Margin, "", Spot.Upper, onPaper: true).BestFit();
        mapTitle.Object.name = "MapTitle";
        DrawNeatLine(paper);
        viewport = paper.Element<ClipArea>("Viewport", clip => clip.rect.Put(Margin, MapTop, MapWidth, MapHeight)).rect;
        contents = Layer(viewport.Object, "Contents").Get<UiRect>()!;
        roomsContainer = Layer(contents.Object, "Rooms");
        playerContainer = Layer(contents.Object, "Player");
        labelContainer = Layer(contents.Object, "Labels");
        selectionCursor = Layer(contents.Object, "SelectionCursor").Get<UiRect>()!;
        SelectionCorners.Make(selectionCursor.Object, isLarge: true);
        selectionCursor.Object.SetActive(false);
        legend = MiniMapLegend.Make(viewport.Object, mapTitle, this);
        seed = Widgets.Writing(paper, MapWidth - SeedWidth, MapTop + MapHeight - Theme.RowHeight, SeedWidth, "", Theme.Faded, Spot.UpperRight);
        seed.Object.name = "Seed";
        HideLabels();

        var miniMapDragHandler = paper.Add<MiniMapDrag>();
        miniMapDragHandler.onDrag += OnDragBegin;
        miniMapDragHandler.onMove += Scroll;
        miniMapDragHandler.onDragEnd += OnDragEnd;
    }

    /// <summary>The thin frame of a printed map, at which the drawing is cut.</summary>
    private static void DrawNeatLine(SceneObject paper)
    {
        Rectangle[] sides = [new(-1, -1, MapWidth + 2, 1), new(-1, MapHeight, MapWidth + 2, 1), new(-1, 0, 1, MapHeight), new(MapWidth, 0, 1, MapHeight)];
        foreach (var side in sides) Widgets.Picture(paper, "", Margin + side.X, MapTop + side.Y, side.Width, side.Height).color = Colors.Parse("aa9a7c");
    }

    /// <summary>An element without a size in the middle of its parent, so that all below it count in coordinates of the map.</summary>
    private static SceneObject Layer(SceneObject parent, string name) => parent.Element(name, rect => rect.size = Vector2.Zero);
}
