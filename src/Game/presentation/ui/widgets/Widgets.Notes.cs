/// <summary>Labels and the strip of key hints.</summary>
public static partial class Widgets
{
    private const int NoteSide = 7, NoteTop = 3;
    private const int HintGap = 8, HintMargin = 3, HintKeyGap = 4, HintsRight = 7;

    /// <summary>One line over the scene, as wide as its text.</summary>
    public static TextView Label(SceneObject parent, float x, float y, string text, Color? color = null, Vector2? from = null) =>
        parent.Element<Image>("Label", ground =>
        {
            ground.sprite = "Ui/Tag";
            ground.takesPointer = false;
            ground.rect.pivot = Spot.UpperLeft;
            ground.rect.Put(x, y, 0, 0, from);
            Wrapped(ground.Object);
            ground.Object.Element<TextView>("Text", view =>
            {
                view.text = text;
                view.color = color ?? Theme.Text;
                view.style = TextStyle.Shadow;
                view.wraps = false;
            });
        }).Object.GetBelow<TextView>(inactive: true)!;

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
        line.padding = new(HintMargin * Ui.UnitsPerPixel);          // a click may miss the letters by a little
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

    /// <summary>A small ground that is as large as the texts in it.</summary>
    private static void Wrapped(SceneObject ground)
    {
        const float side = NoteSide * Ui.UnitsPerPixel, end = NoteTop * Ui.UnitsPerPixel;
        ground.Add<SizeFitter>(fitter => fitter.fitsWidth = true);
        ground.Add<VerticalGroup>(column =>
        {
            column.padding = new(side, end, side, end);
            column.sizeAcross = ChildSize.Full;
        });
    }
}
