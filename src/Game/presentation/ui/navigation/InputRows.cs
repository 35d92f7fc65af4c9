using Localization;

/// <summary>The window that chooses new keys.</summary>
public interface IInputOptions
{
    /// <summary>The next key that is pressed becomes that of the row's action.</summary>
    void Rebind(OptionInputItem row);
}

/// <summary>One row of the key settings: an action and its key.</summary>
public sealed class OptionInputItem : Component
{
    private const string emptyKey = "Empty";

    public TextView nameAction = null!, nameKey = null!;

    private InputAction? action;
    private IInputOptions? inputOptions;

    public InputAction? getAction => action;

    /// <summary>The action has lost its key.</summary>
    public bool isUnbinding { get; private set; }

    public void Init(IInputOptions window, InputAction shown)
    {
        inputOptions = window;
        action = shown;
        UpdateViewKey();
    }

    public void UpdateViewKey()
    {
        if (action == null) return;
        isUnbinding = !action.Bindings.Any(static b => b is KeyBinding);
        nameKey.text = isUnbinding ? emptyKey : InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, action);
        nameKey.color = isUnbinding ? Theme.Harm : Theme.Text;
        nameAction.text = LocalizationManager.GetText(LocalizationInterface.GetLocIdActionInputName(action.name));
    }

    public void OnKlick() => inputOptions?.Rebind(this);
}

/// <summary>Names the key of one action on a help page.</summary>
public sealed class UIHelpKeyInputItem : Component
{
    public KeyCap keyName = null!;
    public InputActionType keyType;

    public void Init()
    {
        GameInitializer.OnGameInitializationSuccessful -= Init;
        keyName.key = InputActionKeyName.GetKeyName(InputDeviceType.Keyboard, keyType);
    }

    protected override void Enabled()
    {
        if (GameInitializer.isInitialized) Init();
        else GameInitializer.OnGameInitializationSuccessful += Init;
    }

    protected override void Destroyed() => GameInitializer.OnGameInitializationSuccessful -= Init;
}
