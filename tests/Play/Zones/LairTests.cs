/// <summary>The rooms that are drawn for one mini-boss.</summary>
public sealed class LairTests
{
    private const float LongestFight = 120;                         // seconds

    [TestCase("Marsh_Detective_2", "Sinkhole", "BigShoggoth", "Seal_Skin")]
    [TestCase("Ward_Detective_3", "Sunroom", "TwistedMount", "Spring_Heels")]
    [TestCase("Crypt_Detective_4", "Chapel", "Cassilda", "Wire_Crown")]
    [TestCase("Deep_Detective_5", "Tideline", "DagonAvatar", null)]
    [TestCase("Ward_Professor_1", "Foundry", "ConstructBig", "Powder_Vest")]
    [TestCase("IceCity_Professor_3", "Den", "GrophKeh", "Ash Pants")]
    [TestCase("Stage_Professor_4", "Wings", "NyarlathotepAvatar", null)]
    [TestCase("Quay_Thief_1", "Weighhouse", "GoogNormal", "Leaden_Heart")]
    [TestCase("Mansion_Thief_3", "Forfeits", "Golem", null)]
    [TestCase("Deep_Thief_4", "Corner", "CthulhuAvatar", null)]
    [TestCase("Marsh_Witch_2", "Clearing", "DarkYoung", "Ash Shirt")]
    [TestCase("Mansion_Witch_4", "Playroom", "ShubNiggurathAvatar", "Nurses_Cape")]
    [TestCase("Marsh_Ghoul_4", "Orchard", "Beelzebeth", "Plague_Beak")]
    [TestCase("Mansion_Ghoul_1", "Banquet", "Cassilda", "Wire_Crown")]
    [TestCase("IceCity_Ghoul_3", "Dispatch", "TwistedMount", "Spring_Heels")]
    public void The_tenant_is_beaten_by_the_hero_of_the_zone_and_leaves_his_trophy(string zone, string name, string tenant, string? trophy)
    {
        using var game = TestGame.InZone(zone, seed: 3, ContentNames.HeroOf(zone));
        Config.debug._specialInvulnerability = Config.debug.DebugInvulnerability = true;
        var lair = game.Zone.roomCatalog.Single(room => room.roomName.Contains(name));
        game.Zone.JumpToRoom(lair);
        game.RunUntil(() => lair.isLiveMonsters, within: 3);
        Assert.That(lair.enemyList.Where(foe => foe.monsterRole == EnemyRole.MiniBoss).Select(foe => foe.Object.name), Is.EqualTo(new[] { tenant }));

        var visitor = new Visitor();
        game.RunUntil(() =>
        {
            visitor.Act();
            return lair is { isComplete: true, isBlockedDoorInRoom: false };
        }, LongestFight);
        if (trophy != null) game.RunUntil(() => lair.pickableItemsContainer.GetAllBelow<InventoryItem>().Exists(lying => lying.itemId == trophy), within: 3);
    }
}
