/// <summary>
/// Stands between the game and its files, and keeps a journal beside them of what a kill may leave: the last save that was written,
/// and while another is being written, that one as well.
/// </summary>
internal sealed class SaveWitness : ISaveSystem
{
    private const string Written = "written ", Begun = "begun ";

    private readonly ISaveSystem files;
    private readonly string[] texts;
    private bool isWriting;
    private int frameOfSave;

    public SaveWitness()
    {
        GameInitializer.InitGame();
        files = SaveSystem.saveSystem;
        texts = TextsOf(files);
        File.WriteAllLines(Journal, [Written + Digest(texts)]);
        SaveSystem.saveSystem = this;
        Storage.Changed += NoteBegun;
    }

    private static string Journal => Path.Combine(Storage.folder, "Journal.txt");

    /// <summary>Asserts that the folder holds a save which its journal allows. Returns the story's text, and whether a write was cut short.</summary>
    public static (string Story, bool WasWriting) Examine()
    {
        var lines = File.ReadAllLines(Journal);
        var allowed = lines[Array.FindLastIndex(lines, line => line.StartsWith(Written, StringComparison.Ordinal))..];
        bool wasWriting = Directory.GetFiles(Storage.folder, "*.new", SearchOption.AllDirectories).Length > 0 || Storage.Exists("Unfinished.txt");
        var found = TextsOf(new WinFileSaveSystem());
        Assert.That(allowed.Select(line => line.Split(' ')[1]), Does.Contain(Digest(found)), "the files are those of the last save");
        return (found[2], wasWriting && allowed.Length > 1);
    }

    /// <summary>To be called between frames, when no write can be under way.</summary>
    public void NoteWritten()
    {
        if (isWriting) File.AppendAllLines(Journal, [Written + Digest(texts)]);
        isWriting = false;
    }

    public string GetUserSettingTextData() => files.GetUserSettingTextData();
    public string GetUserProgressTextData() => files.GetUserProgressTextData();
    public string GetUserStoryTextData() => files.GetUserStoryTextData();
    public bool SaveUserSettingTextData(string data) => files.SaveUserSettingTextData(Note(0, data));
    public bool SaveUserProgressTextData(string data) => files.SaveUserProgressTextData(Note(1, data));
    public bool SaveUserStoryTextData(string data) => files.SaveUserStoryTextData(Note(2, data));
    public void KeepBroken(string fileName, bool isLost) => files.KeepBroken(fileName, isLost);
    public DamagedSave[] TakeDamaged() => files.TakeDamaged();

    private static string[] TextsOf(ISaveSystem files) => [files.GetUserSettingTextData(), files.GetUserProgressTextData(), files.GetUserStoryTextData()];

    private static string Digest(string[] texts) =>
        Convert.ToHexString(System.Security.Cryptography.MD5.HashData(System.Text.Encoding.UTF8.GetBytes(string.Join('\0', texts))));

    /// <summary>A save begins with the settings. What follows them in the same frame belongs to it, and must not be on the disk without the rest.</summary>
    private string Note(int file, string text)
    {
        if (file == 0 || Clock.frameCount != frameOfSave) NoteWritten();
        frameOfSave = Clock.frameCount;
        return texts[file] = text;
    }

    private void NoteBegun(string file)
    {
        if (!isWriting) File.AppendAllLines(Journal, [Begun + Digest(texts)]);
        isWriting = true;
    }
}
