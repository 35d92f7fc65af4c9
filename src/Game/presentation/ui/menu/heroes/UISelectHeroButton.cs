using System.Collections;

/// <summary>An arrow beside the hero in front. A click turns it away, and the ring moves at the end of the turn.</summary>
public sealed class UISelectHeroButton : Component
{
    private const int Width = 18, Height = 26;                      // pixels
    private const float timeRotation = .1f;                         // seconds

    /// <summary>Degrees about x and y: edge-on, the arrow is neither seen nor hit.</summary>
    private static readonly Vector2 targetRotationAngle = new(0, 90);

    private Button button = null!;

    public event Action? OnPresed;

    private UiRect rectTrasfrom => button.rect;

    public static UISelectHeroButton Make(SceneObject parent, int middle, int top, string arrow, Action pressed)
    {
        var button = Widgets.Button(parent, middle - Width / 2, top, Width, "");
        button.isSelectedByPointing = false;                        // the direction keys do what it does
        button.Object.Add<LayoutWish>(wish => wish.height = Height * Ui.UnitsPerPixel);
        var mark = Widgets.Mark(button.Object, arrow, 0, 0, Spot.Middle);
        mark.Object.Add<LayoutWish>(wish => wish.isFree = true);
        mark.color = Theme.Strong;
        if (Devices.isTouch) Widgets.WidenForFingers(button.Object);
        var made = new UISelectHeroButton { button = button };
        made.OnPresed += pressed;
        return button.Object.Add(made);
    }

    public void ShowButton() => TurnTo(Vector2.Zero, () => button.isUsable = true);

    public void HideButton(bool isCallCallback)
    {
        button.isUsable = false;
        TurnTo(targetRotationAngle, isCallCallback ? OnPresed : null);
    }

    public void HardHideButton()
    {
        StopRoutines();
        rectTrasfrom.fold = targetRotationAngle;
    }

    protected override void Created() => button.Clicked += () => HideButton(isCallCallback: true);

    private void TurnTo(Vector2 target, Action? callback)
    {
        StopRoutines();
        StartRoutine(RotationButton(target, timeRotation, callback));
    }

    private IEnumerator RotationButton(Vector2 target, float timeWork, Action? callback)
    {
        var start = rectTrasfrom.fold;
        return Tween.Steps(timeWork, share => rectTrasfrom.fold = Vector2.Lerp(start, target, share), end: callback);
    }
}
