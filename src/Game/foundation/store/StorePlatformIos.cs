namespace StorePlatfroms;

public sealed record GameCenterUser(string Name, string Id, bool IsUnderage);

/// <summary>What the game needs of Game Center. Answers come later, on the main thread.</summary>
public interface IGameCenter
{
    /// <summary>Answers with null when the user could not be identified.</summary>
    void Authenticate(Action<GameCenterUser?> answer);
    void ReportProgress(string achievementId, double percent, Action<bool> answer);
    void ShowAchievements();
}

/// <summary>There is no Game Center on this machine: nobody is ever signed in.</summary>
public sealed class NoGameCenter : IGameCenter
{
    public void Authenticate(Action<GameCenterUser?> answer)
    {
        Log.Info("Game Center is not available on this platform");
        answer(null);
    }

    public void ReportProgress(string achievementId, double percent, Action<bool> answer) => answer(false);
    public void ShowAchievements() { }
}

/// <summary>Reports achievements to Game Center.</summary>
public sealed class StorePlatformIos(IGameCenter center) : StorePlatform
{
    private const double Done = 100;                                // percent
    private bool isInit;

    public StorePlatformIos() : this(new NoGameCenter()) { }

    public override StorePlatformType type => StorePlatformType.Ios;

    public override bool hasAchievementView => true;

    public override void Init() => center.Authenticate(user =>
    {
        if (user == null)
        {
            Log.Info("Authentication failed");
            return;
        }
        Log.Info("Authentication successful");
        Log.Info($"Username: {user.Name}\nUser ID: {user.Id}\nIsUnderage: {user.IsUnderage}");
        isInit = true;
    });

    public override void UnlockAchievement(string achievementId)
    {
        if (isInit) center.ReportProgress(achievementId, Done, isDone => Log.Info(isDone ? "Achivment progres succes" : "Achivment progres fail"));
    }

    public override void ShowAchievement()
    {
        if (isInit) center.ShowAchievements();
        else Init();
    }

    public override void Dispose() { }
}
