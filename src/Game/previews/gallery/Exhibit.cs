using Localization;

/// <summary>Something the forge has made: a look with its clips, a plain picture, or a sound with its takes.</summary>
internal sealed record Exhibit(string Name)
{
    private const string Audible = "Audio/", Enemies = "Enemies/";

    public LookData? Look { get; private init; }
    public IReadOnlyList<SoundClip> Takes { get; private init; } = [];

    public string Folder => Name[..Math.Max(0, Name.LastIndexOf('/'))];
    public string Title => Name[(Name.LastIndexOf('/') + 1)..];
    public bool IsSound => Takes.Count > 0;

    /// <summary>For an enemy: the name that the player reads, if there is one, and the file that draws it.</summary>
    public string Alias { get; private init; } = "";

    /// <summary>The pixels that any of its pictures covers, seen from its pivot.</summary>
    public Rectangle Extent
    {
        get
        {
            var pictures = Look == null ? [Name] : FramesOf(Look).Distinct();
            return pictures.Select(Sprites.Find).OfType<SpriteData>().Select(s => new Rectangle(-s.pivotX, -s.pivotY, s.width, s.height))
                .Aggregate(Rectangle.Empty, (all, one) => all.IsEmpty ? one : Rectangle.Union(all, one));
        }
    }

    /// <summary>Returns all exhibits, sorted by name. Sprites that are part of a look or of another sprite are left out.</summary>
    public static List<Exhibit> FindAll()
    {
        var looks = Sprites.sheets.SelectMany(s => s.looks.Select(l => (l.Key, l.Value, s.page))).DistinctBy(l => l.Key).ToList();
        var pictures = Sprites.sheets.SelectMany(s => s.sprites).DistinctBy(s => s.Key).ToList();
        var parts = looks.SelectMany(l => FramesOf(l.Value)).Concat(pictures.Select(s => s.Value.halo).OfType<string>()).ToHashSet();
        return
        [
            .. looks.Select(l => new Exhibit(l.Key) { Look = l.Value, Alias = AliasOf(l.Key, l.page) })
                .Concat(pictures.Where(s => !parts.Contains(s.Key)).Select(s => new Exhibit(s.Key)))
                .Concat(SoundClip.names.Select(name => new Exhibit(Audible + name) { Takes = SoundClip.Takes(name) }))
                .OrderBy(e => e.Folder, StringComparer.Ordinal).ThenBy(e => e.Title, StringComparer.Ordinal),
        ];
    }

    /// <param name="page">The atlas of its look. Each family of creatures has one of its own, named like its file in the forge.</param>
    private static string AliasOf(string name, string page)
    {
        if (!name.StartsWith(Enemies, StringComparison.Ordinal)) return "";
        int shown = Template.Find(name)?.Get<DrawHealthUI>()?.property.name ?? 0;
        return (shown == 0 ? "" : LocalizationManager.GetText(shown) + ", ") + page + ".cs";
    }

    private static IEnumerable<string> FramesOf(LookData look) => look.clips.Values.SelectMany(c => c.frames).Select(f => f.sprite);
}
