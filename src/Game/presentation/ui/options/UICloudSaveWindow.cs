/*
 * Waits for the checker to find saved progress and then asks whether to load it. Show starts the
 * search with only Back available; Frame watches the checker's panels each time it runs and
 * switches from input to answers once the question is visible. The rows call the checker rather
 * than close the page, and Frame leaves the page when the checker's back panel is no longer
 * active.
 */
using Localization;

/// <summary>The page that offers the progress of another device. Only platforms with saved games have it.</summary>
public sealed class UICloudSaveWindow : UIOptionTemplate
{
    [TextId] private const int WaitText = 1119, ReplaceText = 1120, NoneText = 1480;

    private const int Indent = 12;                                  // pixels

    private readonly DesciptionKey backButtonDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private UIICloudChecker checker = null!;
    private TextView search = null!;
    private Button noRow = null!;
    private MenuInput input = null!, answers = null!;

    public static UICloudSaveWindow Make(SceneObject window)
    {
        var page = OptionWidgets.Page<UICloudSaveWindow>(window);
        var back = OptionWidgets.Panel(page.Object, "Back");
        page.search = Say(back, WaitText);
        var none = Say(back, NoneText);
        var request = OptionWidgets.Rows(back);
        Widgets.Text(request, 0, 0, 0, "", Theme.Strong, Spot.Upper).Says(ReplaceText);
        page.checker = page.Object.Add(new UIICloudChecker
        {
            back = back, notSaveWindow = none.Object, requestLoadSaveWindow = request,
            viewSaveFileData = Widgets.Text(request, 0, 0, 0, "", Theme.Quiet, Spot.Upper),
        });
        var group = request.Add<UISelectionInputGroup>(group => group.isE = true);
        var yesRow = OptionWidgets.Row(request, "", page.checker.LoadSaves).Says(Question.Yes);
        page.noRow = OptionWidgets.Row(request, "", page.checker.Close).Says(Question.No);
        group.InitSelectGroup(yesRow, page.noRow);
        var leave = MenuKey.Back(page.CloseCurrentOption, page.backButtonDescription);
        // While the search runs there is nothing to select, so this input has no group. Both
        // inputs share the same Back.
        page.input = new(null, leave);
        page.answers = new(group, MenuKey.Choose(group), leave);
        return page;
    }

    public override void Show()
    {
        // Clears what an earlier visit left before the page becomes visible; the new search starts
        // only when the input is open.
        checker.Close();
        Object.SetActive(true);
        input.Open();
        checker.CheckSave();
    }

    public override void Hide(bool isDisableOject)
    {
        // Either input may be the open one, depending on whether the question had appeared, so
        // both are closed.
        input.Close();
        answers.Close();
        checker.Close();
        Object.SetActive(false);
    }

    /// <summary>The answer of the platform may come at any time, or never. Yes can't be undone, so the question opens on No.</summary>
    protected override void Frame()
    {
        bool isAsking = checker.requestLoadSaveWindow!.isActive;
        // The waiting text gives way to the question or to the notice that nothing was found.
        search.enabled = !isAsking && !checker.notSaveWindow!.isActive;
        if (!checker.back!.isActive) CloseCurrentOption();
        else if (isAsking && !answers.isOpen)
        {
            // The first input closes before the second opens, so Back isn't bound twice. The check
            // of answers.isOpen keeps this from repeating in later frames.
            input.Close();
            answers.Open(noRow.Object);
        }
    }

    private static TextView Say(SceneObject back, int textId)
    {
        const int Left = OptionWidgets.Left + Indent, Top = OptionWidgets.Top + Indent;
        // Indented on both sides: the text starts at 158 + 12 = 170 and is 346 - 24 = 322 wide.
        return Widgets.Text(back, Left, Top, OptionWidgets.Width - 2 * Indent, "", Theme.Quiet, Spot.Upper).Says(textId);
    }
}
