/// <summary>Creates the room's doors.</summary>
public partial class Room
{
    /// <summary>Adds a door at some place along an area.</summary>
    public Door AddDoor(DoorArea area)
    {
        var side = area.orientation;
        int first = side.Along(area.start), last = side.Along(area.end) - config.GetDoorPassageSize(side);
        var at = tilePosition + side.At(last <= first ? first : RandomHelper.Int(first, last), side.Out(area.start));
        return AddDoor(area, at.x, at.y);
    }

    /// <summary>Adds a door whose passage begins at a given tile of the zone.</summary>
    public Door AddDoor(DoorArea area, int x, int y)
    {
        var template = config.GetDoorTemplate(area.orientation);
        var door = template.Make<Door>(Object);
        var at = new RoomCoord(x, y);
        door.Init(new(config.GetDoorPassageSize(area.orientation), at, at - tilePosition, area.orientation, template.name, this, area.idx, area));

        var passage = door.GetPassageTiles();
        map.DeleteBordersFromMiniMap(passage, area.orientation);
        map.SetDoor(passage, door.Object, ContentPurpose.MiniMap);
        var all = door.GetFullTileset();
        map.DeleteRoomContent(all, $"{roomName}:{(area.name == "" ? door.Object.name : area.name)}");
        map.SetDoor(all, door.Object, ContentPurpose.Rooms);
        doors = [.. doors, door];
        outline.points = OutlineWithDoors();
        return door;
    }

    /// <summary>The floor's outline with a niche behind each door, deep enough to walk out of sight.</summary>
    private List<Vector2> OutlineWithDoors()
    {
        const float upperNiche = .9f, otherNiche = 1.8f;            // units; in an upper wall the hero stands in front of the door's sprite
        var points = new List<Vector2>();
        for (int i = 0; i < floorVertices.Length; i++)
        {
            var (from, to) = (floorVertices[i], floorVertices[(i + 1) % floorVertices.Length]);
            points.Add(from);
            foreach (var props in doors.Select(d => d.props).Where(p => p.area.segIdx == i).OrderBy(p => Vector2.Distance(from, p.localPosition.ToVector2())))
            {
                var side = props.orientation;
                var out1 = side.At(0, side.Sign()).ToVector2() * (side == DoorOrientation.Top ? upperNiche : otherNiche);
                Vector2 a = props.localPosition.ToVector2(), b = a + side.At(props.width, 0).ToVector2();
                if (Vector2.Distance(from, b) < Vector2.Distance(from, a)) (a, b) = (b, a);
                var funnel = side.IsHorizontal() ? default : Vector2.Normalize(out1) * DoorLayout.Funnel;
                var along = Vector2.Normalize(b - a) * funnel.Length();
                Vector2[] niche = [a == from ? a : a - along, a + funnel, a + out1, b + out1, b + funnel, b == to ? b : b + along];
                points.AddRange(niche);
            }
        }
        return [.. points.Distinct()];
    }

    public bool isReplaceableDoors =>
        config.isDoorReplacementTemplates || config.doorAreas.Any(area => area.replaceEmptyWithWall || area.replaceEmptyWith != "");

    public void ReplaceAbsentDoorsWithTemplates(IEnumerable<DoorArea> unusedDoorAreas)
    {
        if (isReplaceableDoors) ReplaceDoorAreasWithTemplates(unusedDoorAreas);
    }

    /// <summary>Fills areas that got no door: with their own template, with wall, or with any template of the style.</summary>
    public void ReplaceDoorAreasWithTemplates(IEnumerable<DoorArea> areas)
    {
        foreach (var area in areas)
        {
            var at = Object.position + area.Center;
            if (area.replaceEmptyWith != "") Template.Get(area.replaceEmptyWith).Make(wallsContainer, at);
            else if (area.replaceEmptyWithWall) painter.WallUp(area);
            else if (config.GetDoorReplacementTemplates(area.orientation) is { } some) PlaceReplacement(some[RandomHelper.Index(some.Length)], at);
        }
    }

    /// <remarks>One that doesn't suit the wall is hidden, not left out: without it a seed would hang lamps there, and furnish later rooms otherwise.</remarks>
    private void PlaceReplacement(string? template, Vector2 at)
    {
        if (string.IsNullOrEmpty(template)) Log.Info("One of the door replacement templates is null");
        else Template.Get(template).Make(borderContainer, at).SetActive(config.CanReplaceIn(wallSpriteMaterial));
    }
}
