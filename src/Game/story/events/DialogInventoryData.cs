namespace GamePlayEvents;

/// <summary>What the hero must carry, or what it costs him.</summary>
public sealed class DialogInventoryData
{
    public ItemData? item;
    public int count, money;

    /// <summary>Evidence.</summary>
    public int investigate;
}
