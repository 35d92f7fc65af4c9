using System.Text.RegularExpressions;

/// <summary>The rooms that are drawn for one mini-boss.</summary>
public sealed partial class LairTests
{
    private const float LongestFight = 120;                         // seconds

    /// <summary>All rooms that a zone must have for one mini-boss. Read from the bare text, because tests are listed before any game has started.</summary>
    private static IEnumerable<object[]> Lairs =>
        from zone in ContentNames.ZonesWithAnEnd
        from room in RoomOfZone().Matches(Resources.Text($"Zones/{zone}.json")!).Select(match => match.Groups["room"].Value)
        let text = Resources.Text($"Rooms/{room}{RoomReader.Ending}")
        where text?.Contains("spawnPriority 1") == true
        from tenant in Tenant().Matches(text)
        select new object[] { zone, Resources.NameOf(room), tenant.Groups["kind"].Value };

    [GeneratedRegex("\"(?<room>\\w+/\\w+)")]
    private static partial Regex RoomOfZone();

    [GeneratedRegex(@" Spawn/(?!Any|MiniBoss)(?<kind>\w+)")]
    private static partial Regex Tenant();

    [TestCaseSource(nameof(Lairs))]
    public void The_tenant_is_beaten_by_the_hero_of_the_zone_and_leaves_his_trophy(string zone, string name, string tenant)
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
        if (Template.Get("Enemies/" + tenant).Get<Trophy>()?.item.Id is { } trophy)
            game.RunUntil(() => lair.pickableItemsContainer.GetAllBelow<InventoryItem>().Exists(lying => lying.itemId == trophy), within: 3);
    }
}
