using static ActionDescriptionInputType;

/// <summary>The info panel of the hero's inventory window. It also describes an effect.</summary>
public sealed class UIGamePlayItemInfoWindow : ItemInfoPanel
{
    [TextId] private const int effectInfoHeaderId = 513, UseText = 311, DropText = 2303, ExploreText = 2304;

    private static Inventory Carried => ItemWindows.HeroInventory;

    public void ShowEffectInfo(IVFXTextColor textContainer, string icon) => Show(null, icon, effectInfoHeaderId, textContainer.IdText);

    protected override void Build()
    {
        AddButton(Apply, TakeOffText, TakeOffItem, IsWorn);
        AddButton(Use, UseText, UseItem, slot => Carried.IsCanUseItem(slot) && slot.item?.data is not QuestItemData);
        AddEquipButtons(Apply, slot => Carried.IsCanEquipItem(slot));
        AddButton(Space, DropText, DropItem);
        AddButton(Use, ExploreText, UseItem, slot => slot.item?.data is QuestItemData { isUsable: true });
    }
}
