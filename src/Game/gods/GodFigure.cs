/// <summary>
/// A figure of pieces: one child for each look "Gods/NAME/PIECE", from the back to the front. One animator plays the first look and raises its events;
/// every piece shows the same frame of its own look.
/// </summary>
[FrameOrder(late: 10)]
public sealed class GodFigure : Component
{
    private const int Reach = 512;                                  // pixels, more than any piece covers

    private readonly List<(SpriteView View, LookData Look)> pieces = [];

    private SceneObject far = null!;
    private int hidden;

    public Animator animator { get; private set; } = null!;

    /// <summary>Builds a figure that is not in the scene yet.</summary>
    /// <param name="sinks">See <see cref="GodStage.SetBack"/>.</param>
    /// <param name="near">Pieces that lie on the edge of the floor, and stay there.</param>
    /// <param name="order">Of the first piece in the sorting layer; the others count up from it.</param>
    /// <param name="shows">Chooses pieces by name, to split a figure over several objects. Each object raises the events.</param>
    public static GodFigure Plan(string name, float sinks = 0, string[]? near = null, int order = GodStage.FigureOrder, Predicate<string>? shows = null)
    {
        string folder = $"Gods/{name}/";
        var looks = Sprites.sheets.SelectMany(sheet => sheet.looks).Where(look => look.Key.StartsWith(folder, StringComparison.Ordinal)).ToArray();
        if (looks.Length == 0) throw new ArgumentException($"There are no looks below {folder}");

        var body = new SceneObject(name);
        var figure = body.Add(new GodFigure { animator = body.Add(new Animator { look = looks[0].Value }), far = body.Child("Far") });
        if (sinks > 0) GodStage.SetBack(figure.far, sinks);
        figure.animator.Showed += figure.Show;
        foreach (var (index, (path, look)) in looks.Index())
        {
            string piece = path[folder.Length..];
            if (shows?.Invoke(piece) == false) continue;
            var place = near?.Contains(piece) == true ? body : figure.far;
            var view = place.Child(piece).Add(new SpriteView("", GodStage.Layer) { order = order + index, isLit = false, mask = AboveFloor(0) });
            figure.pieces.Add((view, look));
        }
        return figure;
    }

    /// <summary>The view of one piece, such as "Beam", to change its mask, order or colour.</summary>
    public SpriteView Piece(string name) => pieces.Single(piece => piece.View.Object.name == name).View;

    /// <summary>For a floor that is no rectangle: a sprite mask of its shape hides what has sunk, and not the edge.</summary>
    public void ShowOutsideMasks()
    {
        foreach (var (view, _) in pieces)
        {
            view.mask = null;
            view.masked = MaskUse.Outside;
        }
    }

    /// <summary>Shows the last frame of a clip at once, and for good.</summary>
    public void FreezeAtEndOf(string clip)
    {
        animator.speed = 0;
        animator.enabled = false;
        Show(clip, animator.look!.clips[clip].frames.Count - 1);
    }

    /// <summary>The floor hides whatever has sunk below its edge.</summary>
    protected override void LateFrame()
    {
        int sunk = (int)MathF.Round(-far.localPosition.Y * Config.pixelsPerUnit);
        if (sunk == hidden) return;
        hidden = sunk;
        foreach (var (view, _) in pieces)
            if (view.mask != null && view.Object.parent == far) view.mask = AboveFloor(sunk);
    }

    private static Rectangle AboveFloor(int sunk) => new(-Reach, -Reach, 2 * Reach, Reach - sunk);

    private void Show(string clip, int frame)
    {
        foreach (var (view, look) in pieces) view.sprite = look.clips[clip].frames[frame].sprite;
    }
}
