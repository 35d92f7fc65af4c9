/// <summary>Shows pictures one after the other, round and round. At most one step a frame.</summary>
public sealed class AnimationLoop : Component
{
    [SpriteName] public string[] sprites = [];

    /// <summary>Seconds for each picture.</summary>
    public float timeDelay;
    public bool isRandomStartIndex, isCallFinishAnimation;

    /// <summary>Each time the last picture gives way to the first.</summary>
    public event Action? OnFinishAnimation;

    private SpriteView? view;
    private int currentSprite;
    private float lastTime;

    protected override void Started()
    {
        view = Get<SpriteView>();
        currentSprite = isRandomStartIndex ? GameRandom.Common.Int(0, sprites.Length) : 0;
        lastTime = Clock.Now;
        Show();
    }

    protected override void LateFrame()
    {
        if (sprites.Length == 0 || Clock.Now < lastTime + timeDelay) return;
        lastTime = Clock.Now;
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
