/// <summary>The rooms as places to fight in: whether they make him move, and whether their doors are fair.</summary>
public sealed partial class BalanceSurvey
{
    private const float Surprise = 1.5f, LongestSiege = 90;         // seconds
    private const float MostSurprises = .1f;                        // share of all entries

    private readonly record struct Visit(string Room, int Layer, bool IsWon, bool IsSurprised, float Lost);

    /// <summary>
    /// Each room with two foes or more, entered by one of its doors. First he stays inside the door and only shoots or strikes,
    /// then a fair player fights there.
    /// </summary>
    [TestCaseSource(typeof(ContentNames), nameof(ContentNames.ZonesWithAnEnd))]
    public void Room(string zone)
    {
        var fair = Seeds.SelectMany(seed => FightInRooms(zone, seed, staysAtDoor: false)).ToLookup(visit => visit.Room);
        foreach (var visits in Seeds.SelectMany(seed => FightInRooms(zone, seed, staysAtDoor: true)).GroupBy(visit => visit.Room))
        {
            double won = visits.Average(visit => visit.IsWon ? 1 : 0), surprised = visits.Average(visit => visit.IsSurprised ? 1 : 0);
            int layer = visits.First().Layer;
            float most = layer < 2 ? .5f : .2f, lost = fair[visits.Key].Select(visit => visit.Lost).DefaultIfEmpty().Average();
            Report($"Room {visits.Key,-22} layer {layer}  {zone,-24}  visits {visits.Count(),2}  won from the door {won,4:0%} ({most:0%})"
                + $"  wounded on entry {surprised,4:0%} ({MostSurprises:0%})  health lost by a fair player {lost,4:0.0}",
                isMissed: won > most || surprised > MostSurprises);
        }
    }

    private static IEnumerable<Visit> FightInRooms(string zone, int seed, bool staysAtDoor)
    {
        using var game = TestGame.InZone(zone, seed, ContentNames.HeroOf(zone));
        Gear.Give(game.Hero, Gear.ChapterOf(zone) - 1);
        foreach (var room in game.Zone.roomCatalog.Where(room => room.roomType == RoomType.Common && !StagedRooms.IsStaged(room)).ToList())
        {
            var doors = room.doors.Where(door => !door.IsSecret && door.connectedDoor is { IsSecret: false }).ToList();
            if (doors.Count == 0) continue;
            game.Zone.OnRoomChangeStart(doors[seed % doors.Count].connectedDoor!);
            game.RunUntil(() => game.IsPlayable && !game.Zone.isChanging && game.Room == room, LongestPeace, $"he comes into {room.roomName}");
            if (game.Room.enemyList.Count < 2) continue;
            var visitor = new Visitor { isFair = !staysAtDoor, staysPut = staysAtDoor, usesAbilities = !staysAtDoor };
            float start = Clock.now, whole = game.HeroHealth, lost = 0;
            bool isSurprised = false;
            bool isOver = game.ComesTo(() =>
            {
                visitor.Act();
                lost += game.Heal();
                isSurprised |= lost > 0 && Clock.now - start < Surprise;
                return !room.isLiveMonsters || staysAtDoor && lost >= whole;
            }, LongestSiege);
            yield return new(room.config.asset["Rooms/".Length..^RoomReader.Ending.Length], room.config.layer, isOver && lost < whole, isSurprised, lost);
        }
    }
}
