/// <summary>Shows a random one of several sprites, mirrored half of the time, so that rows of a prop don't repeat.</summary>
public sealed class PropRandomSprite : Component
{
    [SpriteName] public string[] sprites = [];

    protected override void Started()
    {
        using var scope = ZoneGeneration.ZoneGenerator.ScopeAt(Object.position);
        var view = Get<SpriteView>()!;
        view.sprite = sprites[RandomHelper.Index(sprites.Length)];
        view.flipX = RandomHelper.Coin();
    }
}
