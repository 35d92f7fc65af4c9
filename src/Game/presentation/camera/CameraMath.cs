/// <summary>A room's limits for the camera: the visible bounds, and how much of them lies above the floor.</summary>
/// <param name="Bounds">What may be seen, in the world.</param>
/// <param name="Size">The size of these bounds in units.</param>
/// <param name="Center">The middle of the floor.</param>
/// <param name="FloorHeight">The floor's height in units.</param>
/// <param name="UpperHeight">The height of the wall and the background above the floor, in units.</param>
public readonly record struct CameraRoom(RoomBounds Bounds, Vector2 Size, Vector2 Center, float FloorHeight, float UpperHeight)
{
    public static CameraRoom Of(Room room) =>
        new(room.GetBoundsForCamera(), room.GetSizeForCamera(), room.center, room.roomRect.height, room.config.wallHeight + room.config.backgroundHeight);
}

/// <summary>Where the camera stands and how much it sees, as plain numbers.</summary>
public static class CameraMath
{
    /// <summary>Screen pixels for one pixel of art, at a size level; below 1 nothing can be shown.</summary>
    /// <param name="unitHeight">Units that the view should be high at level 0.</param>
    public static int ScaleAt(int screenHeight, float unitHeight, int level) => (int)MathF.Round(screenHeight / (unitHeight * Config.pixelsPerUnit)) + level;

    /// <summary>The size level whose view is nearest to so many lines of art.</summary>
    public static int LevelFor(int lines, int screenHeight, float unitHeight) =>
        Math.Max(1, (int)MathF.Round(screenHeight / (float)lines)) - ScaleAt(screenHeight, unitHeight, 0);

    /// <summary>Half the height of the view in units.</summary>
    public static float HalfHeight(int screenHeight, int scale) => screenHeight / (2f * Config.pixelsPerUnit * scale);

    /// <summary>The place nearest to the wanted one from which nothing outside the room is seen; the room's middle where all of it fits.</summary>
    /// <param name="half">Half the size of the view in units.</param>
    /// <param name="isOffset">A scripted offset may look past the upper and lower end.</param>
    public static Vector2 Clamp(Vector2 wanted, in CameraRoom room, Vector2 half, bool isOffset)
    {
        var (bounds, size) = (room.Bounds, room.Size);
        float x = size.X <= 2 * half.X ? room.Center.X : Math.Clamp(wanted.X, bounds.left + half.X, bounds.right - half.X);
        float y = size.Y <= 2 * half.Y ? room.Center.Y : isOffset ? wanted.Y : Math.Clamp(wanted.Y, bounds.bottom + half.Y, bounds.top - half.Y);
        return new(x, y);
    }

    /// <summary>The higher the view stands in a room with a high wall, the further it is pushed up, so that the wall comes into sight.</summary>
    /// <param name="y">The view's y, already clamped.</param>
    /// <param name="followed">The y of the target that must stay in view.</param>
    /// <param name="margin">Units that are left below it.</param>
    public static float LiftTowardsWall(float y, float followed, in CameraRoom room, float halfHeight, float margin)
    {
        if (y <= room.Center.Y || room.UpperHeight <= halfHeight) return y;
        y += (room.UpperHeight - halfHeight - margin) * (y - room.Center.Y) / (room.FloorHeight / 2);
        return y - followed > halfHeight ? followed + halfHeight - margin : y;
    }
}
