/// <summary>Keeps its object at a fixed distance from the middle of the picture.</summary>
public sealed class FollowToCamera : Component
{
    public Vector2 offset;

    private CameraView? cam;

    protected override void Frame()
    {
        if (cam is not { exists: true, Object.isActiveInScene: true }) cam = CameraView.main;
        if (cam != null) Object.position = cam.Object.position + offset;
    }
}
