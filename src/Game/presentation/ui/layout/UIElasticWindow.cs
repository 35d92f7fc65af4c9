/// <summary>Makes a frame grow by as much as its content has grown. The frame never gets lower than it was built.</summary>
public sealed class UIElasticWindow : Component
{
    public required UiRect window, sourseSize;

    // Both are heights.
    private float baseWindowWidth, baseSourceSizeWidth;
    private bool isInit;

    /// <summary>Takes the present heights as the base.</summary>
    public static UIElasticWindow Around(SceneObject window, UiRect content)
    {
        var elastic = window.Add(new UIElasticWindow { window = window.Get<UiRect>()!, sourseSize = content });
        elastic.CaptureBaseSize();
        return elastic;
    }

    /// <summary>Only the first call counts.</summary>
    public void CaptureBaseSize()
    {
        if (isInit) return;
        isInit = true;
        baseWindowWidth = window.height;
        baseSourceSizeWidth = sourseSize.height;
    }

    public void CheckResiza() => window.height = baseWindowWidth + Math.Max(0, sourseSize.height - baseSourceSizeWidth);

    protected override void Started() => CaptureBaseSize();
}
