/// <summary>What the windows for a freed hero and for new lore share: a paper that grows with its text, and one button below it.</summary>
public abstract class UnlockNote : Component, IScreenShow, IScreenDisable
{
    // pixels
    protected const int Edge = Theme.WindowPadding, PictureSize = 58, TextLeft = Edge + PictureSize + 8, TextWidth = Width - TextLeft - Edge;
    protected const int TextTop = Edge + Theme.LineHeight + 4;
    private const int Width = 320, Top = -70, HeadlineTop = -32, ButtonWidth = 148, ButtonGap = 8;

    protected SceneObject paper = null!;
    protected TextView heading = null!, message = null!;

    private MenuInput input = null!;

    public void StartShow()
    {
        GamePlayStateManager.Inst?.DisableInput();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        Fill();
        float content = Math.Max((Edge + PictureSize) * Ui.UnitsPerPixel, TextTop * Ui.UnitsPerPixel + message.neededHeight);
        paper.Get<UiRect>()!.height = content + Edge * Ui.UnitsPerPixel;
        input.Open();
    }

    public void Disable() => input.Close();

    public virtual void CloseWindow() => ItemWindows.BackToPlay();

    protected abstract void Fill();

    protected override void Destroyed() => Disable();

    /// <param name="closeKeys">They close the window, as its button does.</param>
    protected Canvas Furnish(SceneObject root, string name, int headline, params MenuKey[] closeKeys)
    {
        var canvas = Widgets.WindowScreen(name, root).OpensByItself();
        input = new(null, closeKeys);
        canvas.Object.Add(this);
        paper = Widgets.Paper(canvas.Object, 0, 0, 0, 0);
        var frame = paper.Get<UiRect>()!;
        frame.pivot = Spot.Upper;
        frame.Put(-Width / 2, Top, Width, PictureSize + 2 * Edge, Spot.Middle);
        Widgets.Headline(paper, 0, HeadlineTop, Width, "", Spot.Upper).Says(headline).BestFit();
        heading = Widgets.Writing(paper, TextLeft, Edge, TextWidth, "", Theme.Name);
        message = Widgets.Writing(paper, TextLeft, TextTop, TextWidth, "");
        Widgets.Button(paper, -ButtonWidth / 2, ButtonGap, ButtonWidth, "", input.WhileOpen(CloseWindow), from: Spot.Lower)
            .Says(ItemWindows.CloseText).isSelectedByPointing = false;
        return canvas;
    }
}
