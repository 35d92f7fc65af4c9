using System.Text;
using Localization;

/// <summary>Finds the newest saved game in the cloud and reads it. Nothing is ever written there.</summary>
public static class CloudSaveManager
{
    public const string gameName = "QVR_GAME_2";

    private static List<SavedGame> gameSaves = [];
    private static Action<SaveFileMeta, GlobalPlayerProgress, StoryData>? succsefulLoadcallback;

    /// <summary>The cloud service that is queried.</summary>
    public static ISavedGames service = new NoSavedGames();

    public static bool isHaveSave { get; private set; }

    public static SavedGame? actualSaveGame { get; private set; }

    public static void Init() { }

    [Established] public static void SaveGame() { }

    public static void FetchSaveFata() => service.Fetch(
        games =>
        {
            Log.Info("Loaded " + games.Count + " saved games");
            foreach (var game in games)
            {
                Log.Info(game.Name);
                Log.Info(game.DeviceName);
                Log.Info(game.ModificationDate.ToString());
            }
            InitCallback(games);
        },
        fault => Log.Info("Fetching saved games is failed! With: " + fault.Code + " and description: " + fault.Description));

    /// <summary>Loads the chosen saved game; if none is chosen, the callback is never called.</summary>
    public static void TryLoadSave(Action<SaveFileMeta, GlobalPlayerProgress, StoryData> callback)
    {
        if (actualSaveGame is not { } game) return;
        succsefulLoadcallback = callback;
        service.Load(game, LoadCallback,
            fault => Log.Info("Loading game data is failed! Error with code: " + fault.Code + " and description: " + fault.Description));
    }

    /// <summary>Replaces the player's progress and story without a further question, and loads the menu anew.</summary>
    public static void TakeOver(GlobalPlayerProgress? progress, StoryData? story)
    {
        if (UserProfileController.profile is not { } profile || progress == null) return;
        profile.globalHeroProgress = progress;
        profile.story = story;
        Game.SaveGame();
        SceneLoader.LoadMainMenu();
    }

    private static void InitCallback(IReadOnlyList<SavedGame> games)
    {
        foreach (var game in games) Log.Info(game.Name + "  " + game.ModificationDate);
        gameSaves = [.. games.Where(game => game.Name == gameName)];
        if (gameSaves.Count == 0) return;
        isHaveSave = true;
        actualSaveGame = gameSaves.MaxBy(game => game.ModificationDate);
    }

    private static void LoadCallback(byte[] data)
    {
        Log.Info("Loading game data is succeeded! byte array length " + data.Length);
        if (gameSaves.Count > 1)
        {
            service.Resolve(gameName, data,
                isDone => Log.Info(isDone ? "Resolve Conflicted Saved Games is succeeded!" : "Resolve Conflicted Saved Games is failed!"));
            return;
        }
        var read = SaveJson.Read<CloudSaveData>(Encoding.UTF8.GetString(data), out var faults);
        if (read is not { globalProgress: { } progress, story: { } story })
        {
            Log.Error(read == null && faults.Count > 0 ? "Errror : " + faults[^1] : "Parse Cloud save data feiled");
            return;
        }
        SaveCheck.Mend(progress);
        SaveCheck.Mend(story);
        Log.Info("Parse cloud save data successful ");
        succsefulLoadcallback?.Invoke(new(actualSaveGame!.ModificationDate, actualSaveGame.DeviceName), progress, story);
    }

    [Reset]
    private static void Reset()
    {
        gameSaves = [];
        succsefulLoadcallback = null;
        service = new NoSavedGames();
        isHaveSave = false;
        actualSaveGame = null;
    }

    /// <summary>What a saved game holds.</summary>
    public sealed class CloudSaveData
    {
        public GlobalPlayerProgress? globalProgress;
        public StoryData? story;
    }

    /// <summary>What the player is told about a saved game.</summary>
    public sealed record SaveFileMeta(DateTime date, string deviceName)
    {
        /// <summary>A text, the device and the date, each in a line. The date begins with the year, so that no country reads another day.</summary>
        public string Describe(int textId) =>
            $"{LocalizationManager.GetText(textId)}\n{RichText.Escape(deviceName)}\n{date:yyyy-MM-dd HH:mm}";
    }
}
