/// <summary>While the hero rolls over a low thing, he is seen above it and throws his shadow on it.</summary>
public sealed class FlipPlayerShadow : Component
{
    private const float Above = .05f;                               // units nearer than the thing
    private const float Reach = .45f;                               // units around his feet in which a thing could hide him
    private static readonly LayerMask low = LayerMask.Of(Layers.LowObject, Layers.Chest);

    public SpriteView shadow = null!;

    /// <summary>The shape of the thing: only there the shadow is seen.</summary>
    public SpriteMask mask = null!;

    private readonly Collider[] found = new Collider[4];

    protected override void Created() => Hide();

    /// <summary>In every frame of a roll.</summary>
    public void Follow(UnitPlayer player)
    {
        if (FindBelow(player.Feet) is not { } thing)
        {
            DisabledShadow(player);
            return;
        }
        var hero = player.mainSprite;
        hero.nearer = MathF.Max(0, hero.Object.position.Y - thing.Object.position.Y + thing.nearer + Above);
        SetRoomItem(thing);
        shadow.Object.position = player.Feet;
        shadow.Join(hero, isBehind: true);
        shadow.enabled = mask.enabled = true;
    }

    public void DisabledShadow(UnitPlayer player)
    {
        player.mainSprite.nearer = 0;
        Hide();
    }

    private void SetRoomItem(SpriteView roomItem)
    {
        mask.sprite = roomItem.sprite;
        mask.Object.position = roomItem.Object.position;
    }

    /// <summary>The nearest low thing: tables in a row have gaps between their grounds.</summary>
    private SpriteView? FindBelow(Vector2 feet) => found.Take(Physics.OverlapCircle(feet, Reach, found, low, triggers: false))
        .Where(ground => ground.Object.Get<RoomItem>() is { isLower: true })
        .MinBy(ground => Vector2.Distance(ground.Object.position, feet))?.Object.GetBelow<SpriteView>();

    private void Hide() => shadow.enabled = mask.enabled = false;
}
