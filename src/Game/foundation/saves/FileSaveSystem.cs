/// <summary>Keeps each text in a file of the user's folder.</summary>
public abstract class FileSaveSystem : ISaveSystem
{
    public const string PATH_SAVE_FOLDER = "/Save";
    public const string USER_SETTING_FILE_NAME = "UserSetting.conf", USER_PROGRESS_FILE_NAME = "UserProgress.qvr", USER_STORY_FILE_NAME = "UserStory.qvr";

    /// <summary>Files that could be neither understood nor copied yet: nothing may replace them.</summary>
    private readonly HashSet<string> endangered = [];

    protected FileSaveSystem() => Storage.Recover();

    public string GetUserSettingTextData() => GetDataOfFile(USER_SETTING_FILE_NAME);
    public string GetUserProgressTextData() => GetDataOfFile(USER_PROGRESS_FILE_NAME);
    public string GetUserStoryTextData() => GetDataOfFile(USER_STORY_FILE_NAME);
    public bool SaveUserSettingTextData(string data) => SaveDataToFile(USER_SETTING_FILE_NAME, data);
    public bool SaveUserProgressTextData(string data) => SaveDataToFile(USER_PROGRESS_FILE_NAME, data);
    public bool SaveUserStoryTextData(string data) => SaveDataToFile(USER_STORY_FILE_NAME, data);

    public void KeepBroken(string fileName)
    {
        if (!Storage.SetAside(PathOf(fileName))) endangered.Add(fileName);
    }

    /// <summary>Below the user's folder.</summary>
    internal static string PathOf(string fileName) => $"{PATH_SAVE_FOLDER}/{fileName}".TrimStart('/');

    /// <summary>A missing file is made, empty, and its folder with it. False when that fails.</summary>
    private static bool CheckAndCreateFile(string path) => Storage.Exists(path) || Storage.Write(path, "");

    private string GetDataOfFile(string fileName)
    {
        var path = PathOf(fileName);
        if (!CheckAndCreateFile(path)) return "";
        if (Storage.Read(path) is { } text) return text;
        KeepBroken(fileName);
        return "";
    }

    private bool SaveDataToFile(string fileName, string data)
    {
        if (endangered.Contains(fileName) && !Storage.SetAside(PathOf(fileName))) return false;
        endangered.Remove(fileName);
        return Storage.Write(PathOf(fileName), data);
    }
}

/// <summary>Saves on phones and tablets.</summary>
public sealed class AndroidFileSaveSystem : FileSaveSystem;

/// <summary>Saves on desktops.</summary>
public sealed class WinFileSaveSystem : FileSaveSystem;
