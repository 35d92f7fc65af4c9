/// <summary>Gives the direction keys to the slots of the hero's inventory window while it is shown.</summary>
public sealed class UIInventoryNavigationController : Component, IScreenShow, IScreenDisable
{
    public required UISelectionInputGroup slotsGroup;
    public required LocalInventoryUIManager inventory;

    /// <summary>The first slot of the bag.</summary>
    public int defaultActiveSlot = HeroesConfig.WornSlots;

    public void Init() => slotsGroup.InitSelectGroup([.. inventory.allItemSlots]);

    public void StartShow()
    {
        slotsGroup.EnableGroup(inventory.allItemSlots[defaultActiveSlot].Object);
        inventory.ShowInfoItemSlot(defaultActiveSlot);
    }

    public void Disable()
    {
        if (slotsGroup.isListening) slotsGroup.DisableGroup(isUnselectCurrentElement: true);
    }
}
