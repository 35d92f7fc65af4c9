using System.Reflection;

/// <summary>
/// Loads all content once and lists each fault with its file and field. A part of this class for each area holds that
/// area's checks: one test that calls <see cref="Fault"/> for whatever is wrong.
/// </summary>
public sealed partial class ContentTests : FreshStart
{
    private readonly List<string> faults = [];

    /// <summary>What the files of a folder, or one file, are read as. A file that no line here covers is a fault.</summary>
    private static readonly (string Path, Type Type)[] kinds =
    [
        ("Data", typeof(ItemData)),
        ("Events", typeof(GamePlayEvents.GamePlayEvent)),
        ("Heroes/HeroesConfig", typeof(HeroesConfig)),
        ("Localization/FontBase", typeof(FontsDataBase)),
        ("Localization/LocalizationDatabaseBase", typeof(Localization.LocalizationDatabaseBase)),
        ("Localization", typeof(Localization.TextArea)),
        ("Lore", typeof(LoreTable)),
        ("Utility/GameDifficultyDatabase", typeof(GameDifficultyDatabase)),
        ("Audio/FloorTileSettings", typeof(FloorTileSettings)),
        ("Audio/FootstepSettings", typeof(FootstepSettings)),
        ("Audio/PieceSounds", typeof(PieceSounds)),
        ("Utility/ColorContainer", typeof(ColorContainer)),
        ("Rooms", typeof(RoomStyle)),
        ("RoomStyles", typeof(RoomStyle)),
        ("Zones", typeof(ZoneConfig)),
        (ZoneConfigResources.Folder, typeof(ZoneConfigResources)),
        (MapConfig.Folder, typeof(MapConfig)),
        ("Monsters", typeof(ZoneMonstersList)),
        ("ZonesDatabase", typeof(ZoneDatabaseManager)),
    ];

    /// <summary>Paths of assets that code makes, perhaps of a file of the same name.</summary>
    private static HashSet<string> MadeInCode => [.. Marked.Methods<AssetAttribute>().Select(m => m.Mark.path)];

    [SetUp]
    public void StartGame()
    {
        faults.Clear();
        Game.Start(new());
        GameInitializer.InitGame();
    }

    private void Fault(string file, string field, string what) => faults.Add($"{file}, {field}: {what}");

    private void AssertNoFaults() => Assert.That(faults, Is.Empty, string.Join('\n', faults));

    /// <summary>All assets by path: those in files of a known kind, and those made in code.</summary>
    private IEnumerable<(string Path, object Asset)> Assets()
    {
        var load = typeof(Resources).GetMethod(nameof(Resources.Load))!;
        var made = MadeInCode;
        foreach (var path in Resources.Files("").Concat(made).Distinct())
        {
            var type = made.Contains(path)
                ? typeof(object)
                : Array.Find(kinds, k => path == k.Path || path.StartsWith(k.Path + "/", StringComparison.Ordinal)).Type;
            if (IsReadElsewhere(path)) continue;
            if (path.StartsWith("Loot/", StringComparison.Ordinal)) type = LootKindOf(path);
            int logged = Logged.Count;
            if (type == null) Fault(path, "the whole", $"no test reads it: give it a line in {nameof(kinds)} of {nameof(ContentTests)}");
            else if (load.MakeGenericMethod(type).Invoke(null, [path]) is { } asset) yield return (path, asset);
            else Fault(path, "the whole", Logged.ElementAtOrDefault(logged) ?? "can't be loaded");
        }
    }

    /// <summary>A loot file doesn't say which kind of list it is: it counts as the first that can read it.</summary>
    private static Type LootKindOf(string path)
    {
        foreach (var type in new[] { typeof(QuantitativeItemList), typeof(ItemsList) })
            try { return StrictJson.Read(type, Resources.Text(path + ".json") ?? "", path).GetType(); }
            catch (ContentException) { /* the next kind is tried */ }
        return typeof(ZoneItemsList);
    }

    /// <summary>The room tests read every text map, and the window tests compile the shaders.</summary>
    private static bool IsReadElsewhere(string path) =>
        Resources.Text(path + RoomReader.Ending) != null && path.StartsWith("Rooms/", StringComparison.Ordinal)
        || Resources.Text(path + ".glsl") != null && path.StartsWith("Shaders/", StringComparison.Ordinal);

    /// <summary>All values of an asset or component that carry a mark, with the way to them. A marked collection gives each of its entries.</summary>
    private static IEnumerable<(string Field, object? Value, T Mark)> Fields<T>(object holder) where T : Attribute =>
        from found in Values(holder, "", [])
        let mark = found.Field.GetCustomAttribute<T>()
        where mark != null
        select (found.Way, found.Value, mark);

    /// <summary>The values of all fields, private and inherited ones too, and of the game's records within them.</summary>
    private static IEnumerable<(string Way, object? Value, FieldInfo Field)> Values(object holder, string way, HashSet<object> seen)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var type = holder.GetType(); type != null && type != typeof(Component); type = type.BaseType)
            foreach (var field in type.GetFields(Own))
            {
                var value = field.GetValue(holder);
                var entries = value is System.Collections.IList list ? list.Cast<object?>().Select((entry, i) => (entry, $"[{i}]")) : [(value, "")];
                foreach (var (entry, index) in entries)
                {
                    yield return (way + field.Name + index, entry, field);
                    if (!IsRecordOfGame(entry) || !seen.Add(entry!)) continue;
                    foreach (var found in Values(entry!, $"{way}{field.Name}{index}.", seen)) yield return found;
                }
            }
    }

    private static bool IsRecordOfGame(object? value) =>
        value is not (null or Enum or Delegate or Component or INamedAsset or RoomConfig) && value.GetType().Assembly == typeof(Game).Assembly;

    [Test]
    public void Every_file_is_of_a_known_kind_and_can_be_read()
    {
        Assert.That(Assets().Count(), Is.GreaterThan(5));
        AssertNoFaults();
    }
}
