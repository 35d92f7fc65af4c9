/// <summary>Direction keys for a screen whose buttons never change. It does not follow the pointer.</summary>
public sealed class UIDynamicButtonsNavigation : Component, IScreenShow, IScreenDisable
{
    /// <summary>Degrees off the best candidate that still count as equally straight.</summary>
    public float rangeAngle = 20;
    public SceneObject[] buttons = [];

    private NavigationList? navigation;

    public SceneObject? currentButton { get; private set; }

    public void StartShow()
    {
        if (buttons.Length == 0) return;
        Disable();
        navigation = new(rangeAngle) { connections = [.. buttons] };
        currentButton = buttons[0];
        GlobalInputManager.getInterfaceActions?.OnMove += InputMove;
    }

    public void Disable() => GlobalInputManager.getInterfaceActions?.OnMove -= InputMove;

    public void InputMove(Direction4 direction)
    {
        if (direction == Direction4.None || currentButton == null) return;
        if (navigation?.GetConnectionObject(currentButton, AngleHelper.Direction2EulerZ(direction)) is not { } next) return;
        currentButton = next;
        next.Get<Selectable>()?.Select();
    }

    protected override void Destroyed() => Disable();
}
