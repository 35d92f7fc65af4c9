/// <summary>The window that asks for a rating. Closing it without an answer lets the next run ask again.</summary>
public sealed class RatePopupWindow : Component
{
    [TextId] private const int RateRequest = 1900, RateNow = 1901, RateLater = 1902, RateNever = 1903;

    private const int Width = 220, Height = 140, Edge = 14, AnswersTop = 58, AnswerPitch = Theme.ButtonHeight + 4;     // pixels
    private const int Order = 10;                                   // above the screens

    private UIDynamicButtonsNavigation answers = null!;

    public void RateUs()
    {
        RateAppController.ShowAppstore();
        Close();
    }

    public void DisableRate()
    {
        RateAppController.DisableCheckRatewindow();
        Close();
    }

    public void Close()
    {
        GlobalInputManager.SetActiveCursor(CursorType.Aim);
        Object.SetActive(false);
    }

    protected override void Started()
    {
        GamePlayStateManager.Inst?.inputOff.Hold(this);
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        answers.StartShow();
        answers.currentButton?.Get<Button>()!.Select();
    }

    protected override void Disabled()
    {
        GamePlayStateManager.Inst?.inputOff.Release(this);
        answers.Disable();
    }

    [ScreenSample(SceneLoader.GamePlay, "RatePopup")]
    private static void ShowSample() => GameplayUIManager.Inst!.ShowPopup();

    [Template("UI/RatePopup")]
    private static SceneObject Build()
    {
        var root = new SceneObject("RatePopup");
        root.Add<Canvas>().rect.Span();
        var popup = root.Add<RatePopupWindow>();
        var window = Widgets.Window(Widgets.WindowScreen("Screen", root, Order).OpensByItself().Object, Width, Height);
        Widgets.Text(window, Edge, Edge, Width - 2 * Edge, "", Theme.Strong, Spot.Upper).Says(RateRequest);
        (int Text, Action Act)[] answers =
            [(RateNow, popup.RateUs), (RateLater, popup.Close), (RateNever, popup.DisableRate)];
        List<SceneObject> buttons = [];
        foreach (var (line, (text, act)) in answers.Index())
        {
            var button = Widgets.Button(window, Edge, AnswersTop + line * AnswerPitch, Width - 2 * Edge, "", act).Says(text);
            button.isSelectedByPointing = false;                    // the keys would not go on from there
            buttons.Add(button.Object);
        }
        popup.answers = root.Add(new UIDynamicButtonsNavigation { buttons = [.. buttons] });
        return root;
    }
}
