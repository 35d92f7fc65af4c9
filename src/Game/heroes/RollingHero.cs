/// <summary>Traps ask whoever carries it before they push his body.</summary>
public interface IPhysicsStatus
{
    bool isEnablePhysics { get; }
}

/// <summary>A hero who rolls out of danger.</summary>
public abstract class RollingHero : UnitPlayer, IPhysicsStatus
{
    // set by the template
    public FlipPlayerShadow flipShadow = null!;
    public readonly FlipProps flipProps = new() { distanceFlip = 3, speedFlip = 7.5f, minTimeAnimFlip = .35f };

    protected UnitState flipState = null!;

    public bool isEnablePhysics => currentState != flipState;
}
