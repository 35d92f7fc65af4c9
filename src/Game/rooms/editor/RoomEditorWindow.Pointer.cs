using GamePlayEvents;
using Kind = RoomHandle.Kind;

/// <summary>Dragging in the room editor, and the guides that show what can be dragged. An edit is made when the button is let go.</summary>
public sealed partial class RoomEditorWindow
{
    private const float SpawnRadius = .3f, PieceReach = .7f;        // units
    private static readonly Color OutlineColor = Color.White, DoorColor = Color.DeepSkyBlue, NeededDoorColor = Color.Orange, HeldColor = Color.Lime;
    private static readonly Vector2 Knob = new(.12f);

    private RoomHandle? held;

    private RoomHandle pointedHandle => mode == EditedRoomState.EditWalls ? new(Kind.None, 0, camera.pointed) : RoomHandle.At(draft, camera.pointed);

    /// <summary>The piece, foe or object that the pointer is on.</summary>
    private ObjectAsset? Pointed => room.state != EditedRoomState.Preview ? null
        : new[] { room.roomProps, room.enemies, room.objects }.SelectMany(placed => placed ?? [])
            .Where(piece => piece.template != null && Vector2.Distance(piece.position, camera.pointed) < PieceReach)
            .MinBy(piece => Vector2.Distance(piece.position, camera.pointed)) is { template: { } template } nearest
            ? new(template.name, template.path[..^template.name.Length], nearest.position, nearest.localScale, nearest.rotation) : null;

    private DoorArea AreaOf(RoomHandle handle) => draft.doors.ElementAt(handle.index);

    private void UsePointer()
    {
        if (Devices.WasPressed(PointerButton.Left)) held = pointedHandle;
        if (held is not { } handle) return;
        if (handle.kind == Kind.None) Select(handle.place, camera.pointed);
        if (Devices.IsDown(PointerButton.Left)) return;
        held = null;
        Drop(handle, camera.pointed);
    }

    private void Select(Vector2 from, Vector2 to)
    {
        var (min, max) = (Vector2.Min(from, to), Vector2.Max(from, to));
        room.selectedTiles = [.. room.editedTiles.Where(tile => tile.x <= max.X && tile.x + 1 > min.X && tile.y <= max.Y && tile.y + tile.height > min.Y)];
    }

    private void Drop(RoomHandle handle, Vector2 place)
    {
        var point = Vector2.Round(place);
        if (handle.kind == Kind.Door)
        {
            var area = AreaOf(handle);
            var (a, b) = handle.Dragged(area, place);
            if (a != area.points[0] || b != area.points[1]) Take(draft.MoveDoor(area, a, b));
        }
        else if (handle.kind == Kind.Corner && point != handle.place) Take(draft.MoveCorner(handle.index, point));
        else if (handle.kind == Kind.Edge && point != handle.place) Take(draft.PullEdge(handle.index, handle.place, point));
    }

    private void DeletePointed() => Take(pointedHandle switch
    {
        { kind: Kind.Door } door => draft.DeleteDoor(AreaOf(door)),
        { kind: Kind.Corner } corner => draft.RemoveCorner(corner.index),
        _ => "point at a door area or a corner",
    });

    private void DrawGuides()
    {
        room.DrawGrid(pen);
        if (mode == EditedRoomState.EditWalls) return;
        foreach (var helper in room.Object.GetAllBelow<SpawnEnemiesEventHelper>()) helper.Draw(pen);
        foreach (var spawn in draft.config.enemies) pen.Circle(Theme.Harm, spawn.pos, SpawnRadius);
        pen.Line(OutlineColor, [.. draft.outline, draft.outline[0]]);
        foreach (var corner in draft.outline) pen.Box(OutlineColor, corner - Knob, corner + Knob);
        foreach (var area in draft.config.doorAreas) DrawArea(area.IsDemanding ? NeededDoorColor : DoorColor, area, (area.points[0], area.points[1]));
        DrawHandle(held ?? pointedHandle);
    }

    private void DrawHandle(RoomHandle handle)
    {
        var to = held == null ? handle.place : Vector2.Round(camera.pointed);
        switch (handle.kind)
        {
            case Kind.Door:
                DrawArea(HeldColor, AreaOf(handle), handle.Dragged(AreaOf(handle), camera.pointed));
                return;
            case Kind.Corner:
                pen.Line(HeldColor, Following(handle, -1, to), to, Following(handle, 1, to));
                break;
            case Kind.Edge:
                pen.Line(HeldColor, handle.place, to);
                break;
            default: return;
        }
        pen.Circle(HeldColor, to, RoomHandle.CornerReach);
    }

    /// <summary>Where a corner's neighbour goes when the corner is moved.</summary>
    private Vector2 Following(RoomHandle corner, int step, Vector2 to) =>
        draft.outline[corner.index + step] is var next && next.Y == corner.place.Y ? new(next.X, to.Y) : new(to.X, next.Y);

    private void DrawArea(Color color, DoorArea area, (Vector2 A, Vector2 B) ends) =>
        pen.Box(color, ends.A, ends.B + area.orientation.At(0, area.orientation.Sign()).ToVector2());
}
