/// <summary>All tags of scene objects.</summary>
public static class Tags
{
    /// <summary>The hero's root object, with the colliders of body and feet.</summary>
    public static readonly Tag Player = new(nameof(Player));

    /// <summary>The hero's hurt box at his feet, which traps look for.</summary>
    public static readonly Tag Trigger = new(nameof(Trigger));

    public static readonly Tag Wall = new(nameof(Wall));

    /// <summary>What the hero can use.</summary>
    public static readonly Tag Interactive = new(nameof(Interactive));

    /// <summary>Furniture; the hero can use some of it.</summary>
    public static readonly Tag RoomItem = new(nameof(RoomItem));

    /// <summary>What the hero can take.</summary>
    public static readonly Tag Pickup = new(nameof(Pickup));
}
