namespace GamePlayEvents;

/// <summary>One thing that a designer can make happen: things, triggers, answers and deaths run it. All who name it share it.</summary>
[Kinds]
public abstract class GamePlayEvent : INamedAsset
{
    private string assetName = "";

    string INamedAsset.name { get => assetName; set => assetName = value; }

    /// <param name="sender">On whose behalf it happens; what happens at a place happens at the sender's.</param>
    public abstract void Run(object? sender);

    public void Run() => Run(null);

    /// <summary>Where it happens.</summary>
    protected static Vector2 PlaceOf(object? sender) => (sender as Component)?.Object.position ?? PlayerManager.instancePlayer?.Center ?? default;

    /// <summary>The sender's own, which may no longer be the current one.</summary>
    protected static Room? RoomOf(object? sender) => Room.Of((sender as Component)?.Object);

    public override string ToString() => assetName;
}
