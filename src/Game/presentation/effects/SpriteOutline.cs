/// <summary>A line around a thing that can be used now. It is drawn with the picture, so it follows its shape, layer and order by itself.</summary>
public sealed class SpriteOutline : Component
{
    public Color color = Color.White;

    /// <summary>Pixels of art.</summary>
    public float sizeOutline = 1;

    /// <summary>The picture it surrounds; that of its own object if left out.</summary>
    public SpriteView? source;

    public void SetActive(bool isActive)
    {
        source ??= Get<SpriteView>();
        source?.outline = isActive ? color : null;
        source?.outlineWidth = sizeOutline;
    }

    protected override void Started() => SetActive(false);
}
