public enum GameState { FirstStart = 0, FirstStartSkipIntro = 1, Play = 2 }

public static partial class Game
{
    /// <summary>Decides the first screen of the main menu, which alone changes it.</summary>
    public static GameState state = GameState.FirstStart;

    public static bool isNeedInitializeGame => state < GameState.Play;

    public static void Exit() => App.Quit();

    /// <summary>Writes the whole profile. Returns false when that failed; the error window is then shown.</summary>
    public static bool SaveGame() => SaveSystem.SaveAllProfile(UserProfileController.profile);

    /// <summary>Writes only what outlives a story.</summary>
    public static bool SaveGlobalHeroProgress() => SaveSystem.SaveGlobalHeroProgress(UserProfileController.profile);

    [Reset]
    private static void ResetState() => state = GameState.FirstStart;
}
