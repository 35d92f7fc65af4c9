/// <summary>A usable thing that lies on the floor to be taken.</summary>
public interface IPickup : IInteractiveItem
{
    /// <summary>None for money and evidence, which come before all things.</summary>
    ItemData? data { get; }
}
