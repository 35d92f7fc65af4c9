/// <summary>Scatters things on the floor around any place of a room.</summary>
public static class ItemDroperHelper
{
    private const float Spread = 1;                                 // units to each side, below the source

    /// <summary>A thing tries one direction after the other. When a whole ring has no room, one thing falls below the place.</summary>
    public static IReadOnlyList<SceneObject> DropItem(IReadOnlyList<SceneObject> items, Room room, Vector2 worldPositionDroper)
    {
        int next = 0;
        for (int ring = DropSpots.FirstRing; ring <= DropSpots.maxDistanceSteps && next < items.Count; ring++)
        {
            int before = next;
            foreach (float angle in DropSpots.Shuffle())
            {
                if (next == items.Count) break;
                var spot = DropSpots.OnRing(worldPositionDroper, ring, angle);
                if ((int)angle != DropSpots.Up && CheckPosition(spot, items[next], DropSpots.Everything, room)) Put(items[next++], spot, room);
            }
            if (next == before) Put(items[next++], DropSpots.Below(worldPositionDroper, Spread, room, null), room);
        }
        if (next < items.Count) Log.Warning($"No room to drop {items.Count - next} items for ");
        AnimateItems(items, worldPositionDroper);
        return items;
    }

    public static void DropItem(ItemData itemData, Room room, Vector2 worldPositionDroper) =>
        DropItem([ChestItemUtility.MakeItem(itemData, room.pickableItemsContainer, worldPositionDroper)], room, worldPositionDroper);

    public static bool CheckPosition(Vector2 center, SceneObject droppedItem, LayerMask castMask, Room room) =>
        DropSpots.IsFree(center, droppedItem, castMask, room, null);

    public static void AnimateItems(IReadOnlyList<SceneObject> droppedItems, Vector2 position)
    {
        foreach (var item in droppedItems) FindDroppable(item)?.AnimateDrop(position, item.position, null);
    }

    internal static DroppableObject? FindDroppable(SceneObject? dropped)
    {
        if (dropped == null) return null;
        if (dropped.Get<DroppableObject>() is { } droppable) return droppable;
        Log.Error("DroppableObject is not found in " + dropped.name);
        return null;
    }

    private static void Put(SceneObject item, Vector2 spot, Room room)
    {
        item.SetParent(room.pickableItemsContainer);
        item.position = PixelHelper.SnapToPixel(spot);
        MiniMap.Instance?.AddPickableObj(item);
    }
}
