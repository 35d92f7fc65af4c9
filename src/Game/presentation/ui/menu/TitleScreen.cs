using Localization;

/// <summary>The game's name. Any key begins a story.</summary>
public sealed class TitleScreen : Component, IScreenShow, IScreenDisable
{
    private const string Title = "What Sleeps Below";
    private const int Left = 40, Top = 25, Width = 400, RuleTop = 66, RuleWidth = 236, HintTop = 76;       // pixels

    public SoundClips mainMenuMusic = "Music/Menu";
    private bool isShown, isPlaysound;

    public static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.Screen("Title", root);
        var screen = canvas.Object;
        Widgets.Headline(screen, Left, Top, Width, Title).textSize = 3;
        Widgets.Rule(screen, Left + 3, RuleTop, RuleWidth);
        Widgets.Text(screen, Left + 3, HintTop, Width, "").Object.Add<UILocalizationText>(text => text.id = LocalizationInterface.pressAnyKey);
        screen.Add<TitleScreen>();
        return canvas;
    }

    public void StartShow()
    {
        if (!isPlaysound) SoundManager.Instance?.StartMusic(mainMenuMusic[RandomHelper.Index(mainMenuMusic.Count)]);
        isShown = isPlaysound = true;
    }

    public void Disable() => isShown = false;

    protected override void Frame()
    {
        if (!isShown || GlobalInputManager.isDisabledAllUserInput || !Devices.IsAnythingPressed) return;
        isShown = false;
        NextStory.Begin();
    }
}
