/*
 * Lets a tester push the story forward: complete the zone, the mission or the prologue, read and
 * write the gameplay flags, unlock zones and save. Commands that need a running game go through
 * InGameplay, which looks up the state manager, passes it to the action and answers with an empty
 * text. UnlockAllZone is public because the touch shortcuts use it too.
 */
namespace Console;

/// <summary>Commands for the story: leaving the zone, the flags, unlocking chapters and saving.</summary>
public sealed class MissionCommands : CommandSet
{
    private const string PrologueZone = "Mansion_Detective_prolog";

    /// <summary>The story's record of its zone after the last save by command, for a look in the debugger.</summary>
    [Established] public ZoneSaveData? zoneSaveData;

    /// <summary>The flags reach the disk with the next save.</summary>
    public static void UnlockAllZone()
    {
        // Each database's prologue is put in front of its zones, so it is unlocked with them.
        // Without a database manager the loop has nothing to do.
        foreach (var entry in ZonesManager.databaseManager?.zones ?? [])
            foreach (var zone in entry.database.zonesResources.Prepend(entry.database.prologResources)) ZonesDatabase.UnlockZone(zone);
    }

    protected override void Register()
    {
        Talvex.AddCommand("zone_completed", "Zone completed ", ZoneCompleted);
        Talvex.AddCommand("mission_completed", "Mission completed ", MissionComplited);
        Talvex.AddCommand("prolog_completed", "Prolog completed ", PrologCompleted);
        Talvex.AddCommand("gachivement_set", "Set data to gameplay achivement", SetGameplayAchivement);
        Talvex.AddCommand("gachivement_get", "Get data to gameplay achivement", GetGameplayAchivement);
        Talvex.AddCommand("unlock_all_zone", "Unlock all zone", UnlockAllZone);
        Talvex.AddCommand("save_zone_progress", "Save current zone progress", SaveProgressZone);
    }

    /// <summary>
    /// The empty answer means only that the action was called: an action may return early or leave
    /// its work for later.
    /// </summary>
    private static string InGameplay(Action<GamePlayStateManager> act)
    {
        if (GamePlayStateManager.Inst is not { exists: true } state) return OnlyInGameplay;
        act(state);
        return "";
    }

    private static string ZoneCompleted(string param) => InGameplay(static state => state.ZoneCompleted(NextZoneType.Save));

    private static string MissionComplited(string param) => InGameplay(static state =>
    {
        // While the zone is being left already, the story must not advance a second time.
        // Otherwise the loop raises the progress chapter by chapter until the list reports itself
        // completed; it relies on IncreaseProgress getting there.
        if (state.isLeaving) return;
        while (StoryController.currentStory?.caseData.zoneList is { isCompleted: false } chapters) chapters.IncreaseProgress();
        // Comes after the loop, so the zone is left with the story's chapters already completed.
        state.ZoneCompleted(NextZoneType.Random);
    });

    /// <summary>
    /// The answer returns at once; the zone is completed only when the screen has gone black, with
    /// the state manager found at the time of the command.
    /// </summary>
    private static string PrologCompleted(string param) =>
        InGameplay(static state => UIFade.AfterBlack(() => state.ZoneCompleted(NextZoneType.Concrete, PrologueZone)));

    private static string SetGameplayAchivement(string param)
    {
        // Needs exactly one comma: "key,1" stores "1" under "key", while "key" and "key,1,2" both
        // fail. Spaces are kept.
        if (param.Split(',') is not [var key, var value]) return Failed;
        GameAchievemntsController.data.SetStringValue(key, value);
        return Successful;
    }

    /// <summary>
    /// Escaped, so that markup characters in a stored value are shown as text.
    /// </summary>
    private static string GetGameplayAchivement(string param) => "result :" + RichText.Escape(GameAchievemntsController.data.GetStringValue(param));

    private static string UnlockAllZone(string param)
    {
        UnlockAllZone();
        return "UnlockSuccsessful";
    }

    /// <summary>
    /// Not static, because it keeps the record in a field. Commands are registered once by the
    /// first component of the set, so the record lands in that component even after a later scene
    /// has made another.
    /// </summary>
    private string SaveProgressZone(string param) => InGameplay(state =>
    {
        state.SaveCurrentZoneProgress();
        if (StoryController.currentStory is { } story) zoneSaveData = story.caseData.zoneSaveData;
    });
}
