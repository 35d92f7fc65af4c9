/// <summary>Where the three texts of a profile are kept. Writing tells whether it worked; an absent text reads as an empty one.</summary>
public interface ISaveSystem
{
    string GetUserSettingTextData();
    string GetUserProgressTextData();
    string GetUserStoryTextData();
    bool SaveUserSettingTextData(string data);
    bool SaveUserProgressTextData(string data);
    bool SaveUserStoryTextData(string data);

    /// <summary>Keeps what a file holds now, because it could not be understood and will be replaced.</summary>
    /// <param name="isLost">Nothing of it could be used.</param>
    void KeepBroken(string fileName, bool isLost);

    /// <summary>The files that were found damaged since the last call.</summary>
    DamagedSave[] TakeDamaged();
}
