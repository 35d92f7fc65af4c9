/// <summary>
/// The one table of the four sides of a room. "Along" counts on the wall, "out" across it: a door on top has x along and y out.
/// </summary>
public static class DoorSides
{
    public static readonly DoorOrientation[] All = [DoorOrientation.Top, DoorOrientation.Bottom, DoorOrientation.Left, DoorOrientation.Right];

    public static DoorOrientation Opposite(this DoorOrientation side) => (DoorOrientation)((int)side.Known() ^ 1);

    /// <summary>Returns 1 where the way out leads towards larger coordinates, else -1.</summary>
    public static int Sign(this DoorOrientation side) => side.Known() is DoorOrientation.Top or DoorOrientation.Right ? 1 : -1;

    /// <summary>The wall runs from left to right.</summary>
    public static bool IsHorizontal(this DoorOrientation side) => side <= DoorOrientation.Bottom;

    public static DoorGroup Group(this DoorOrientation side) => side.IsHorizontal() ? DoorGroup.Horizontal : DoorGroup.Vertical;

    public static int Along(this DoorOrientation side, RoomCoord at) => side.IsHorizontal() ? at.x : at.y;

    public static int Out(this DoorOrientation side, RoomCoord at) => side.IsHorizontal() ? at.y : at.x;

    public static RoomCoord At(this DoorOrientation side, int along, int outwards) => side.IsHorizontal() ? new(along, outwards) : new(outwards, along);

    /// <summary>The tiles between two lines along the wall and two across it, in any order.</summary>
    public static MinMaxCoord Box(this DoorOrientation side, int along1, int along2, int out1, int out2) =>
        MinMaxCoord.Between(side.At(along1, out1), side.At(along2, out2));

    /// <summary>Returns the orientation, or throws when it is none of the four.</summary>
    public static DoorOrientation Known(this DoorOrientation side) =>
        side is >= DoorOrientation.Top and <= DoorOrientation.Right ? side : throw new InvalidOperationException("Wrong door orientation");
}
