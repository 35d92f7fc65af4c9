/// <summary>Moves the camera's rig after the hero or any other object: the further away, the faster. It goes on while the game is paused.</summary>
public sealed class FollowToObjectEffect(SceneObject transform)
{
    private const float ArrivalDistance = .3f;                      // distance to the hero, in units, that counts as arrived
    // distances that set the speed
    private const float LeastToPlayer = PixelHelper.pixelSizeOfUnit / 2, MostToPlayer = 3, LeastToTarget = .5f, MostToTarget = 8;

    /// <summary>The view isn't pushed up towards walls.</summary>
    public bool noAdjustmentForBackground;

    private float followSpeed = 5;
    private bool isUnlimited;
    private SceneObject? target;
    private Action? callback;

    /// <summary>Gives the camera's target while it follows the hero; null while it follows something else.</summary>
    private Func<bool, Vector2>? positionFunc;

    public bool isFollow { get; private set; }

    public bool isPlayerFollow => positionFunc != null;

    /// <summary>Follows the hero. The callback of an earlier move is dropped.</summary>
    public void FollowToPlayer(SceneObject? target, Func<bool, Vector2> currentPosFunc, float speed, Action? callback)
    {
        this.target = target;
        this.callback = callback;
        positionFunc = currentPosFunc;
        followSpeed = speed;
        noAdjustmentForBackground = false;
        isUnlimited = true;
        isFollow = true;
        GameplayUIView.SetActiveView(true);
    }

    /// <summary>Follows a target. The callback of an earlier move is called first.</summary>
    public void FollowToTarget(SceneObject target, bool isUnlimited, Action? callback, float speed, bool isHideUI)
    {
        Arrive();
        this.target = target;
        this.isUnlimited = isUnlimited;
        this.callback = callback;
        followSpeed = speed;
        positionFunc = null;
        isFollow = true;
        noAdjustmentForBackground = true;
        GameplayUIView.SetActiveView(!isHideUI);
    }

    public void Stop() => isFollow = false;

    public void Update()
    {
        if (!isFollow) return;
        if (isPlayerFollow) FollowPlayer();
        else if (target is { exists: true }) FollowTarget(target.position);
        else
        {
            isFollow = false;                                       // the target was destroyed, so the callback must not wait for an arrival
            Arrive();
        }
    }

    private void FollowPlayer()
    {
        if (StepTo(positionFunc!(noAdjustmentForBackground), LeastToPlayer, MostToPlayer) < ArrivalDistance) Arrive();
    }

    private void FollowTarget(Vector2 place)
    {
        if (!isUnlimited && transform.position == PixelHelper.SnapToPixel(place))
        {
            isFollow = false;
            Arrive();
            return;
        }
        StepTo(place, LeastToTarget, MostToTarget);
    }

    /// <summary>Returns the distance that has set the speed.</summary>
    private float StepTo(Vector2 place, float least, float most)
    {
        var to = PixelHelper.SnapToPixel(place);
        float distance = Math.Clamp(Vector2.Distance(transform.position, to), least, most);
        transform.position = StepTowards.Place(transform.position, to, distance * Clock.frameDelta * followSpeed);
        return distance;
    }

    /// <summary>Calls whoever waits for the arrival, once.</summary>
    public void Arrive()
    {
        var waiting = callback;
        callback = null;
        waiting?.Invoke();
    }
}
