namespace Engine;

public enum EventTriggerType { PointerClick, Submit }

/// <summary>Turns the notices of an element that is no button into events.</summary>
public sealed class EventTrigger : Component, IClickNotice, ISubmitNotice
{
    public readonly List<Entry> triggers = [];

    /// <summary>Returns the first entry of this type, or null.</summary>
    public Entry? Find(EventTriggerType type) => triggers.Find(entry => entry.type == type);

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) Raise(EventTriggerType.PointerClick);
    }

    public void OnSubmit() => Raise(EventTriggerType.Submit);

    /// <summary>A disabled control raises nothing.</summary>
    private void Raise(EventTriggerType type)
    {
        if (Get<Selectable>() is { isUsable: false }) return;
        foreach (var entry in triggers)
            if (entry.type == type) entry.callback?.Invoke();
    }

    /// <summary>The listeners of one kind of notice.</summary>
    public sealed class Entry(EventTriggerType type)
    {
        public readonly EventTriggerType type = type;
        public Action? callback;
    }
}
