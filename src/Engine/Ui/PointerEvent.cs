namespace Engine;

/// <summary>What the pointer does in this frame. Places are units of the picture.</summary>
public sealed class PointerEvent
{
    public Vector2 place, move, pressPlace;
    public PointerButton button;

    /// <summary>Notches, away from the user is positive.</summary>
    public float wheel;

    /// <summary>All elements under the pointer, the topmost first.</summary>
    public IReadOnlyList<SceneObject> elements = [];
}
