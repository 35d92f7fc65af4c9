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

    /// <summary>A random place of the floor at least so far away, on one side of the start or on any; the middle when none is found.</summary>
    public Vector2 GetRandomPoint(Vector2 from, Direction4 sector, float minDistance)
    {
        const int tries = 21;
        var bounds = GetBounds(0);
        for (int i = 0; i < tries; i++)
        {
            var point = new Vector2(RandomHelper.Float(bounds.min.X, bounds.max.X), RandomHelper.Float(bounds.min.Y, bounds.max.Y));
            bool fits = sector == Direction4.None || AngleHelper.Vector2Direction4(point - from) == sector;
            if (fits && Vector2.Distance(point, from) >= minDistance && IsPointWithinRoom(point)) return point;
        }
        return center;
    }
}
