using System.Collections;

/// <summary>Where the parts of the choice of heroes stand: on the sea floor, with the sleeper behind them.</summary>
public sealed partial class UISelectHeroesScreen
{
    private const int Floor = 28, PaperTop = 54, GoTop = 126, GoWidth = 120;    // pixels below the middle of the picture

    private readonly Template portretTemplate = Template.Get(UIPortretHero.Path);
    private UiRect parentForPortret = null!;
    private GroupOpacity stage = null!;
    private UIDescriptionHeroes descriptionPanel = null!;
    private Button goButton = null!;
    private SceneObject disableGoButtonImage = null!;
    private UITouchSwipeSelectHero swipeController = null!;
    private UISelectChapterStory chapterStories = null!;
    private Question replaceQuestion = null!;

    [Screen(SceneLoader.MainMenu, MainMenuManager.SelectHeroes)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.Screen(MainMenuManager.SelectHeroes, root, deafTime: UIFade.TransitionTime);
        var own = canvas.Object;
        var screen = own.Add<UISelectHeroesScreen>();
        screen.input = new(null, MenuKey.Use(screen.Play), MenuKey.Apply(screen.Play), MenuKey.Back(screen.Back, screen.closeButtonDescription))
        {
            move = screen.InputMove,
        };
        screen.swipeController = own.Add<UITouchSwipeSelectHero>();
        screen.swipeController.OnLeft += screen.MoveRight;
        screen.swipeController.OnRight += screen.MoveLeft;
        HarbourView.MakeDeep(own);
        screen.MakeStage();
        screen.chapterStories = UISelectChapterStory.Make(own);
        screen.chapterStories.Object.SetActive(false);
        screen.replaceQuestion = Question.Make(own);
        screen.replaceQuestion.isGrave = true;
        return canvas;
    }

    private void MakeStage()
    {
        stage = Object.Element<GroupOpacity>("Stage", group => group.rect.Span());
        var own = stage.Object;
        Widgets.Mark(own, "Menu/Spotlight", 0, Floor, Spot.Middle);
        parentForPortret = own.Element("Heroes", rect => rect.Put(0, Floor, 0, 0, Spot.Middle)).Get<UiRect>()!;
        descriptionPanel = UIDescriptionHeroes.Make(own, PaperTop);
        goButton = MakeBegin(Play);
        var cover = MakeBegin(null);
        cover.isUsable = false;
        disableGoButtonImage = cover.Object;

        Button MakeBegin(Action? act) => Widgets.Button(own, -GoWidth / 2, GoTop, GoWidth, "", act, from: Spot.Middle).Says(UISelectChapterStory.BeginText);
    }

    [ScreenSample(SceneLoader.MainMenu, "SelectHeroes/Locked")]
    private static void ShowLocked() => ShowSample().ScrollRight();

    [ScreenSample(SceneLoader.MainMenu, "SelectHeroes/Chapters")]
    private static IEnumerator ShowChapters()
    {
        var screen = ShowSample();
        foreach (var zone in screen.Zones.zonesResources.Take(2).Append(screen.Zones.prologResources)) ZonesDatabase.UnlockZone(zone);
        screen.ShowStoryChapter();
        yield return Wait.Until(() => screen.chapterStories.Object.isActive);
    }

    [ScreenSample(SceneLoader.MainMenu, "SelectHeroes/Replace")]
    private static void ShowQuestion()
    {
        UserProfileController.profile!.story = UIMainMenuScreen.SampleStory();
        ShowSample().StartGame(ZonesList.Prologue);
    }

    private static UISelectHeroesScreen ShowSample()
    {
        MainMenuManager.Instance!.ShowUIElement(MainMenuManager.SelectHeroes);
        return World.Find<UISelectHeroesScreen>()!;
    }
}
