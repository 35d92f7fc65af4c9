/// <summary>Makes the record of a new story.</summary>
public static class StoryBuilder
{
    public static StoryData GetNewStory(HeroProgress heroProgress) => new() { heroType = heroProgress.hero, caseData = CaseBuilder.GetNewCase(heroProgress) };
}

/// <summary>Lays out the chapters of a new story from the zones in use.</summary>
public static class CaseBuilder
{
    public static Case GetNewCase(HeroProgress hero) => new(GetZonesList(hero));

    public static ZonesList GetZonesList(HeroProgress hero) =>
        new(ZonesManager.GetPrologZone(hero.hero)?.name ?? "", ZonesManager.database?.amountZonesInMission ?? 0, hero.firstChapterZone);
}
