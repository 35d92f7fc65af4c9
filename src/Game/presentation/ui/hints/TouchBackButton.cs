using Localization;

/// <summary>A touch screen has neither keys nor hints: this button stands in for Back while a window listens to it.</summary>
public sealed class TouchBackButton : Component
{
    private const int Order = 50, Width = 80;

    private Button button = null!;

    /// <summary>Any touch skips the intro, so it needs no button.</summary>
    private static bool IsOpening => MainMenuManager.Instance is { exists: true, isOpening: true };

    protected override void LateFrame() => button.Object.SetActive(GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch
        && GlobalInputManager.getInterfaceActions is { hasBackListener: true } && !IsOpening);

    [Overlay(SceneLoader.MainMenu), Overlay(SceneLoader.GamePlay)]
    private static void Make(SceneObject root)
    {
        var canvas = Widgets.Screen("TouchBack", root, Order);
        canvas.standsForKeys = true;
        var button = Widgets.Button(canvas.Object, -Width - Theme.Edge, -Theme.ButtonHeight - 1, Width, "", GoBack, from: Spot.LowerRight);
        button.isSelectedByPointing = false;
        button.Says(LocalizationInterface.back).Object.SetActive(false);
        canvas.Object.Add(new TouchBackButton { button = button });
    }

    private static void GoBack() => GlobalInputManager.getInterfaceActions?.Press(ActionDescriptionInputType.Back);
}
