using GameAchievements;
using Localization;
using StorePlatfroms;
using ZoneGeneration;

namespace GamePlayEvents;

/// <summary>Makes a checkpoint.</summary>
public sealed class SaveZoneProgressEvent : GamePlayEvent
{
    public override void Run(object? sender) => GamePlayStateManager.Inst?.SaveCurrentZoneProgress();
}

/// <summary>Writes a flag of the run.</summary>
public sealed class ChangeGameplayAchievementEvent : GamePlayEvent
{
    public required GameAchievementsItem achivement;

    public override void Run(object? sender) => GameAchievemntsController.data.SetStringValue(achivement.Key, achivement.Value);
}

/// <summary>Rooms that are entered from now on draw their foes from another list.</summary>
public sealed class ChangeEnemiesEvent : GamePlayEvent
{
    public required ZoneMonstersList enemies;

    /// <summary>Shown above the hero in place of using it up for nothing.</summary>
    public required LocalText uselessTextID;

    /// <summary>The list is in force already, or nobody is left to be drawn from it.</summary>
    public bool isUseless => ZoneGenerator.Instance?.possibleEnemies?.name == enemies.name
        || ZoneManager.Instance?.roomCatalog.Exists(room => room.awaitsZoneEnemies) != true;

    public override void Run(object? sender) => ZoneGenerator.Instance?.possibleEnemies = enemies;
}

/// <summary>Tells the store that the current story is finished.</summary>
public sealed class StoryComplete : GamePlayEvent
{
    public override void Run(object? sender)
    {
        if (StoryController.currentStory is not { } story || PlayerManager.instancePlayer is not { } player) return;
        StorePlatformManager.achievementResolver?.StoryComplete(story.gameDifficultyType, player.heroType);
        Game.SaveGlobalHeroProgress();                              // he may quit at the Station, which saves nothing
    }
}
