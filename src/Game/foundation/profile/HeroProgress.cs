/// <summary>What one hero has achieved over all stories.</summary>
public sealed class HeroProgress
{
    public HeroType hero;
    public bool isUnlock;
    [Established] public bool isPrologComplete;

    /// <summary>Where the hero's next story begins; -1 is the prologue.</summary>
    public int firstChapterZone = ZonesList.Prologue;
    public bool isDeadOfMind;
    public bool isCompleteStoryHardMode;
    public int killingLegenderyBossesAmount;

    /// <summary>Filled when the first result comes.</summary>
    public List<MiniQuestProgressOfLevel>? miniQuestOfLevel;

    public static HeroProgress Of(HeroProperty property) => new() { hero = property.heroType, isUnlock = !property.isLock };

    public bool isComplited75 => miniQuestOfLevel is { Count: > 0 } levels && levels.TrueForAll(l => l.is75Complete);

    public bool isComplited100 => miniQuestOfLevel is { Count: > 0 } levels && levels.TrueForAll(l => l.is100Complete);

    /// <summary>Records a quest result; a quest that was completed once stays completed.</summary>
    public void SaveMiniQuestData(string nameLevel, bool is75Complete, bool is100Complete)
    {
        if (miniQuestOfLevel is not { Count: > 0 }) RegenerationMiniQuestOfLevelData();
        if (miniQuestOfLevel!.Find(l => l.nameLevel == nameLevel) is not { } level)
        {
            Log.Warning("Not Find Level " + nameLevel);
            return;
        }
        level.is75Complete |= is75Complete;
        level.is100Complete |= is100Complete;
    }

    public void RegenerationMiniQuestOfLevelData() =>
        miniQuestOfLevel = [.. ZonesManager.GetBaseZonesOfHero(hero).Select(name => new MiniQuestProgressOfLevel { nameLevel = name })];
}

/// <summary>Records which of a zone's quests were ever completed.</summary>
public sealed class MiniQuestProgressOfLevel
{
    public string nameLevel = "";
    public bool is75Complete, is100Complete;
}

/// <summary>Curses, blessings and traumas that follow the hero into the next zone.</summary>
public sealed class PlayerGlobalState
{
    public List<GlobalEffectsContainer> currentGlobalEffects = [];
}
