using GamePlayEvents;

/// <summary>
/// Twelve empty beds breathe together and three do not. The night nurse asks through her pipe to have these tucked in; then her desk gives up her notes.
/// </summary>
internal static class Dormitory
{
    private const float RemarkPause = 6, CalmPause = 1, LookAtDesk = 2.4f;      // seconds

    [Template("Scenes/Dormitory")]
    private static SceneObject Scene() => StagedScene.Plan("Dormitory", scene =>
    {
        var beds = scene.UsableAll<UseRoomObjectEventTrigger>("Props/Dormitory/RestlessBed");
        var desk = scene.Usable<QuestCloseObject>("Props/Dormitory/Desk");
        TheNurseTalks(scene, beds);
        HeTucksThemIn(scene, beds);
        TheDeskOpens(scene, beds, desk);
    });

    /// <summary>She counts the beds that are left, and in between asks again. When none is left she has other things to say.</summary>
    private static void TheNurseTalks(StagedScene scene, UseRoomObjectEventTrigger[] beds)
    {
        var pipe = scene.Find("Props/Dormitory/Pipe");
        var murmur = scene.Runs("Murmur", at: pipe);
        var count = scene.Says(pipe, "NoneLeft", "OneLeft", "TwoLeft", "ThreeLeft");
        var request = scene.Says(pipe, "TuckThemIn");
        var gossip = scene.Says(pipe, "Visitors", "Tortoise", "Turned");
        var pause = scene.Every(RemarkPause);
        bool hasCounted = false;

        pause.OnWait += () =>
        {
            if (Left() == 0) gossip.PlayRandomMessage();
            else if (hasCounted) request.PlayRandomMessage();
            else count.PlayMessages(Left());
            hasCounted = !hasCounted;
            murmur.Run();
        };
        foreach (var bed in beds)
            bed.OnUse += () =>
            {
                count.PlayMessages(Left());
                hasCounted = true;
                murmur.Run();
                pause.Restart();
            };

        int Left() => beds.Count(bed => !bed.isUsed);
    }

    /// <summary>After each bed the whole ward draws breath anew, so that the bed falls into step.</summary>
    private static void HeTucksThemIn(StagedScene scene, UseRoomObjectEventTrigger[] beds)
    {
        SceneObject[] ward = [.. beds.Select(bed => bed.Object), .. scene.FindAll("Props/Dormitory/Bed"), scene.Find("Walls/Dormitory/Bellows")];
        foreach (var (number, bed) in beds.Index())
        {
            var tucked = scene.Step($"Bed{number}", showDone: bed.Open);
            bed.gamePlayEvents = [scene.Event("Tuck")];
            bed.OnUse += tucked.ActivateQuest;
            bed.OnUse += () => Array.ForEach(ward, breather => breather.Get<Animator>()!.Restart());
        }
    }

    /// <summary>The desk opens once all beds are tucked in. Until then he can talk to the nurse there.</summary>
    private static void TheDeskOpens(StagedScene scene, UseRoomObjectEventTrigger[] beds, QuestCloseObject desk)
    {
        desk.closeEvent = scene.Event("Nurse");
        desk.events = [scene.Event("Reward")];
        var errand = desk.Object.Add(new MiniQuestHelper { miniQuestKey = "d2" });
        var allAsleep = scene.Add(new QuestObserverCloseObjects { items = [.. beds.Select(bed => bed.Object)], waitActivateEventSeconds = CalmPause });
        var hero = scene.Add(new QuestInputHeroControl { isDuplicateDisableInput = true });
        var camera = scene.Add(new QuestCameraFocusHelper { target = desk.Object, speed = 3 });
        var look = scene.Delay(LookAtDesk);

        allAsleep.OnActivate += () => { hero.DisableInput(); camera.FocusOnTarget(); look.StartWait(); };
        camera.OnFocusTarget += RollUpLid;
        look.OnWait += () => { RollUpLid(); camera.ReturnToPlayerFocus(); hero.EnableInput(); desk.Open(); };
        errand.OnOpen += () => { RollUpLid(); allAsleep.isActivate = true; };

        void RollUpLid() => desk.Get<Animator>()!.SetFlag("Open", true);
    }
}
