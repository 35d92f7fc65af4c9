/// <summary>Chooses the belt's bar for the kind of device in use, also while the HUD is hidden.</summary>
public sealed class UIEquipPanel : Component
{
    public required UIEquip equip;
    public required UIEquipMobile mobile;

    /// <summary>Null before the first show.</summary>
    private InputDeviceType? currentDtype;
    private bool isInit;

    public static UIEquipPanel Make(SceneObject parent) => parent.Add(new UIEquipPanel { equip = UIEquip.Make(parent), mobile = UIEquipMobile.Make(parent) });

    /// <summary>The options may have changed the keys since the last show.</summary>
    public void StartShow()
    {
        if (!isInit) CheckcurrentDevice(GlobalInputManager.currentInputDeviceType);
        else equip.ChangeDevice(GlobalInputManager.currentInputDeviceType);
        isInit = true;
        GlobalInputManager.OnChangeInputDevice -= CheckcurrentDevice;
        GlobalInputManager.OnChangeInputDevice += CheckcurrentDevice;
    }

    public void CheckcurrentDevice(InputDeviceType device)
    {
        if (device == currentDtype) return;
        bool isTouch = device == InputDeviceType.Touch;
        if (isTouch) mobile.StartShow();
        else equip.StartShow();
        equip.Object.SetActive(!isTouch);
        mobile.Object.SetActive(isTouch);
        currentDtype = device;
    }

    protected override void Destroyed() => GlobalInputManager.OnChangeInputDevice -= CheckcurrentDevice;
}
