using System.Collections;

/// <summary>A zone has no exit: after its last fight, or after a death, the next story begins. Where no story is played, the same place begins anew.</summary>
public sealed class NextStory : Component
{
    private const float AfterVictory = 3, AfterDeathEffects = 1;    // seconds; the effects of a death take two
    private const float SoundFade = .6f;                            // seconds, the last of either wait

    private Routine? waiting;

    /// <summary>A new story of the Detective.</summary>
    public static void Begin()
    {
        GameInitializer.InitGame();
        if (UserProfileController.profile?.globalHeroProgress.GetHeroesProgress(HeroType.Detective) is { } hero) StoryController.CreateAndStartNewStory(hero, GameDifficultyType.Normal);
    }

    protected override void Started()
    {
        GamePlayStateManager.Inst!.specialDie = () => EndIn(AfterDeathEffects);
        ZoneManager.Instance!.RoomComplete += CheckVictory;
    }

    protected override void Enabled() => GamePlayStateManager.OnGamePlayIsInitialize += WatchHero;

    protected override void Disabled() => GamePlayStateManager.OnGamePlayIsInitialize -= WatchHero;

    private static void WatchHero() => PlayerManager.instancePlayer!.OnDie += Mourn;

    private static void Mourn()
    {
        if (!PlayerManager.instancePlayer!.IsResurrecting() && SoundManager.Instance is { } sounds) sounds.ChangeMusic(sounds.GetSpecialMusic(SpecialMusicType.CharacterDeath), loop: true);
    }

    private void CheckVictory()
    {
        if (!ZoneManager.isRoomTestScene && ZoneManager.Instance!.actualRoom is { roomType: RoomType.Final }) EndIn(AfterVictory);
    }

    private void EndIn(float seconds) => waiting ??= StartRoutine(End(seconds));

    private static IEnumerator End(float seconds)
    {
        yield return Wait.Seconds(seconds - SoundFade);
        Sounds.TypeMixerContainer.Instance?.FadeOutVolume(SoundFade);
        yield return Wait.Seconds(SoundFade);
        GamePlayStateManager.Inst!.inputOff.Hold(typeof(NextStory));
        if (StoryController.currentStory != null) Begin();
        else StoryController.StartMission();
    }
}
