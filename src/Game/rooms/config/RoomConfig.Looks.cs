/// <summary>Resolves each look from the room's individual style or its base style.</summary>
public sealed partial class RoomConfig
{
    private readonly Dictionary<DoorOrientation, DoorSettings> doorTemplates = [];

    private RoomStyle Base => baseStyle ?? throw new InvalidOperationException($"Room {roomName} has no style");

    public string borderSprite => Own(s => s.borderSprite);
    public string GetCornerSprite(RoomCornerType corner) => Own(s => corner == RoomCornerType.Convex ? s.cornerConvex : s.cornerConcave);
    public bool hasRockWalls => Base.hasRockWalls && !invisibleFrame;
    public string wallFoot => Own(s => s.wallFoot);
    public string surroundings => Own(s => s.surroundings);

    public SpriteProps[] paintingsSprites => Own(s => s.paintings);
    public SpriteProps[] largeNonIntrctvFloorObjs => Own(s => s.largeFloorObjs);
    public SpriteProps[] smallNonIntrctvFloorObjs => Own(s => s.smallFloorObjs);

    public string[] wallLamps => individualStyle?.wallLamps ?? Base.wallLamps ?? [];
    public string[] floorLamps => individualStyle?.floorLamps ?? Base.floorLamps ?? [];

    public FloorProperty? randomFloorSprite => (individualStyle is { floor.Length: > 0 } own ? own : Base).randomFloorProperty;
    public ViewItemProperty? randomWallSprite => (individualStyle is { walls.Length: > 0 } own ? own : Base).randomWallSprite;

    public Template GetDoorTemplate(DoorOrientation side) => Template.Get(GetDoor(side).template);
    public int GetDoorPassageSize(DoorOrientation side) => GetDoor(side).passageSize;
    public int GetDoorMinGap(DoorOrientation side) => GetDoor(side).minGap;

    /// <summary>Null when nothing may fill an area on this side. A list of its own counts even when it is empty.</summary>
    public string[]? GetDoorReplacementTemplates(DoorOrientation side) =>
        (individualStyle?.GetReplacements(side) ?? Base.GetReplacements(side)) is { Length: > 0 } found ? found : null;

    public bool isDoorReplacementTemplates =>
        new[] { individualStyle, baseStyle }.Any(s => s != null && DoorSides.All.Any(side => s.GetReplacements(side) is { Length: > 0 }));

    /// <summary>Whether door replacements suit the wall that the room has drawn.</summary>
    public bool CanReplaceIn(ViewItemProperty? wall) => Own(s => s.replaceOnlyIn) is not { Length: > 0 } suited || suited.Contains(wall?.sprite);

    private DoorSettings GetDoor(DoorOrientation side)
    {
        if (doorTemplates.TryGetValue(side, out var door)) return door;
        return doorTemplates[side] = individualStyle?.GetDoor(side) ?? Base.GetDoor(side) ?? throw new ContentException(asset, $"its style has no {side} door");
    }

    private string Own(Func<RoomStyle, string> pick) => individualStyle is { } own && pick(own) != "" ? pick(own) : pick(Base);

    private T[] Own<T>(Func<RoomStyle, T[]> pick) => individualStyle is { } own && pick(own).Length > 0 ? pick(own) : pick(Base);
}
