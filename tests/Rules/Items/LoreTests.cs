using StorePlatfroms;
using static LegenderyInfoItemDatabase;

/// <summary>Tests the real lore content, not a fixture.</summary>
public sealed class LoreTests : FreshStart
{
    private readonly List<string> achieved = [];
    private LegenderyInfoItemDatabase lore = null!;

    [SetUp]
    public void Open()
    {
        achieved.Clear();
        StorePlatformManager.Install(new Store(achieved));
        DataBaseManager.Init();
        lore = new();
    }

    private static void Read(params string[] keys)
    {
        foreach (var key in keys) GameAchievemntsController.data.SetIntValue(DataBaseManager.GetItem(key)!.LoreKey, 1);
    }

    [Test]
    public void Two_lore_items_tell_all_about_a_god_and_one_a_little_of_each()
    {
        Assert.That(Unknown(), Is.EqualTo(new[] { 100, 100, 100, 100, 100 }));
        lore.CheckUnlockInfoForAchievment();
        Assert.That(achieved, Is.Empty);
        Read("TideBook", "SheetMusic");
        Assert.That(Unknown(), Is.EqualTo(new[] { 25, 90, 90, 90, 50 }));
        Read("TollReceipt");
        Assert.That(lore.GetMindPercent(BossesType.Dagon), Is.Zero);
        lore.CheckUnlockInfoForAchievment();
        Assert.That(achieved, Is.EqualTo(new[] { "COMPLETE_BOSS_INFO" }));
        Assert.That(lore.GetBossesNamesOfItemUnlock(DataBaseManager.GetItem("TideBook")!), Has.Length.EqualTo(1));
        Assert.That(lore.GetBossesNamesOfItemUnlock(DataBaseManager.GetItem("Chocolate")!), Is.Empty);
    }

    [Test]
    public void All_lore_together_tells_all_about_all()
    {
        Read([.. lore.data.Select(info => info.item.Id)]);
        Assert.That(Unknown(), Is.All.Zero);
        lore.CheckUnlockInfoForAchievment();
        Assert.That(achieved, Is.EqualTo(new[] { "COMPLETE_BOSS_INFO", "ALL_COMPLETE_BOSS_INFO", "COMPLETE_ALL_SECOND_QUEST" }));
    }

    private int[] Unknown() => Array.ConvertAll(Enum.GetValues<BossesType>(), lore.GetMindPercent);

    private sealed class Store(List<string> achieved) : StorePlatform
    {
        public override StorePlatformType type => StorePlatformType.Editor;
        public override void Init() { }
        public override void UnlockAchievement(string achievementId) => achieved.Add(achievementId);
        public override void Dispose() { }
    }
}
