using GameAchievements;

/// <summary>
/// The flags of the run. They reach the profile only at checkpoints and when a zone is finished: what was gained before a death in between is lost.
/// </summary>
public static class GameAchievemntsController
{
    private static GameAchievementsData? current;

    public static GameAchievementsData data => current ??= new();

    public static void LoadData() => current = UserProfileController.profile?.globalHeroProgress.gameAchievements?.Clone() ?? new();

    /// <summary>Copies the flags into the profile without writing it to disk.</summary>
    public static void SaveData()
    {
        if (UserProfileController.profile is { } profile) profile.globalHeroProgress.gameAchievements = data.Clone();
    }

    [Reset]
    private static void Reset() => current = null;
}
