/// <summary>Where an exit leads.</summary>
public enum NextZoneType
{
    /// <summary>To the hub.</summary>
    Save = 0,

    /// <summary>To the next chapter.</summary>
    Random = 1,

    /// <summary>To a zone that the exit names.</summary>
    Concrete = 2,
}

/// <summary>How far a story has come through its chapters, and which zone is next.</summary>
public sealed class ZonesList
{
    public const int Prologue = -1;

    public int currentChapter;
    public int chaptersAmount;
    public string prologZone = "";
    public string cacheCurrentZone = "";

    /// <summary>The hero is at the hub.</summary>
    public bool isSaveZone;

    /// <summary>The hero's global effects, which are carried from zone to zone.</summary>
    public PlayerGlobalState globalState = new();

    /// <summary>The chapter that a death leads back to.</summary>
    public int lastChapterSaveZone;

    /// <summary>The current zone was reached through an exit that names it.</summary>
    public bool isConrete;

    public ZonesList() { }

    public ZonesList(string prologZone, int chaptersAmount, int firstChapterZone)
    {
        currentChapter = firstChapterZone;
        this.chaptersAmount = chaptersAmount;
        this.prologZone = prologZone;
        lastChapterSaveZone = firstChapterZone - 1;
        cacheCurrentZone = prologZone;
        if (firstChapterZone == Prologue) return;
        currentChapter = firstChapterZone - 1;
        RandomCurrentZone();
        isSaveZone = true;
    }

    public ZoneConfigResources? currentZone => isSaveZone ? ZonesManager.getSaveZone : ZonesManager.GetZoneOfName(cacheCurrentZone);

    /// <summary>False between the prologue and the first chapter, at the hub and beyond an arch, where no chapter has begun either.</summary>
    public bool isInPrologue => currentChapter == Prologue && !isSaveZone && cacheCurrentZone == prologZone;

    public bool isCompleted => currentChapter >= chaptersAmount;

    /// <summary>Only the end of the story is still to come.</summary>
    public bool isPreCompleted => currentChapter + 2 >= chaptersAmount;

    /// <summary>The zone of the current chapter; the hub when it has none.</summary>
    public void RandomCurrentZone()
    {
        if (!isCompleted && ZonesManager.GetZoneOfChapter(currentChapter) is { } zone) cacheCurrentZone = zone.name;
        else isSaveZone = true;
    }

    public void IncreaseProgress() => currentChapter++;

    public void ResetProgressToLastSaveZone()
    {
        isSaveZone = true;
        currentChapter = lastChapterSaveZone;
    }

    /// <summary>Straight into a chapter; a death there leads to the hub before it.</summary>
    public void GoToChapter(int chapter)
    {
        currentChapter = chapter;
        lastChapterSaveZone = chapter - 1;
        isSaveZone = false;
        if (chapter == Prologue) cacheCurrentZone = prologZone;
        else RandomCurrentZone();
    }

    /// <summary>Moves on when a zone is left.</summary>
    public void HandleNextZone(NextZoneType nextZone, string concreteZoneName)
    {
        switch (nextZone)
        {
            case NextZoneType.Concrete:
                PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
                lastChapterSaveZone = currentChapter;
                if (isInPrologue) currentChapter = 0;
                else isConrete = true;
                isSaveZone = false;
                cacheCurrentZone = concreteZoneName;
                break;
            case NextZoneType.Random:
                isSaveZone = false;
                PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
                lastChapterSaveZone = currentChapter++;
                RandomCurrentZone();
                isConrete = false;
                break;
            case NextZoneType.Save:
                if (currentChapter + 1 >= chaptersAmount) currentChapter++;
                isSaveZone = true;
                break;
        }
        CheckUnlockProlog();
        if (GetNextBaseCommonZoneName() is { } next && ZonesDatabase.IsLockZone(next)) ZonesDatabase.UnlockZone(next);
    }

    public void CheckUnlockProlog()
    {
        if (ZonesManager.database?.prologResources is { } prologue && ZonesDatabase.IsLockZone(prologue)) ZonesDatabase.UnlockZone(prologue);
    }

    /// <summary>The chapter zone that the player meets next.</summary>
    public ZoneConfigResources? GetNextBaseCommonZoneName()
    {
        if ((isSaveZone || isConrete) && currentChapter + 2 < chaptersAmount) return ZonesManager.GetZoneOfChapter(currentChapter + 1);
        if (isSaveZone || isConrete) return null;
        return currentChapter < chaptersAmount ? ZonesManager.GetZoneOfChapter(currentChapter) : null;
    }
}
