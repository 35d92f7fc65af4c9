using System.Diagnostics;

/// <summary>The program is killed during random play, also in the middle of a write. The story goes on from the last save, whole.</summary>
public sealed class KillTests
{
    private const int InAnHour = 17, BySignalInAnHour = 3;
    private const int MostTurns = 500, StepsOfASave = 9, MostMilliseconds = 1500;
    private const int KilledBySignal = 128 + 9;

    [Test]
    public void The_story_goes_on_after_kill_upon_kill([Range(1, Soak.Seeds)] int seed)
    {
        using var game = new TestGame(new(), seed);
        var player = new RandomPlayer(game, seed);
        int kills = Math.Max(4, Share(InAnHour)), cutShort = 0;
        for (int kill = 0; kill < kills; kill++)
        {
            Dictionary<string, byte[]>? left = null;
            bool isInWrite = player.dice.Int(0, 2) == 0;
            Play(player, setsOut: kill % 2 == 0, isInWrite, die: () => left ??= FilesOf(Storage.folder), isDead: () => left != null);
            if (Continue(game, player, left!)) cutShort++;
        }
        Soak.Report($"Kill {seed}  {kills} in this process, {cutShort} in the middle of a write");
    }

    /// <summary>Every other victim kills himself in a write; the rest are killed from here, whatever they are doing.</summary>
    [Test, Platform("Linux,MacOsX")]
    public void The_story_goes_on_after_a_kill_by_signal([Range(1, 2)] int seed)
    {
        using var game = new TestGame(new(), seed);
        var player = new RandomPlayer(game, seed);
        int kills = Math.Max(1, (int)Math.Ceiling(Soak.Hours * BySignalInAnHour / 2)), cutShort = 0;
        for (int kill = 0; kill < kills; kill++)
        {
            int chance = seed + 2 * kill;
            var start = new ProcessStartInfo("dotnet", [typeof(KillTests).Assembly.Location]) { RedirectStandardOutput = true };
            start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(KillTests).Assembly.Location;
            start.Environment[StartupHook.Seed] = $"{chance}";
            using var victim = Process.Start(start)!;
            string folder = victim.StandardOutput.ReadLine()!;
            if (chance % 2 == 1 && victim.StandardOutput.ReadLine() != null && !victim.WaitForExit(player.dice.Int(0, MostMilliseconds))) victim.Kill();
            string said = victim.StandardOutput.ReadToEnd();
            victim.WaitForExit();
            var left = FilesOf(folder);
            Directory.Delete(folder, recursive: true);
            Assert.That((victim.ExitCode, said.Trim()), Is.EqualTo((KilledBySignal, "")), $"victim {chance}");
            if (Continue(game, player, left)) cutShort++;
        }
        Soak.Report($"Kill by signal {seed}  {kills}, {cutShort} in the middle of a write");
    }

    /// <summary>The life of the process that is killed. It prints its folder, an empty line when play has begun, and every error.</summary>
    internal static void BeVictim(int seed)
    {
        var game = new TestGame(new(), seed);
        var player = new RandomPlayer(game, seed);
        System.Console.WriteLine(Storage.folder);
        player.SetOut(player.OneOf([.. ContentNames.Zones.Order()]));
        Log.Written += entry => { if (entry.type is LogType.Error or LogType.Exception) System.Console.WriteLine($"{entry.message}\n{entry.stack}"); };
        if (seed % 2 == 0) Play(player, setsOut: false, isInWrite: true, die: Process.GetCurrentProcess().Kill, isDead: () => false);
        var witness = new SaveWitness();
        System.Console.WriteLine();
        while (player.Seconds < 3600)
        {
            player.Turn();
            witness.NoteWritten();
        }
    }

    private static int Share(int inAnHour) => (int)Math.Ceiling(Soak.Hours * inAnHour / Soak.Seeds);

    private static void Play(RandomPlayer player, bool setsOut, bool isInWrite, Action die, Func<bool> isDead)
    {
        var witness = new SaveWitness();
        if (setsOut) player.SetOut(player.OneOf([.. ContentNames.Zones.Order()]));
        int turns = player.dice.Int(0, MostTurns), steps = player.dice.Int(0, StepsOfASave);
        Storage.Changed += _ => { if (turns <= 0 && steps-- == 0) die(); };
        for (; !isDead(); turns--)
        {
            player.Turn();
            witness.NoteWritten();
            if (turns <= 0 && !isInWrite) die();
            if (turns < 0 && turns % (2 * MostTurns) == 0) player.SetOut(player.OneOf([.. ContentNames.Zones.Order()]));   // here nothing is saved
        }
    }

    private static Dictionary<string, byte[]> FilesOf(string folder) =>
        Directory.GetFiles(folder, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(folder, file), File.ReadAllBytes);

    /// <summary>Starts the game on the files that a kill has left. Returns whether the kill cut a write short.</summary>
    private static bool Continue(TestGame game, RandomPlayer player, Dictionary<string, byte[]> left)
    {
        World.Reset();
        Directory.Delete(Storage.folder, recursive: true);
        Storage.MakeFolder(FileSaveSystem.PATH_SAVE_FOLDER.TrimStart('/'));
        foreach (var (name, bytes) in left) File.WriteAllBytes(Path.Combine(Storage.folder, name), bytes);
        var (text, wasWriting) = SaveWitness.Examine();
        game.Restart(player.dice.Int(0, int.MaxValue));
        GameInitializer.InitGame();
        Assert.That(Directory.GetFiles(Storage.folder, "*.broken*", SearchOption.AllDirectories), Is.Empty);

        var saved = text == "" ? null : SaveJson.Read<StoryData>(text, out _);
        Assert.That(StoryController.isCanContinue, Is.EqualTo(saved is { caseData.zoneList.isCompleted: false }));
        if (StoryController.isCanContinue)
        {
            StoryController.ContinueStory();
            game.RunUntil(() => ZoneManager.Instance?.playStatistic != null, within: 15);
            AssertIsPlayed(game, saved!);
        }
        player.RegainControl();
        return wasWriting;
    }

    private static void AssertIsPlayed(TestGame game, StoryData saved)
    {
        string zone = saved.caseData.zoneList.currentZone!.name;
        Assert.That((game.Zone.ZoneConfig!.name, game.Hero.heroType), Is.EqualTo((zone, saved.heroType)));
        if (saved.inventory.items.Any()) Assert.That(Things(game.Hero.inventory!.getInventoryData), Is.EqualTo(Things(saved.inventory)), zone);
        if (saved.caseData.zoneSaveData is not { } rooms || rooms.zoneName != zone) return;
        var now = ZoneSaveHelper.GetSaveData()!;
        Assert.That((now.seed, now.playerData.RoomNumber), Is.EqualTo((rooms.seed, rooms.playerData.RoomNumber)), zone);
        Assert.That(Describe(now), Is.EqualTo(Describe(rooms)), zone);

        static string Things(InventoryData inventory) => SaveJson.Write(inventory);

        // A checkpoint at a door is written before the room behind it is entered.
        IEnumerable<string> Describe(ZoneSaveData state) => state.rooms.Where(room => room.number != rooms.playerData.RoomNumber).Select(room =>
            $"{room.number}: foes {room.isLiveMonsters}, chests {string.Join(' ', room.chestsOpened)}, errand {room.miniQuestActivated}, "
            + string.Join(' ', room.pickableItems.Select(thing => $"{thing.itemId}{thing.amount}")));
    }
}
