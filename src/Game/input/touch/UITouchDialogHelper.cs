/// <summary>Arrows that move through the answers of a dialogue and a button that confirms one, for fingers that are wider than a row.</summary>
public sealed class UITouchDialogHelper(UISelectionInputGroup buttonGroup) : Component
{
    /// <summary>
    /// The confirm button starts at -Edge - ConfirmWidth from the right corner, so its right side
    /// ends Edge inside the window.
    /// </summary>
    private const int Edge = Theme.WindowPadding, ArrowWidth = 28, ConfirmWidth = 58, Gap = 2, Top = -Theme.ButtonHeight - 9;      // pixels

    public SceneObject buttonUp = null!, buttonDown = null!;

    /// <summary>
    /// Empty until StartShow, which makes UpdateArrows return before it asks for a first and a last
    /// answer.
    /// </summary>
    private Button[] currentButtons = [];

    /// <summary>In the lower corners of the window; hidden until there are answers.</summary>
    public static UITouchDialogHelper Make(SceneObject window, UISelectionInputGroup answers)
    {
        var own = window.Element("Touch", rect => rect.Span());
        var helper = own.Add(new UITouchDialogHelper(answers));
        helper.buttonUp = Arrow(own, "Ui/Arrow_Up", Edge, ArrowWidth, Spot.LowerLeft, helper.MoveUp);
        helper.buttonDown = Arrow(own, "Ui/Arrow_Down", Edge + ArrowWidth + Gap, ArrowWidth, Spot.LowerLeft, helper.MoveDown);
        Arrow(own, "Ui/Arrow_Right", -Edge - ConfirmWidth, ConfirmWidth, Spot.LowerRight, helper.Confim);
        own.SetActive(false);
        return helper;
    }

    /// <summary>
    /// Expects the answers from top to bottom. It compares them with the selection of that moment
    /// and doesn't activate the element.
    /// </summary>
    public void StartShow(Button[] buttons)
    {
        currentButtons = buttons;
        UpdateArrows();
    }

    public void MoveUp() => Move(Direction4.Up);

    public void MoveDown() => Move(Direction4.Down);

    /// <summary>
    /// Does nothing when no answer is selected or the selected element has no UIDialogItem.
    /// </summary>
    public void Confim() => buttonGroup.currentSelectable?.Get<UIDialogItem>()?.OnClick();

    private void Move(Direction4 direction)
    {
        if (buttonGroup.isListening) buttonGroup.InputMove(direction);
        UpdateArrows();
    }

    private void UpdateArrows()
    {
        // With three answers the first shows only the down arrow, the second both and the third
        // only the up arrow. A single selected answer shows neither.
        if (currentButtons.Length == 0) return;
        buttonUp.SetActive(buttonGroup.currentSelectable != currentButtons[0]);
        buttonDown.SetActive(buttonGroup.currentSelectable != currentButtons[^1]);
    }

    private static SceneObject Arrow(SceneObject parent, string sprite, int x, int width, Vector2 from, Action pressed)
    {
        var button = Widgets.Button(parent, x, Top, width, "", pressed, from: from);
        // Pressing an arrow must not take the selection from the answers, since Move and Confim
        // work on currentSelectable.
        button.isSelectedByPointing = false;
        // The label is empty, so the width given above has to hold instead of one fitted to the
        // content.
        button.Get<SizeFitter>()!.enabled = false;
        Widgets.Mark(button.Object, sprite, 0, 0, Spot.Middle).Object.Add<LayoutWish>(wish => wish.isFree = true);
        return button.Object;
    }
}
