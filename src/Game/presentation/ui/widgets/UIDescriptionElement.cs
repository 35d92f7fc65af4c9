/// <summary>Announces a description while the pointer is on its element.</summary>
public sealed class UIDescriptionElement : Component, IPointerNotice
{
    public string description = "";
    public required UiRect anchor;

    /// <summary>The point of the label that stands on the anchor.</summary>
    public Vector2 pivot;

    public static event Action<UiRect, Vector2, string>? OnEnterDescription;
    public static event Action? OnExitDecription;
    public static event Action<UiRect>? OnTesttDecription;

    public void OnPointerEnter(PointerEvent pointer) =>
        OnEnterDescription?.Invoke(anchor, pivot, Get<IGetDescriptionalText>()?.getDescriptionalText ?? description);

    public void OnPointerExit(PointerEvent pointer) => OnExitDecription?.Invoke();

    protected override void Started() => OnTesttDecription?.Invoke(anchor);

    [Reset]
    private static void Reset()
    {
        OnEnterDescription = null;
        OnExitDecription = null;
        OnTesttDecription = null;
    }
}
