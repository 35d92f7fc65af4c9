/// <summary>Moves the camera's offset from the hero smoothly to where it is wanted.</summary>
public sealed class CameraOffset(CameraManager cameraManager)
{
    private Vector2 targetOffset;
    private float speed;                                            // units a second

    public void SetOffset(Vector2 offset, float speed)
    {
        targetOffset = offset;
        this.speed = speed;
    }

    public void Reset() => targetOffset = cameraManager.OffsetPosition = default;

    public void Update()
    {
        if (cameraManager.OffsetPosition != targetOffset)
            cameraManager.OffsetPosition = StepTowards.Place(cameraManager.OffsetPosition, targetOffset, speed * Clock.delta);
    }
}
