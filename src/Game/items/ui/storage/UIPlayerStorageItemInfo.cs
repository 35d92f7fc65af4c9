/// <summary>Describes one of the hero's items in the storage window.</summary>
public sealed class UIPlayerStorageItemInfo : ItemInfoPanel
{
    [TextId] private const int LeaveText = 2309;

    protected override void Build()
    {
        AddButton(ActionDescriptionInputType.Use, TakeOffText, TakeOffItem, IsWorn);
        AddEquipButtons(ActionDescriptionInputType.Use, ActionDescriptionInputType.Use, slot => ItemWindows.HeroInventory.IsCanEquipItem(slot));
        AddButton(ActionDescriptionInputType.Space, LeaveText, DropItem);
    }
}
