/// <summary>Announces what is selected, so that pointer and keys go on from the same element. One in each scene with an interface.</summary>
public sealed class EventSystemSelectController : Component
{
    /// <summary>Raised with the element that is selected now, or none.</summary>
    public static event Action<SceneObject?> OnChangedSelect = delegate { };

    public static SceneObject? currentObject { get; private set; }

    /// <summary>Beside the empty one.</summary>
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
