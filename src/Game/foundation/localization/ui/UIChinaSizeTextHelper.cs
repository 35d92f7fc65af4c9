using Localization;

/// <summary>Sets another text size for Chinese, whose characters have more strokes.</summary>
public sealed class UIChinaSizeTextHelper : Component
{
    /// <summary>As <see cref="TextView.textSize"/>.</summary>
    public int size;

    private TextView? text;
    private int baseSize;
    private bool resizeTextOfBestfit;

    public void Resize()
    {
        text ??= Get<TextView>();
        if (text == null) return;
        bool isChinese = LocalizationManager.currentLanguage == GameLanguage.Chinese;
        if (!isChinese && baseSize == 0) return;
        text.textSize = isChinese ? size : baseSize;
        text.isBestFit = !isChinese && resizeTextOfBestfit;
    }

    protected override void Created()
    {
        text = Get<TextView>();
        baseSize = text?.textSize ?? 0;
        resizeTextOfBestfit = text is { isBestFit: true };
        Resize();
        LocalizationManager.OnChangeLanguage += Resize;
    }

    protected override void Destroyed() => LocalizationManager.OnChangeLanguage -= Resize;
}
