/// <summary>Geometry that the editing of outlines and of door areas shares.</summary>
public static class RoomEditorHelper
{
    public static LineDir GetLineDir(Vector2 a, Vector2 b) => (int)a.Y == (int)b.Y ? LineDir.Horizontal : LineDir.Vertical;

    /// <summary>The side of the room on which an edge lies. Outlines run counter-clockwise.</summary>
    public static DoorOrientation SideOf(Vector2 from, Vector2 to) => GetLineDir(from, to) == LineDir.Horizontal
        ? to.X > from.X ? DoorOrientation.Bottom : DoorOrientation.Top
        : to.Y > from.Y ? DoorOrientation.Right : DoorOrientation.Left;

    public static RoomCoord TileAt(Vector2 place) => new((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
}
