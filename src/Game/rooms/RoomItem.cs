/// <summary>Marks what stands or lies in a room by design, and says what goes with it.</summary>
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

    /// <summary>The ground it takes, in the world.</summary>
    public Bounds Ground => Get<BoxCollider>() is { } box ? new Bounds(-box.size / 2, box.size / 2).Moved(Object.position + box.offset)
        : Get<FloorPicture>() is { } flat ? Decoration.BoundsOf(flat.sprite, Object.position) : Picture;

    /// <summary>What it hides.</summary>
    public Bounds Picture => Object.GetBelow<SpriteView>()?.bounds ?? new(Object.position, Object.position);
}
