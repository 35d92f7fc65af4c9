namespace Engine;

// What components on an element may listen to. Notices of the pointer go to the topmost element or, if nothing on it listens,
// to the nearest above it in the tree that does, within the same layer.

public interface ISelectNotice
{
    void OnSelected();
    void OnDeselected();
}

/// <summary>Receives pointer enter and leave events. Entering an element also enters its ancestors.</summary>
public interface IPointerNotice
{
    void OnPointerEnter(PointerEvent pointer);
    void OnPointerExit(PointerEvent pointer);
}

/// <summary>Receives press and release events. Every press gets its release, wherever the pointer is then.</summary>
public interface IPressNotice
{
    void OnPointerDown(PointerEvent pointer);
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Receives clicks: a press and release on the same element without a drag.</summary>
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
