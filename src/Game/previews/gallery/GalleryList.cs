/// <summary>Lists the exhibits whose name or alias matches the search text, by folder. One folder is open; choosing its name shows everything in it.</summary>
internal sealed class GalleryList : Component
{
    public const int Width = 150;
    private const int Edge = 4, ListTop = 18, RowsAround = 6;
    private const int NameRoom = 118, FolderRoom = 98;              // pixels; a folder has its count beside it
    private const string Invitation = "Type to search";

    public readonly List<Exhibit> all = Exhibit.FindAll();
    /// <summary>
    /// The rows from top to bottom. A folder's heading has no exhibit. An empty list makes Choose
    /// build the rows anew.
    /// </summary>
    private readonly List<(string Folder, Exhibit? Exhibit, Button Row)> lines = [];
    private ScrollView view = null!;
    private TextView typed = null!;
    private string search = "", folder = "";
    private Exhibit? chosen;

    /// <summary>Raised with what is to be shown.</summary>
    public event Action<IReadOnlyList<Exhibit>> Chosen = delegate { };

    public static GalleryList Make(SceneObject screen) => screen.Element<Image>("Exhibits", ground =>
    {
        ground.sprite = "Ui/Case";
        ground.rect.Span(bottom: Theme.HintsHeight);
        ground.rect.upperRightAnchor = Spot.UpperLeft;
        ground.rect.extraSize += new Vector2(Width * Ui.UnitsPerPixel, 0);
        ground.rect.anchoredPosition = new(Width * Ui.UnitsPerPixel / 2f, ground.rect.anchoredPosition.Y);
        var list = ground.Object.Add<GalleryList>();
        list.typed = Widgets.Text(ground.Object, Edge + 4, Edge, Width - 2 * Edge, Invitation, Theme.Quiet);
        list.view = Widgets.Scrolling(ground.Object, Edge);
        list.view.rect.Span(Edge, ListTop, Edge, Edge);
    }).Object.Get<GalleryList>()!;

    /// <summary>Shows one thing, or a whole folder.</summary>
    public void Choose(string from, Exhibit? exhibit = null)
    {
        // Within the open folder the rows stay and only the mark moves. Search empties the lines
        // first, so the same folder is still filled again with the new matches.
        bool isOpen = from == folder && lines.Count > 0;
        folder = from;
        chosen = exhibit;
        if (!isOpen) Fill();
        Mark();
        // A folder brings only those of its exhibits that match the search, which may be none.
        Chosen(exhibit != null ? [exhibit] : [.. Matching.Where(e => e.Folder == folder)]);
    }

    /// <summary>
    /// The exhibit may come from outside this list and needn't match the search. It is shown even
    /// then, though no row is marked.
    /// </summary>
    public void Choose(Exhibit exhibit) => Choose(exhibit.Folder, exhibit);

    protected override void Frame()
    {
        Devices.isTextRead = true;
        if (Devices.WasPressed(Key.Escape) && search != "") Search("");
        // Each letter searches anew. A backspace in an empty search falls through to the second
        // test, which rejects it along with spaces and other signs.
        foreach (char letter in Devices.text)
            if (letter == '\b' && search != "") Search(search[..^1]);
            else if (char.IsLetterOrDigit(letter) || letter is '_' or '/') Search(search + letter);
        if (Devices.WasPressed(Key.DownArrow)) Move(1);
        if (Devices.WasPressed(Key.UpArrow)) Move(-1);
    }

    /// <summary>
    /// Evaluated with the current search at each use. An empty search is contained in every name
    /// and so matches all.
    /// </summary>
    private IEnumerable<Exhibit> Matching =>
        all.Where(e => e.Name.Contains(search, StringComparison.OrdinalIgnoreCase) || e.Alias.Contains(search, StringComparison.OrdinalIgnoreCase));

    private void Search(string text)
    {
        search = text;
        typed.text = search == "" ? Invitation : search;
        typed.color = search == "" ? Theme.Quiet : Theme.Lit;
        var folders = Matching.Select(e => e.Folder).Distinct().ToList();
        lines.Clear();
        // A folder whose name begins with the search goes first, then the open folder if it still
        // has matches, then the first one left. With "Rooms" open and both folders matching, "ene"
        // opens "Enemies". If nothing matches, the folder is kept and an empty selection is
        // raised.
        var named = search == "" ? null : folders.Find(f => f.StartsWith(search, StringComparison.OrdinalIgnoreCase));
        Choose(named ?? (folders.Contains(folder) || folders.Count == 0 ? folder : folders[0]));
    }

    private void Move(int by)
    {
        // If the current choice has no row, the index is -1: down then leads to the first line and
        // up does nothing. The ends don't wrap. Reaching another folder's heading opens that
        // folder.
        int next = lines.FindIndex(l => (l.Folder, l.Exhibit) == (folder, chosen)) + by;
        if (next >= 0 && next < lines.Count) Choose(lines[next].Folder, lines[next].Exhibit);
    }

    private void Fill()
    {
        foreach (var old in view.content.Object.children) old.Destroy();
        lines.Clear();
        // Each folder with a match gets a heading, but only the open one lists its exhibits, so
        // opening another means filling the list again.
        foreach (var group in Matching.GroupBy(e => e.Folder))
        {
            Add(group.Key, null, group.Key, group.Count().ToString());
            if (group.Key == folder) foreach (var exhibit in group) Add(group.Key, exhibit, "   " + exhibit.Title);
        }
    }

    /// <summary>
    /// The shortened text is for display only; the click and the line keep the full folder and
    /// exhibit.
    /// </summary>
    private void Add(string from, Exhibit? exhibit, string text, string? value = null) =>
        lines.Add((from, exhibit,
            Widgets.Row(view.content.Object, Fitted(text, value == null ? NameRoom : FolderRoom), () => Choose(from, exhibit), value, Theme.Quiet)));

    /// <summary>Shortens a long name at its beginning, because the end distinguishes it from its neighbours.</summary>
    private static string Fitted(string name, int room)
    {
        var shown = name;
        // Measured with the ellipsis included. The indent of an exhibit counts as part of the name
        // and goes first: "   Golem" with four characters lost becomes "…olem".
        for (int lost = 1; Fonts.WidthOf(shown) > room; lost++) shown = "…" + name[lost..];
        return shown;
    }

    private void Mark()
    {
        foreach (var (from, exhibit, row) in lines)
        {
            // A heading is open only while the whole folder is chosen, because its exhibit is
            // null. Going through all lines also closes the row that was open before.
            row.isOpen = (from, exhibit) == (folder, chosen);
            if (row.isOpen) view.Show(row.rect, RowsAround * Theme.RowHeight * Ui.UnitsPerPixel);
        }
    }
}
