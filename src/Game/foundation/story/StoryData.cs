public enum GameDifficultyType { Easy = 0, Normal = 1, Hard = 2 }

/// <summary>One playthrough: a hero, a difficulty, what is carried, and how far the chapters have come.</summary>
public sealed class StoryData
{
    public HeroType heroType;
    public HeroData heroData = new();
    public InventoryData inventory = new();

    /// <summary>What was carried when the hub was last left; a death gives it back.</summary>
    public InventoryData? inventorySaveRoom;
    public Case caseData = new();
    public GameDifficultyType gameDifficultyType;
    public AchivementStoryData achivementData = new();
}

/// <summary>What a story must be free of at its end for two of the achievements.</summary>
public sealed class AchivementStoryData
{
    /// <summary>A god has cursed the hero.</summary>
    public bool isGetCurse;

    /// <summary>A shop was opened.</summary>
    public bool isUseStore;
}

/// <summary>The chapters of a story and the zone in progress.</summary>
public sealed class Case
{
    public ZonesList zoneList = new();

    /// <summary>None between zones; after a load, one without a name.</summary>
    public ZoneSaveData? zoneSaveData;

    public Case() { }

    public Case(ZonesList zoneList) => this.zoneList = zoneList;
}
