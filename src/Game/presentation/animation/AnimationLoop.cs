/// <summary>Shows sprites in a loop, advancing at most one step per frame.</summary>
public sealed class AnimationLoop : Component
{
    [SpriteName] public string[] sprites = [];

    /// <summary>Seconds for each picture.</summary>
    public float timeDelay;
    public bool isRandomStartIndex, isCallFinishAnimation;

    /// <summary>Raised each time the loop returns to its first sprite, if <see cref="isCallFinishAnimation"/> is set.</summary>
    public event Action? OnFinishAnimation;

    private SpriteView? view;
    private int currentSprite;
    private float lastTime;

    protected override void Started()
    {
        view = Get<SpriteView>();
        currentSprite = isRandomStartIndex ? GameRandom.common.Int(0, sprites.Length) : 0;
        lastTime = Clock.now;
        Show();
    }

    protected override void LateFrame()
    {
        if (sprites.Length == 0 || Clock.now < lastTime + timeDelay) return;
        lastTime = Clock.now;
        if (++currentSprite == sprites.Length)
        {
            currentSprite = 0;
            if (isCallFinishAnimation) OnFinishAnimation?.Invoke();
        }
        Show();
    }

    private void Show()
    {
        if (view != null && currentSprite < sprites.Length) view.sprite = sprites[currentSprite];
    }
}
