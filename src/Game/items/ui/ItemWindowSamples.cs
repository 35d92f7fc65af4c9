using System.Collections;
using GamePlayEvents;
using Localization;

/// <summary>Opens the four windows empty, and full with the longest item text of the language selected.</summary>
public static class ItemWindowSamples
{
    private const int SampleMoney = 12800, SampleEvidence = 3700, StoredKinds = 38, PoisonSeconds = 9;
    private const float NoticeSeconds = 3;                          // the effects' notices over the hero are gone by then

    private static IEnumerable<ItemData> Items => DataBaseManager.itemDataBase.Values.Where(item => item.moneySellValue > 0).OrderBy(item => item.icon.Length);

    private static ItemData Longest => DataBaseManager.itemDataBase.Values.MaxBy(item => LocalizationManager.GetText(item.descriptionId).Length)!;

    [ScreenSample(SceneLoader.GamePlay, UIInventoryPlayer.Screen)]
    private static IEnumerator FullInventory()
    {
        FillPockets();
        var effects = PlayerManager.instancePlayer!.GetEffectManager()!;
        effects.SetEffect(new GlobalEffectsContainer { name = GlobalEffectName.OldOnesBlessing, isPassive = true });
        effects.SetEffect(new Damage { type = DamageType.Poison, duration = PoisonSeconds, isPeriodic = true });
        yield return Wait.Seconds(NoticeSeconds);
        EmptyInventory();
    }

    [ScreenSample(SceneLoader.GamePlay, UIInventoryPlayer.Screen + "/Empty")]
    private static void EmptyInventory() => GameplayUIManager.Inst!.ShowUIElement(UIInventoryPlayer.Screen);

    [ScreenSample(SceneLoader.GamePlay, UIInventoryPlayer.Screen + "/Infested")]
    private static IEnumerator Infestation()
    {
        var eggs = Template.Get("Enemies/SlugParasite").Get<SlugParasite>()!.globalEffect;
        PlayerManager.instancePlayer!.effectsManager.SetEffect(GlobalEffectsFactory.GetGlobalEffect(eggs));
        yield return Wait.Seconds(NoticeSeconds);
        EmptyInventory();
        yield return null;
        World.Find<UIInventoryEffectItem>()?.Select();              // null where something cures him meanwhile
    }

    [ScreenSample(SceneLoader.GamePlay, UIShop.Screen)]
    private static void FullShop()
    {
        FillPockets();
        ItemData[] offers = [.. Items.Where(item => item.isSellable).TakeLast(UIShopWindow.limitForSliderItems)];
        Shop.ShowShop(new() { sellRatio = 1.5f, buyRatio = .4f, portret = "Portraits/Pawnbroker", background = "Stalls/Pawnshop", cacheResult = offers });
    }

    [ScreenSample(SceneLoader.GamePlay, UIShop.Screen + "/Empty")]
    private static void EmptyShop() =>
        Shop.ShowShop(new() { currency = ShopCurrency.Investigate, portret = "Portraits/Marrowick", background = "Stalls/Kiosk" });

    [ScreenSample(SceneLoader.GamePlay, UIStorage.Screen)]
    private static void FullStorage()
    {
        FillPockets();
        EmptyStorage();
        var storage = World.Find<UIStorageInventory>()!.getInventory;
        foreach (var item in Items.TakeLast(StoredKinds)) storage.TryAddItem(new(item));
        World.Find<UIStorage>()!.InitSlotsGroup();
    }

    [ScreenSample(SceneLoader.GamePlay, UIStorage.Screen + "/Empty")]
    private static void EmptyStorage() => new OpenStorageEvent().Run();

    [ScreenSample(SceneLoader.GamePlay, QuestInventory.Screen)]
    private static void FullQuest()
    {
        FillPockets();
        EmptyQuest();
        ItemWindows.HeroInventory.CallSelectItem(HeroesConfig.WornSlots);
        World.Find<UIQuestInventoryWindow>()!.getInventory.TryAddItem(new(QuestInventory.questData!.items[0]));
    }

    [ScreenSample(SceneLoader.GamePlay, QuestInventory.Screen + "/Empty")]
    private static void EmptyQuest() => Resources.Load<GamePlayEvent>("Events/AskForKey")!.Run();

    /// <summary>The longest text goes into the slot that the windows select first.</summary>
    private static void FillPockets()
    {
        var pockets = ItemWindows.HeroInventory;
        pockets.money = SampleMoney;
        pockets.investigate = SampleEvidence;
        pockets.TryPutItemToSlot(new(Longest), HeroesConfig.WornSlots);
        foreach (var item in Items.Where(item => item.slotType.value == 0 || pockets.equipmentSlots.Exists(slot => slot.isFree && Fits(item, slot))))
            pockets.TryAddItem(new(item, Math.Min(2, item.limitItemsInPack)));
        foreach (var item in Items.TakeWhile(_ => pockets.bagItems.Exists(slot => slot.isFree))) pockets.TryAddItem(new(item));
    }

    private static bool Fits(ItemData item, ItemSlot slot) => Inventory.isEqualSlotType(item.slotType, slot.slotType);
}
