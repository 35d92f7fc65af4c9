/// <summary>On a touch screen a line of help shows its ring in place of its keys, and may have words of its own.</summary>
public sealed class HelpTouchLine(HelpLine line, SceneObject keys, Image ring, TextView text) : Component
{
    /// <summary>Returns the small picture of the control that does what this key does.</summary>
    public static string PictureOf(InputActionType action, HeroType hero) => action switch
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

    protected override void Enabled()
    {
        bool isTouch = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch, isRing = isTouch && line.Keys.Length > 0;
        foreach (var child in keys.children) child.SetActive(child == ring.Object == isRing);
        Get<HorizontalGroup>()!.align = isRing || line.Picture != null ? Spot.Left : Spot.UpperLeft;
        text.Says(isTouch ? line.TouchText ?? line.Text : line.Text);
    }

    private static string SpellOf(HeroType hero, PadControl slot) =>
        HeroTouchButtonSetting.All.First(entry => entry.hero == hero).setting.First(button => button.targetButton == slot).sprite;
}
