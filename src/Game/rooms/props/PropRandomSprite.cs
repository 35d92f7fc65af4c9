/// <summary>Shows any of several pictures, half of the time mirrored, so that rows of a thing don't repeat.</summary>
public sealed class PropRandomSprite : Component
{
    [SpriteName] public string[] sprites = [];

    protected override void Started()
    {
        var view = Get<SpriteView>()!;
        view.sprite = sprites[RandomHelper.Index(sprites.Length)];
        view.flipX = RandomHelper.Coin();
    }
}
