using System.Text;
using Localization;
using Options;

/// <summary>Language, sound, picture and cloud: what the player chooses, and what the machine offers.</summary>
public sealed class SettingTests : FreshStart
{
    private sealed class Screen(params ScreenMode[] offered) : IDisplay
    {
        public int width { get; private set; } = 800;
        public int height { get; private set; } = 600;
        public float dotsPerInch => 96;
        public bool isFullScreen { get; set; }
        public bool verticalSync { get; set; }
        public int frameLimit { get; set; }
        public IReadOnlyList<ScreenMode> modes => offered;
        public void SetSize(int width, int height, bool fullScreen)
        {
            this.width = width;
            this.height = height;
            isFullScreen = fullScreen;
        }
    }

    private IDisplay? before;

    [TearDown]
    public void GiveScreenBack() => Display.Current = before ?? Display.Current;

    [TestCase("de", GameLanguage.German)]
    [TestCase("ru", GameLanguage.Russian)]
    [TestCase("es", GameLanguage.Spanish)]
    [TestCase("fr", GameLanguage.English)]
    [TestCase("zh", GameLanguage.English)]
    [TestCase("", GameLanguage.English)]
    public void The_first_start_speaks_the_language_of_the_system(string system, GameLanguage expected)
    {
        App.systemLanguage = system;
        GameInitializer.InitGame();
        Assert.That((LocalizationManager.currentLanguage, UserProfileController.profile!.setting.language), Is.EqualTo((expected, expected)));
    }

    [Test]
    public void A_chosen_language_is_kept_and_told_to_whoever_shows_text()
    {
        GameInitializer.InitGame();
        int told = 0;
        LocalizationManager.OnChangeLanguage += () => told++;
        LocalizationManager.ChangeLanguage(GameLanguage.Russian);
        LocalizationManager.ChangeLanguage(GameLanguage.None);
        Assert.That((told, LocalizationManager.GetText(7), LocalizationManager.GetEnglishText(7)), Is.EqualTo((1, "Назад", "Back")));
        Assert.That(LocalizationManager.GetText(-1), Is.Empty);
        Assert.That(Logged, Does.Contain("language not found").And.Contains("ERROR : localization id not found - -1"));
        Restart();
        GameInitializer.InitGame();
        Assert.That(LocalizationManager.currentLanguage, Is.EqualTo(GameLanguage.Russian));
    }

    [Test]
    public void A_language_that_this_machine_cannot_show_stays_chosen()
    {
        const GameLanguage Unknown = (GameLanguage)9;               // as Chinese is where the system has no font for it
        GameInitializer.InitGame();
        var setting = UserProfileController.profile!.setting;
        setting.language = Unknown;
        LocalizationManager.Initialize();
        Assert.That((LocalizationManager.currentLanguage, setting.language), Is.EqualTo((GameLanguage.English, Unknown)));
    }

    [Test]
    public void Texts_in_the_files_of_things_have_the_same_id_in_every_run()
    {
        var content = Resources.contentFolder;
        try
        {
            Resources.contentFolder = Path.Combine(Folder, "content");
            foreach (var (file, text) in new[] { ("b", "Second"), ("a", "First"), ("c/d", "Third") })
            {
                var path = Path.Combine(Resources.contentFolder, "Data", file + ".json");
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                File.WriteAllText(path, $$"""{ "name": { "en": "{{text}}", "zh": "字" }, "description": { "en": "Shared" } }""");
            }
            LocalText Load(string file) => StrictJson.Read<Dictionary<string, LocalText>>(Resources.Text($"Data/{file}.json")!, file)["name"];
            var ids = (Load("c/d"), Load("b"), Load("a"));
            Restart();
            Assert.That((Load("c/d"), Load("b"), Load("a")), Is.EqualTo(ids));
            Assert.That((ids.Item3.id, ids.Item2.id, ids.Item1.id), Is.EqualTo((100000, 100002, 100003)));
            var tables = Resources.Load<LocalizationDatabaseBase>(LocalizationManager.databasePatch)!.texts;
            foreach (var table in tables)
                Assert.That(table.GetText(ids.Item2), Is.EqualTo(table.language == GameLanguage.Chinese ? "字" : "Second"), $"{table.language}");
        }
        finally { Resources.contentFolder = content; }
    }

    [Test]
    public void The_screen_offers_each_size_once_and_a_place_beyond_the_list_counts_as_its_end()
    {
        before = Display.Current;
        Display.Current = new Screen(new(1920, 1200, 50), new(1920, 1200, 60), new(1920, 1080, 75), new(1280, 720, 60));
        GameInitializer.InitGame();
        Assert.That(GraphicsSettingController.resolutions, Is.EqualTo(new ScreenMode[] { new(1280, 720, 60), new(1920, 1080, 75), new(1920, 1200, 60) }));
        foreach (var (index, width) in new[] { (99, 1920), (0, 1280), (-5, 1280) })
        {
            GraphicsSettingController.currentSetting!.indexResolution = index;
            GraphicsSettingController.AppendCurrentSetting();
            Assert.That(Display.Current.width, Is.EqualTo(width));
        }
        Display.Current = new Screen();
        Assert.That(GraphicSettingData.getResolutions, Is.EqualTo(new ScreenMode[] { new(800, 600, 60) }));
    }

    // Older versions stored a place in this list: 1280x960 (faster than 1280x720), 1920x1200, 1920x1080.
    [TestCase("{}", "1920x1200")]
    [TestCase("""{"graphicSettingData":{"isVSync":false}}""", "1920x1200")]
    [TestCase("""{"graphicSettingData":{"indexResolution":2,"screenWidth":1920,"screenHeight":1080}}""", "1920x1200")]
    [TestCase("""{"graphicSettingData":{"indexResolution":1,"screenWidth":1920,"screenHeight":1080}}""", "1920x1200")]
    [TestCase("""{"graphicSettingData":{"indexResolution":0,"screenWidth":1920,"screenHeight":1080}}""", "1280x960")]
    [TestCase("""{"graphicSettingData":{"indexResolution":-1,"screenWidth":1280,"screenHeight":720}}""", "1280x720")]
    public void A_stored_resolution_is_found_again_and_none_is_the_largest(string text, string shown)
    {
        before = Display.Current;
        Display.Current = new Screen(new(1920, 1200, 60), new(1920, 1080, 60), new(1280, 960, 75), new(1280, 720, 60));
        Put(FileSaveSystem.USER_SETTING_FILE_NAME, text);
        GameInitializer.InitGame();
        Assert.That($"{Display.Current.width}x{Display.Current.height}", Is.EqualTo(shown));
    }

    [Test]
    public void Sound_is_told_when_it_changes_and_kept_when_it_is_saved()
    {
        GameInitializer.InitGame();
        SoundSettingController.currentSetting!.volume = .25f;
        SoundSettingController.SaveCurrentSetting();
        SoundSettingData? told = null;
        SoundSettingController.OnChangesoundSetting += s => told = s;
        SoundSettingController.ResetToDefulSetting();
        Assert.That((told!.volume, told.music, Saved("UserSetting.conf").Contains("\"volume\":0.25")), Is.EqualTo((.5f, 1f, true)));
        SoundSettingController.RestoreAndAppendSaveSetting();
        Assert.That(told.volume, Is.EqualTo(.25f));
    }

    private sealed class Cloud(string text, params SavedGame[] games) : ISavedGames
    {
        public int Resolved;
        public void Fetch(Action<IReadOnlyList<SavedGame>> answer, Action<CloudFault> refusal) => answer(games);
        public void Load(SavedGame game, Action<byte[]> answer, Action<CloudFault> refusal) => answer(Encoding.UTF8.GetBytes(text));
        public void Resolve(string name, byte[] data, Action<bool> answer) => Resolved++;
    }

    [TestCase("""{ "globalProgress": {}, "story": { "heroType": 3 } }""", "mine", 0)]
    [TestCase("""{ "globalProgress": {} }""", null, 0)]
    [TestCase("?", null, 0)]
    [TestCase("""{ "globalProgress": {}, "story": {} }""", null, 1, "first", "second")]
    public void The_newest_saved_game_of_the_cloud_is_offered_unless_there_are_several(string text, string? device, int resolved, params string[] others)
    {
        var noon = new DateTime(1926, 11, 3, 12, 0, 0);
        SavedGame[] own =
        [
            .. others.Select(device => new SavedGame(CloudSaveManager.gameName, device, noon)),
            new(CloudSaveManager.gameName, "mine", noon.AddHours(-2)),
        ];
        var cloud = new Cloud(text, [new("OTHER", "late", noon.AddDays(1)), .. own]);
        CloudSaveManager.service = cloud;
        CloudSaveManager.FetchSaveFata();
        string? offered = null;
        CloudSaveManager.TryLoadSave((file, progress, story) => offered = progress.heroesProgress.Length == 5 ? file.deviceName : "");
        Assert.That((CloudSaveManager.actualSaveGame!.DeviceName, offered, cloud.Resolved), Is.EqualTo((others.FirstOrDefault() ?? "mine", device, resolved)));
    }
}
