using Localization;

/// <summary>Stops the game and shows the report, with a remark of the hero. Outside the hub every way out asks first.</summary>
public sealed class UIPause : ReportScreen
{
    public const string Element = "Pause";

    /// <summary>What one hero may remark.</summary>
    public sealed class HeroMessage(HeroType hero, params int[] messages)
    {
        public readonly HeroType hero = hero;
        [TextId] public readonly int[] messages = messages;

        public int GetRandomMessage() => messages[RandomHelper.Index(messages.Length)];
    }

    public readonly List<HeroMessage> heroMessages =
    [
        new(HeroType.Detective, 3200, 3201, 3202),
        new(HeroType.Professor, 3203, 3204, 3205),
        new(HeroType.Thief, 3206, 3207, 3208),
        new(HeroType.Witch, 3209, 3210, 3211),
        new(HeroType.Ghoul, 3212, 3213, 3214),
    ];

    private readonly DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, GoOnText);
    private UIGameCommonButtons common = null!;
    private TextView commonHeroMessageView = null!;
    private Button optionsButton = null!;

    public bool isShowPopUpExit => !IsInHub;

    private static UIOptionsScreen optionScreen => World.Find<UIOptionsScreen>()!;

    public override void Init()
    {
        base.Init();
        optionScreen.callBack = ReturnFromOptions;
        InitNoteInfo();
        LocalizationManager.OnChangeLanguage -= InitNoteInfo;
        LocalizationManager.OnChangeLanguage += InitNoteInfo;
    }

    /// <summary>Hiding the screen doesn't resume the game; showing the HUD does.</summary>
    public override void StartShow()
    {
        GamePlayStateManager.Inst!.SetPause(true);
        GamePlayStateManager.Inst.DisableInput();
        base.StartShow();
    }

    public void Close() => common.ReturnToButtleScreen();

    /// <summary>The game stays paused behind them.</summary>
    public void ShowOptions() => GameplayUIManager.Inst!.ShowUIElement(UIOptionsScreen.InGameplay);

    public void RestartGamePlay() => LeaveOrAsk(RestartGamePlayAction);

    public void ReturnMainMenu() => LeaveOrAsk(ReturnMainMenuAction);

    public void Exit() => LeaveOrAsk(ExitGame);

    protected override void Destroyed()
    {
        base.Destroyed();
        LocalizationManager.OnChangeLanguage -= InitNoteInfo;
    }

    private void ReturnFromOptions()
    {
        GameplayUIManager.Inst!.ShowUIElement(Element);
        input.Open(optionsButton.Object);
    }

    private void RestartGamePlayAction() => common.RestartGamePlay();

    private void ReturnMainMenuAction() => common.ReturnMainMenu();

    private void ExitGame() => common.Exit();

    private void LeaveOrAsk(Action wayOut)
    {
        if (isShowPopUpExit) Ask(wayOut, isExit: true);
        else Leave(wayOut);
    }

    /// <summary>The remark is chosen once for a scene and a language.</summary>
    private void InitNoteInfo()
    {
        WriteHead();
        UpdatezoneInfo();
        if (heroMessages.Find(static entry => entry.hero == PlayerManager.instancePlayer?.heroType) is { } remarks)
            commonHeroMessageView.text = LocalizationManager.GetText(remarks.GetRandomMessage());
    }

    [Screen(SceneLoader.GamePlay, Element)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.WindowScreen(Element, root);
        var pause = canvas.Object.Add<UIPause>();
        pause.common = canvas.Object.Add<UIGameCommonButtons>();
        canvas.Object.Add<CheatsActivators>(cheats => cheats.canvas = canvas);      // not in play, where some walk and shoot with these keys
        pause.Furnish(MenuKey.Back(pause.Close, pause.closeButtonDescription));
        pause.commonHeroMessageView = pause.AddLine(Theme.Written);
        pause.AddButton(GoOnText, pause.Close);
        pause.optionsButton = pause.AddButton(UIOptionsScreen.TitleText, pause.ShowOptions);
        pause.AddStationButton();
        pause.AddButton(StartOverText, pause.RestartGamePlay);
        pause.AddButton(MainMenuText, pause.ReturnMainMenu);
        pause.AddButton(QuitText, pause.Exit);
        UIMobileCheats.Make(canvas.Object, pause.heroPortret.Object, pause.input.WhileOpen(pause.Close));
        return canvas;
    }

    [ScreenSample(SceneLoader.GamePlay, UIOptionsScreen.InGameplay)]
    private static void ShowOptionsSample()
    {
        GameplayUIManager.Inst!.ShowUIElement(Element);
        World.Find<UIPause>()!.ShowOptions();
    }

    [ScreenSample(SceneLoader.GamePlay, "Pause/Question")]
    private static void ShowQuestionSample()
    {
        GameplayUIManager.Inst!.ShowUIElement(Element);
        var pause = World.Find<UIPause>()!;
        pause.Ask(pause.RestartGamePlayAction, isExit: true);
    }
}
