using System.Collections;
using GamePlayEvents;

/// <summary>Says that a hero can be played from now on. His portrait fades in.</summary>
public sealed class UIUnlockHeroWindow : UnlockNote
{
    [TextId] private const int TitleText = 4004;

    private const float BeforePortrait = .2f, FadeSeconds = 1;      // of game time, and of real time

    private readonly DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, ItemWindows.CloseText);

    public Image portret { get; private set; } = null!;
    public TextView textUnlock => message;

    protected override void Fill()
    {
        if (HeroPropertyManager.GetHeroProperty(UnlockHeroEvent.heroType) is { } hero) heading.Says(hero.fullName);
        textUnlock.Says(UnlockHeroEvent.messageUnlock);
        portret.sprite = UnlockHeroEvent.HeroPortret;
        StopRoutines();
        StartRoutine(ShowPortrait());
    }

    private IEnumerator ShowPortrait()
    {
        portret.color = Color.Transparent;
        yield return Wait.Seconds(BeforePortrait);
        yield return Tween.Steps(FadeSeconds, share => portret.color = new(Color.White, share), ClockKind.Frame);
    }

    [Screen(SceneLoader.GamePlay, UnlockHeroEvent.Screen)]
    private static Canvas Make(SceneObject root)
    {
        var window = new UIUnlockHeroWindow();
        var canvas = window.Furnish(root, UnlockHeroEvent.Screen, TitleText, MenuKey.Back(window.CloseWindow, window.closeButtonDescription));
        Widgets.Case(window.paper, Edge, Edge, PictureSize, PictureSize);
        window.portret = Widgets.Picture(window.paper, "", Edge, Edge, PictureSize, PictureSize);
        return canvas;
    }

    [ScreenSample(SceneLoader.GamePlay, UnlockHeroEvent.Screen)]
    private static void ShowSample()
    {
        var thief = HeroPropertyManager.GetHeroProperty(HeroType.Thief)!;
        UnlockHeroEvent.heroType = thief.heroType;
        UnlockHeroEvent.HeroPortret = thief.dialogPortret;
        UnlockHeroEvent.messageUnlock = thief.description;
        EventWindow.Show(UnlockHeroEvent.Screen);
    }
}
