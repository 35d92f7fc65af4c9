using GamePlayEvents;

/// <summary>A storage in a zone that can be used once. Checkpoints remember that it was.</summary>
public sealed class DisposableStorage : Component, IMapMarked
{
    // set by the template
    public Animator? anim;
    public UseRoomObjectEventTrigger? trigger;

    /// <summary>It has been used.</summary>
    public bool isActivate;

    public MiniMap.MapObjType mapMarker => isActivate ? MiniMap.MapObjType.None : MiniMap.MapObjType.Checkpoint;

    /// <summary>The first use: closing the storage window makes a checkpoint.</summary>
    public void SaveZoneProgress()
    {
        if (isActivate) return;
        isActivate = true;
        SaveStorageHelper.SaveOnClose(state => state.SaveCurrentZoneProgress());
        MiniMap.Instance?.RemoveObject(Object);
        CheckHide();
    }

    /// <summary>A used one shows it and is no longer offered.</summary>
    public void CheckHide()
    {
        if (!isActivate) return;
        anim?.enabled = true;
        trigger?.isUsed = true;
    }

    protected override void Started() => CheckHide();
}
