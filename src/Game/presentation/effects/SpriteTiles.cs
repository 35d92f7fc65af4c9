/// <summary>Repeats its object's sprite across and up, and stretches a mask below it over the same area.</summary>
public sealed class SpriteTiles : Component
{
    public Vector2 amountTiles = Vector2.One;

    private SpriteView? spriteRenderer;

    public void UpdateTiles()
    {
        spriteRenderer = Get<SpriteView>();
        if (spriteRenderer?.data is not { } sprite) return;
        spriteRenderer.fill = SpriteFill.Tiled;
        spriteRenderer.size = amountTiles * new Vector2(sprite.width, sprite.height) / PixelGrid.PixelsPerUnit;
        if (Object.GetBelow<SpriteMask>() is not { } mask) return;
        mask.Object.localScale = amountTiles;
        mask.Object.localPosition = Vector2.Zero;
        mask.sprite = spriteRenderer.sprite;
    }

    protected override void Created() => UpdateTiles();
}
