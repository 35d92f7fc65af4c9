/// <summary>Marks an object that the room's design places, and describes how it affects decoration, shots and the map.</summary>
public sealed class RoomItem : Component
{
    /// <summary>Nothing hangs on the wall behind it.</summary>
    public bool obscuresWall;

    /// <summary>No carpet lies under it.</summary>
    public bool nothingUnderneath;

    /// <summary>Shots and grenades pass over it.</summary>
    public bool isLower;

    /// <summary>The map shows it as a goal.</summary>
    public bool isQuestObject;

    /// <summary>The map looks for goals among its parts.</summary>
    public bool isComplex;
    public Room? room;

    /// <summary>Shows it on the map as a goal, or no longer.</summary>
    public void SetQuestObject(bool isGoal)
    {
        isQuestObject = isGoal;
        if (isGoal) MiniMap.Instance?.AddQuestObject(Object); else MiniMap.Instance?.RemoveObject(Object);
    }

    public void ResetQuestObject() => SetQuestObject(false);

    /// <summary>Its footprint in world space.</summary>
    public Bounds Ground => Get<BoxCollider>() is { } box ? new Bounds(-box.size / 2, box.size / 2).Moved(Object.position + box.offset)
        : Get<FloorPicture>() is { } flat ? Decoration.BoundsOf(flat.sprite, Object.position) : Picture;

    /// <summary>The area that its sprite covers.</summary>
    public Bounds Picture => Object.GetBelow<SpriteView>()?.bounds ?? new(Object.position, Object.position);
}
