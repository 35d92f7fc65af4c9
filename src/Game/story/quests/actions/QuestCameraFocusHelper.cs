/// <summary>Sends the camera to a target and back. If its room is left in between, the camera returns by itself.</summary>
public sealed class QuestCameraFocusHelper : Component
{
    /// <summary>Null for its own object.</summary>
    public SceneObject? target;
    public float speed = 1;

    /// <summary>The HUD stays while the camera is away.</summary>
    public bool isShowUI;

    /// <summary>Raised on arrival.</summary>
    public event Action OnFocusTarget = delegate { };

    private bool hasCamera;

    public void FocusOnTarget()
    {
        hasCamera = true;
        CameraManager.Instance?.FollowToObject(target ?? Object, isUnlim: false, speed, () => OnFocusTarget(), isHideUI: !isShowUI);
    }

    public void ReturnToPlayerFocus()
    {
        hasCamera = false;
        CameraManager.Instance?.FollowPlayer();
    }

    protected override void Disabled()
    {
        if (hasCamera) ReturnToPlayerFocus();
    }
}
