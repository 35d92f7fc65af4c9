using System.Collections;

/// <summary>Shows name and text of a thing a moment after its element was selected or pointed at.</summary>
public sealed class TooltipSource : Component, ISelectNotice
{
    private const float DelaySeconds = .3f;
    private const int Width = 190, Order = 200;
    private SceneObject? layer;

    /// <summary>Supplies the tooltip each time; null shows none.</summary>
    public Func<(string Name, string Text)?> tell = () => null;

    public void OnSelected()
    {
        OnDeselected();
        StartRoutine(ShowLater());
    }

    public void OnDeselected()
    {
        StopRoutines();
        layer?.Destroy();
        layer = null;
    }

    protected override void Disabled() => OnDeselected();

    private IEnumerator ShowLater()
    {
        yield return Wait.RealSeconds(DelaySeconds);
        if (tell() is not var (name, text)) yield break;
        layer = Widgets.Screen("Tooltip", Object, Order).Object;
        Widgets.Tooltip(layer, Object.Get<UiRect>()!, Width, name, text);
    }
}
