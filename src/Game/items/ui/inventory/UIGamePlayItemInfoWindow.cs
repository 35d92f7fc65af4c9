using Localization;
using static ActionDescriptionInputType;

/// <summary>The info panel of the hero's inventory window. It also describes an effect.</summary>
public sealed class UIGamePlayItemInfoWindow : ItemInfoPanel
{
    [TextId] private const int effectInfoHeaderId = 513, UseText = 311, DropText = 2303, ExploreText = 2304;

    private static Inventory Carried => ItemWindows.HeroInventory;

    public void ShowEffectInfo(IVFXTextColor textContainer, string icon, ISpecialEffect? effect) =>
        Show(null, icon, effectInfoHeaderId, () => LocalizationManager.Format(textContainer.IdText, DetailOf(effect)));

    /// <summary>What the texts of some effects leave open: which stat is changed, and in how many minutes an infestation kills.</summary>
    private static object? DetailOf(ISpecialEffect? effect) => effect switch
    {
        ModifyStat change => LocalizationManager.GetText(VFXTextHelper.GetVFXColorTextContainer(change.stat, isImrovement: change.value >= 0).IdText),
        ParasiteEffect => PlayerManager.instancePlayer!.effectsManager.GetRemainingParasiteTime() / 60 + 1,
        _ => null,
    };

    protected override void Build()
    {
        AddButton(Use, TakeOffText, TakeOffItem, slot => IsWorn(slot) && !IsForBelt(slot));
        AddButton(Apply, TakeOffText, TakeOffItem, slot => IsWorn(slot) && IsForBelt(slot));
        AddButton(Use, UseText, UseItem, slot => Carried.IsCanUseItem(slot) && slot.item?.data is not QuestItemData);
        AddEquipButtons(Use, Apply, slot => Carried.IsCanEquipItem(slot));
        AddButton(Space, DropText, DropItem);
        AddButton(Use, ExploreText, UseItem, slot => slot.item?.data is QuestItemData { isUsable: true });
    }
}
