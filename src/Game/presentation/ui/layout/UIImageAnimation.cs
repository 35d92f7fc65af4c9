/// <summary>Shows pictures in turn on the image of its own object, in real time.</summary>
public sealed class UIImageAnimation : Component
{
    public required string[] sprites;

    /// <summary>Seconds for each picture.</summary>
    public float timeDelay;
    public bool isRandomStartIndex, isCallFinishAnimation;

    private Image image = null!;
    private int currentSprite;
    private float lastTime;

    /// <summary>Raised on each return to the first picture, when <see cref="isCallFinishAnimation"/> is set.</summary>
    public event Action? OnFinishAnimation;

    protected override void Started()
    {
        image = Get<Image>()!;
        currentSprite = isRandomStartIndex ? RandomHelper.Index(sprites.Length) : 0;
        lastTime = Clock.frameNow;
        image.sprite = sprites[currentSprite];
    }

    protected override void Frame()
    {
        if (Clock.frameNow < lastTime + timeDelay) return;
        lastTime = Clock.frameNow;
        currentSprite = (currentSprite + 1) % sprites.Length;
        if (currentSprite == 0 && isCallFinishAnimation) OnFinishAnimation?.Invoke();
        image.sprite = sprites[currentSprite];
    }
}
