/// <summary>An enemy's navigation agent; its speed follows the enemy's stats in every frame.</summary>
public sealed class EnemyPathAgent : NavigationAgent
{
    private UnitStatsManager? statsManager;

    /// <summary>Speed in place of the stat; 0 for none. Slowing effects lower it all the same.</summary>
    private float speedOverride;

    public void Initialize(UnitStatsManager stats)
    {
        statsManager = stats;
        GlobalTime.onUpdate += ChangeMaxSpeed;
    }

    /// <summary>Walks until the middle of its body, not its feet, is at a place, so that it stands level with the hero.</summary>
    public bool BringCenterTo(Vector2 place) => SetDestination(place + offset);

    /// <summary>Whether it has room at a place and a way leads there.</summary>
    public bool CanBringCenterTo(Vector2 place) => map?.NearestReachable(Object.ToWorld(offset), place + offset) == place + offset;

    public void OverrideSpeed(float value) => speedOverride = value;

    public void ResetSpeedOverride() => speedOverride = 0;

    public void ChangeMaxSpeed()
    {
        if (statsManager != null)
            maxSpeed = (speedOverride != 0 ? speedOverride : statsManager.movementSpeed.Value) * statsManager.movementSpeedCoefficient.Value;
    }

    protected override void Destroyed()
    {
        GlobalTime.onUpdate -= ChangeMaxSpeed;
        base.Destroyed();
    }
}
