/// <summary>What a line of help is about: its keys, the controller's button, or the ring on a touch screen.</summary>
internal static class HelpLineSigns
{
    private const int KeyGap = 1;                                   // pixels

    public static void Add(SceneObject signs, InputActionType[] actions, HeroType hero)
    {
        var keyboard = Group(signs, "Keys");
        var hints = keyboard.Add(new HelpScreen { inputItem = Template.Get(UIHelpKeyInputItem.Path), grid = keyboard });
        foreach (var action in actions) hints.getNewItem.keyType = action;
        var controller = Group(signs, "Controller");                // one stick or pad does what the keys do together
        AddButton(controller, actions[0]);
        if (actions[0] == InputActionType.Help) AddButton(controller, InputActionType.Map);         // only both together open the help
        signs.Add(new SwitcherContentOfActiveDevice { keyboardContent = keyboard, joystickContents = controller });
        UITouchModeCheker.ShowOnTouch(signs.Element<Image>("Ring", image => image.sprite = RingOf(actions[0], hero)).Object);
    }

    private static void AddButton(SceneObject signs, InputActionType action) =>
        KeyCap.Make(signs, KeyCap.ButtonPicture(InputActionKeyName.GetKeyName(InputDeviceType.XJoystick, new PlayerActionKey().Find(action.ToString()))));

    private static SceneObject Group(SceneObject signs, string name) =>
        signs.Element<HorizontalGroup>(name, group => group.gap = KeyGap * Ui.UnitsPerPixel).Object;

    /// <summary>Returns the small picture of the control that does what this key does.</summary>
    private static string RingOf(InputActionType action, HeroType hero) => action switch
    {
        InputActionType.UpMove => "Ui/Touch_Walk",
        InputActionType.LeftShoot => "Ui/Touch_Attack",
        InputActionType.Use => "Ui/Touch_Use",
        InputActionType.Map => "Ui/Touch_Map",
        InputActionType.Escape => "Ui/Touch_Pause",
        InputActionType.Help => "Ui/Touch_Help",
        InputActionType.Reload => "Ui/Touch_Reload",
        InputActionType.Inventory => "Ui/Touch_Bag",
        InputActionType.SwapWeapon => "Ui/Touch_Swap",
        InputActionType.Ability1 => SpellOf(hero, HeroTouchButtonSetting.Slot0),
        InputActionType.Ability2 => SpellOf(hero, HeroTouchButtonSetting.Slot1),
        InputActionType.Ability3 => SpellOf(hero, HeroTouchButtonSetting.Slot2),
        _ => "Ui/Touch_Belt",
    } + "_Small";

    private static string SpellOf(HeroType hero, PadControl slot) =>
        HeroTouchButtonSetting.All.First(entry => entry.hero == hero).setting.First(button => button.targetButton == slot).sprite;
}
