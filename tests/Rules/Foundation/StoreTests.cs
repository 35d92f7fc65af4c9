using StorePlatfroms;

/// <summary>The stores pass achievements on while their service answers, and do no harm where it is missing.</summary>
public sealed class StoreTests : FreshStart
{
    private sealed class Service : ISteamClient, IGameCenter
    {
        public readonly List<string> Asked = [];
        public GameCenterUser? User;

        public string UserName => "Hale";
        public ulong SteamId => 76;
        public void Trigger(string achievementId) => Asked.Add(achievementId);
        public void StoreStats() => Asked.Add("store");
        public void ResetAll() => Asked.Add("reset");
        public void Update() => Asked.Add("frame");
        public void Dispose() => Asked.Add("bye");

        public void Authenticate(Action<GameCenterUser?> answer) => answer(User);
        public void ReportProgress(string achievementId, double percent, Action<bool> answer) => Asked.Add($"{achievementId} {percent}");
        public void ShowAchievements() => Asked.Add("show");
    }

    [Test]
    public void Steam_hears_of_achievements_from_start_to_end_only()
    {
        var service = new Service();
        var steam = new StorePlatformSteam(appId: 7, (_, _) => service);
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

    [TestCase(false, true, "Steam Initialized successful, user name Hale"), TestCase(true, true, "Steam Initialized: Hale / 76")]
    [TestCase(false, false, "Couldn't initialize Steam|Valid client: False"), TestCase(true, false, "Couldn't initialize Steam")]
    public void A_Steam_component_runs_its_client_until_it_is_destroyed(bool isOld, bool answers, string told)
    {
        var service = new Service();
        SteamComponent steam = isOld ? SteamClientOld.Init() : SteamClient.Init();
        steam.AppId = 7;
        steam.connect = (_, _) => answers ? service : null;
        var before = Environment.CurrentDirectory;
        Environment.CurrentDirectory = Folder;
        World.Step(.1f);
        Environment.CurrentDirectory = before;
        World.Step(.1f);
        steam.Object.Destroy();
        World.Step(.1f);
        Assert.That(string.Join('|', Logged), Is.EqualTo(told));
        Assert.That(string.Join(' ', service.Asked.Distinct()), Is.EqualTo(answers ? "frame bye" : ""));
    }

    [Test]
    public void A_Steam_component_refuses_to_start_without_an_id()
    {
        SteamClient.Init();
        World.Step(.1f);
        Assert.That(Logged, Has.One.Contain("You need to set the AppId to your game"));
    }

    [Test]
    public void Game_Center_is_asked_again_for_its_user_when_the_list_is_wanted()
    {
        var service = new Service();
        var ios = new StorePlatformIos(service);
        ios.Init();
        ios.UnlockAchievement("lost");
        service.User = new("Hale", "1", IsUnderage: false);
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
