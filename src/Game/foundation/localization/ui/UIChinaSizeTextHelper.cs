using Localization;

/// <summary>Another text size for Chinese, whose signs carry more strokes.</summary>
public sealed class UIChinaSizeTextHelper : Component
{
    /// <summary>As <see cref="TextView.textSize"/>.</summary>
    public int size;

    private TextView? text;
    private int baseSize;

    public void Resize()
    {
        text ??= Get<TextView>();
        if (text == null) return;
        if (LocalizationManager.currentLanguage == GameLanguage.Chinese) text.textSize = size;
        else if (baseSize != 0) text.textSize = baseSize;
    }

    protected override void Created()
    {
        text = Get<TextView>();
        if (text != null) baseSize = text.textSize;
        Resize();
        LocalizationManager.OnChangeLanguage += Resize;
    }

    protected override void Destroyed() => LocalizationManager.OnChangeLanguage -= Resize;
}
