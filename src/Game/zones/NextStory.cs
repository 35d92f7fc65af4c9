using System.Collections;

/// <summary>A zone has no exit: after its last fight, or after a death, the next story begins. Where no story is played, the same place begins anew.</summary>
public sealed class NextStory : Component
{
    private const float AfterVictory = 3, AfterDeathEffects = 1;    // seconds; the effects of a death take two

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

    private void CheckVictory()
    {
        if (!ZoneManager.isRoomTestScene && ZoneManager.Instance!.actualRoom is { roomType: RoomType.Final }) EndIn(AfterVictory);
    }

    private void EndIn(float seconds) => waiting ??= StartRoutine(End(seconds));

    private static IEnumerator End(float seconds)
    {
        yield return Wait.Seconds(seconds);
        GamePlayStateManager.Inst!.inputOff.Hold(typeof(NextStory));
        if (StoryController.currentStory != null) Begin();
        else StoryController.StartMission();
    }
}
