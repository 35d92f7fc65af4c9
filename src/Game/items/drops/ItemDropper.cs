/// <summary>Who drops things; it decides what is in their way.</summary>
public enum DroppingAgent { Chest = 0, Player = 1, Enemy = 2 }

/// <summary>Scatters things on the floor around its object.</summary>
public sealed class ItemDropper : Component, IDropInventoryItem
{
    private const float Spread = .3f;                               // units to each side, below the source

    /// <summary>Number of the last ring.</summary>
    public int maxDistanceSteps = DropSpots.maxDistanceSteps;
    public DroppingAgent agent;

    /// <summary>Nothing that an enemy drops falls on other enemies.</summary>
    public bool includeEnemies;
    public Room? room;

    private int fallingCount;

    private LayerMask Mask => agent == DroppingAgent.Enemy && !includeEnemies ? DropSpots.ExceptEnemies : DropSpots.Everything;

    /// <summary>Each direction takes one thing: where there is no room in it, the thing falls below the source.</summary>
    /// <returns>As many entries as there were things; empty ones for those that found no place.</returns>
    public SceneObject?[] DropItems(IReadOnlyList<SceneObject> items)
    {
        var placed = new SceneObject?[items.Count];
        room = Room.Of(Object);
        if (items.Count == 0 || room == null) return placed;
        int next = 0;
        if (agent == DroppingAgent.Enemy)
        {
            Object.SetParent(room.pickableItemsContainer);          // it outlives the enemy
            if (CheckPosition(Object.position, items[0], DropSpots.ExceptEnemies)) placed[next] = DropItem(items[next++], Object.position);
        }
        for (int ring = DropSpots.FirstRing; ring <= maxDistanceSteps && next < items.Count; ring++)
            foreach (float angle in DropSpots.Shuffle())
            {
                if (next == items.Count) break;
                if (agent == DroppingAgent.Chest && (int)angle == DropSpots.Up) continue;
                var spot = DropSpots.OnRing(Object.position, ring, angle);
                if (!CheckPosition(spot, items[next], Mask)) spot = PixelHelper.SnapToPixel(DropSpots.Below(Object.position, Spread, room, Object));
                placed[next] = DropItem(items[next++], spot);
            }
        if (next < items.Count) GiveUp(items, next);
        AnimateItems(placed);
        return placed;
    }

    public SceneObject DropItem(SceneObject item, Vector2 pos)
    {
        item.SetParent(room!.pickableItemsContainer);
        item.position = pos;
        MiniMap.Instance?.AddPickableObj(item);
        return item;
    }

    public bool CheckPosition(Vector2 center, SceneObject droppedItem, LayerMask castMask) =>
        room != null && DropSpots.IsFree(center, droppedItem, castMask, room, Object);

    public void AnimateItems(IReadOnlyList<SceneObject?> droppedItems)
    {
        var from = Object.position;
        DroppableObject[] falling = [.. droppedItems.Select(ItemDroperHelper.FindDroppable).OfType<DroppableObject>()];
        fallingCount = falling.Length;
        foreach (var item in falling) item.AnimateDrop(from, item.Object.position, agent == DroppingAgent.Enemy ? CountLanded : null);
    }

    /// <summary>Each unit of a stack falls by itself.</summary>
    public void DropInventoryItem(LocalInventoryItem droppedItem, int itemCount)
    {
        if (Room.Of(Object) is { } here)
            DropItems([.. Enumerable.Range(0, itemCount).Select(_ => ChestItemUtility.MakeItem(droppedItem.data, here.pickableItemsContainer, Object.position))]);
    }

    public int DropInventoryItems(LocalInventoryItem testItem, int itemCount)
    {
        DropInventoryItem(testItem, itemCount);
        return 0;
    }

    private void GiveUp(IReadOnlyList<SceneObject> items, int from)
    {
        Log.Warning($"No room to drop {items.Count - from} items for {Object.name}");
        if (agent != DroppingAgent.Player) return;
        for (int i = from; i < items.Count; i++) items[i].Destroy();
    }

    private void CountLanded(SceneObject landed)
    {
        if (--fallingCount == 0) Object.Destroy();
    }
}
