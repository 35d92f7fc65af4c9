/// <summary>Waits for the events of the clips that its own object plays.</summary>
public abstract class ClipListener : Component
{
    protected Animator anim { get; private set; } = null!;

    protected abstract void OnClipEvent(string name);

    protected override void Created()
    {
        anim = Get<Animator>()!;
        anim.Raised += OnClipEvent;
    }
}
