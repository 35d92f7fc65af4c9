/// <summary>Something in a room that keeps its doors shut. The room asks all that are active.</summary>
public interface IBlockerDoor
{
    bool isBlocked { get; }
}
