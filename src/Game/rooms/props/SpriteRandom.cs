/// <summary>Shows any one of several sprites. Unlike <see cref="PropRandomSprite"/> it never mirrors, so light and lettering stay right.</summary>
public sealed class SpriteRandom : Component
{
    [SpriteName] public string[] sprites = [];

    protected override void Started() => Get<SpriteView>()!.sprite = sprites[RandomHelper.Index(sprites.Length)];
}
