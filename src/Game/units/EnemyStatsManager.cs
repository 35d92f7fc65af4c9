/// <summary>An enemy's stats, whose sight also grows with ambush and with the spawner that released it.</summary>
public sealed class EnemyStatsManager(EnemyStats stats, List<DamageResist> resists) : UnitStatsManager(stats, resists)
{
    public float sightIncrWhenHidden, sightOverrideFromSpawner;

    public float SightModified => MathF.Max(0, MathF.Max(sight.Value, sightOverrideFromSpawner) + sightIncrWhenHidden);

    public void RestoreHealth() => PushHealthToLimit();
}
