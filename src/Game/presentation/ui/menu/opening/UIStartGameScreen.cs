/*
 * Shows the opening logos one by one and then hands over to the intro. StartShow hides the plates
 * and blackens the screen at once; from there ShowNext and ShowLogo call each other through the
 * fade's callback until currentIndex reaches the end of the list. Each change of picture thus
 * happens behind the black. Make fills the list, whose order is also that of the layers.
 */
using System.Collections;
using Sounds;

/// <summary>One full-screen logo.</summary>
public readonly record struct UILogo(SceneObject logo);

/// <summary>The logos at the program's start, one over the other, and then the intro. The first entry is the bare ground and is never shown.</summary>
public sealed class UIStartGameScreen : OpeningScreen
{
    [TextId] private const int PresentsText = 9100, BarText = 9101;
    private const int PictureTop = -22, CaptionTop = 66, CaptionWidth = 400;       // pixels

    public readonly List<UILogo> logos = [];

    /// <summary>Seconds of real time for each logo.</summary>
    public float timeWait = 2;
    public SoundClip? music = SoundClip.Get("World/Logo");

    private int currentIndex;

    public override void StartShow()
    {
        foreach (var entry in logos) entry.logo.SetActive(false);
        // Entry 0 is skipped. With three entries the logos at 1 and 2 are shown, and at 3 the
        // intro follows.
        currentIndex = 1;
        UIFade.Instance.FadeIn(Color.Black, ShowNext, 0);
        PlaySound(music, AudioType.UI);
    }

    private void ShowNext()
    {
        if (currentIndex < logos.Count) StartRoutine(ShowLogo());
        else MainMenuManager.Instance!.ShowUIElement(MainMenuManager.IntroScreen);
        // Lifts the black in both cases, so it has to come after the new picture or screen was
        // asked for.
        UIFade.Back();
    }

    private IEnumerator ShowLogo()
    {
        // The index moves on at once, ready for the next ShowNext. The former logo stays active,
        // hidden by the new plate in front of it.
        logos[currentIndex++].logo.SetActive(true);
        yield return Wait.RealSeconds(timeWait);
        UIFade.Instance.FadeIn(Color.Black, ShowNext, UIFade.TransitionTime);
    }

    [Screen(SceneLoader.MainMenu, MainMenuManager.StartGame)]
    private static Canvas Make(SceneObject root)
    {
        var canvas = Widgets.Screen(MainMenuManager.StartGame, root);
        canvas.Object.Add<UIStartGameScreen>().logos.AddRange(new(Plate()), Logo("Opening/Seal", PresentsText), Logo("Opening/Bar", BarText));
        return canvas;

        SceneObject Plate() => Widgets.Cover(canvas.Object, Theme.Ink).Object;

        UILogo Logo(string picture, int caption)
        {
            var plate = Plate();
            Widgets.Mark(plate, picture, 0, PictureTop, Spot.Middle);
            // Starting 200 left of the middle centres the 400 wide caption. It is made empty and
            // gets its text by id from Says.
            Widgets.Text(plate, -CaptionWidth / 2, CaptionTop, CaptionWidth, "", align: Spot.Upper, from: Spot.Middle).Says(caption);
            return new(plate);
        }
    }
}
