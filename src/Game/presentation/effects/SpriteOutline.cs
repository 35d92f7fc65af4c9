/// <summary>An outline around an object that can be used now. It is drawn with the sprite, so it follows its shape, layer and order.</summary>
public sealed class SpriteOutline : Component
{
    public Color color = Color.White;

    /// <summary>Pixels of art.</summary>
    public float sizeOutline = 1;

    /// <summary>The outlined sprite; it defaults to that of the own object.</summary>
    public SpriteView? source;

    private bool isShown;

    public void SetActive(bool isActive)
    {
        isShown = isActive;
        source ??= Get<SpriteView>();
        source?.outline = isActive ? color : null;
        source?.outlineWidth = sizeOutline;
    }

    /// <summary>Draws it anew, for a sprite that has changed its place among the others.</summary>
    public void UpdateLayer() => SetActive(isShown);

    protected override void Started() => SetActive(false);
}
