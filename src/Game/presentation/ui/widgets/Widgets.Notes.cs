/// <summary>Labels, tooltips, questions and the strip of key hints.</summary>
public static partial class Widgets
{
    private const int NoteSide = 7, NoteTop = 3, NoteGap = 4, QuestionWidth = 220, QuestionHeight = 76, AnswerWidth = 92;
    private const int HintGap = 14, HintKeyGap = 4, HintsRight = 10;

    /// <summary>One line over the scene, as wide as its text.</summary>
    public static TextView Label(SceneObject parent, float x, float y, string text, Color? color = null, Vector2? from = null) =>
        parent.Element<Image>("Label", ground =>
        {
            ground.sprite = "Ui/Tag";
            ground.takesPointer = false;
            ground.rect.pivot = Spot.UpperLeft;
            ground.rect.Put(x, y, 0, 0, from);
            Wrapped(ground.Object, fitsWidth: true);
            ground.Object.Element<TextView>("Text", view =>
            {
                view.text = text;
                view.color = color ?? Theme.Text;
                view.style = TextStyle.Shadow;
                view.wraps = false;
            });
        }).Object.GetBelow<TextView>(inactive: true)!;

    /// <summary>Name and text of a thing, 4 beside the element it belongs to, never over it nor out of the picture.</summary>
    public static SceneObject Tooltip(SceneObject parent, UiRect beside, int width, string name, string text) => parent.Element<Image>("Tooltip", ground =>
    {
        ground.sprite = "Ui/Tag";
        ground.takesPointer = false;
        ground.rect.pivot = Spot.UpperLeft;
        ground.rect.Put(0, 0, width, 0);
        Wrapped(ground.Object, fitsWidth: false);
        ground.Object.Element<TextView>("Name", view =>
        {
            view.text = name;
            view.color = Theme.Gain;
            view.style = TextStyle.Shadow;
        });
        ground.Object.Element<TextView>("Text", view =>
        {
            view.text = text;
            view.color = Theme.Text;
            view.style = TextStyle.Shadow;
        });
        ground.Object.Add<LayoutWish>(wish => wish.isFree = true);
        ground.Object.Add<StandsBeside>(part =>
        {
            part.other = beside;
            part.gap = NoteGap * Ui.UnitsPerPixel;
        });
    }).Object;

    /// <summary>Builds a question with Yes on the left and No on the right, each with its key. It stays until its owner destroys it.</summary>
    public static SceneObject Question(SceneObject parent, string question, string yes, string no, Action onYes, Action onNo, string yesKey, string noKey)
    {
        const int top = 15, answersTop = 42;
        var window = Window(parent, QuestionWidth, QuestionHeight, "Question");
        Text(window, WindowEdge, top, QuestionWidth - 2 * WindowEdge, question, Theme.Strong, Spot.Upper);
        Button(window, WindowEdge, answersTop, AnswerWidth, yes, onYes, yesKey).Select();
        Button(window, QuestionWidth - WindowEdge - AnswerWidth, answersTop, AnswerWidth, no, onNo, noKey);
        return window;
    }

    /// <summary>The lowest strip of a picture; hints added to it fill it from the right.</summary>
    public static SceneObject Hints(SceneObject parent) => parent.Element<Image>("Hints", strip =>
    {
        strip.color = new(Theme.Ink.R, Theme.Ink.G, Theme.Ink.B, Theme.HintsOpacity);
        strip.takesPointer = false;
        strip.rect.Span();
        strip.rect.upperRightAnchor = Spot.LowerRight;
        strip.rect.pivot = Spot.Lower;
        strip.rect.extraSize = new(0, Theme.HintsHeight * Ui.UnitsPerPixel);
        strip.rect.anchoredPosition = Vector2.Zero;
        strip.Object.Add<HorizontalGroup>(line =>
        {
            line.gap = HintGap * Ui.UnitsPerPixel;
            line.align = Spot.Right;
            line.padding = new(0, 0, HintsRight * Ui.UnitsPerPixel, 0);
        });
    }).Object;

    public static SceneObject Hint(SceneObject strip, string key, string text) => strip.Element<HorizontalGroup>("Hint", line =>
    {
        line.gap = HintKeyGap * Ui.UnitsPerPixel;
        line.align = Spot.Left;
        KeyCap.Make(line.Object, key);
        line.Object.Element<TextView>("Text", view =>
        {
            view.text = text;
            view.color = Theme.Text;
            view.style = TextStyle.Shadow;
            view.wraps = false;
        });
    }).Object;

    private const int WindowEdge = Theme.WindowPadding;

    /// <summary>A small ground that is as large as the texts in it.</summary>
    private static void Wrapped(SceneObject ground, bool fitsWidth)
    {
        const float side = NoteSide * Ui.UnitsPerPixel, end = NoteTop * Ui.UnitsPerPixel;
        ground.Add<SizeFitter>(fitter => fitter.fitsWidth = fitsWidth);
        ground.Add<VerticalGroup>(column =>
        {
            column.padding = new(side, end, side, end);
            column.sizeAcross = ChildSize.Full;
        });
    }
}
