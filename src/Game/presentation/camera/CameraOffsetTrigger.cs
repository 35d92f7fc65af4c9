/// <summary>While the hero stands in its area, the camera looks somewhat past him.</summary>
public sealed class CameraOffsetTrigger : Component
{

    public Vector2 cameraOffset;

    private bool isStay, isAddOffset;

    public void PlayerIn()
    {
        isAddOffset = true;
        CameraManager.Instance?.SetOffsetPlayer(cameraOffset);
    }

    public void PlayerOut()
    {
        isAddOffset = false;
        CameraManager.Instance?.SetOffsetPlayer(default);
    }

    protected override void TriggerStay(Collider other) => isStay |= other.Object.tag == Tags.Player;

    /// <summary>Runs before the contacts of this physics step are reported.</summary>
    protected override void FixedFrame()
    {
        if (isStay && !isAddOffset) PlayerIn();
        else if (!isStay && isAddOffset) PlayerOut();
        isStay = false;
    }

    protected override void Disabled()
    {
        if (isAddOffset) PlayerOut();
    }
}
