using Localization;

/// <summary>The saved story in one line: hero, difficulty, chapter and zone.</summary>
internal static class StorySummary
{
    /// <summary>Makes the zones of the story's hero the current ones.</summary>
    public static string Of(StoryData story)
    {
        var chapters = story.caseData.zoneList;
        ZonesManager.InitZoneDatabase(story.heroType);
        return LocalizationManager.Format(
            LocalizationInterface.continueDetailsInfo,
            LocalizationManager.GetText(LocalizationInterface.GetDifficultyType(story.gameDifficultyType)),
            LocalizationManager.GetText(HeroPropertyManager.GetCurrenStorytHero()?.fullName ?? 0),
            chapters.currentChapter < 0 ? LocalizationManager.GetText(LocalizationInterface.prolog) : $"{chapters.currentChapter + 1}",
            LocalizationManager.GetText(ZonesManager.GetZoneOfName(chapters.cacheCurrentZone)?.idLocName ?? 0));
    }
}
