using Localization;

/// <summary>The options of the main menu and of the pause: a stack of pages whose lowest entry is the screen itself. Only the top entry takes input.</summary>
public sealed partial class UIOptionsScreen : UIOptionTemplate, IScreenShow, IScreenDisable
{
    private const int UsualDepth = 20;

    /// <summary>The page buttons open nothing on a stack this deep.</summary>
    private const int MenuLimit = 3, GameplayLimit = 2;

    /// <summary>Runs in place of showing the main menu when the screen closes.</summary>
    public Action? callBack;

    private readonly DesciptionKey closeKeyDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private readonly Stack<UIOptionTemplate> stackOptions = new(UsualDepth);
    private readonly List<UIOptionTemplate> options = [];
    private UISelectionInputGroup butonsGroup = null!;
    private UILampController lampController = null!;
    private MenuInput input = null!;
    private bool isInit, isOptionInGameplay;

    /// <summary>The page that a button opened last.</summary>
    private UIOptionTemplate? lastPage;

    /// <summary>The entry that takes input; null while the screen is closed.</summary>
    public UIOptionTemplate? top => stackOptions.TryPeek(out var entry) ? entry : null;

    public void StartShow()
    {
        if (!isInit) InitOptions();
        Disable();
        lastPage = null;
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        OpenOption(this, isDisableOldObject: false);
        butonsGroup.OnSelectItem += ChangeButton;
        lampController.OnLamp();
    }

    /// <summary>Pages that are still open close without a question, so that none of them keeps listening to the keys.</summary>
    public void Disable()
    {
        butonsGroup.OnSelectItem -= ChangeButton;
        while (stackOptions.TryPop(out var page))
        {
            page.Hide(isDisableOject: true);
            page.DropChanges();
        }
    }

    public override void Show()
    {
        MarkOpenPage(null);
        input.Open(lastPage == null ? null : pageButtons[lastPage].Object);
    }

    public override void Hide(bool isDisableOject) => input.Close();

    /// <summary>For the page buttons: the page takes the place of the open one.</summary>
    public void OpenOption(UIOptionTemplate option)
    {
        if (top == null || top == option) return;
        if (stackOptions.Count > 1) CloseCurrentOption();
        if (stackOptions.Count < (isOptionInGameplay ? GameplayLimit : MenuLimit)) OpenOption(option, isDisableOldObject: true);
        if (top != option) return;
        lastPage = option;
        MarkOpenPage(option);
    }

    public void OpenOption(UIOptionTemplate option, bool isDisableOldObject)
    {
        if (top is { } old)
        {
            if (!IsReadyToHide(old)) return;
            old.Hide(isDisableOldObject);
        }
        stackOptions.Push(option);
        option.Show();
    }

    public override void CloseCurrentOption()
    {
        if (top is { } old)
        {
            if (!IsReadyToHide(old)) return;
            stackOptions.Pop().Hide(isDisableOject: true);
        }
        if (top is { } below) below.Show();
        else ShowMainMenu();
    }

    public void UseEscape() => CloseCurrentOption();

    protected override void Destroyed() => Disable();

    /// <summary>A page that refuses tells the player why.</summary>
    private static bool IsReadyToHide(UIOptionTemplate page)
    {
        if (page.IsCanHide()) return true;
        page.CantHideOption();
        return false;
    }

    private void InitOptions()
    {
        isInit = true;
        foreach (var option in options) option.Init(this);
    }

    private void ShowMainMenu()
    {
        if (callBack != null) callBack();
        else MainMenuManager.Instance?.ShowUIElement(MainMenuManager.MainMenu);
    }

    private void ChangeButton(Selectable selectable) => lampController.Special();
}
