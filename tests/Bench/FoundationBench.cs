/*
 * Times a start of the services, and the saving and loading of a profile filled with a story,
 * rooms and flags. Run fills the profile that the last Start has left, saves it once whole, then
 * times saves with small changes, and loads. The storage folder is static and used by the whole
 * program, so a temporary one takes its place until the finally block.
 */
using Engine;

namespace Bench;

/// <summary>Start-up of the services, and a full profile written and read.</summary>
public static class FoundationBench
{
    private const int Rounds = 30, Rooms = 20, Pickups = 10, Flags = 200;

    public static void Run()
    {
        Marked.Include(typeof(Game).Assembly);
        var before = Storage.folder;
        Storage.folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            // The first start also pays for JIT compilation, so it is timed alone and kept out of
            // the median of the 30 that follow.
            double first = Measure.Time(Start), start = Measure.InTurn(0, Rounds, Start)[0];
            UserProfileController.profile!.story = FullStory();
            for (int i = 0; i < Flags; i++) GameAchievemntsController.data.SetIntValue("flag" + i, i);
            GameAchievemntsController.SaveData();
            Game.SaveGame();
            // The saves run before the loads, as declarators are evaluated from left to right.
            double save = Measure.InTurn(0, Rounds, Save)[0], load = Measure.InTurn(0, Rounds, UserProfileController.Initialize)[0];
            System.Console.WriteLine($"start-up of the services: {first:0} ms, {start:0.0} ms once the code is compiled");
            System.Console.WriteLine($"a full profile: saved in {save:0.0} ms, loaded in {load:0.0} ms");
        }
        finally
        {
            // The old path comes back last, because Delete still needs the temporary one.
            World.Reset();
            Directory.Delete(Storage.folder, recursive: true);
            Storage.folder = before;
        }
    }

    private static void Start()
    {
        World.Reset();
        GameInitializer.InitGame();
    }

    /// <summary>With a change in progress and story, as at every checkpoint: what is the same as before isn't written.</summary>
    private static void Save()
    {
        UserProfileController.profile!.globalHeroProgress.spentMoney++;
        UserProfileController.profile.story!.inventory.money++;
        Game.SaveGame();
    }

    private static StoryData FullStory()
    {
        var story = StoryBuilder.GetNewStory(UserProfileController.profile!.globalHeroProgress.heroesProgress[0]);
        story.inventory.items =
        [
            .. Enumerable.Range(0, 32).Select(i => new ItemInventoryData { index = i, itemId = "AidKit_Small", amount = 1, isOpen = true }),
        ];
        story.caseData.zoneSaveData = new()
        {
            zoneName = "Quay_Detective_1",
            rooms = [.. Enumerable.Range(1, Rooms).Select(FullRoom)],
        };
        return story;
    }

    /// <summary>
    /// With 20 rooms of 10 items each, the saved zone holds 200 items.
    /// </summary>
    private static RoomSaveData FullRoom(int number) =>
        new() { number = number, pickableItems = [.. Enumerable.Range(0, Pickups).Select(_ => new PickableItemData { itemId = "TNT" })] };
}
