/// <summary>Traps query this before they push the hero's body.</summary>
public interface IPhysicsStatus
{
    bool isEnablePhysics { get; }
}

/// <summary>A hero who rolls out of danger.</summary>
public abstract class RollingHero : UnitPlayer, IFlipProps, IPhysicsStatus
{
    // set by the template
    public FlipPlayerShadow flipShadow = null!;
    public float distanceFlip = 3, speedFlip = 7.5f, minTimeAnimFlip = .35f;

    protected UnitState flipState = null!;

    public float DistanceFlip => distanceFlip;
    public float SpeedFleep => speedFlip;
    public float minTimeFlip => minTimeAnimFlip;

    public bool isEnablePhysics => currentState != flipState;
}
