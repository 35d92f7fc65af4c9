using System.Text.RegularExpressions;

/// <summary>Finds the final rooms that have a boss of their own.</summary>
internal static partial class BossRooms
{
    /// <summary>Read from the bare text, because tests are listed before any game has started.</summary>
    public static IEnumerable<string> Names() =>
        RoomNames.All.Where(name => Resources.Text($"Rooms/{name}{RoomReader.Ending}") is { } text && text.Contains("type Final") && Boss().IsMatch(text));

    public static bool IsBoss(UnitEnemy foe) => foe is { monsterRole: EnemyRole.BigBoss or EnemyRole.MiniBoss, isDead: false };

    /// <summary>Either the room says so, or it names a kind that is neither a nest nor a trap.</summary>
    [GeneratedRegex(@"\bbossRoom\b| (Enemies|Dormant|Spawn)/(?!Any|MiniBoss|\w*Generator|\w*Trap)")]
    private static partial Regex Boss();
}
