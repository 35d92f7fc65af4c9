/// <summary>Zones: each is in the catalogue with its photographs, and has a way out and foes for all its rooms.</summary>
public sealed partial class ContentTests
{
    [Test]
    public void Every_zone_of_the_catalogue_has_its_photographs()
    {
        foreach (var entry in Resources.LoadAll<ZoneConfigResources>(ZoneConfigResources.Folder))
            foreach (string photo in new[] { entry.ico, entry.icoSmall })
                if (Sprites.Find(photo) == null) Fault(entry.name, nameof(entry.ico), $"there is no picture {photo}");
        AssertNoFaults();
    }

    [Test]
    public void Every_zone_has_an_entry_an_exit_and_a_foe_for_each_spawn_point()
    {
        foreach (var zone in ContentNames.Zones.Select(name => Resources.Load<ZoneConfig>(ZoneConfig.PathOf(name))!))
        {
            if (zone.ico == "") Fault(zone.name, "the whole", $"it has no file in {ZoneConfigResources.Folder}");
            bool needsExit = zone.rooms.Any(room => room is { type: RoomType.Final, dontShowPortal: false });
            if (needsExit && Template.Find(zone.exit)?.Get<ExitFromZone>() == null) Fault(zone.name, nameof(zone.exit), "it is no exit");
            var points = zone.rooms.SelectMany(room => room.enemies).Select(placed => placed.template?.Get<MonsterSpawnPoint>()).OfType<MonsterSpawnPoint>();
            foreach (var point in points.Distinct().Where(point => point.monsterType != EnemyType.Special))
                foreach (var list in zone.zonePossibleMonsters)
                    if (!list.zonePossibleMonsters.Any(foe => point.Admits(foe.Get<UnitEnemy>()!)))
                        Fault(list.name, "monsters", $"nobody for {point.Object.name}");
        }
        AssertNoFaults();
    }
}
