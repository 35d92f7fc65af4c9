/// <summary>Gives its mask the shape of a sprite, such as a pool. Reflections that are masked "Inside" show only there.</summary>
public sealed class ReflectionMask : Component
{
    /// <summary>The parent's sprite if left out.</summary>
    public SpriteView? sourceSpriteRenderer;

    private SpriteMask mask = null!;

    public void UpdateMask()
    {
        sourceSpriteRenderer ??= Object.parent?.Get<SpriteView>();
        if (sourceSpriteRenderer != null) mask.sprite = sourceSpriteRenderer.sprite;
    }

    protected override void Created()
    {
        mask = Get<SpriteMask>() ?? Object.Add<SpriteMask>();
        UpdateMask();
    }
}
