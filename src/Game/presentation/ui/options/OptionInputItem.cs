
/// <summary>One row of the key settings: an action and its key.</summary>
public sealed class OptionInputItem : Component
{
    [TextId] private const int emptyKey = 1473;

    private const int Height = 17;                                  // pixels

    public TextView nameAction = null!;

    private KeyCap nameKey = null!;
    private SceneObject emptyView = null!;
    private InputAction? action;
    private UIInputOptionsWindow? inputOptions;

    public InputAction? getAction => action;

    /// <summary>The action has lost its key.</summary>
    public bool isUnbinding { get; private set; }

    public static OptionInputItem Make(SceneObject list)
    {
        var item = new OptionInputItem();
        // The item exists before its row, because the row needs OnKlick as its action; it joins
        // the row only at the end.
        var row = Widgets.Row(list, "", item.OnKlick, value: "", valueColor: Theme.Harm, height: Height);
        item.nameAction = Widgets.LabelOf(row);
        // The row's value text serves as the notice of a missing key. It shares the row with the
        // key cap, and UpdateViewKey shows one of the two.
        item.emptyView = row.Object.Find("Value")!.Get<TextView>()!.Says(emptyKey).Object;
        item.nameKey = KeyCap.Make(row.Object, "");
        return row.Object.Add(item);
    }

    public void Init(UIInputOptionsWindow window, InputAction shown)
    {
        inputOptions = window;
        action = shown;
        UpdateViewKey();
    }

    /// <summary>
    /// Reads the bindings afresh, so it has to run again after they change. Before Init it does
    /// nothing.
    /// </summary>
    public void UpdateViewKey()
    {
        if (action == null) return;
        // Only a KeyBinding counts: an action left with other kinds of binding is still shown as
        // having no key.
        isUnbinding = !action.Bindings.Any(static b => b is KeyBinding);
        emptyView.SetActive(isUnbinding);
        nameKey.Object.SetActive(!isUnbinding);
        nameKey.key = InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, action);
        nameAction.Says(() => ActionWords.NameOf(action));
    }

    public void OnKlick() => inputOptions?.Rebind(this);
}
