/// <summary>The shadow that a rolling hero throws on a low thing under him.</summary>
public sealed class FlipPlayerShadow : Component
{
    /// <summary>The order of <see cref="shadows"/>.</summary>
    public static readonly Direction4[] Directions = [Direction4.Up, Direction4.Down, Direction4.Right, Direction4.Left];

    public required SpriteView[] shadows;
    public required SceneObject shadowAnchor;

    /// <summary>Takes the shape of the thing; the shadow is seen only inside it.</summary>
    public required SpriteMask mask;

    private Vector2 worldMaskPosition;

    protected override void Created() => DisabledShadow();

    public void DisabledShadow()
    {
        foreach (var shadow in shadows) shadow.enabled = false;
        mask.enabled = false;
    }

    public void SetRoomItem(SpriteView roomItem)
    {
        DisabledShadow();
        mask.sprite = roomItem.sprite;
        worldMaskPosition = roomItem.Object.position;
    }

    /// <param name="figure">The shadow is sorted right behind this view.</param>
    public void SetPosition(Vector2 position, View figure, Direction4 direction)
    {
        if (GetShadowOfDirection(direction) is not { } shown) return;
        foreach (var shadow in shadows) shadow.enabled = shadow == shown;
        mask.enabled = true;
        mask.Object.position = worldMaskPosition;
        shadowAnchor.position = position;
        shown.Join(figure, isBehind: true);
    }

    /// <summary>Returns null for None.</summary>
    public SpriteView? GetShadowOfDirection(Direction4 direction) => Array.IndexOf(Directions, direction) is >= 0 and var index ? shadows[index] : null;
}
