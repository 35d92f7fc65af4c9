/// <summary>Saves, loads and rebinds the player's keys.</summary>
public static partial class GlobalInputManager
{
    /// <summary>Set once the stored keys are named by their place. Those of older versions were named by their print.</summary>
    private const string ByPlaceKey = "KeysByPlace";

    /// <summary>Its value since the key after the left Shift has a name of its own. Before, it had that of the key before Return.</summary>
    private const int AllByPlace = 2;

    private static InputAction? listening;
    private static int takenFrame = -1;

    public static event Action<InputAction> OnRebindingSuccessful = delegate { };
    public static event Action OnFailRebinding = delegate { };

    /// <summary>True when this frame's keys press nothing in menus: one of them was chosen as a new binding, or a window has only just opened.</summary>
    public static bool isKeyTaken => takenFrame == Clock.frameCount || Ui.isChanging;

    /// <summary>Restores the saved bindings, or the defaults when none were saved.</summary>
    public static void LoadBindings()
    {
        if (playerActions == null) return;
        if (UserProfileController.profile?.setting.keyBindings is { Length: > 0 } text)
        {
            playerActions.Load(text);
            if (!Preferences.Has(ByPlaceKey)) playerActions.MoveKeys(KeyThatPrints);
            if (Preferences.GetInt(ByPlaceKey) < AllByPlace)
                playerActions.Actions.FirstOrDefault(static a => a.Bindings.Contains(Key.Backslash))?.Add(Key.LessThan);     // either may be meant
        }
        else playerActions.ResetBindings();
        playerActions.AddDefaultKey(playerActions.use, Key.Return);
    }

    public static void SaveBindings()
    {
        if (playerActions == null || UserProfileController.profile is not { } profile) return;
        profile.setting.keyBindings = BindingText.Write(playerActions.Actions);
        Preferences.SetInt(ByPlaceKey, AllByPlace);
        Game.SaveGame();
    }

    /// <summary>Restores the default bindings without saving them.</summary>
    public static void ResetBindings() => playerActions?.ResetBindings();

    /// <summary>Makes the next key that is pressed the action's first key. Escape, a controller's back button or a tap cancels.</summary>
    public static void ListenForRebindAction(InputAction action) => listening = action;

    /// <summary>Stops waiting for a key; the action keeps the one it has.</summary>
    public static void CancelRebinding()
    {
        if (listening == null) return;
        listening = null;
        OnFailRebinding();
    }

    private static Key KeyThatPrints(Key print)
    {
        foreach (var key in Enum.GetValues<Key>()) if (KeyPrint.AmericanKey(key) == print) return key;
        return print;
    }

    /// <summary>True when this frame's keys belong to the choice of a new one.</summary>
    private static bool TakeNewKey()
    {
        if (listening is not { } action) return false;
        if (Ui.isChanging) return true;
        var key = Devices.pressedKey;
        bool isGivenUp = interfaceActions!.back.WasPressed || currentInputDeviceType == InputDeviceType.Touch && Devices.WasPressed(PointerButton.Left);
        if (key == Key.None && !isGivenUp) return true;
        listening = null;
        takenFrame = Clock.frameCount;
        if (isGivenUp) SafeInvoke.Raise(OnFailRebinding);
        else Bindingsuccefull(action, key);
        return true;
    }

    private static void Bindingsuccefull(InputAction action, Key key)
    {
        playerActions!.Rebind(action, key);
        SafeInvoke.Raise(OnRebindingSuccessful, action);
    }

    private static void ResetBindingState()
    {
        listening = null;
        takenFrame = -1;
        OnRebindingSuccessful = delegate { };
        OnFailRebinding = delegate { };
    }
}
