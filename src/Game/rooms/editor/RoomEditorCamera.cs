/// <summary>The room editor's view: the wheel zooms about the pointer, the right button drags.</summary>
public sealed class RoomEditorCamera : Component
{
    private const float SizeOfLine = .015625f;                      // half a screen line in units, when a pixel of art is one of the screen
    private const float ZoomStep = 1.25f, LeastSize = 2, MostSize = 40;

    private CameraView view = null!;
    private Vector2 grasp;

    public static RoomEditorCamera? Instance => World.Find<RoomEditorCamera>();

    /// <summary>Where the pointer is in the world.</summary>
    public Vector2 pointed => view.ToWorld(Devices.pointer);

    /// <summary>Looks at the middle of the room, pixel for pixel.</summary>
    public void AdjustSize(LineHelper.Rect roomRect)
    {
        view.size = Display.Current.height * SizeOfLine;
        Object.position = new Vector2(roomRect.x + roomRect.xMax, roomRect.y + roomRect.yMax) / 2;
    }

    public void ShowWhole(RoomBounds bounds)
    {
        var size = bounds.max - bounds.min;
        view.size = MathF.Max(size.Y / 2, size.X / 2 * Display.Current.height / Display.Current.width);
        Object.position = bounds.center;
    }

    protected override void Created() => view = Object.Add<CameraView>();

    protected override void Frame()
    {
        if (Devices.IsDown(PointerButton.Right) && Devices.WasDown(PointerButton.Right)) Object.position += view.ToWorld(grasp) - pointed;
        grasp = Devices.pointer;
        if (Devices.wheel == 0) return;
        var before = pointed;
        view.size = Math.Clamp(view.size * MathF.Pow(ZoomStep, -Devices.wheel), LeastSize, MostSize);
        Object.position += before - pointed;
    }
}
