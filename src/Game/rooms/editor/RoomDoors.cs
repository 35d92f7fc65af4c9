using System.Collections;

/// <summary>The door areas of the room that is being edited. Making one replaces those that were edited before.</summary>
public sealed class RoomDoors : IEnumerable<DoorArea>
{
    private const float OnLine = .001f;                             // tiles

    private readonly DoorList dl = DoorList.Instance;

    public RoomDoors(params DoorArea[] areas)
    {
        dl.Clear();
        dl.doors.AddRange(areas);
    }

    public int Count => dl.doors.Count;
    public DoorArea? selected => dl.doors.Find(area => area.selected);

    public IEnumerator<DoorArea> GetEnumerator() => dl.doors.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void DeselectAll() => dl.doors.ForEach(area => area.selected = false);

    public DoorArea[] GetSameSegmentDoors(int segIdx) => [.. dl.doors.Where(area => area.segIdx == segIdx).OrderBy(area => area.scalarPoints.X)];

    public bool CheckDoorPointAvailable(DoorPoint dp) =>
        GetSameSegmentDoors(dp.segIdx).All(area => KeepsAway(area, dp.scalarCoord - dp.passageSize / 2f, dp.scalarCoord + dp.passageSize / 2f, dp.gap));

    public static bool IsBothPointsOnLine(Vector2 p1, Vector2 p2, Vector2 a, Vector2 b) =>
        LineHelper.IsPointOnLine2D(p1, a, b, OnLine) && LineHelper.IsPointOnLine2D(p2, a, b, OnLine);

    /// <summary>The new area is the only selected one.</summary>
    public void AddDoorWithUndo(DoorPoint dp, Vector2 sectorA, Vector2 sectorB)
    {
        DeselectAll();
        var area = new DoorArea { points = [dp.newDoorCoord1, dp.newDoorCoord2], orientation = dp.orientation, segIdx = dp.segIdx, selected = true };
        area.GetScalarPoints(sectorA, sectorB);
        dl.SaveForUndo();
        dl.doors.Add(area);
    }

    /// <returns>Why the area stays where it was, or null.</returns>
    public string? MoveDoorWithUndo(DoorArea door, Vector2 a, Vector2 b, FloorVertices fv, int passageSize, int doorGap)
    {
        var (from, to) = (fv[door.segIdx], fv[door.segIdx + 1]);
        if (Vector2.Distance(a, b) < passageSize) return "the area would be narrower than its door";
        if (!IsBothPointsOnLine(a, b, from, to)) return "the area would leave its wall";
        var moved = new DoorArea(door, a, b, from, to);
        var (start, end) = moved.scalarPoints;
        if (end < start) return "the area's ends would change places";
        if (!GetSameSegmentDoors(door.segIdx).All(other => other == door || KeepsAway(other, start, end, doorGap))) return "another door area is too near";
        dl.SaveForUndo();
        ReplaceDoor(door, moved);
        return null;
    }

    public void DeleteDoorWithUndo(DoorArea da)
    {
        dl.SaveForUndo();
        dl.doors.Remove(da);
    }

    public void ReplaceDoor(DoorArea old, DoorArea replace) => dl.doors[dl.doors.IndexOf(old)] = replace;

    /// <summary>Also numbers the areas by their places in the list.</summary>
    [Established]
    public DoorArea[] ToArray()
    {
        for (int i = 0; i < Count; i++) dl.doors[i].idx = i;
        return [.. dl.doors];
    }

    /// <summary>After corners moved: each area keeps its distance from the lower end of its edge.</summary>
    public void UpdatePoints(FloorVertices fv)
    {
        foreach (var area in dl.doors)
        {
            var lower = LineHelper.GetLowestCoordPoint(area.lineDir, fv[area.segIdx], fv[area.segIdx + 1]);
            var along = area.orientation.At(1, 0).ToVector2();
            area.points = [lower + along * area.scalarPoints.X, lower + along * area.scalarPoints.Y];
        }
    }

    /// <summary>After corners came or went: each area finds the first edge that holds it, or is dropped.</summary>
    public void UpdateSegments(FloorVertices fv)
    {
        foreach (var area in dl.doors)
            area.segIdx = Enumerable.Range(0, fv.Count).FirstOrDefault(i => IsBothPointsOnLine(area.points[0], area.points[1], fv[i], fv[i + 1]), -1);
        dl.doors = dl.doors.FindAll(area => area.segIdx >= 0);
    }

    private static bool KeepsAway(DoorArea area, float start, float end, int gap) => end <= area.scalarPoints.X - gap || start >= area.scalarPoints.Y + gap;
}
