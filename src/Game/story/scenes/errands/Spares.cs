/// <summary>Hands out the things that errands ask for, and again when the hero has them no more.</summary>
public static class Spares
{
    private const float CheckPause = 2;                             // seconds

    /// <summary>Runs an event of the scene's folder whenever the item is due, and is neither in the hero's pockets nor on a floor of the zone.</summary>
    /// <param name="at">Where the event drops the spare.</param>
    public static void Spare(this StagedScene scene, string item, string file, SceneObject at, Func<bool> isDue)
    {
        var spare = scene.Runs(file, at);
        scene.Every(CheckPause).OnWait += () =>
        {
            if (isDue() && !IsCarried(item) && !LiesAbout(item)) spare.Run();
        };
    }

    /// <summary>What puts an item into the hero's pocket and runs "Pocketed". If that is full, an event of the scene's folder drops it.</summary>
    /// <param name="at">Away from the giver, who would take the use key from anything on the floor.</param>
    public static Action Hands(this StagedScene scene, string item, string file, SceneObject at)
    {
        var (pocketed, dropped) = (scene.Runs("Pocketed"), scene.Runs(file, at));
        return () => (PlayerManager.instancePlayer!.inventory!.TryAddItem(new(DataBaseManager.GetItem(item)!)) ? pocketed : dropped).Run();
    }

    private static bool IsCarried(string item)
    {
        foreach (var slot in PlayerManager.instancePlayer?.inventory?.allItems ?? [])
            if (slot.item?.data.Id == item) return true;
        return false;
    }

    private static bool LiesAbout(string item)
    {
        foreach (var room in ZoneManager.Instance!.roomCatalog)
            for (int i = 0; i < room.pickableItemsContainer.children.Count; i++)
                if (room.pickableItemsContainer.children[i].Get<IPickup>()?.data?.Id == item) return true;
        return false;
    }
}
