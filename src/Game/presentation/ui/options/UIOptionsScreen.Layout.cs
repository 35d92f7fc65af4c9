/// <summary>Builds the window of the options with its pages.</summary>
public sealed partial class UIOptionsScreen
{
    /// <summary>The name of the copy that the pause opens.</summary>
    public const string InGameplay = "PauseOptions";

    [TextId] public const int TitleText = 1113;
    [TextId] private const int GameText = 1400, ControlsText = 1401, SoundText = 1402, PictureText = 1403, LanguageText = 1404;
    [TextId] private const int ResetText = 1405, GameNote = 1410, ControlsNote = 1411, SoundNote = 1412, PictureNote = 1413, LanguageNote = 1414;
    [TextId] private const int ResetNote = 1415, CloudText = 1406, CloudNote = 1416;

    // Pixels
    private const int Width = 520, Height = 304, ButtonsLeft = 16, ButtonWidth = 130, ButtonPitch = 24, NoteWidth = 250, NoteTop = 96;

    private readonly Dictionary<UIOptionTemplate, Button> pageButtons = [];
    private SceneObject window = null!;

    /// <summary>While no page is open, the well says what the selected one holds.</summary>
    private TextView note = null!;

    public T Page<T>() where T : UIOptionTemplate => options.OfType<T>().First();

    [Screen(SceneLoader.MainMenu, MainMenuManager.Options)]
    private static Canvas MakeInMenu(SceneObject root) => Make(root, MainMenuManager.Options, isOptionInGameplay: false);

    [Screen(SceneLoader.GamePlay, InGameplay, order: 1)]
    private static Canvas MakeInGameplay(SceneObject root) => Make(root, InGameplay, isOptionInGameplay: true);

    private static Canvas Make(SceneObject root, string name, bool isOptionInGameplay)
    {
        var canvas = Widgets.WindowScreen(name, root);
        var screen = canvas.Object.Add<UIOptionsScreen>();
        screen.isOptionInGameplay = isOptionInGameplay;
        screen.MakeWindow();
        screen.MakePages(canvas);
        return canvas;
    }

    private void MakeWindow()
    {
        window = Widgets.TitledWindow(Object, Width, Height, TitleText);
        var well = Widgets.Well(window, OptionWidgets.Left, OptionWidgets.Top, OptionWidgets.Width, OptionWidgets.Height);
        note = Widgets.Text(well, (OptionWidgets.Width - NoteWidth) / 2, NoteTop, NoteWidth, "", Theme.Quiet, Spot.Upper);
        lampController = UILampController.Make(window);
        butonsGroup = Object.Add<UISelectionInputGroup>(group => group.isE = true);
        input = new(butonsGroup, MenuKey.Choose(butonsGroup), MenuKey.Back(UseEscape, closeKeyDescription));
    }

    private void MakePages(Canvas canvas)
    {
        var popup = UIVerificationPopup.Make<UIVerificationPopup>(Object);
        var graphics = UIGraphicWindow.Make(window, popup, Object);
        options.AddRange(popup, graphics.gammaScreen, graphics.resolutionDropDown);
        AddPage(UIGameOptionsWindow.Make(window, graphics.gammaScreen, Object), GameText, GameNote);
        AddPage(UIInputOptionsWindow.Make(window, canvas), ControlsText, ControlsNote);
        AddPage(UISoundWindow.Make(window, popup), SoundText, SoundNote);
        AddPage(graphics, PictureText, PictureNote);
        AddPage(UILanguageOptionWindow.Make(window), LanguageText, LanguageNote);
        if (isOptionInGameplay) return;
        if (CloudSaveManager.service is not NoSavedGames) AddPage(UICloudSaveWindow.Make(window), CloudText, CloudNote);
        AddPage(UIResetProgressWindow.Make(Object), ResetText, ResetNote);
    }

    private void AddPage(UIOptionTemplate page, int nameId, int noteId)
    {
        int y = OptionWidgets.Top + pageButtons.Count * ButtonPitch;
        var button = Widgets.Button(window, ButtonsLeft, y, ButtonWidth, "", () => OpenOption(page)).Says(nameId);
        button.Object.Add<UISelectEventHelper>().OnSelectEvent += () => note.Says(noteId);
        butonsGroup.buttons.Add(button.Object);
        pageButtons[page] = button;
        options.Add(page);
    }

    private void MarkOpenPage(UIOptionTemplate? open)
    {
        note.enabled = open == null;
        foreach (var (page, button) in pageButtons) button.isOpen = page == open;
    }
}
