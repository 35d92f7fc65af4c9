/// <summary>Takes what is thrown out of an inventory: the floor beside the hero, or another inventory.</summary>
public interface IDropInventoryItem
{
    /// <summary>Gives the number of units that it did not take.</summary>
    int DropInventoryItems(LocalInventoryItem testItem, int itemCount);
}
