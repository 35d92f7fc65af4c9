namespace GamePlayEvents;

/// <summary>Takes money, evidence and items from the hero. Whatever he doesn't have enough of he keeps; the rest is still taken.</summary>
public sealed class DeleteInventoryItemEvent : GamePlayEvent
{
    public DialogInventoryData data = new();

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer?.inventory is not { } inventory) return;
        if (inventory.money < data.money) Log.Error("Пытались списать эвентом больше денег чем есть у игрока");
        else if (data.money != 0) inventory.money -= data.money;
        if (inventory.investigate < data.investigate) Log.Error("Пытались списать эвентом больше улик чем есть у игрока");
        else if (data.investigate != 0) inventory.investigate -= data.investigate;
        if (data.item is not { } item) return;
        using (inventory.WatchWorn()) Take(inventory, item);
    }

    /// <summary>Empties each slot in a loop, because the bag may refill it meanwhile.</summary>
    private void Take(Inventory inventory, ItemData item)
    {
        int remaining = data.count;
        for (int slot = 0; slot < inventory.allItems.Count && remaining > 0; slot++)
            for (; remaining > 0 && inventory.GetItemFromSlot(slot)?.Id == item.Id; remaining--) inventory.RemoveItem(slot);
        if (remaining > 0) Log.Info($"Пытались удалить предмет {item.Id} которого нет у игрока");
    }
}
