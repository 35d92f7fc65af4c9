/// <summary>The yes/no question of the options, as a page of their stack. Its owner sets both callbacks and then opens it.</summary>
public class UIVerificationPopup : UIOptionTemplate
{
    [TextId] public const int SaveChanges = 1102;

    public Action? OnClickYes, OnClickNo;

    private Question question = null!;
    private int questionId;

    /// <summary>True while the popup accepts an answer.</summary>
    public bool isClick { get; private set; }

    [Established] public DesciptionKey yes => question.yesHint;

    [Established] public DesciptionKey no => question.noHint;

    /// <summary>Further lines below the question.</summary>
    protected TextView details => question.details;

    /// <param name="isGrave">Yes loses something and no nothing: the question opens on No, and Back answers no.</param>
    public static T Make<T>(SceneObject parent, int questionId = SaveChanges, bool isGrave = false) where T : UIVerificationPopup, new()
    {
        var own = parent.Element(typeof(T).Name, rect => rect.Span());
        own.SetActive(false);
        var popup = own.Add<T>();
        popup.question = Question.Make(own, isBackNo: isGrave);
        popup.question.isGrave = isGrave;
        popup.questionId = questionId;
        return popup;
    }

    public void SetYesCallback(Action callback)
    {
        OnClickYes = callback;
        SubscribeInput();
    }

    public void SetNoCallback(Action callback)
    {
        OnClickNo = callback;
        SubscribeInput();
    }

    public override void Show()
    {
        Object.SetActive(true);
        SubscribeInput();
    }

    public override void Hide(bool isDisableOject)
    {
        isClick = false;
        question.Close();
        Object.SetActive(false);
    }

    public void ClickYes() => Answer(OnClickYes);

    public void ClickNo() => Answer(OnClickNo);

    /// <summary>Gives up keys and hints and closes the page, once for each asking.</summary>
    protected void UnscribeInput()
    {
        if (!isClick) return;
        isClick = false;
        question.Close();
        CloseCurrentOption();
    }

    private void SubscribeInput()
    {
        isClick = true;
        question.Ask(questionId, ClickYes, ClickNo);
    }

    private void Answer(Action? callback)
    {
        if (!isClick) return;
        callback?.Invoke();
        UnscribeInput();
    }
}
