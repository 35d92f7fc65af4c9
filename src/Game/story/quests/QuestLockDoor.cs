/// <summary>Keeps the doors of its room shut while it is locked.</summary>
public sealed class QuestLockDoor : Component, IBlockerDoor
{
    public bool isLock;

    public bool isBlocked => isLock;

    public void Lock() => Set(true);

    public void Unlock() => Set(false);

    /// <summary>While a zone is restored no room is current; each checks itself when it is entered.</summary>
    private void Set(bool isLocked)
    {
        isLock = isLocked;
        ZoneManager.Instance?.actualRoom?.CheckComplete();
    }
}
