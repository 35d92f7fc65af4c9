/// <summary>Five lamps blink in turn, then pause. Breaking the one that begins puts out all and opens the foreman's locker; any other gives a shock.</summary>
internal static class TestBench
{
    private const string Lamp = "Props/TestBench/Lamp";
    private const float Beat = .55f, RemarkPause = 9;               // seconds
    private const int DarkBeats = 4;

    /// <summary>The lamps by their place on the bench, as they blink.</summary>
    private static readonly int[] Order = [3, 0, 2, 4, 1];
    private static readonly Lights Flash = new(4.6f, new(255, 226, 150), 1.3f);

    [Template("Scenes/TestBench")]
    private static SceneObject Scene() => StagedScene.Plan("TestBench", scene =>
    {
        var bench = scene.FindAll(Lamp);
        RoomProperty[] lamps = [.. Order.Select(place => MakeBreakable(bench[place]))];
        var locker = scene.Usable<QuestCloseObject>("Props/TestBench/Locker");
        locker.closeEvent = scene.Event("Notice");
        locker.events = [scene.Event("Reward")];
        locker.Object.Add(new MiniQuestHelper { miniQuestKey = "p1" });
        TheyBlink(scene, lamps);
        HeBreaksOne(scene, lamps, locker);
    });

    private static RoomProperty MakeBreakable(SceneObject lamp) => lamp.With(Flash).Add(new RoomProperty
    {
        itemStats = new() { health = 1 }, remnants = $"{Lamp} Broken 1", impactSound = "TestBench/Tink", breakSound = "TestBench/Burst",
        isTarget = true, isFragile = true, baseDamageResists = [],  // some of his guns shoot nothing but electricity
    });

    private static void TheyBlink(StagedScene scene, RoomProperty[] lamps)
    {
        var relay = scene.Every(Beat);
        var pause = scene.Every(RemarkPause);
        var rule = scene.Says(scene.Find("Walls/TestBench/Notice"), "Rule");
        int beat = lamps.Length;
        Show();

        relay.OnWait += () => { beat = (beat + 1) % (lamps.Length + DarkBeats); Show(); };
        pause.OnWait += () => { if (lamps[0].Object.isActive) rule.PlayRandomMessage(); };

        void Show()
        {
            for (int turn = 0; turn < lamps.Length; turn++)
            {
                bool isLit = turn == beat && lamps[0].Object.isActive;
                lamps[turn].Get<Animator>()!.SetFlag("Lit", isLit);
                lamps[turn].Get<LightSource>()!.enabled = isLit;
            }
        }
    }

    private static void HeBreaksOne(StagedScene scene, RoomProperty[] lamps, QuestCloseObject locker)
    {
        const float latch = 1.2f;                                   // seconds
        var shock = scene.Runs("Shock");
        var opening = scene.Delay(latch);
        foreach (var (turn, lamp) in lamps.Index())
        {
            var watch = scene.Add(new QuestRoomItemStateHelper { roomItem = lamp });
            var broken = scene.Step($"Lamp{turn}", showDone: () =>
            {
                if (!lamp.isDestroyed) lamp.ShowRemnants();
                lamp.Object.SetActive(false);
                if (turn > 0) return;
                locker.Get<Animator>()!.SetFlag("Open", true);
                if (!locker.isOpen) opening.StartWait();
            });
            watch.OnPropDestroyed += broken.ActivateQuest;
            watch.OnPropDestroyed += () => { if (lamps[0].Object.isActive) shock.Run(); };
        }
        opening.OnWait += locker.Open;
    }
}
