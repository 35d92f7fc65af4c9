using System.Text.RegularExpressions;

/// <summary>Finds the final rooms that have a boss of their own.</summary>
internal static partial class BossRooms
{
    /// <summary>Read from the bare text, because tests are listed before any game has started.</summary>
    public static IEnumerable<string> Names() =>
        RoomNames.All.Where(name => Resources.Text($"Rooms/{name}{RoomReader.Ending}") is { } text && text.Contains("type Final") && NamesBoss(text));

    public static bool NamesBoss(string roomText) => BossMark().IsMatch(roomText);

    /// <summary>The first zone that has the room.</summary>
    public static string ZoneOf(string room) => ContentNames.ZonesWithAnEnd.First(zone => Resources.Text($"Zones/{zone}.json")!.Contains(room));

    /// <summary>The first frame in the room, with the hero at its door. The entrance may hold the input from then on.</summary>
    public static TestGame Enter(string room, HeroType hero, int chance = 0)
    {
        var game = new TestGame(new() { room = room, hero = hero.ToString() }, chance);
        game.AwaitZone();
        game.Hero.Object.position = game.Room.doors[0].GetPlayerPosition();
        return game;
    }

    /// <summary>The same with the hero whose story has the room, and the gear of that chapter.</summary>
    public static TestGame Challenge(string room, int chance = 0)
    {
        string zone = ZoneOf(room);
        var game = Enter(room, ContentNames.HeroOf(zone), chance);
        Gear.Give(game.Hero, Gear.ChapterOf(zone));
        return game;
    }

    extension(TestGame game)
    {
        public UnitEnemy? Boss => game.Room.enemyList.Find(IsBoss);
        public bool IsBossFighting => game.IsPlayable && game.Boss is { } boss && Stagehand.IsExposed(boss) && boss.IsPlayerSeen();
        public bool IsRoomWon => game.Room is { isLiveMonsters: false, isBlockedDoorInRoom: false };

        /// <summary>Returns the health that was missing; a wound to the mind counts a tenth.</summary>
        public float Heal()
        {
            if (game.Hero is not { isDead: false, playerStatsManager: { } stats }) return 0;
            var (health, mind) = (stats.health.Value, stats.mind.Value);
            stats.PushHealthToLimit();
            stats.PushMindToLimit();
            return stats.health.Value - health + (stats.mind.Value - mind) / 10;
        }

        /// <summary>The middles of the tiles on which feet have room.</summary>
        public Vector2[] FreePlaces()
        {
            var (min, max) = (game.Room.GetBounds(0).min, game.Room.GetBounds(0).max);
            return
            [
                .. from x in Enumerable.Range(0, (int)(max.X - min.X))
                   from y in Enumerable.Range(0, (int)(max.Y - min.Y))
                   let place = min + new Vector2(x + .5f, y + .5f)
                   where game.Room.IsPointWithinRoom(place) && PathMapManager.Instance!.allObstaclesMap.IsFree(place)
                   select place,
            ];
        }
    }

    public static bool IsBoss(UnitEnemy foe) => foe is { monsterRole: EnemyRole.BigBoss or EnemyRole.MiniBoss, isDead: false };

    /// <summary>Either the room says so, or it names a kind that is neither a nest nor a trap.</summary>
    [GeneratedRegex(@"\bbossRoom\b| (Enemies|Dormant|Spawn)/(?!Any|MiniBoss|\w*Generator|\w*Trap)")]
    private static partial Regex BossMark();
}
