/// <summary>A stretch of a room's outline where a door may stand.</summary>
public sealed class DoorArea
{
    /// <summary>Both ends on the outline, the lower one first.</summary>
    public Vector2[] points = new Vector2[2];

    /// <summary>The same ends, measured along their piece of the outline from its lower end.</summary>
    public Vector2 scalarPoints;
    public DoorOrientation orientation;

    /// <summary>Must get a door.</summary>
    public bool isObligatory;

    /// <summary>Gets a door that leads nowhere.</summary>
    public bool isDecorative;

    /// <summary>Here the hero stands when the zone begins in this room.</summary>
    public bool isPlayerSpawnPoint;
    public bool neverUnlocksAfterBattle;

    /// <summary>A note for designers; the game doesn't read it.</summary>
    public bool isNeverSecret;
    public string name = "";

    /// <summary>The room that must lie behind this door.</summary>
    public RoomConfig? obligRoom;

    /// <summary>Without a door it is closed with wall.</summary>
    public bool replaceEmptyWithWall;

    /// <summary>A template that fills it when it gets no door.</summary>
    public string replaceEmptyWith = "";

    /// <summary>The index of the outline segment, which runs from this corner to the next.</summary>
    public int segIdx;

    /// <summary>The room editor has marked it.</summary>
    public bool selected;

    /// <summary>Place in the room's list.</summary>
    public int idx;

    /// <summary>A state the door must have; with Secret a secret room lies behind it.</summary>
    public DoorState obligState;

    /// <summary>The door that stands here; only in the design of a preserved room.</summary>
    public Door? door;

    public DoorArea() { }

    /// <summary>A copy that runs from <paramref name="a"/> to <paramref name="b"/> on the outline's segment between the two sectors.</summary>
    public DoorArea(DoorArea da, Vector2 a, Vector2 b, Vector2 sectorA, Vector2 sectorB)
    {
        points = [a, b];
        CopyProps(da);
        GetScalarPoints(sectorA, sectorB);
    }

    /// <summary>A copy that is exactly the passage of a door that stands in the area.</summary>
    public DoorArea(DoorArea da, Door door)
    {
        var (from, outline) = (door.props.localPosition, door.props.room.config.floorVerts);
        points = [from.ToVector2(), (from + da.orientation.At(door.props.width, 0)).ToVector2()];
        CopyProps(da);
        GetScalarPoints(outline[da.segIdx], outline[(da.segIdx + 1) % outline.Length]);
        this.door = door;
    }

    public RoomCoord start => (RoomCoord)points[0];
    public RoomCoord end => (RoomCoord)points[1];

    public Vector2 Center => (points[0] + points[1]) / 2;
    public LineDir lineDir => orientation.IsHorizontal() ? LineDir.Horizontal : LineDir.Vertical;
    public DoorGroup group => orientation.Group();

    /// <summary>Tiles along the wall.</summary>
    public int length => (int)(scalarPoints.Y - scalarPoints.X);

    /// <summary>Needs a door, for whatever reason.</summary>
    public bool IsDemanding => isDecorative || isObligatory || obligState != DoorState.None;

    /// <summary>Leaves out what lies behind or in the area: the named room, the replacements, the state and the door.</summary>
    public void CopyProps(DoorArea da)
    {
        orientation = da.orientation;
        isObligatory = da.isObligatory;
        isDecorative = da.isDecorative;
        isPlayerSpawnPoint = da.isPlayerSpawnPoint;
        neverUnlocksAfterBattle = da.neverUnlocksAfterBattle;
        isNeverSecret = da.isNeverSecret;
        segIdx = da.segIdx;
        selected = da.selected;
        idx = da.idx;
        name = da.name;
    }

    public void GetScalarPoints(Vector2 sectorA, Vector2 sectorB)
    {
        var low = LineHelper.GetLowestCoordPoint(lineDir, sectorA, sectorB);
        float Along(Vector2 point) => orientation.IsHorizontal() ? point.X - low.X : point.Y - low.Y;
        scalarPoints = new(Along(points[0]), Along(points[1]));
    }

    /// <summary>True when a corridor of this orientation can end here.</summary>
    public bool MatchCorridorOrientation(ZoneGeneration.Orientation way) => (DoorOrientation)way == orientation.Opposite();

    /// <summary>True when the two areas face each other across a corridor.</summary>
    public bool IsPair(DoorArea other) => other.orientation.Opposite() == orientation;

    /// <summary>Returns the tiles beyond the outline that close the area, plus a given number at the upper end.</summary>
    public List<RoomCoord> GetWallTiles(int doorGap)
    {
        int row = orientation.Out(start) - (orientation.Sign() < 0 ? 1 : 0), from = orientation.Along(start), to = orientation.Along(end) + doorGap;
        return [.. Enumerable.Range(from, Math.Max(0, to - from)).Select(along => orientation.At(along, row))];
    }
}
