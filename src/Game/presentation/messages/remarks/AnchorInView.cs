/// <summary>An anchor for remarks that the player must not miss. It stands above its parent, or at the picture's edge while that is out of sight.</summary>
[FrameOrder(late: -50)]
public sealed class AnchorInView(float height) : Component
{
    /// <summary>Units to keep from the lower left and the upper right corner: a remark needs room, and belt and boss's bar lie there.</summary>
    private static readonly Vector2 Below = new(2, 1), Above = new(2, 1.2f), AboveBar = new(2, 2);

    private CameraView? view;

    /// <summary>The top of the speaker, whether it is in sight or not.</summary>
    public Vector2 head => Object.parent!.position + new Vector2(0, height);

    protected override void LateFrame()
    {
        view ??= CameraView.main;
        if (view == null) return;
        var (middle, reach) = (view.Object.position, new Vector2(view.halfWidth, view.halfHeight));
        var above = ZoneManager.Instance?.actualRoom is { config.type: RoomType.Common, isBoss: false } ? Above : AboveBar;
        Object.position = Vector2.Clamp(head, middle - reach + Below, middle + reach - above);
    }
}
