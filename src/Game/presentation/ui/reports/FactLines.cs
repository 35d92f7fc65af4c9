/// <summary>Lines of the form "name: value" on paper. The values end at the right edge, and dots lead to them.</summary>
public sealed class FactLines : Component
{
    private const int Pitch = 17, Gap = 4;                          // pixels

    private static readonly char[] Colons = [':', '：'];

    private readonly List<HorizontalGroup> rows = [];

    public static FactLines Make(SceneObject paper, int x, int y, int width) => paper.Element("Facts", rect => rect.Put(x, y, width, 0)).Add<FactLines>();

    public void Show(string lines)
    {
        foreach (var row in rows) row.Object.SetActive(false);
        foreach (string line in lines.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var cells = rows.Take(MakeRow).Object.GetAllBelow<TextView>();
            var parts = line.Split(Colons, 2, StringSplitOptions.TrimEntries);
            cells[0].text = parts[0];
            cells[1].text = parts.ElementAtOrDefault(1) ?? "";
        }
    }

    private HorizontalGroup MakeRow() => Object.Element<HorizontalGroup>("Fact", row =>
    {
        row.rect.Put(0, rows.Count * Pitch, Get<UiRect>()!.extraSize.X / Ui.UnitsPerPixel, Theme.LineHeight);
        row.gap = Gap * Ui.UnitsPerPixel;
        row.align = Spot.Left;
        AddCell(row.Object);
        row.Object.Element<Image>("Dots", dots =>
        {
            dots.sprite = "Ui/Leader";
            dots.mode = ImageMode.Tiled;
            dots.Object.Add(new LayoutWish { width = 0, stretchX = 1 });
        });
        AddCell(row.Object);
    });

    private static void AddCell(SceneObject row) => row.Element<TextView>("Text", cell =>
    {
        cell.color = Theme.Written;
        cell.style = TextStyle.Plain;
        cell.wraps = false;
    });
}
