/// <summary>The room's chests and other containers. Saves identify chests by their index in this order.</summary>
public partial class Room
{
    public List<Chest> GetAllChests() => roomPropsContainer.GetAllBelow<Chest>(inactive: true);

    public List<Chest> GetAllChests(ChestType type) => GetAllChests().FindAll(chest => chest.type == type);

    public List<RandomItem> GetAllRandomItems() => roomPropsContainer.GetAllBelow<RandomItem>(inactive: true);

    public List<RandomChest> GetAllRandomChests() => roomPropsContainer.GetAllBelow<RandomChest>(inactive: true);
}
