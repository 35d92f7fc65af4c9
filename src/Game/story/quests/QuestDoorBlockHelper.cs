/// <summary>Keeps its room from counting as cleared, for example between two waves.</summary>
public sealed class QuestDoorBlockHelper : Component, IBlockerDoor
{
    public bool isBlockedDoor;

    public bool isBlocked => isBlockedDoor;

    public void SetActiveBlockDoor(bool isBlock)
    {
        isBlockedDoor = isBlock;
        ZoneManager.Instance?.actualRoom?.CheckComplete();
    }
}
