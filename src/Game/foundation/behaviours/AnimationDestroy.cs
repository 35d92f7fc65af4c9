/// <summary>The object goes when its clip is over.</summary>
public sealed class AnimationDestroy : ClipListener
{
    public void OnAnimationEnd() => Object.Destroy();

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(OnAnimationEnd)) OnAnimationEnd();
    }
}
