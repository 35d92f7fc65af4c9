using Localization;

/// <summary>Shows a text by its id on the text element of its object, in whatever language is chosen.</summary>
public sealed class UILocalizationText : LocalizationTestId
{
    [TextId] public int id;

    /// <summary>Takes the place of the language's font.</summary>
    public string? specialFont;

    private TextView? textView;

    public void Init()
    {
        LocalizationManager.OnChangeLanguage += SetText;
        SetText();
    }

    public void SetText()
    {
        if (textView == null) return;
        textView.text = LocalizationManager.GetText(id);
        textView.font = specialFont ?? FontsHelper.GetFont(LocalizationManager.currentLanguage);
    }

    protected override void Created()
    {
        textView = Get<TextView>();
        if (GameInitializer.isInitialized) Init();
        else GameInitializer.OnGameInitializationSuccessful += Init;
    }

    protected override void Destroyed()
    {
        LocalizationManager.OnChangeLanguage -= SetText;
        GameInitializer.OnGameInitializationSuccessful -= Init;
    }
}
