/// <summary>Keeps the knob of a stick in the layout editor in the middle of what is seen of its area.</summary>
public sealed class UITouchStickSettingView : Component
{
    public required UiRect stick, stickArea;

    /// <summary>The area's place is that of its left side.</summary>
    public bool isLeftStick;

    private UiRect? _rootRect;

    protected override void LateFrame()
    {
        _rootRect ??= Object.parent!.Get<UiRect>()!;
        var corner = stickArea.anchoredPosition;
        stick.anchoredPosition = new(isLeftStick ? (_rootRect.width + corner.X) / 2 : corner.X / 2, corner.Y / 2);
    }
}
