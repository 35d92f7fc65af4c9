namespace GamePlayEvents;

/// <summary>An action that items, triggers, answers and deaths can run. All who name an event share one instance.</summary>
[Kinds]
public abstract class GamePlayEvent : INamedAsset
{
    private string assetName = "";

    string INamedAsset.name { get => assetName; set => assetName = value; }

    /// <param name="sender">The object that runs the event; events with a position use the sender's.</param>
    public abstract void Run(object? sender);

    public void Run() => Run(null);

    /// <summary>Returns the position at which the event happens.</summary>
    protected static Vector2 PlaceOf(object? sender) => (sender as Component)?.Object.position ?? PlayerManager.instancePlayer?.Center ?? default;

    /// <summary>Returns the sender's room, which may no longer be the current one.</summary>
    protected static Room? RoomOf(object? sender) => Room.Of((sender as Component)?.Object);

    public override string ToString() => assetName;
}
