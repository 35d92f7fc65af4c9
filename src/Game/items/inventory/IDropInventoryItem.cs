/// <summary>Receives what is dropped from an inventory: the floor beside the hero, or another inventory.</summary>
public interface IDropInventoryItem
{
    /// <summary>Returns the number of units that it did not take.</summary>
    int DropInventoryItems(LocalInventoryItem testItem, int itemCount);
}
