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

/// <summary>A far or near layer that moves against the camera.</summary>
public sealed class ParallaxEffect : Component
{
    /// <summary>Share of the camera's way.</summary>
    public Vector2 offsetFactor;
    public bool isLocalPosition;

    private Vector2 basePosition, baseLocalPosition;
    private CameraView? mainCamera;

    protected override void Created() => (basePosition, baseLocalPosition, mainCamera) = (Object.position, Object.localPosition, CameraView.Main);

    protected override void LateFrame()
    {
        if (mainCamera is not { Exists: true }) mainCamera = CameraView.Main;
        if (mainCamera == null) return;
        var shift = (basePosition - mainCamera.Object.position) * offsetFactor;
        if (isLocalPosition) Object.localPosition = baseLocalPosition + shift;
        else Object.position = basePosition + shift;
    }
}

/// <summary>Marks an object whose pictures have relief.</summary>
public sealed class AtlasBumpHelper : Component;
