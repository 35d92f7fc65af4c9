/// <summary>A death that may bring out new enemies. The doors stay shut until they are there; a death that is cut short brings out nobody.</summary>
public abstract class SpawningDeath(UnitEnemy enemy) : CommonDeath(enemy)
{
    private bool isOver;

    public bool isPending => WillSpawn && !isOver;

    /// <summary>Must be known before the death starts: the room asks when the enemy leaves its list.</summary>
    protected abstract bool WillSpawn { get; }

    public override void OnDeathEnd()
    {
        base.OnDeathEnd();
        bool spawns = isPending && enemy.isRunning;
        isOver = true;
        if (!spawns || enemy.Object.GetAbove<Room>() is not { } room) return;
        Spawn(room);
        room.CheckComplete();
    }

    /// <summary>Makes the newcomers and adds them to the room.</summary>
    protected abstract void Spawn(Room room);
}
