using Localization;

/// <summary>Writes a text that is put together from several others, and writes it again when the language changes.</summary>
public sealed class ComposedText : Component
{
    public Func<string> compose = static () => "";

    public void Write() => Get<TextView>()!.text = compose();

    protected override void Created() => LocalizationManager.OnChangeLanguage += Write;

    protected override void Destroyed() => LocalizationManager.OnChangeLanguage -= Write;
}
