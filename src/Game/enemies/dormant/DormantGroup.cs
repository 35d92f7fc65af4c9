/// <summary>What all groups of dormant figures share.</summary>
internal static class DormantGroup
{
    public static void Watch(this EnemyNPC[] group, Action onWake)
    {
        foreach (var figure in group) figure.OnSpawnEnemy += onWake;
    }

    /// <param name="watcher">It is taken off all of them first, or each waking would call it again.</param>
    public static void WakeAll(this EnemyNPC[] group, Action watcher)
    {
        foreach (var figure in group) figure.OnSpawnEnemy -= watcher;
        foreach (var figure in group) figure.SpawnEnemy();
    }
}
