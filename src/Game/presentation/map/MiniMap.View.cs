/// <summary>
/// Coordinates, zoom and pan. Coordinates of the map are units from the middle of the drawing; a tile with whole numbers stands for its own middle.
/// </summary>
public sealed partial class MiniMap
{
    /// <summary>Units for one tile at zoom 1.</summary>
    public const float wallSize = 8 * Ui.UnitsPerPixel;

    private const int MicroMapAlwaysVisibleHeightTres = 24;         // tiles
    private const int PanelMargin = 3;                              // tiles, both sides together
    private const float AfterDragJumpBlockTime = .5f;               // seconds
    private const float LeastZoomOfLargeSigns = .6f;
    private static readonly Vector2 HalfTile = new(.5f);

    /// <summary>The corner map follows the hero once he is this near its edge, in tiles of zoom 1.</summary>
    private static readonly Vector2 RecenterGap = new(5, 3);

    /// <summary>The zoom is this to the power of the step.</summary>
    public float zoomFactor = 1.5f;
    public int minZoomStep = -3, maxZoomStep, startZoomStep = -1;

    /// <summary>Units a second of real time.</summary>
    public float panSpeed = 300;

    private MinMaxCoord totalRect;
    private int zoomStep;
    private float prevZoom = 1, dragEndTime = float.NegativeInfinity;
    private bool isDraged;

    /// <summary>Where the drawing lies in its viewport. It is shown at the nearest whole pixel, so that lines and markers move as one.</summary>
    private Vector2 panelPosition
    {
        get;
        set
        {
            field = value;
            contents.anchoredPosition = Vector2.Round(value / Ui.UnitsPerPixel) * Ui.UnitsPerPixel;
        }
    }

    /// <summary>Where the panel may lie so that the known rooms reach the inner half of the paper.</summary>
    private (Vector2 Least, Vector2 Most) KnownPositions
    {
        get
        {
            Vector2 least = new(float.PositiveInfinity), most = new(float.NegativeInfinity);
            foreach (var room in rooms.Keys)
            {
                if (room != CurrentRoom && !IsRoomShown(room)) continue;
                var half = new Vector2(room.roomRect.width, room.roomRect.height) / 2;
                least = Vector2.Min(least, -World2Map(room.center + half));
                most = Vector2.Max(most, -World2Map(room.center - half));
            }
            return (least * GetZoom() - ViewportSize / 4, most * GetZoom() + ViewportSize / 4);
        }
    }

    private Vector2 contentSize => new Vector2(totalRect.width + PanelMargin, totalRect.height + PanelMargin) * wallSize;

    private Vector2 MiddleTile => new Vector2(totalRect.xMin + totalRect.xMax, totalRect.yMin + totalRect.yMax) / 2 - HalfTile;

    private MapView View => IsShowing ? this : microMap;

    private bool HasLargeSigns => GetZoom() >= LeastZoomOfLargeSigns;

    private int WallThickness => HasLargeSigns ? 2 : 1;

    private bool afterDragJumpBlock => Clock.now < dragEndTime + AfterDragJumpBlockTime;

    public Vector2 Tile2Map(Vector2 tile) => (tile - MiddleTile) * wallSize;

    public Vector2 Tile2Map(RoomCoord tile) => Tile2Map(tile.ToVector2());

    public Vector2 World2Map(Vector2 place) => Tile2Map(place - HalfTile);

    public Vector2 Map2Tile(Vector2 point) => point / wallSize + MiddleTile;

    /// <param name="pointer">In units of the interface.</param>
    public Vector2 Mouse2Map(Vector2 pointer) => (pointer - contents.position) / GetZoom();

    public float GetZoom() => IsShowing ? MathF.Pow(zoomFactor, zoomStep) : microMap.scale;

    public Vector2 GetViewportSize() => View.ViewportSize;

    public void OnInput(MiniMapInput input)
    {
        Zoom(input.zoom);
        Pan(input.pan);
    }

    public void ZoomIn() => Zoom(1);

    public void ZoomOut() => Zoom(-1);

    public void SetZoomStep(int step)
    {
        zoomStep = step;
        SetZoom(usePointer: false);
        OnScroll();
    }

    /// <summary>With the pointer, the point under it stays where it is; that is the middle while the pointer is locked.</summary>
    public void SetZoom(bool usePointer)
    {
        float zoom = GetZoom();
        contents.scale = new(zoom);
        if (usePointer && (Devices.isPointerLocked || IsMouseWithinViewport()))
        {
            var pivot = Devices.isPointerLocked ? Vector2.Zero : Ui.pointer - viewport.position;
            panelPosition = pivot - (pivot - panelPosition) * zoom / prevZoom;
            if (Devices.isPointerLocked) panelPosition = Vector2.Clamp(panelPosition, KnownPositions.Least, KnownPositions.Most);
        }
        else CenterOnRoom(null);
        prevZoom = zoom;
        FitSigns();
    }

    /// <summary>On paper the drawing stops at the viewport's edges, or lies in the middle where it fits.</summary>
    public void CenterOnRoom(Room? room)
    {
        var position = -GetZoom() * GetCenter(room);
        var reach = Vector2.Max(Vector2.Zero, contentSize * GetZoom() - GetViewportSize()) / 2;
        panelPosition = IsShowing ? Vector2.Clamp(position, -reach, reach) : position;
    }

    /// <param name="room">Null means the selected room, or else the current one.</param>
    public Vector2 GetCenter(Room? room) => IsShowing ? Tile2Map((room ?? joystSelectedRoom?.room ?? CurrentRoom).center) : Tile2Map(playerCoord);

    private void Zoom(int steps)
    {
        int step = Math.Clamp(zoomStep + steps, minZoomStep, maxZoomStep);
        if (step == zoomStep || state == stateLegend) return;
        zoomStep = step;
        SetZoom(usePointer: true);
        OnScroll();
        UISoundsManager.Instance?.PlaySlide();
    }

    /// <summary>In an axis where the drawing fits, it only moves back towards the middle.</summary>
    private void Pan(Vector2 pan)
    {
        if (pan == Vector2.Zero) return;
        var way = -pan * panSpeed * Clock.frameDelta;
        var hidden = contentSize * GetZoom() - ViewportSize;
        if (hidden.X <= 0 && way.X * panelPosition.X >= 0) way.X = 0;
        if (hidden.Y <= 0 && way.Y * panelPosition.Y >= 0) way.Y = 0;
        Scroll(way);
    }

    private void Scroll(Vector2 way)
    {
        if (!IsShowing || state == stateLegend) return;
        var (least, most) = KnownPositions;
        panelPosition = Vector2.Clamp(panelPosition + way, Vector2.Min(least, panelPosition), Vector2.Max(most, panelPosition));
        OnScroll();
    }

    private void OnScroll()
    {
        Redraw();
        if (debugVieport) RecolorByViewport();
    }

    private void OnDragBegin() => isDraged = true;

    private void OnDragEnd()
    {
        isDraged = false;
        dragEndTime = Clock.now;
    }

    private void ResetDrag()
    {
        isDraged = false;
        dragEndTime = float.NegativeInfinity;
    }

    /// <summary>Lines, markers, labels and the cursor keep whole pixels at every zoom.</summary>
    private void FitSigns()
    {
        foreach (var lines in contents.Object.GetAllBelow<Patches>(inactive: true)) lines.thickness = WallThickness;
        foreach (var marker in contents.Object.GetAllBelow<MapMarker>(inactive: true)) marker.Fit(GetZoom(), HasLargeSigns, View.haloColor);
        foreach (var room in rooms.Values) room.label.rect.scale = new(1 / GetZoom());
        PlaceSelectionCursor();
    }

    private bool IsMouseWithinViewport() => !Devices.isPointerLocked && viewport.Contains(Ui.pointer);

    /// <param name="tileGap">Tiles of zoom 1 that are taken off each side of the viewport.</param>
    private bool IsPointWithinViewport(Vector2 point, Vector2 tileGap)
    {
        var shown = point * GetZoom() + panelPosition;
        var reach = GetViewportSize() / 2 - tileGap * wallSize;
        return MathF.Abs(shown.X) <= reach.X && MathF.Abs(shown.Y) <= reach.Y;
    }

    private bool IsWithinViewport(MinMaxCoord tiles)
    {
        if (!IsShowing && tiles.height >= MicroMapAlwaysVisibleHeightTres) return true;
        var half = new Vector2(tiles.width, tiles.height) / 2;
        return IsPointWithinViewport(World2Map(new Vector2(tiles.xMin, tiles.yMin) + half), -(half + Vector2.One) * GetZoom());
    }
}
