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

// What components on an element may listen to. Notices of the pointer go to the topmost element or, if nothing on it listens,
// to the nearest above it in the tree that does, within the same layer.

public interface ISelectNotice
{
    void OnSelected();
    void OnDeselected();
}

/// <summary>Everything above the topmost element in the tree is entered with it.</summary>
public interface IPointerNotice
{
    void OnPointerEnter(PointerEvent pointer);
    void OnPointerExit(PointerEvent pointer);
}

/// <summary>A press always ends, wherever the pointer is then.</summary>
public interface IPressNotice
{
    void OnPointerDown(PointerEvent pointer);
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Pressed and released on the same element, and not dragged.</summary>
public interface IClickNotice
{
    void OnClick(PointerEvent pointer);
}

public interface IDragNotice
{
    void OnDragBegin(PointerEvent pointer);
    void OnDrag(PointerEvent pointer);
    void OnDragEnd(PointerEvent pointer);
}

public interface IWheelNotice
{
    void OnWheel(PointerEvent pointer);
}

public interface ISubmitNotice
{
    void OnSubmit();
}

public interface ICancelNotice
{
    void OnCancel();
}

public interface IMoveNotice
{
    /// <param name="way">One step right, left, up or down; up is positive.</param>
    void OnMove(Point way);
}
