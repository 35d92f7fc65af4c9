/// <summary>Where the main menu's parts stand.</summary>
public sealed partial class UIMainMenuScreen
{
    [TextId] private const int TitleText = 1110, ContinueText = 1111, NewStoryText = 1112, OptionsText = 1113, CreditsText = 1114;
    [TextId] private const int AchievementsText = 1115, QuitText = 1116, ClearSaveText = 1117, ConsoleText = 1118, StoreText = 1121, FeedbackText = 1122;

    // Pixels
    private const int Left = 40, TitleTop = 16, CitationTop = 98, CitationWidth = 238;
    private const int WindowWidth = 176, WindowFoot = 22, ButtonsTop = 13, ButtonWidth = 148, ButtonGap = 3, BesideGap = 12, DeveloperFoot = 46;
    private const int BlickInset = 3, BlickTop = 2, ButtonsFoot = 11, VersionLeft = 10, VersionFoot = 16, MostTouchHeight = 216;

    private const float baseBlick = 1, fadingCoff = .2f;

    private readonly List<Image> blickImages = [];
    private SceneObject continueButton = null!, newGameButton = null!, achievementsButton = null!;
    private SceneObject column = null!, developerButtons = null!;
    private UISelectionInputGroup inputGroup = null!;
    private TextView versionView = null!, continueDetailsInfo = null!;
    private UILampController lampController = null!;
    private UiRect windowRect = null!;
    private int buttonHeight = Theme.ButtonHeight;

    /// <summary>Units for the buttons that are shown, without Continue.</summary>
    private float baseHeight => (ButtonsTop + ButtonsFoot) * Ui.UnitsPerPixel + buttonPitch * column.children.Count(b => b.isActive && b != continueButton);

    private float activeHeight => baseHeight + buttonPitch;

    private float buttonPitch => (buttonHeight + ButtonGap) * Ui.UnitsPerPixel;

    [Screen(SceneLoader.MainMenu, MainMenuManager.MainMenu)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.Screen(MainMenuManager.MainMenu, root, deafTime: Widgets.DeafToTaps);
        var screen = canvas.Object;
        var menu = screen.Add<UIMainMenuScreen>();
        menu.inputGroup = screen.Add<UISelectionInputGroup>(group => group.isE = true);
        menu.input = new(menu.inputGroup, MenuKey.Choose(menu.inputGroup));
        screen.Add<CheatsActivators>(cheats => cheats.canvas = canvas);

        var lids = HarbourView.MakeLids(screen);
        screen.Add(new GreatEye { lids = lids, title = TitleSign.Make(screen, TitleText, Left, TitleTop, Spot.UpperLeft) });
        screen.Add(new CitationDisplayManager { citation = Widgets.Text(screen, Left, CitationTop, CitationWidth, "", align: Spot.Upper) });
        menu.versionView = Widgets.Text(screen, VersionLeft, -VersionFoot, WindowWidth, "", Color.White, from: Spot.LowerLeft);
        menu.MakeWindow();
        menu.MakeCloudWindows();
        return canvas;
    }

    private void MakeWindow()
    {
        var window = Widgets.Deep(Object, 0, 0, 0, 0);
        windowRect = window.Get<UiRect>()!;
        windowRect.pivot = Spot.LowerLeft;
        windowRect.Put(Left, -WindowFoot, WindowWidth, 0, Spot.LowerLeft);
        column = MakeColumn(window, Theme.WindowPadding, ButtonsTop, Spot.UpperLeft);
        continueButton = AddButton(ContinueText, Continue);
        newGameButton = AddButton(NewStoryText, NewStory);
        AddButton(OptionsText, ShowOptions);
        AddButton(CreditsText, ShowCredits);
        achievementsButton = AddButton(AchievementsText, ShowAchievementUI);
        AddContactButtons();
        AddButton(QuitText, Exit);
        if (Devices.isTouch) FitFingers();
        lampController = UILampController.Make(window);

        continueDetailsInfo = Widgets.Label(window, BesideGap, ButtonsTop, "", from: Spot.UpperRight);
        unreadInfo = Widgets.Label(window, BesideGap, ButtonsTop, "", Theme.Harm, Spot.UpperRight);
        continueButton.Add(new UIDuplicateActivateObject { targetObject = continueDetailsInfo.Object.parent! });

        developerButtons = MakeColumn(window, BesideGap, -DeveloperFoot, Spot.LowerRight);
        AddButtonTo(developerButtons, ConsoleText, OpenConsole);
        AddButtonTo(developerButtons, ClearSaveText, ClearSave);
    }

    private void FitFingers()
    {
        buttonHeight = Math.Min(Theme.FingerSize, MostTouchHeight / column.children.Count - ButtonGap);
        foreach (var button in column.children) button.Add<LayoutWish>(wish => wish.height = buttonHeight * Ui.UnitsPerPixel);
    }

    /// <summary>Only a published build has the addresses.</summary>
    private void AddContactButtons()
    {
        var contact = Object.Add<ContactButtons>();
        var addresses = ServiceSettings.Current;
        if (addresses.storePage != "") AddButton(StoreText, () => contact.OpenUrl(addresses.storePage));
        if (addresses.feedbackAddress != "") AddButton(FeedbackText, contact.SenAmail);
    }

    private static SceneObject MakeColumn(SceneObject window, int x, int y, Vector2 from) => window.Element<VerticalGroup>("Buttons", group =>
    {
        group.rect.Put(x, y, ButtonWidth, 0, from);
        group.sizeAcross = ChildSize.Full;
        group.gap = ButtonGap * Ui.UnitsPerPixel;
    }).Object;

    /// <summary>A button of the window, with a line of moonlight on it.</summary>
    private SceneObject AddButton(int text, Action act)
    {
        var button = AddButtonTo(column, text, act);
        var blick = Widgets.Picture(button, "Menu/Moonlight", BlickInset, BlickTop, ButtonWidth - 2 * BlickInset, 1);
        blick.Object.Add<LayoutWish>(wish => wish.isFree = true);
        blickImages.Add(blick);
        return button;
    }

    /// <summary>The pointer still reaches the buttons while the screen fades out; then they do nothing.</summary>
    private SceneObject AddButtonTo(SceneObject parent, int text, Action act)
    {
        var button = Widgets.Button(parent, 0, 0, ButtonWidth, "", input.WhileOpen(act)).Says(text).Object;
        inputGroup.buttons.Add(button);
        return button;
    }

    internal static StoryData SampleStory()
    {
        ZonesManager.InitZoneDatabase(HeroType.Detective);
        return StoryBuilder.GetNewStory(new() { hero = HeroType.Detective, firstChapterZone = 2 });
    }

    [ScreenSample(SceneLoader.MainMenu, "MainMenu/Continue")]
    private static void ShowWithStory()
    {
        UserProfileController.profile!.story ??= SampleStory();
        Config.debug.debug = true;
        Screens.ShowUIElement(MainMenuManager.MainMenu);
    }
}
