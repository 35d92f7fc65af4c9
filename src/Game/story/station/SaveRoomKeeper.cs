using System.Collections;

/// <summary>
/// What is done in the Station stays done, however the game is closed: each change of what the hero carries is saved one frame later.
/// The arrival is saved too, and with it the seed from which the sellers draw their goods.
/// </summary>
public sealed class SaveRoomKeeper : StationPart
{
    private Routine? saving;

    public override void StartEnterHeroInRoom()
    {
        var carried = PlayerManager.instancePlayer!.inventory!;
        carried.OnNewItemAdd += (_, _) => Keep();
        carried.OnStackableChange += _ => Keep();
        carried.OnItemRemove += _ => Keep();
        carried.OnChangeMoney += _ => Keep();
        carried.OnChangeInvestigate += _ => Keep();
        Keep();
    }

    /// <summary>All changes of a frame share one write.</summary>
    public void Keep()
    {
        if (StoryController.currentStory != null && saving is null or { isDone: true }) saving = StartRoutine(Save());
    }

    private static IEnumerator Save()
    {
        do yield return null;                                       // what was used acts in the next frame, and an ankh when the hero is back
        while (PlayerManager.instancePlayer is { isDead: true });
        GamePlayStateManager.Inst?.SaveCurrentZoneProgress();
    }
}
