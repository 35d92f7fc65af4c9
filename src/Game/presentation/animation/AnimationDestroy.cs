/// <summary>Destroys the object when its clip ends.</summary>
public sealed class AnimationDestroy : ClipListener
{
    public void OnAnimationEnd() => Object.Destroy();

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(OnAnimationEnd)) OnAnimationEnd();
    }
}
