/// <summary>The platform that is not on the timetable. Its ledger ends the game, its bed leads back to it, and its trains never stop.</summary>
internal static class Six
{
    private const float FirstTrain = 3, TrainSeconds = 7, BetweenTrains = 24;
    private const float RailsLeft = -8;                             // units from the platform's left end
    private static readonly Vector2 TrainFrom = new(-34, -2.9f), TrainTo = new(44, -2.9f), HeadlampAt = new(25, 1.6f);
    private static readonly Lights Headlamp = new(7, new(255, 236, 190), 1.5f, Below: 0);

    [Template("Scenes/Six")]
    private static SceneObject Scene() => StagedScene.Plan("Six", scene =>
    {
        var sleep = scene.Add(new QuestTeleportInZone { zoneOut = new() { name = "PlatformSix" }, sound = SoundClip.Get("Cthulhu/Yawn") });
        Tells(scene, "Bag");
        Tells(scene, "Bed").events = [new("Open", sleep.Teleporting)];
        Tells(scene, "Ledger").events = [new("Open", scene.Add<MarrowickSecret>().Activate)];
        TrainsPass(scene);
    });

    private static QuestDialogObject Tells(StagedScene scene, string thing)
    {
        var teller = scene.Usable<QuestDialogObject>("Props/Six/" + thing);
        teller.dialogue = scene.Event(thing);
        return teller;
    }

    private static void TrainsPass(StagedScene scene)
    {
        var track = scene.Find("Objects/Six/Track");
        var wait = scene.Every(FirstTrain);
        SceneObject? last = null;
        wait.OnWait += () =>
        {
            wait.waitSeconds = BetweenTrains;
            last?.Destroy();
            if (World.Find<UICreditsScreen>() != null) return;
            last = Template.Get("Objects/Six/Train").Make(track, track.position);
            SoundManager.PlayAt(track.position, SoundClip.Get("Station/Whistle"));
        };
    }

    [Template("Objects/Six/Track")]
    private static SceneObject Track()
    {
        var track = HallTemplates.Rails();
        foreach (var rails in track.children) rails.localPosition += new Vector2(RailsLeft, 0);
        return track;
    }

    [Template("Objects/Six/Train")]
    private static SceneObject Train()
    {
        var passage = new SceneObject("Passage");
        var train = passage.Child("Train", cars => cars.localPosition = TrainFrom);
        LastTrain.AddCars(train);
        train.Child("Headlamp", lamp => lamp.localPosition = HeadlampAt).With(Headlamp);
        train.Add(new MoveToPoint { endPosition = passage.Child("End", end => end.localPosition = TrainTo), time = TrainSeconds });
        return passage;
    }

    [Template("Exits/OpenPortal")]
    private static SceneObject Portal() => PortalExit.Build(new("Portal"), ExitType.ActivateOnStart, NextZoneType.Save).Object;
}
