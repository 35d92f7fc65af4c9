/// <summary>A usable thing that lies on the floor to be taken.</summary>
public interface IPickup : IInteractiveItem
{
    /// <summary>Null for money and evidence, which are picked up before any item.</summary>
    ItemData? data { get; }
}
