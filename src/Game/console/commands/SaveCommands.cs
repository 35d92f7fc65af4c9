namespace Console;

/// <summary>The command that deletes the save files.</summary>
public sealed class SaveCommands : CommandSet
{
    /// <summary>The profile in memory stays, and its next write makes the files again.</summary>
    public static void DeleteAllSaveFile()
    {
        DeleteFile(FileSaveSystem.USER_SETTING_FILE_NAME);
        DeleteFile(FileSaveSystem.USER_PROGRESS_FILE_NAME);
        DeleteFile(FileSaveSystem.USER_STORY_FILE_NAME);
    }

    public static void DeleteFile(string fileName) => Storage.Delete(FileSaveSystem.PathOf(fileName));

    protected override void Register() => Talvex.AddCommand("save_clear", "Delete all save", ReloadGame);

    private static string ReloadGame(string param)
    {
        DeleteAllSaveFile();
        return "Clear all save successful";
    }
}
