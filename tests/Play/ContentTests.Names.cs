using System.Text.RegularExpressions;

/// <summary>Pictures, looks and sounds are named by strings; each of these names must exist.</summary>
public sealed partial class ContentTests
{
    /// <summary>Paths that are asked for although nothing has them; whoever asks copes with that.</summary>
    private static readonly string[] allowedToBeMissing =
    [
        "Utility/ServiceSettings",
    ];

    /// <summary>A whole string literal with a slash in it, such as "Doors/Wood", that is no sentence.</summary>
    [GeneratedRegex("""(?<![$\w])"(?<name>(?<folder>[A-Z]\w*)/([\w/]| (?![a-z]))*)"(?!\w)""")]
    private static partial Regex QuotedPath();

    [GeneratedRegex(@"\.Set(Flag|Trigger|Integer)\(""(?<name>\w+)""")]
    private static partial Regex SetParameter();

    /// <summary>Builds every template. What it throws or logs as an error on the way is a fault of that template.</summary>
    private List<(string Path, Component Component)> ComponentsOfTemplates()
    {
        List<(string, Component)> found = [];
        foreach (var template in Template.every.ToArray())
        {
            Log.Written += Blame;
            try { found.AddRange(template.Plan().GetAllBelow<Component>(inactive: true).Select(component => (template.path, component))); }
            catch (Exception fault) { Fault(template.path, "template", fault.Message); }
            finally { Log.Written -= Blame; }

            void Blame(LogEntry entry)
            {
                if (entry.type is LogType.Error or LogType.Exception) Fault(template.path, "template", entry.message);
            }
        }
        return found;
    }

    [Test]
    public void Every_template_and_asset_names_pictures_looks_and_sounds_that_exist()
    {
        foreach (var (path, holder) in ComponentsOfTemplates().Select(found => (found.Path, (object)found.Component)).Concat(Assets()))
            foreach (var (way, value, field) in Values(holder, holder.GetType().Name + ".", []))
            {
                if (value is string { Length: > 0 } sprite && field.IsDefined(typeof(SpriteNameAttribute), false) && Sprites.Find(sprite) == null)
                    Fault(path, way, $"there is no picture {sprite}");
                foreach (var sound in (value as SoundClips)?.paths ?? [])
                    if (SoundClip.Find(sound) == null) Fault(path, way, $"there is no sound {sound}");
            }
        foreach (var hero in HeroPropertyManager.heroesConfig.heroes)
            foreach (string picture in (string[])[hero.miniaturePortret, hero.activePortret, hero.dialogPortret, hero.selectHero])
                if (Sprites.Find(picture) == null) Fault(hero.heroType.ToString(), "pictures", $"there is no picture {picture}");
        AssertNoFaults();
    }

    [Test]
    public void Every_look_has_its_clips_and_their_pictures()
    {
        foreach (var (name, look) in Sprites.sheets.SelectMany(sheet => sheet.looks))
        {
            foreach (var clip in look.rows.Select(row => row.clip).Except(look.clips.Keys)) Fault(name, "rows", $"there is no clip {clip}");
            foreach (var (clip, data) in look.clips)
                foreach (var frame in data.frames.Where(frame => frame.sprite != "" && Sprites.Find(frame.sprite) == null))
                    Fault(name, clip, $"there is no picture {frame.sprite}");
        }
        AssertNoFaults();
    }

    /// <summary>Finds the names that only a rare turn of the game would ask for. A literal may also be the stem of names that code completes.</summary>
    [Test]
    public void Every_path_in_code_and_content_names_something()
    {
        string[] names =
        [
            .. Sprites.sheets.SelectMany(sheet => sheet.sprites.Keys.Concat(sheet.looks.Keys)),
            .. SoundClip.names,
            .. Template.every.Select(template => template.path),
            .. Resources.Files(""),
            .. MadeInCode,
            .. allowedToBeMissing,
        ];
        var folders = names.Where(name => name.Contains('/')).ToLookup(name => name[..name.IndexOf('/')]);
        var root = Path.GetDirectoryName(Resources.contentFolder)!;
        var files = FilesIn(Path.Combine(root, "src", "Game"), "*.cs").Concat(FilesIn(Resources.contentFolder, "*.json"));
        var rooms = RoomNames.All.Select(room => room[..room.IndexOf('/')]).ToHashSet();
        foreach (var file in files)
            foreach (var (index, line) in File.ReadLines(file).Index().Where(line => !line.Item.TrimStart().StartsWith("//", StringComparison.Ordinal)))
                foreach (var groups in QuotedPath().Matches(line).Select(match => match.Groups))
                {
                    var (folder, path) = (groups["folder"].Value, groups["name"].Value);
                    if (folders.Contains(folder) && !rooms.Contains(folder) && !folders[folder].Any(name => IsNameOrStem(path, name)))
                        Fault(Path.GetRelativePath(root, file), $"line {index + 1}", $"there is no picture, look, sound, template or asset {path}");
                }
        AssertNoFaults();
    }

    /// <summary>A misspelt flag is silent: the clip never plays, and whoever waits for its end waits for ever.</summary>
    [Test]
    public void Every_parameter_that_code_sets_on_an_animator_is_one_of_some_look()
    {
        var known = Sprites.sheets.SelectMany(sheet => sheet.looks.Values).SelectMany(look => look.rows).SelectMany(row => new[] { row.parameter, row.integer })
            .Append("MoveToEnd").ToHashSet();                       // the outro makes this look itself
        var root = Path.GetDirectoryName(Resources.contentFolder)!;
        int found = 0;
        foreach (var file in FilesIn(Path.Combine(root, "src", "Game"), "*.cs"))
            foreach (var name in SetParameter().Matches(File.ReadAllText(file)).Select(match => match.Groups["name"].Value))
            {
                found++;
                if (!known.Contains(name)) Fault(Path.GetRelativePath(root, file), "animator", $"no look has the parameter {name}");
            }
        Assert.That(found, Is.GreaterThan(50));
        AssertNoFaults();
    }

    private static IEnumerable<string> FilesIn(string folder, string names) =>
        Directory.GetFiles(folder, names, SearchOption.AllDirectories).Where(file => !StrayFile.Is(Path.GetFileName(file)));

    /// <summary>A stem ends where a word ends: "Doors/Seal" is one of "Doors/Seal 1", but "Doors/Sea" is not.</summary>
    private static bool IsNameOrStem(string path, string name) =>
        name.StartsWith(path, StringComparison.Ordinal) && (name.Length == path.Length || !char.IsLetter(path[^1]) || !char.IsLower(name[path.Length]));
}
