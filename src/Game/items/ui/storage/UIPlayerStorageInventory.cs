/// <summary>The hero's side of the storage window.</summary>
public sealed class UIPlayerStorageInventory : StorageSide
{
    public Inventory storageInventory = null!;

    protected override Inventory Receiver => storageInventory;

    /// <summary>Called at each show.</summary>
    public void Initialize() => BeginShow();
}
