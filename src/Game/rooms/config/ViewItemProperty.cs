/// <summary>One look of a wall, and the base of all other looks.</summary>
public class ViewItemProperty
{
    /// <summary>A picture of the forge; it becomes part of the room's picture.</summary>
    [SpriteName] public required string sprite;
}
