using StorePlatfroms;

/// <summary>The stores pass achievements on while their service answers, and do no harm where it is missing.</summary>
public sealed class StoreTests : FreshStart
{
    private sealed class Service : ISteamClient, IGameCenter
    {
        public readonly List<string> Asked = [];
        public GameCenterUser? User;

        public string UserName => "Randolph";
        public void Trigger(string achievementId) => Asked.Add(achievementId);
        public void StoreStats() => Asked.Add("store");
        public void ResetAll() => Asked.Add("reset");
        public void Update() { }
        public void Dispose() => Asked.Add("bye");

        public void Authenticate(Action<GameCenterUser?> answer) => answer(User);
        public void ReportProgress(string achievementId, double percent, Action<bool> answer) => Asked.Add($"{achievementId} {percent}");
        public void ShowAchievements() => Asked.Add("show");
    }

    [Test]
    public void Steam_hears_of_achievements_from_start_to_end_only()
    {
        var service = new Service();
        var steam = new StorePlatformSteam(appId: 7, _ => service);
        var before = Environment.CurrentDirectory;
        Environment.CurrentDirectory = Folder;
        steam.UnlockAchievement("early");
        steam.Init();
        Environment.CurrentDirectory = before;
        steam.UnlockAchievement("FAVORITE");
        steam.Dispose();
        steam.UnlockAchievement("late");
        Assert.That(string.Join(' ', service.Asked), Is.EqualTo("FAVORITE store bye"));
        Assert.That(File.ReadAllText(Path.Combine(Folder, "steam_appid.txt")), Is.EqualTo("7"));
    }

    [Test]
    public void Game_Center_is_asked_again_for_its_user_when_the_list_is_wanted()
    {
        var service = new Service();
        var ios = new StorePlatformIos(service);
        ios.Init();
        ios.UnlockAchievement("lost");
        service.User = new("Randolph", "1", IsUnderage: false);
        ios.ShowAchievement();
        ios.UnlockAchievement("FAVORITE");
        ios.ShowAchievement();
        Assert.That(service.Asked, Is.EqualTo(new[] { "FAVORITE 100", "show" }));
    }

    [TestCase(typeof(StorePlatformSteam), "Steam is off: the build has no application id")]
    [TestCase(typeof(StorePlatformIos), "Authentication failed")]
    public void The_game_starts_with_a_store_that_is_not_there(Type store, string told)
    {
        StorePlatformManager.Install((StorePlatform)Activator.CreateInstance(store)!);
        GameInitializer.InitGame();
        StorePlatformManager.UnlockAchievement("FAVORITE");
        Assert.That(Logged, Has.One.EqualTo(told).And.None.Contain("FAVORITE"));
    }
}
