/// <summary>Zooms the camera in over time.</summary>
public sealed class CameraZoomEffect(CameraView cam)
{
    private Action? callback;
    private bool isZoom;
    private float baseZoom, targetZoom;                             // half heights of the view in units
    private float timeWork, timeWorked;                             // seconds

    /// <param name="cofZoom">How many times closer than now.</param>
    public void ZoomIn(Action? callback, float cofZoom, float timeZoom)
    {
        this.callback = callback;
        isZoom = true;
        timeWork = timeZoom;
        timeWorked = 0;
        baseZoom = cam.halfHeight;
        targetZoom = cam.halfHeight / cofZoom;
    }

    public void Update()
    {
        if (!isZoom) return;
        if (timeWorked < timeWork)
        {
            timeWorked += Clock.delta;
            cam.size = baseZoom + (targetZoom - baseZoom) * MathF.Min(1, timeWorked / timeWork);
            return;
        }
        cam.size = targetZoom;
        isZoom = false;
        callback?.Invoke();
    }
}
