/// <summary>The colours of one room on the map.</summary>
public readonly record struct RoomColors(Color floor, Color wall, Color symbol)
{
    private const byte FaintFloor = 72;

    /// <summary>Walls in the colour, and a floor that only hints at it.</summary>
    public static RoomColors Outlined(Color color, Color symbol) => new(color with { A = FaintFloor }, color, symbol);
}

/// <summary>One of the two places in which the drawing of the zone is shown, with the colours that it has there.</summary>
public abstract class MapView : Component
{
    /// <summary>Rooms that were not visited, the current one, and corridors.</summary>
    public Color baseRoomColor;
    public Color visitedRoomColor, secretRoomColor, bossRoomColor, symbolColor, playerColor;

    /// <summary>The rim around every marker.</summary>
    public Color haloColor;

    /// <summary>Steps of 1/255: brightness that the current room gains, and saturation that visited secret and boss rooms lose.</summary>
    public int curRoomVInc = 20, visSecSDec = 70;

    /// <summary>The element that holds and clips the drawing.</summary>
    public UiRect viewport { get; protected set; } = null!;

    public Vector2 ViewportSize => viewport.size;

    /// <summary>How floor, walls and markers look in a room or corridor of this colour.</summary>
    public abstract RoomColors Paint(Color color);

    /// <summary>The current room has full red.</summary>
    public Color ColorOf(Room room, bool isCurrent)
    {
        bool isLeft = room.isVisited && !isCurrent;
        Color? special = room.roomType == RoomType.Secret ? secretRoomColor : room.config.bossRoom ? bossRoomColor : null;
        if (isLeft) return special is { } strong ? ColorHelper.AddS(strong, -visSecSDec) : visitedRoomColor;
        var color = special ?? baseRoomColor;
        return isCurrent ? Brightened(color) with { R = byte.MaxValue } : color;
    }

    protected virtual Color Brightened(Color color) => color;
}
