using Localization;

/// <summary>Writes a text that is put together from several others, and writes it again when the language changes.</summary>
public sealed class ComposedText : Component
{
    public Func<string> compose = static () => "";

    public void Write()
    {
        if (Get<TextView>() is not { } view) return;                // its row was destroyed with the screen
        view.text = compose();
        view.font = FontsHelper.GetFont(LocalizationManager.currentLanguage);
    }

    protected override void Created()
    {
        LocalizationManager.OnChangeLanguage += Write;
        if (GameInitializer.isInitialized) Write();
        else GameInitializer.OnGameInitializationSuccessful += Write;
    }

    protected override void Destroyed()
    {
        LocalizationManager.OnChangeLanguage -= Write;
        GameInitializer.OnGameInitializationSuccessful -= Write;
    }
}
