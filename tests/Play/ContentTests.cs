using System.Reflection;

/// <summary>
/// Everything designers write is loaded once, and each fault is listed with its file and field. A part of this class for each area holds that
/// area's checks: one test that calls <see cref="Fault"/> for whatever is wrong.
/// </summary>
public sealed partial class ContentTests : FreshStart
{
    private readonly List<string> faults = [];

    /// <summary>What the files of a folder, or one file, are read as. Whoever adds a kind of file adds its line.</summary>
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
        ("Zones", typeof(ZoneConfig)),
        (ZoneConfigResources.Folder, typeof(ZoneConfigResources)),
        ("Monsters", typeof(ZoneMonstersList)),
        ("ZonesDatabase", typeof(ZoneDatabaseManager)),
    ];

    /// <summary>Paths of assets that code makes, perhaps of a file of the same name.</summary>
    private static HashSet<string> MadeInCode => [.. Marked.Methods<AssetAttribute>().Select(m => m.Mark.Path)];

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
            var type = made.Contains(path) ? typeof(object) : Array.Find(kinds, k => path == k.Path || path.StartsWith(k.Path + "/", StringComparison.Ordinal)).Type;
            if (type == null) continue;
            if (load.MakeGenericMethod(type).Invoke(null, [path]) is { } asset) yield return (path, asset);
            else Fault(path, "the whole", Logged.LastOrDefault(l => l.Contains(path, StringComparison.Ordinal)) ?? "can't be loaded");
        }
    }

    /// <summary>All values of an asset or component that carry a mark, with the way to them.</summary>
    private static IEnumerable<(string Field, object? Value, T Mark)> Fields<T>(object holder, string way = "") where T : Attribute
    {
        foreach (var field in holder.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            var value = field.GetValue(holder);
            if (field.GetCustomAttribute<T>() is { } mark) yield return (way + field.Name, value, mark);
            IEnumerable<object?> inside = value switch
            {
                null or string or Delegate or Component or SceneObject or Template or INamedAsset => [],
                System.Collections.IEnumerable list => list.Cast<object?>(),
                _ => [value],
            };
            int number = 0;
            foreach (var entry in inside)
            {
                number++;
                if (entry == null || entry.GetType().Assembly != typeof(Game).Assembly || entry.GetType().IsEnum) continue;
                foreach (var found in Fields<T>(entry, $"{way}{field.Name}{(value is System.Collections.IEnumerable ? $"[{number - 1}]" : "")}.")) yield return found;
            }
        }
    }

    [Test]
    public void Every_file_of_a_known_kind_can_be_read()
    {
        Assert.That(Assets().Count(), Is.GreaterThan(5));
        AssertNoFaults();
    }
}
