/// <summary>Reports the selected element, so that pointer and keys continue from the same one. Each scene with an interface has one.</summary>
public sealed class EventSystemSelectController : Component
{
    /// <summary>Raised with the element that is selected now, or none.</summary>
    public static event Action<SceneObject?> OnChangedSelect = delegate { };

    public static SceneObject? currentObject { get; private set; }

    /// <summary>The number of listeners, not counting the empty default one.</summary>
    internal static int ListenerCount => OnChangedSelect.GetInvocationList().Length - 1;

    protected override void Frame()
    {
        if (Selection.Current == currentObject) return;
        currentObject = Selection.Current;
        SafeInvoke.Raise(OnChangedSelect, currentObject);
    }

    [Reset]
    private static void Reset()
    {
        OnChangedSelect = delegate { };
        currentObject = null;
    }
}
