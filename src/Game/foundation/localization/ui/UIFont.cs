namespace Localization;

/// <summary>Gives the text on its object the font of the language.</summary>
public sealed class UIFont : Component
{
    private TextView? text;

    public void SetFont()
    {
        text ??= Get<TextView>();
        if (text != null) text.font = FontsHelper.GetFont(LocalizationManager.currentLanguage);
    }

    protected override void Enabled()
    {
        LocalizationManager.OnChangeLanguage += SetFont;
        SetFont();
    }

    protected override void Disabled() => LocalizationManager.OnChangeLanguage -= SetFont;
}
