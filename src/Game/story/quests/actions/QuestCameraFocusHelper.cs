/// <summary>
/// Sends the camera to a target and back. If its room is left in between, the camera returns by itself; a travel that hadn't arrived starts anew
/// when the room is shown again, because the scene waits for the arrival.
/// </summary>
public sealed class QuestCameraFocusHelper : Component
{
    /// <summary>Null for its own object.</summary>
    public SceneObject? target;
    public float speed = 1;

    /// <summary>The HUD stays while the camera is away.</summary>
    public bool isShowUI;

    /// <summary>Raised on arrival.</summary>
    public event Action OnFocusTarget = delegate { };

    private bool hasCamera, isOnTheWay;

    public void FocusOnTarget()
    {
        isOnTheWay = true;
        if (!Object.isActiveInScene) return;
        hasCamera = true;
        CameraManager.Instance?.FollowToObject(target ?? Object, isUnlim: false, speed, Arrive, isHideUI: !isShowUI);
    }

    public void ReturnToPlayerFocus()
    {
        isOnTheWay = false;
        GiveCameraBack();
    }

    protected override void Enabled()
    {
        if (isOnTheWay) FocusOnTarget();
    }

    protected override void Disabled()
    {
        if (hasCamera) GiveCameraBack();
    }

    private void Arrive()
    {
        isOnTheWay = false;
        OnFocusTarget();
    }

    private void GiveCameraBack()
    {
        hasCamera = false;
        CameraManager.Instance?.FollowPlayer();
    }
}
