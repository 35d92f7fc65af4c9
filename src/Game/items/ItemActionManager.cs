/// <summary>Gives items, money and evidence to the hero.</summary>
public static class ItemActionManager
{
    private static Inventory? Carried => PlayerManager.instancePlayer?.inventory;

    /// <summary>Returns false when there is no room. The item is marked as known either way.</summary>
    public static bool TryAddItem(LocalInventoryItem? item)
    {
        if (item == null || Carried is not { } inventory) return false;
        if (item.data.isLock) item.data.Unlock();
        return inventory.TryAddItem(item);
    }

    public static void AddMoney(int amount)
    {
        if (Carried is { } inventory) inventory.money += amount;
    }

    public static void AddInvestigate(int amount)
    {
        if (Carried is { } inventory) inventory.investigate += amount;
    }
}
