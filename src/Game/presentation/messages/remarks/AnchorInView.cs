/// <summary>An anchor for remarks that the player must not miss. It stands above its parent, or at the picture's edge while that is out of sight.</summary>
[FrameOrder(late: -50)]
public sealed class AnchorInView(float height) : Component
{
    private const float Margin = .5f;                               // units

    private CameraView? view;

    protected override void LateFrame()
    {
        view ??= CameraView.main;
        if (view == null) return;
        var (middle, reach) = (view.Object.position, new Vector2(view.halfWidth - Margin, view.halfHeight - Margin));
        Object.position = Vector2.Clamp(Object.parent!.position + new Vector2(0, height), middle - reach, middle + reach);
    }
}
