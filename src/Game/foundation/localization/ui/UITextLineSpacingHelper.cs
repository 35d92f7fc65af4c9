using Localization;

/// <summary>Sets the distance between lines that suits the font of the language.</summary>
public sealed class UITextLineSpacingHelper : Component
{
    public FonLineSpacing[] fonts = [];

    private TextView? text;

    public void UpdateLaneSpacing()
    {
        text ??= Get<TextView>();
        var font = FontsHelper.GetFont(LocalizationManager.currentLanguage);
        if (text != null) text.lineSpacing = Array.Find(fonts, f => f.font == font)?.lineSpacing ?? 1;
    }

    protected override void Enabled()
    {
        LocalizationManager.OnChangeLanguage += UpdateLaneSpacing;
        UpdateLaneSpacing();
    }

    protected override void Disabled() => LocalizationManager.OnChangeLanguage -= UpdateLaneSpacing;

    public sealed class FonLineSpacing
    {
        public required string font;
        public required float lineSpacing;
    }
}
