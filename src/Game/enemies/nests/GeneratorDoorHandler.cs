/// <summary>Reports when the clip of a nest's hatch has opened or shut it.</summary>
public sealed class GeneratorDoorHandler : ClipListener
{
    public event Action doorOpened = delegate { }, doorClosed = delegate { };

    public void OpenedTrigger() => doorOpened();

    public void ClosedTrigger() => doorClosed();

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(OpenedTrigger)) OpenedTrigger();
        if (name == nameof(ClosedTrigger)) ClosedTrigger();
    }
}
