/// <summary>The rooms as places to fight in: whether they make him move, and whether their doors are fair.</summary>
public sealed partial class BalanceSurvey
{
    private const float Surprise = 1.5f, LongestSiege = 90;         // seconds
    private const float MostSurprises = .1f;                        // share of all entries

    private static IEnumerable<string> RoomsWithFoes => RoomNames.All.Where(name => Resources.Text(FileOf(name))?.Contains(" Spawn/") == true);

    private readonly record struct Visit(int Layer, bool IsWon, bool IsSurprised, float Lost);

    /// <summary>
    /// In each zone that has the room with two foes or more. First he stays inside the door and only shoots or strikes, then a fair player fights there.
    /// </summary>
    [TestCaseSource(nameof(RoomsWithFoes))]
    public void Room(string name)
    {
        var zones = ContentNames.ZonesWithAnEnd.Where(zone =>
            Resources.Load<ZoneConfig>(ZoneConfig.PathOf(zone))!.rooms.Any(room => room.asset == FileOf(name))).ToList();
        var (sieges, fights) = (VisitAll(staysAtDoor: true), VisitAll(staysAtDoor: false));
        if (sieges.Count == 0)
        {
            Report($"Room - {name,-20}  holds a scene, or has two foes in no plan of these seeds");
            return;
        }
        double won = sieges.Average(visit => visit.IsWon ? 1 : 0), surprised = sieges.Average(visit => visit.IsSurprised ? 1 : 0);
        float most = sieges[0].Layer < 2 ? .5f : .2f;
        Report($"Room {sieges[0].Layer} {name,-20}  visits {sieges.Count,3}  won from the door {won,4:0%} ({most:0%})"
            + $"  wounded on entry {surprised,4:0%} ({MostSurprises:0%})  health lost by a fair player {fights.Average(visit => visit.Lost),4:0.0}",
            isMissed: won > most || surprised > MostSurprises);

        List<Visit> VisitAll(bool staysAtDoor) =>
            [.. from zone in zones from seed in Seeds let visit = FightIn(name, zone, seed, staysAtDoor) where visit != null select visit.Value];
    }

    private static string FileOf(string room) => $"Rooms/{room}{RoomReader.Ending}";

    /// <summary>Returns null when this plan of the zone lacks the room, or leaves it to fewer than two foes.</summary>
    private static Visit? FightIn(string name, string zone, int seed, bool staysAtDoor)
    {
        using var game = TestGame.InZone(zone, seed, ContentNames.HeroOf(zone));
        if (game.Zone.roomCatalog.Find(room => room.config.asset == FileOf(name)) is not { } room || StagedRooms.IsStaged(room)) return null;
        Gear.Give(game.Hero, Gear.ChapterOf(zone) - 1);
        var doors = room.doors.Where(door => door is { IsSecret: false, connectedDoor.IsSecret: false }).ToList();
        if (doors.Count == 0) return null;
        game.Zone.OnRoomChangeStart(doors[seed % doors.Count].connectedDoor!);
        game.RunUntil(() => game.IsPlayable && !game.Zone.isChanging && game.Room == room, LongestPeace, $"he comes into {name} of {zone}");
        if (room.enemyList.Count < 2) return null;
        var visitor = new Visitor { isFair = !staysAtDoor, staysPut = staysAtDoor, usesAbilities = !staysAtDoor };
        game.Heal();                                                // he may come in hurt
        float start = Clock.now, whole = game.HeroHealth, lost = 0;
        bool isSurprised = false;
        bool isOver = game.ComesTo(() =>
        {
            visitor.Act();
            lost += game.Heal();
            isSurprised |= lost > 0 && Clock.now - start < Surprise;
            return !room.isLiveMonsters || staysAtDoor && lost >= whole;
        }, LongestSiege);
        return new(room.config.layer, isOver && lost < whole, isSurprised, lost);
    }
}
