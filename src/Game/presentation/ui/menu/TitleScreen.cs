using Localization;

/// <summary>The game's name. Any key begins a story.</summary>
public sealed class TitleScreen : Component, IScreenShow, IScreenDisable
{
    private const string Title = "What Sleeps Below";
    private const int Left = 40, Top = 25, Width = 400, RuleTop = 66, RuleWidth = 238, HintTop = 76;       // pixels
    private const float BreathSeconds = 2.4f, Faintest = .4f;

    public SoundClips mainMenuMusic = "Music/Menu";
    private TextView hint = null!;
    private bool isShown, isPlaysound;

    [Screen(SceneLoader.MainMenu, MainMenuManager.MainMenu)]
    public static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.Screen("Title", root);
        var screen = canvas.Object;
        Widgets.Headline(screen, Left, Top, Width, Title).textSize = 3;
        Widgets.Rule(screen, Left, RuleTop, RuleWidth);
        var hint = Widgets.Text(screen, Left, HintTop, RuleWidth, "", align: Spot.Upper);
        hint.Object.Add<UILocalizationText>(text => text.id = LocalizationInterface.pressAnyKey);
        screen.Add<TitleScreen>(title => title.hint = hint);
        return canvas;
    }

    /// <summary>With a pointer: without one the mouse could not leave the window.</summary>
    public void StartShow()
    {
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        if (!isPlaysound) SoundManager.Instance?.StartMusic(mainMenuMusic[RandomHelper.Index(mainMenuMusic.Count)]);
        isShown = isPlaysound = true;
    }

    public void Disable() => isShown = false;

    protected override void LateFrame() =>
        hint.color = new(Theme.Strong, float.Lerp(Faintest, 1, MathF.Abs(MathF.Cos(Clock.FrameNow / BreathSeconds * MathF.PI))));

    protected override void Frame()
    {
        if (!isShown || GlobalInputManager.isDisabledAllUserInput || !Devices.IsAnythingPressed) return;
        isShown = false;
        if (StoryController.isCanContinue) StoryController.ContinueStory();
        else StoryController.CreateAndStartNewStory(UserProfileController.profile!.globalHeroProgress.GetHeroesProgress(HeroType.Detective)!, GameDifficultyType.Normal);
    }
}
