using System.Collections;
using GamePlayEvents;
using Localization;

/// <summary>One answer of the dialogue window: a row that fades in and takes one click.</summary>
public sealed class UIDialogItem(Button button) : Component
{
    private const float minDeltaTime = .03333f;                     // of the fade, in a sixtieth of a second
    private const float FadeInTime = .5f;
    private const int SidePadding = 8;                              // pixels

    public readonly Button button = button;
    public readonly TextView text = Widgets.LabelOf(button);
    public Color selectColor = Theme.Lit, baseColor = Theme.Text;

    public event Action OnSelectEvent = delegate { }, OnDeselectEvent = delegate { };

    private readonly GroupOpacity fade = button.Object.Add<GroupOpacity>();
    private UIDialogWindow dialogWindow = null!;
    private bool isLit;

    /// <summary>An answer has been chosen; all buttons ignore clicks until the next ones are shown.</summary>
    public static bool isClick { get; private set; }

    /// <summary>Null on the button that turns the page.</summary>
    public AnswerItem? answer { get; private set; }

    public float opacity { get => fade.opacity; set => fade.opacity = value; }

    [Established] public bool isDisablePointEnterSelect { get => !button.isSelectedByPointing; set => button.isSelectedByPointing = !value; }

    /// <param name="width">Pixels.</param>
    public static UIDialogItem Make(SceneObject parentAnswers, int width)
    {
        var row = Widgets.Row(parentAnswers, "");
        row.Get<SizeFitter>()!.enabled = false;
        row.rect.width = width * Ui.UnitsPerPixel;
        var item = row.Object.Add(new UIDialogItem(row));
        row.Clicked += item.OnClick;
        row.StateChanged += item.ShowState;
        return item;
    }

    [Reset]
    public static void ResetStatusLock() => isClick = false;

    /// <param name="position">Not used.</param>
    public void SetAnswer(int position, AnswerItem? answer, UIDialogWindow dialogWindow)
    {
        this.dialogWindow = dialogWindow;
        this.answer = answer;
        ResetStatusLock();
        Withdraw();
        opacity = 0;
        text.text = LocalizationManager.GetText(answer?.answerId ?? LocalizationInterface.threeDots);
        float textHeight = text.HeightFor(button.rect.width - 2 * SidePadding * Ui.UnitsPerPixel);
        button.rect.height = textHeight + (Theme.RowHeight - Theme.LineHeight) * Ui.UnitsPerPixel;
    }

    public void ShowText(Action? callbackEnadShow)
    {
        if (Object.isActiveInScene) StartRoutine(FadeIn(callbackEnadShow));
        else callbackEnadShow?.Invoke();
    }

    /// <summary>It can't be chosen any more, even if it was still fading in.</summary>
    public void Withdraw()
    {
        StopRoutines();
        button.isUsable = false;
    }

    public void OnClick()
    {
        if (isClick) return;
        isClick = true;
        dialogWindow.ClickOnAnswer(this);
    }

    private IEnumerator FadeIn(Action? then)
    {
        yield return Wait.Frames(2);
        for (float timer = minDeltaTime; timer < FadeInTime; timer += minDeltaTime * Clock.frameSixtieths)
        {
            opacity = timer / FadeInTime;
            yield return null;
        }
        opacity = 1;
        button.isUsable = true;
        then?.Invoke();
    }

    /// <summary>The chosen answer keeps its colour, and one that fades doesn't turn grey.</summary>
    private void ShowState(WidgetState state)
    {
        if (!isClick && isLit != button.isSelected)
        {
            isLit = button.isSelected;
            (isLit ? OnSelectEvent : OnDeselectEvent)();
        }
        text.color = isLit && state != WidgetState.Disabled ? selectColor : baseColor;
    }
}
