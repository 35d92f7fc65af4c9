namespace Engine;

/// <summary>Holds the interface's one selected element and sends events to it.</summary>
public static class Selection
{
    private static int since;

    /// <summary>Raised with the newly selected element, or null.</summary>
    public static event Action<SceneObject?> Changed = delegate { };

    public static SceneObject? Current { get; private set; }

    /// <summary>Deselects the old element and then selects the new one; both get their events inside this call.</summary>
    public static void Select(SceneObject? element)
    {
        if (element == Current) return;
        var old = Current;
        Current = element;
        since = Clock.frameCount;
        if (old is { exists: true }) Notify<ISelectNotice, object?>(old, null, static (part, _) => part.OnDeselected());
        if (Current != element) return;                             // a listener has chosen another one
        if (element != null) Notify<ISelectNotice, object?>(element, null, static (part, _) => part.OnSelected());
        if (Current == element) Changed(element);
    }

    /// <summary>Presses the selected element.</summary>
    public static void Submit()
    {
        if (Current is { isActiveInScene: true } element) Notify<ISubmitNotice, object?>(element, null, static (part, _) => part.OnSubmit());
    }

    /// <summary>Sends cancel to the selected element, or to its nearest ancestor that listens.</summary>
    public static void Cancel()
    {
        if (Current is { isActiveInScene: true } element && ListenerOf<ICancelNotice>(element) is { } listener)
            Notify<ICancelNotice, object?>(listener, null, static (part, _) => part.OnCancel());
    }

    /// <summary>True when the element was selected and its window open before this frame; only then do this frame's keys act on it.</summary>
    internal static bool isSettled =>
        Current is { isActiveInScene: true } element && since < Clock.frameCount && IsListening(element);

    /// <summary>False while a canvas in which the element lies is switched off or was only just switched on.</summary>
    internal static bool IsListening(SceneObject element)
    {
        for (var at = element.rect; at != null; at = at.parent)
            if (at.canvas is { isListening: false }) return false;
        return true;
    }

    /// <summary>Returns the element or its nearest ancestor that has such a listener.</summary>
    /// <param name="inLayer">Only within the same layer: what an open list covers does not mean the button it hangs on.</param>
    internal static SceneObject? ListenerOf<T>(SceneObject? element, bool inLayer = false) where T : class
    {
        for (; element != null; element = inLayer && element.rect is { isLayer: true } ? null : element.parent)
            foreach (var part in element.components) if (part is T && part is { isRunning: true, isRemoved: false }) return element;
        return null;
    }

    /// <summary>Calls all such listeners of an element; one that throws is logged and doesn't stop the others.</summary>
    internal static void Notify<T, TValue>(SceneObject element, TValue value, Action<T, TValue> call) where T : class
    {
        for (int i = 0; i < element.components.Count; i++)
        {
            if (element.components[i] is not T listener || element.components[i] is not { isRunning: true, isRemoved: false }) continue;
            try { call(listener, value); }
            catch (Exception fault) { Log.Exception(fault); }
        }
    }

    [Reset]
    private static void Reset()
    {
        Current = null;
        since = 0;
        Changed = delegate { };
    }
}
