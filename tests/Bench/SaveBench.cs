using Engine;
using ZoneGeneration;

namespace Bench;

/// <summary>What a checkpoint costs at the end of the largest chapter, and what it costs to continue from it.</summary>
public static class SaveBench
{
    private const int LargestChapter = 4, Rounds = 9;
    private const float Frame = 1 / 60f;

    public static void Run()
    {
        Marked.Include(typeof(Game).Assembly);
        World.Reset();
        var folder = Storage.folder = Directory.CreateTempSubdirectory("bench").FullName;
        Game.Start(new());
        World.Step(Frame);
        GameInitializer.InitGame();
        StoryController.CreateAndStartNewStory(UserProfileController.profile!.globalHeroProgress.GetHeroesProgress(HeroType.Detective)!,
            GameDifficultyType.Normal);
        var story = StoryController.currentStory!.caseData;
        story.zoneList.GoToChapter(LargestChapter);
        PlayToBuiltZone();
        PlunderZone();

        double save = Measure.InTurn(warmUp: 3, Rounds, Checkpoint)[0];
        var full = story.zoneSaveData!;
        int things = full.rooms.Sum(room => room.pickableItems.Length);
        System.Console.WriteLine($"a save with its snapshot of {full.rooms.Length} rooms and {things} things on the floor: {save:0.0} ms");

        var bare = new ZoneSaveData { zoneName = full.zoneName, seed = full.seed };                 // the same zone, with nothing to restore
        var times = Measure.InTurn(warmUp: 1, Rounds, () => Continue(full), () => Continue(bare));
        System.Console.WriteLine($"from Continue to play: {Measure.Beside(times[0], times[1], "ms", "the same zone new")}");
        World.Reset();
        Directory.Delete(folder, recursive: true);

        void Continue(ZoneSaveData snapshot)
        {
            story.zoneSaveData = snapshot;
            StoryController.ContinueStory();
            PlayToBuiltZone();
        }
    }

    /// <summary>Story and progress both change, or their files would not be written.</summary>
    private static void Checkpoint()
    {
        int money = ++PlayerManager.instancePlayer!.inventory!.money;
        GameAchievemntsController.data.SetIntValue("Bench", money);
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
    }

    /// <summary>Until the loading screen has nothing left to do but to wait for a key.</summary>
    private static void PlayToBuiltZone()
    {
        var old = ZoneGenerator.Instance;
        while (ZoneGenerator.Instance == old || ZoneManager.Instance?.playStatistic == null) World.Step(Frame);
    }

    private static void PlunderZone()
    {
        var zone = ZoneManager.Instance!;
        foreach (var room in zone.roomCatalog)
        {
            zone.EnterRoom(room, room.GetRandIniPlayerPos(out var facing), facing);
            room.KillAllEnemies();
            room.GetAllChests().ForEach(chest => chest.Open());
        }
    }
}
