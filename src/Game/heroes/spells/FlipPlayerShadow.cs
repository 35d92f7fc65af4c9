/// <summary>While the hero rolls over a low thing, he is seen above it and throws his shadow on it.</summary>
public sealed class FlipPlayerShadow : Component
{
    private const float Above = .05f;                               // units nearer than the thing
    private static readonly LayerMask low = LayerMask.Of("LowObject");

    public SpriteView shadow = null!;

    /// <summary>The shape of the thing: only there the shadow is seen.</summary>
    public SpriteMask mask = null!;

    private readonly Collider[] found = new Collider[1];

    protected override void Created() => Hide();

    /// <summary>In every frame of a roll.</summary>
    public void Follow(UnitPlayer player)
    {
        if (Physics.OverlapPoint(player.Feet, found, low, triggers: false) == 0 || found[0].Object.Get<RoomItem>() is not { isLower: true } ||
            found[0].Object.GetBelow<SpriteView>() is not { } thing)
        {
            DisabledShadow(player);
            return;
        }
        var hero = player.mainSprite;
        hero.nearer = MathF.Max(0, hero.Object.position.Y - thing.Object.position.Y + thing.nearer + Above);
        (mask.sprite, mask.Object.position, shadow.Object.position) = (thing.sprite, thing.Object.position, player.Feet);
        shadow.Join(hero, isBehind: true);
        shadow.enabled = mask.enabled = true;
    }

    public void DisabledShadow(UnitPlayer player)
    {
        player.mainSprite.nearer = 0;
        Hide();
    }

    private void Hide() => shadow.enabled = mask.enabled = false;
}
