/// <summary>Scatters items on the floor around any place of a room.</summary>
public static class ItemDroperHelper
{
    private const float Spread = 1;                                 // units to each side, below the source

    /// <summary>Tries one direction after the other. When a whole ring has no room, the item falls below the place.</summary>
    /// <param name="isOfHero">It is his own, so it falls where he can take it up again.</param>
    public static IReadOnlyList<SceneObject> DropItem(IReadOnlyList<SceneObject> items, Room room, Vector2 worldPositionDroper, bool isOfHero = false)
    {
        var spots = new DropSpots(room, worldPositionDroper, items) { avoidsUsable = isOfHero };
        int next = 0;
        for (int ring = DropSpots.FirstRing; ring <= DropSpots.maxDistanceSteps && next < items.Count; ring++)
        {
            int before = next;
            foreach (var spot in spots.Ring(ring, skipsUp: true))
                if (next < items.Count && spots.CheckPosition(spot, items[next], DropSpots.ExceptChests))
                    spots.Put(items[next++], PixelHelper.SnapToPixel(spot));
            if (next == before) spots.Put(items[next++], spots.Below(Spread));
        }
        if (next < items.Count) Log.Warning($"No room to drop {items.Count - next} items for ");
        AnimateItems(items, worldPositionDroper);
        return items;
    }

    /// <summary>For what the hero has bought or gets back.</summary>
    public static void DropItem(ItemData itemData, Room room, Vector2 worldPositionDroper) =>
        DropItem([ChestItemUtility.MakeItem(itemData, room.pickableItemsContainer, worldPositionDroper)], room, worldPositionDroper, isOfHero: true);

    [Established]
    public static bool CheckPosition(Vector2 center, SceneObject droppedItem, LayerMask castMask, Room room) =>
        new DropSpots(room, center, [droppedItem]).CheckPosition(center, droppedItem, castMask);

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

    /// <summary>Adds the pickup to the room and to the map.</summary>
    internal static SceneObject Put(SceneObject item, Vector2 spot, Room room)
    {
        item.SetParent(room.pickableItemsContainer);
        item.position = spot;
        MiniMap.Instance?.AddPickableObj(item);
        return item;
    }
}
