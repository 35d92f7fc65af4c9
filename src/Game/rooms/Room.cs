/// <summary>One room of a zone.</summary>
public sealed class Room : Component
{
    public readonly List<UnitEnemy> enemyList = [];
}
