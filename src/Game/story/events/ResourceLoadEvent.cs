namespace GamePlayEvents;

/// <summary>Runs other events, which are loaded only then, on behalf of its own sender.</summary>
public sealed class ResourceLoadEvent : GamePlayEvent
{
    public sealed class EventResource
    {
        /// <summary>The path of an event; an empty one ends the list.</summary>
        public string patch = "";
    }

    /// <summary>The events to run; missing ones are skipped.</summary>
    public EventResource?[] resources = [];

    public override void Run(object? sender)
    {
        foreach (var resource in resources.OfType<EventResource>().TakeWhile(resource => resource.patch != ""))
            if (Resources.Load<GamePlayEvent>(resource.patch) is { } loaded) loaded.Run(sender);
            else Log.Error($"{this} names no event: {resource.patch}");
    }
}
