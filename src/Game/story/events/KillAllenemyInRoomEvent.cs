namespace GamePlayEvents;

/// <summary>All enemies of the current room die as if they had been killed.</summary>
public sealed class KillAllenemyInRoomEvent : GamePlayEvent
{
    public override void Run(object? sender)
    {
        foreach (var enemy in World.FindAll<UnitEnemy>()) enemy.Die();
    }
}
