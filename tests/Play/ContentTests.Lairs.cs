/// <summary>Mini-bosses: no plan and no draw of a zone's list can keep one of them, or his trophy, from the player.</summary>
public sealed partial class ContentTests
{
    /// <summary>These come with gods and errands.</summary>
    private static readonly string[] withoutLair = ["DetectiveEnemy", "ProfessorEnemy", "ThiefEnemy", "WitchEnemy", "EldrichHorror", "StarSpawn"];

    [Test]
    public void Every_mini_boss_is_met_in_a_story_and_every_trophy_can_be_won()
    {
        var met = ZonesManager.databaseManager!.zones.Select(story => story.database).SelectMany(story => story.zonesResources.Append(story.prologResources))
            .SelectMany(entry => SureFoesOf(Resources.Load<ZoneConfig>(entry.patch)!)).ToHashSet();
        Template[] miniBosses = [.. Template.Below("Enemies").Where(kind => kind.Get<UnitEnemy>()?.monsterRole == EnemyRole.MiniBoss)];
        Assert.That(miniBosses.SelectMany(TrophiesOf), Is.Not.Empty);
        foreach (var kind in miniBosses)
        {
            if (!met.Contains(kind) && !withoutLair.Contains(kind.name)) Fault(kind.name, "the whole", "no story is sure to meet it");
            foreach (var trophy in TrophiesOf(kind))
                if (!trophy.isLock || !met.SelectMany(TrophiesOf).Contains(trophy)) Fault(kind.name, "trophy", $"{trophy.Id} cannot be won");
        }
        AssertNoFaults();
    }

    /// <summary>Whoever frees another hero shouldn't fight his way to the same end again.</summary>
    [Test]
    public void The_prologues_end_with_at_least_three_mini_bosses_each_with_words_and_none_twice_in_one_room()
    {
        var ends = ZonesManager.databaseManager!.zones.Select(story => Resources.Load<ZoneConfig>(story.database.prologResources.patch)!)
            .Select(zone => (Room: zone.rooms.Single(room => room.type == RoomType.Final).roomName,
                Boss: SureFoesOf(zone).Single(foe => foe.Get<UnitEnemy>()!.monsterRole == EnemyRole.MiniBoss))).ToList();
        Assert.That(ends, Is.Unique);
        Assert.That(ends.Select(end => end.Boss.Get<UnitMessage.UnitMessages>()), Has.None.Null);
        Assert.That(ends.Select(end => end.Boss).Distinct().Count(), Is.AtLeast(3));
    }

    private static IEnumerable<ItemData> TrophiesOf(Template kind) => kind.Get<Trophy>() is { } trophy ? [trophy.item] : [];

    /// <summary>Those of the rooms that every plan has, from points that admit only one kind.</summary>
    private static IEnumerable<Template> SureFoesOf(ZoneConfig zone) =>
        from room in zone.rooms
        where room.type == RoomType.Final ? zone.rooms.Count(other => other.type == RoomType.Final) == 1 : room.spawnPriority > 0
        from point in room.enemies.Select(placed => placed.template?.Get<MonsterSpawnPoint>()).OfType<MonsterSpawnPoint>()
        let kinds = point.monsterType == EnemyType.Special ? [point.specialEnemy!]
            : zone.zonePossibleMonsters.SelectMany(list => list.zonePossibleMonsters).Where(foe => point.Admits(foe.Get<UnitEnemy>()!)).Distinct().ToArray()
        where kinds.Length == 1
        select kinds[0];
}
