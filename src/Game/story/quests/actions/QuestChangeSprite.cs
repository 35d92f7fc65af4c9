/// <summary>Shows one of several pictures.</summary>
public sealed class QuestChangeSprite : Component
{
    /// <summary>Null for the picture of its own object.</summary>
    public SpriteView? spriteRenderer;
    [SpriteName] public string[] sprites = [];

    public void ChangeSprite(int indexSprite)
    {
        if (indexSprite < sprites.Length) (spriteRenderer ?? Get<SpriteView>())?.sprite = sprites[indexSprite];
    }
}
