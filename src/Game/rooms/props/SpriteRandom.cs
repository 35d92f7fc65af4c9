/// <summary>Shows any one of several sprites. Unlike <see cref="PropRandomSprite"/> it never mirrors, so light and lettering stay right.</summary>
public sealed class SpriteRandom : Component
{
    [SpriteName] public string[] sprites = [];

    protected override void Started()
    {
        using var scope = ZoneGeneration.ZoneGenerator.ScopeAt(Object.position);
        Get<SpriteView>()!.sprite = sprites[RandomHelper.Index(sprites.Length)];
    }
}
