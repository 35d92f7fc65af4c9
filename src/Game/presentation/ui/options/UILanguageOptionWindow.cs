using Localization;

/// <summary>The page of the languages, each under its own name. A choice acts and is saved at once.</summary>
public sealed class UILanguageOptionWindow : UIOptionTemplate
{
    private static readonly (GameLanguage Language, string Name)[] Names =
    [
        (GameLanguage.English, "English"), (GameLanguage.Russian, "Русский"), (GameLanguage.German, "Deutsch"), (GameLanguage.Spanish, "Español"),
        (GameLanguage.Chinese, "中文"),
    ];

    private readonly DesciptionKey closeKeyDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private UILanguageItemOption[] langItems = [];
    private MenuInput input = null!;

    private UILanguageItemOption? CurrentItem => Array.Find(langItems, static item => item.language == LocalizationManager.currentLanguage);

    public static UILanguageOptionWindow Make(SceneObject window)
    {
        var page = OptionWidgets.Page<UILanguageOptionWindow>(window);
        var rows = OptionWidgets.Rows(page.Object);
        var offered = Names.Where(static entry => LocalizationManager.CanShow(entry.Language));
        page.langItems = [.. offered.Select(entry => UILanguageItemOption.Make(rows, entry.Language, entry.Name))];
        page.InitItems();
        var buttonsGroup = page.Object.Add<UISelectionInputGroup>(group => group.isE = true);
        buttonsGroup.buttons.AddRange(page.langItems.Select(static item => item.Object));
        page.input = new(buttonsGroup, MenuKey.Choose(buttonsGroup), MenuKey.Back(page.CloseCurrentOption, page.closeKeyDescription));
        return page;
    }

    public override void Show()
    {
        Object.SetActive(true);
        input.Open(CurrentItem?.Object);
    }

    public override void Hide(bool isDisableOject)
    {
        input.Close();
        Object.SetActive(false);
    }

    protected override void Enabled()
    {
        LocalizationManager.OnChangeLanguage += SetCurrentLanguage;
        SetCurrentLanguage();
    }

    protected override void Disabled() => LocalizationManager.OnChangeLanguage -= SetCurrentLanguage;

    private static void SetLanguage(GameLanguage lang)
    {
        LocalizationManager.ChangeLanguage(lang);
        Game.SaveGame();
    }

    private void InitItems()
    {
        foreach (var item in langItems) item.Init(SetLanguage);
    }

    private void SetCurrentLanguage()
    {
        DisableAllItems();
        CurrentItem?.SetActiveIco(true);
    }

    private void DisableAllItems()
    {
        foreach (var item in langItems) item.SetActiveIco(false);
    }
}
