/*
 * Builds the intro's canvas and hands its layers to the UIIntroScreen component, whose routines
 * later move and fade them. Make adds the layers from back to front: sky, gods, comet, earth,
 * shade, heroes, subtitles and last the logo's plate, so a change of order changes what covers
 * what. Gods, heroes and plate begin invisible and wait for those routines.
 */
using System.Collections;

/// <summary>Where the intro's layers stand when it begins.</summary>
public sealed partial class UIIntroScreen
{
    [TextId] private const int TitleText = 1110, FirstSubtitle = 9110;
    private const int Subtitles = 5;
    private const float SubtitleSeconds = 3, SubtitlePause = .5f;

    // Pixels from the middle of the picture; the comet's from its upper edge
    private const int EarthTop = 44, HeroesTop = 250, CometLeft = 230, CometTop = -16, EyeTop = 44, TitleTop = -100;

    private const int SubtitleFoot = 24;                            // pixels: below the heroes' shoes
    private const int AboveHints = 60;                              // or the strip of key hints would dim the subtitles

    /// <summary>In the order of their appearance. Each lies in front of those before him.</summary>
    private static readonly (string God, int X, int Y)[] Gods =
        [("Cthulhu", -206, -24), ("Nyarlathotep", 206, -34), ("Azathoth", 0, -40), ("Dagon", -108, 70), ("ShubNiggurath", 118, 74)];

    [Screen(SceneLoader.MainMenu, MainMenuManager.IntroScreen)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.Screen(MainMenuManager.IntroScreen, root);
        var screen = canvas.Object;
        var intro = screen.Add<UIIntroScreen>();
        // The text ids run from 9110 to 9114. ShowSubtitles starts gods and heroes by position in
        // this list, so its length and order steer the whole intro.
        intro.subtitles.AddRange(Enumerable.Range(FirstSubtitle, Subtitles).Select(text => new SubtitlesProperty(text, SubtitleSeconds, SubtitlePause)));

        Widgets.Cover(screen, Theme.Ink);
        intro.sky = Widgets.Mark(screen, "Intro/Sky", 0, 0, Spot.Middle);
        foreach (var (god, x, y) in Gods) intro.bosses.Add(Widgets.Mark(screen, "Intro/" + god, x, y, Spot.Middle));
        foreach (var boss in intro.bosses) boss.color = Color.Transparent;
        intro.comet = Widgets.Mark(screen, "Intro/Comet", CometLeft, CometTop, Spot.Upper);
        intro.earth = Widgets.Mark(screen, "Intro/Earth", 0, EarthTop, Spot.Middle);
        Widgets.Mark(screen, "Intro/Shade", 0, 0, Spot.Lower);
        intro.heroes = Widgets.Mark(screen, "Intro/Heroes", 0, HeroesTop, Spot.Middle).Object.Add(new GroupOpacity { opacity = 0 });
        intro.message = Widgets.Subtitle(Widgets.Screen("Subtitles", screen, AboveHints).Object, SubtitleFoot);

        // This plate covers what was added before it, so its opacity has to stay 0 until ShowLogo
        // sets it to 1 behind the black. Eye and title are its children and appear with it.
        var plate = Widgets.Cover(screen, Theme.Ink).Object;
        intro.logo = plate.Add(new GroupOpacity { opacity = 0 });
        Widgets.Mark(plate, "Intro/Eye", 0, EyeTop, Spot.Middle);
        intro.title = TitleSign.Make(plate, TitleText, 0, TitleTop, Spot.Middle, isCentred: true);
        return canvas;
    }

    [ScreenSample(SceneLoader.MainMenu, MainMenuManager.IntroScreen)]
    private static IEnumerator ShowSample()
    {
        MainMenuManager.Instance!.ShowUIElement(MainMenuManager.IntroScreen);
        // StartShow makes the message transparent, so an alpha above 0 means that the first
        // subtitle has begun to fade in.
        yield return Wait.Until(static () => World.Find<UIIntroScreen>()!.message.color.A > 0);
    }
}
