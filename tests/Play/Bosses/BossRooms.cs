using System.Text.RegularExpressions;

/// <summary>Finds the final rooms that have a boss of their own.</summary>
internal static partial class BossRooms
{
    /// <summary>What a hero is likely to have found or bought by the end of each chapter, from the first on.</summary>
    private static readonly Dictionary<HeroType, string[]> Weapons = new()
    {
        [HeroType.Detective] = ["Shotgun_Double", "Revolver_Silver", "Rifle_Lever", "Trench_Gun", "Trench_Gun"],
        [HeroType.Professor] = ["Resonator", "Resonator", "Arc_Lamp", "Coil_Rifle"],
        [HeroType.Thief] = ["Sabre", "Sabre", "Razors", "Razors"],
        [HeroType.Witch] = ["Bone_Rattle", "Bone_Rattle", "Raven_Staff", "Raven_Staff"],
        [HeroType.Ghoul] = ["Iron_Claws", "Iron_Claws", "Femur_Club", "Tomb_Lid"],
    };

    /// <summary>Read from the bare text, because tests are listed before any game has started.</summary>
    public static IEnumerable<string> Names() =>
        RoomNames.All.Where(name => Resources.Text($"Rooms/{name}{RoomReader.Ending}") is { } text && text.Contains("type Final") && Boss().IsMatch(text));

    /// <summary>The hero whose story has the room. In a prologue he has no weapon but his own.</summary>
    public static (HeroType Hero, string? Weapon) Challenger(string room)
    {
        string zone = ContentNames.ZonesWithAnEnd.First(zone => Resources.Text($"Zones/{zone}.json")!.Contains(room));
        var hero = ContentNames.HeroOf(zone);
        return (hero, int.TryParse(zone.Split('_')[^1], out int chapter) ? Weapons[hero][chapter - 1] : null);
    }

    public static bool IsBoss(UnitEnemy foe) => foe is { monsterRole: EnemyRole.BigBoss or EnemyRole.MiniBoss, isDead: false };

    /// <summary>Either the room says so, or it names a kind that is neither a nest nor a trap.</summary>
    [GeneratedRegex(@"\bbossRoom\b| (Enemies|Dormant|Spawn)/(?!Any|MiniBoss|\w*Generator|\w*Trap)")]
    private static partial Regex Boss();
}
