/*
 * Plays the intro as a set of parallel routines. StartShow sets the drift of earth and sky going
 * and, after a short wait, voice, overture and subtitles together. The subtitles are the timeline:
 * the second starts the gods, the fifth the heroes, whose routine then times the comet and the
 * logo. Both ends, LeaveLogo after the logo and HardStop on a skip, go through Finish, which stops
 * the routines and fades over to the main menu.
 */
using System.Collections;
using Localization;
using Sounds;

/// <param name="subtitleTTL">Seconds for which it is fully visible.</param>
public sealed record SubtitlesProperty([field: TextId] int textId, float subtitleTTL, float pauseAfter);

/// <summary>
/// The intro: the town sinks, five gods appear above it and five heroes rise before it. It runs on real time.
/// Back, Space or the pointer skips it.
/// </summary>
public sealed partial class UIIntroScreen : OpeningScreen
{
    private const float HintAfter = 3, DriftSeconds = 25, SubtitleFade = .5f, BossFade = 3, CometAfter = 1.5f;
    private const float ClosingAfter = 4, ClosingFade = 2, EyesOpenAfter = 1;
    private const float SoundsFade = 1, CutSeconds = .1f, CometFadesFrom = .2f;
    /// <summary>
    /// Positions in the list of subtitles, counted from 0. A subtitle takes .5 + 3 + .5 + .5 = 4.5
    /// seconds with the layout's values, so the gods begin 4.5 seconds after the voice and the
    /// heroes 18.
    /// </summary>
    private const int BossesSubtitle = 1, HeroesSubtitle = 4;
    private static readonly Vector2 SkyDrift = new(0, -400), CometFlight = new(-2000, -2000);       // units

    public readonly List<SubtitlesProperty> subtitles = [];
    public readonly List<Image> bosses = [];
    public SoundClip? voiceOver = SoundClip.Get("World/Teller");

    // The band plays in three parts. Each begins with its pictures, however late they are
    public SoundClip? overture = SoundClip.Get("Music/Overture"), cometMusic = SoundClip.Get("Music/OvertureComet");
    public SoundClip? titleMusic = SoundClip.Get("Music/OvertureTitle");

    // Seconds, in time with the overture: its beat lasts 1.125, and every third brings a god
    public float timeBeforeVoice = 1, timeBetweenBosses = .375f, timeToShowHeroes = 5.25f, timeOnLogo = 3.6f, timeMoveComet = 3;

    /// <summary>The share of the remaining way that earth and sky drift in a second.</summary>
    public float earthSpeed = .1f;

    // Units
    public float moveEarthUp = 24;
    public Vector2 targetEarthPos = new(0, -450), targetHeroesPos = new(0, -498);

    /// <summary>Anything but a whole number would make the pixels uneven.</summary>
    public Vector2 earthHeroesScale = Vector2.One;

    private Image earth = null!, sky = null!, comet = null!;
    private GroupOpacity heroes = null!, logo = null!;
    private TextView message = null!;
    private TitleSign title = null!;
    /// <summary>
    /// Kept so that ShowHeroes can end the drift before it moves the same layers itself.
    /// </summary>
    private Routine? drift;

    private readonly DesciptionKey chooseEscape = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private readonly MenuInput input;
    /// <summary>
    /// Set by the first skip and not cleared again, so key and pointer together cannot start two
    /// fades to the menu.
    /// </summary>
    private bool isStop;

    /// <summary>
    /// There are no buttons, hence the null. The keys carry no hint, because Open would show it at
    /// once; StartShow brings chooseEscape later and Close hides it.
    /// </summary>
    public UIIntroScreen() => input = new(null, MenuKey.Back(HardStop), MenuKey.Space(HardStop));

    public bool isShow => input.isOpen;

    private UiRect earthRect => earth.rect;
    private UiRect skyRect => sky.rect;
    private UiRect cometRect => comet.rect;

    public override void StartShow()
    {
        message.color = Color.Transparent;
        drift = StartRoutine(ShowEarth());
        // Subtitles, voice and music start in the same callback, since the subtitles are timed
        // against the voice and the gods against the beat.
        StartRoutine(IEWaitToAction(timeBeforeVoice, () =>
        {
            StartRoutine(ShowSubtitles());
            PlaySound(voiceOver, AudioType.UI);
            PlaySound(overture, AudioType.Music);
        }));
        StartRoutine(IEWaitToAction(HintAfter, () => UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseEscape)));
        // From here isShow is true and the intro can be skipped, even before the hint appears.
        input.Open();
    }

    public void HardStop()
    {
        if (isStop) return;
        isStop = true;
        SoundManager.Instance?.ResetAllSounds(CutSeconds);
        Finish();
    }

    public void Finish()
    {
        // Closing comes first: it stops the timers that would still bring heroes or logo during
        // the fade, and makes isShow false, so Frame takes no more clicks.
        Close();
        UIFade.SimpleFadeInOut(static () =>
        {
            SoundManager.Instance?.UnmuteMusic();
            MainMenuManager.Instance!.ShowUIElement(MainMenuManager.MainMenu);
        });
    }

    protected override void Frame()
    {
        if (isShow && Devices.IsDown(PointerButton.Left)) HardStop();
    }

    /// <summary>
    /// Usually the second call after Finish; MenuInput ignores a repeated Close.
    /// </summary>
    protected override void Destroyed() => Close();

    private void Close()
    {
        input.Close();
        UIDescriptionInputPanel.instance?.HideDescriptions(chooseEscape);
        StopRoutines();
    }

    private static IEnumerator IEWaitToAction(float seconds, Action action) => Wait.RealSeconds(seconds).Then(action);

    /// <summary>
    /// Sets the colour to white with a new alpha, so a tint given to the graphic before is lost.
    /// </summary>
    private static IEnumerator Fade(Graphic graphic, bool isIn, float seconds) =>
        Tween.Steps(seconds, share => graphic.color = new(Color.White, isIn ? share : 1 - share), ClockKind.Frame);

    private IEnumerator ShowEarth()
    {
        // Read once, when the routine is made. Taken anew in each step, the target would move away
        // along with the sky.
        var skyTarget = skyRect.anchoredPosition + SkyDrift;
        return Tween.Steps(DriftSeconds, _ =>
        {
            // A share of what is left, so the drift slows as it nears the target: at 60 frames a
            // second it is .1 / 60, about .0017 a frame. The clamp keeps a very long frame from
            // overshooting.
            float share = Math.Clamp(earthSpeed * Clock.frameDelta, 0, 1);
            earthRect.anchoredPosition = Vector2.Lerp(earthRect.anchoredPosition, targetEarthPos, share);
            skyRect.anchoredPosition = Vector2.Lerp(skyRect.anchoredPosition, skyTarget, share);
        }, ClockKind.Frame);
    }

    /// <summary>A list that is too short to bring the heroes still ends the intro.</summary>
    private IEnumerator ShowSubtitles()
    {
        float end = Clock.realNow;
        foreach (var (currentSubtitleIndex, subtitle) in subtitles.Index())
        {
            if (currentSubtitleIndex == BossesSubtitle) StartRoutine(ShowBoss());
            if (currentSubtitleIndex == HeroesSubtitle) StartRoutine(ShowHeroes());
            yield return ShowCurrentSubtitle(subtitle);
            // Added to the planned end and not to the present time, so delays do not pile up. If a
            // subtitle's fades and hold take 4.2 seconds instead of 4, its pause shrinks from .5
            // to .3.
            end += 2 * SubtitleFade + subtitle.subtitleTTL + subtitle.pauseAfter;
            yield return HideSubtitle(end);
        }
        // With more than four subtitles ShowHeroes leads to the logo; calling it here as well
        // would show it twice.
        if (subtitles.Count <= HeroesSubtitle) ShowLogo();
    }

    private IEnumerator ShowCurrentSubtitle(SubtitlesProperty subtitle)
    {
        message.Says(subtitle.textId);
        yield return Fade(message, isIn: true, SubtitleFade);
        yield return Wait.RealSeconds(subtitle.subtitleTTL);
    }

    /// <param name="end">In real time. The pause is shorter when frames came late, or the subtitles would fall behind the voice.</param>
    private IEnumerator HideSubtitle(float end)
    {
        yield return Fade(message, isIn: false, SubtitleFade);
        if (end > Clock.realNow) yield return Wait.RealSeconds(end - Clock.realNow);
    }

    /// <summary>
    /// One god after another: 3 seconds of fading and .375 of pause make 3.375, three beats of
    /// 1.125. The fifth begins after 4 * 3.375 = 13.5 seconds, just as the heroes start to rise.
    /// </summary>
    private IEnumerator ShowBoss()
    {
        foreach (var (currentBossIndex, boss) in bosses.Index())
        {
            if (currentBossIndex > 0) yield return Wait.RealSeconds(timeBetweenBosses);
            yield return Fade(boss, isIn: true, BossFade);
        }
    }

    private IEnumerator ShowHeroes()
    {
        PlaySound(cometMusic, AudioType.Music);
        // The drift has to end before the positions are read, or two routines would write to earth
        // and sky in the same frames.
        drift?.Stop();
        Vector2 heroesFrom = heroes.rect.anchoredPosition, earthFrom = earthRect.anchoredPosition, skyFrom = skyRect.anchoredPosition;
        yield return Tween.Steps(timeToShowHeroes, share =>
        {
            heroes.rect.anchoredPosition = Vector2.Lerp(heroesFrom, targetHeroesPos, share);
            heroes.opacity = share;
            Lift(earthRect, earthFrom, share);
            // Half the share makes the sky rise 12 units while the earth rises 24, which gives
            // depth. Its scale also goes half the way.
            Lift(skyRect, skyFrom, share / 2);
        }, ClockKind.Frame);
        // Both waits count from the end of the rise. The comet flies from 1.5 to 4.5 seconds, so
        // the closing fade, which begins at 4, catches its last part.
        StartRoutine(IEWaitToAction(CometAfter, MoveComet));
        StartRoutine(IEWaitToAction(ClosingAfter, ShowLogo));
    }

    private void Lift(UiRect layer, Vector2 from, float share)
    {
        layer.anchoredPosition = from + new Vector2(0, moveEarthUp * share);
        layer.scale = Vector2.Lerp(Vector2.One, earthHeroesScale, share);
    }

    private void MoveComet()
    {
        var from = cometRect.anchoredPosition;
        Tween.Run(this, timeMoveComet, share =>
        {
            cometRect.anchoredPosition = from + CometFlight * share;
            // Fully opaque up to a share of .2, then fading in step with the flight: alpha is .6
            // at a share of .8 - .2 + .0, that is at .6, and .2 at the end.
            comet.color = new(Color.White, 1 - Math.Clamp(share - CometFadesFrom, 0, 1));
        }, ClockKind.Frame);
    }

    private void ShowLogo() => UIFade.Instance.FadeIn(Color.Black, () =>
    {
        // Runs once the screen is black, so the plate covers the whole scene unseen. The old
        // sounds are reset before the title music starts, which would otherwise be among them.
        logo.opacity = 1;
        SoundManager.Instance?.ResetAllSounds(SoundsFade);
        PlaySound(titleMusic, AudioType.Music);
        // The logo's time counts from the end of the fade-out, that of the eyes from the moment
        // the black begins to lift.
        UIFade.Instance.FadeOut(() => StartRoutine(IEWaitToAction(timeOnLogo, LeaveLogo)));
        StartRoutine(IEWaitToAction(EyesOpenAfter, () => title.openEyes = 2));
    }, ClosingFade);

    /// <summary>What still rings fades with the picture, before the menu's song begins.</summary>
    private void LeaveLogo()
    {
        SoundManager.Instance?.ResetAllSounds(UIFade.TransitionTime);
        Finish();
    }
}
