namespace StorePlatfroms;

/// <summary>Decides when an achievement is earned. Its checks are called at fixed moments; most report again whenever they pass.</summary>
public sealed class StoreAchivementResolver
{
    private const int MuchSpent = 100000, ManyChocolates = 100, FavouriteWins = 5;
    private const string Chocolate = "Chocolate";

    public static readonly string[] secondQuestIds =
        ["d1", "d2", "d3", "p1", "p2", "p3", "p4", "t1", "t2", "t3", "t4", "w1", "w2", "w3", "w4", "g1", "g2", "g3", "g4"];
    private static readonly string[] AshItemsId = ["Ash Chainsaw", "Ash Pants", "Ash Shirt"];
    private static readonly HeroType[] heroes = [HeroType.Detective, HeroType.Professor, HeroType.Witch, HeroType.Thief, HeroType.Ghoul];

    private static readonly (HeroType Hero, AchivementsId Id)[] unlocks =
    [
        (HeroType.Professor, AchivementsId.UNLOCKED_PROFESSOR), (HeroType.Thief, AchivementsId.UNLOCKED_THIEF),
        (HeroType.Witch, AchivementsId.UNLOCKED_WITCH), (HeroType.Ghoul, AchivementsId.UNLOCKED_GHOUL),
    ];

    /// <summary>In the order of <see cref="GodFlags.Gods"/>.</summary>
    public static readonly AchivementsId[] gods =
    [
        AchivementsId.KILLING_DAGON, AchivementsId.KILLING_CTHULHU, AchivementsId.KILLING_NYARLOTHOTEP, AchivementsId.KILLING_SHUB_NIGGURATH,
        AchivementsId.KILLING_AZATHOTH,
    ];

    // Once a run
    private bool isSetMoneyAchivement, isSendChocolateAchivements, isComplete75Percent, isAddedAshAchivement;

    /// <summary>The current profile; it is not cached because a reset replaces it.</summary>
    private static UserProfileData? data => UserProfileController.profile;

    private static GlobalPlayerProgress? progress => data?.globalHeroProgress;

    public void CheckUnlockHeroes()
    {
        if (progress == null) return;
        foreach (var (hero, id) in unlocks) if (progress.GetHeroesProgress(hero) is { isUnlock: true }) Report(id);
    }

    /// <summary>Checks the saved flags.</summary>
    public void CheckKillBosses()
    {
        if (progress?.gameAchievements is not { } flags) return;
        int count = 0;
        foreach (var (god, killing) in GodFlags.Gods.Zip(gods))
        {
            if (!GodFlags.IsBeaten(god, flags)) continue;
            Report(killing);
            count++;
        }
        if (count == gods.Length) Report(AchivementsId.KILL_ALL_BOSSES);
    }

    /// <summary>Checks the flags of the run.</summary>
    public void CheckKillAllBosses()
    {
        if (progress?.gameAchievements == null) return;
        if (GodFlags.Gods.All(god => GodFlags.IsBeaten(god, GameAchievemntsController.data))) Report(AchivementsId.KILL_ALL_BOSSES);
    }

    public void PlayerKillingBosses(HeroType type)
    {
        if (progress?.GetHeroesProgress(type) is not { } hero) return;
        hero.killingLegenderyBossesAmount++;
        if (Array.Exists(progress.heroesProgress, h => h.killingLegenderyBossesAmount >= FavouriteWins)) Report(AchivementsId.FAVORITE);
    }

    public void PlayerDeadOfMind(HeroType heroType)
    {
        if (progress?.GetHeroesProgress(heroType) is not { } hero) return;
        if (!hero.isDeadOfMind)
        {
            Report(AchivementsId.MADNESS_DEAD);
            hero.isDeadOfMind = true;
            Game.SaveGlobalHeroProgress();
        }
        if (Every(h => h.isDeadOfMind)) Report(AchivementsId.All_MADNESS_DEAD);
    }

    public void MoneySpent(int amount, ShopCurrency moneyType)
    {
        if (isSetMoneyAchivement || progress == null) return;
        if (moneyType == ShopCurrency.Money) progress.spentMoney += amount;
        else progress.spentInfo += amount;
        if (progress.spentInfo < MuchSpent || progress.spentMoney < MuchSpent) return;
        Report(AchivementsId.GOLD_INFO_100K);
        isSetMoneyAchivement = true;
    }

    public void StoryComplete(GameDifficultyType gameType, HeroType heroType)
    {
        if (progress == null) return;
        CheckOutCurse();
        CheckUseStore();
        if (gameType != GameDifficultyType.Hard || progress.GetHeroesProgress(heroType) is not { } hero) return;
        if (!hero.isCompleteStoryHardMode)
        {
            Report(AchivementsId.COMPLETE_HARD_HERO_STORY);
            hero.isCompleteStoryHardMode = true;
        }
        if (Every(h => h.isCompleteStoryHardMode)) Report(AchivementsId.COMPLETE_HARD_HERO_ALL_STORY);
    }

    public void CheckUseItem(ItemData? item)
    {
        if (progress == null || item?.Id != Chocolate) return;
        progress.chocolateEating++;
        if (isSendChocolateAchivements || progress.chocolateEating < ManyChocolates) return;
        Report(AchivementsId.CHOCOLATE_100);
        isSendChocolateAchivements = true;
    }

    public void CheckEquipItems(List<ItemSlot> slots)
    {
        if (isAddedAshAchivement || AshItemsId.Except(slots.Select(slot => slot.item?.data.Id ?? "")).Any()) return;
        isAddedAshAchivement = true;
        Report(AchivementsId.FIND_EASTER_EGGS);
    }

    public void CheckCompleteSecondLevels()
    {
        if (Array.TrueForAll(secondQuestIds, id => GameAchievemntsController.data.GetIntValue(id) != 0)) Report(AchivementsId.COMPLETE_ALL_SECOND_QUEST);
    }

    public void CheckComleteMiniQuest()
    {
        if (progress == null) return;
        if (!isComplete75Percent && Array.TrueForAll(progress.heroesProgress, h => h.isComplited75))
        {
            Report(AchivementsId.COMPLETE_75_MINIQUEST);
            isComplete75Percent = true;
        }
        if (Array.TrueForAll(progress.heroesProgress, h => h.isComplited100)) Report(AchivementsId.COMPLETE_ALL_MINIQUEST);
    }

    /// <summary>For debugging: marks the quest of every room in the zone as done.</summary>
    public void AnlockMiniQuestOnLevel()
    {
        foreach (var room in ZoneManager.Instance?.roomCatalog ?? []) room.Object.GetBelow<MiniQuestHelper>(inactive: true)?.ActivateMiniQuest();
    }

    private static void CheckOutCurse()
    {
        if (data?.story is { achivementData.isGetCurse: false }) Report(AchivementsId.THE_SAINT);
    }

    private static void CheckUseStore()
    {
        if (data?.story is { achivementData.isUseStore: false }) Report(AchivementsId.NOT_PURCHASE);
    }

    private static bool Every(Predicate<HeroProgress> has) => Array.TrueForAll(heroes, hero => progress?.GetHeroesProgress(hero) is { } found && has(found));

    private static void Report(AchivementsId id) => StorePlatformManager.UnlockAchievement(id.ToString());
}
