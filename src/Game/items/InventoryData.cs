/// <summary>What an inventory holds, as it is saved.</summary>
public sealed class InventoryData
{
    public int money;

    /// <summary>Evidence, the second currency.</summary>
    public int investigate;
    public ItemInventoryData[] items = [];
}

/// <summary>One slot of a saved inventory.</summary>
public sealed class ItemInventoryData
{
    public int index;

    /// <summary>Key of the item; empty for an empty slot.</summary>
    public string itemId = "";
    public int amount;
    public bool isOpen;
}
