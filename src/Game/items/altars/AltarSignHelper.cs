/// <summary>Tells its altar that the sign above it is complete.</summary>
public sealed class AltarSignHelper : ClipListener
{
    public Action SignCallback = delegate { };

    public void AnimationEnd() => SignCallback();

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(AnimationEnd)) AnimationEnd();
    }
}
