using GameAchievements;

/// <summary>Writes a flag of the run.</summary>
[Established]
public sealed class QuestSetGameplayAchivement : Component
{
    public GameAchievementsItem achivement = new();

    public void OnSet() => GameAchievemntsController.data.SetStringValue(achivement.Key, achivement.Value);
}
