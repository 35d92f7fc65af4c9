/// <summary>Where the three texts of a profile are kept. Writing tells whether it worked; an absent text reads as an empty one.</summary>
public interface ISaveSystem
{
    string GetUserSettingTextData();
    string GetUserProgressTextData();
    string GetUserStoryTextData();
    bool SaveUserSettingTextData(string data);
    bool SaveUserProgressTextData(string data);
    bool SaveUserStoryTextData(string data);

    /// <summary>Keeps what these texts hold now: one of them could not be understood and will be replaced.</summary>
    void KeepBroken(string fileName);
}
