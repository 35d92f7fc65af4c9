/// <summary>
/// A figure of pieces: one child for each look "Gods/NAME/PIECE", from the back to the front. One animator plays the first look and raises its events;
/// every piece shows the same frame of its own look.
/// </summary>
public sealed class GodFigure : Component
{
    private const int Reach = 512;                                  // pixels, more than any piece covers

    /// <summary>Hides all that lies below the figure's foot.</summary>
    public static readonly Rectangle AboveFloor = new(-Reach, -Reach, 2 * Reach, Reach);

    private readonly List<(SpriteView View, LookData Look)> pieces = [];

    public Animator animator { get; private set; } = null!;

    /// <summary>Builds a figure that is not in the scene yet.</summary>
    /// <param name="order">Of the first piece in the sorting layer; the others count up from it.</param>
    /// <param name="shows">Chooses pieces by name, to split a figure over several objects. Each object raises the events.</param>
    public static GodFigure Plan(string name, int order = GodStage.FigureOrder, Predicate<string>? shows = null)
    {
        string folder = $"Gods/{name}/";
        var looks = Sprites.sheets.SelectMany(sheet => sheet.looks).Where(look => look.Key.StartsWith(folder, StringComparison.Ordinal)).ToArray();
        if (looks.Length == 0) throw new ArgumentException($"There are no looks below {folder}");

        var body = new SceneObject(name);
        var figure = body.Add(new GodFigure { animator = body.Add(new Animator { look = looks[0].Value }) });
        figure.animator.Showed += figure.Show;
        foreach (var (index, (path, look)) in looks.Index())
        {
            string piece = path[folder.Length..];
            if (shows?.Invoke(piece) == false) continue;
            figure.pieces.Add((body.Child(piece).Add(new SpriteView("", GodStage.Layer) { order = order + index, isLit = false, mask = AboveFloor }), look));
        }
        return figure;
    }

    /// <summary>The view of one piece, such as "Beam", to change its mask, order or colour.</summary>
    public SpriteView Piece(string name) => pieces.Single(piece => piece.View.Object.name == name).View;

    /// <summary>Shows the last frame of a clip at once, and for good.</summary>
    public void FreezeAtEndOf(string clip)
    {
        animator.speed = 0;
        animator.enabled = false;
        Show(clip, animator.look!.clips[clip].frames.Count - 1);
    }

    private void Show(string clip, int frame)
    {
        foreach (var (view, look) in pieces) view.sprite = look.clips[clip].frames[frame].sprite;
    }
}
