/// <summary>A developer's ways with the save files.</summary>
public static class SaveCommands
{
    /// <summary>The profile in memory stays, and its next write makes the files again.</summary>
    public static void DeleteAllSaveFile()
    {
        DeleteFile(FileSaveSystem.USER_SETTING_FILE_NAME);
        DeleteFile(FileSaveSystem.USER_PROGRESS_FILE_NAME);
        DeleteFile(FileSaveSystem.USER_STORY_FILE_NAME);
    }

    public static void DeleteFile(string fileName)
    {
        var path = FileSaveSystem.PathOf(fileName);
        if (Storage.Exists(path)) File.Delete(Path.Combine(Storage.Folder, path));
    }
}
