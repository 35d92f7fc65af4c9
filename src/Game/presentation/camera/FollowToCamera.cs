/// <summary>Keeps its object at a fixed distance from the middle of the picture.</summary>
public sealed class FollowToCamera : Component
{
    public Vector2 offset;

    private CameraView? cam;

    protected override void Frame()
    {
        if (cam is not { Exists: true, Object.isActiveInScene: true }) cam = CameraView.Main;
        if (cam != null) Object.position = cam.Object.position + offset;
    }
}
