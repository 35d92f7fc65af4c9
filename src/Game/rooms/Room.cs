/// <summary>One room of a zone.</summary>
public sealed class Room : Component
{
    public readonly List<UnitEnemy> enemyList = [];

    /// <summary>The floor's outline, in the room's own space.</summary>
    public Vector2[] floorVertices = [];

    public void RemoveEnemy(UnitEnemy enemy) => enemyList.Remove(enemy);

    /// <summary>The rectangle around the floor, in the world.</summary>
    public Bounds GetBounds(float adjustment)
    {
        var rect = LineHelper.GetMinRect(floorVertices);
        var margin = new Vector2(adjustment);
        return new(Object.position + new Vector2(rect.x, rect.y) - margin, Object.position + new Vector2(rect.xMax, rect.yMax) + margin);
    }

    public Vector2 center => GetBounds(0).center;

    public bool IsPointWithinRoom(Vector2 point) => LineHelper.PolyContainsPoint(floorVertices, point - Object.position);
}
