/// <summary>
/// A man has been walled up twice over. His chisel brings the outer wall down, for his blanket he pushes out the inner one, and then he parts with
/// his reading. Both things lie in <see cref="Pledges"/>.
/// </summary>
internal static class Niche
{
    private const float RemarkPause = 8, GetsWarm = 1.6f;           // seconds

    private static bool HasChisel => PlayerManager.instancePlayer?.inventory?.allItems.Exists(static slot => slot.item?.data.Id == "Chisel") == true;

    [Template("Scenes/Niche")]
    private static SceneObject Scene() => StagedScene.Plan("Niche", scene =>
    {
        var wall = scene.Usable<QuestItemWall>("Props/Niche/Wall");
        var reading = scene.Usable<QuestCloseObject>("Props/Niche/Reading");
        var walledUp = StagedScene.MarkAsGoal(scene.Find("Props/Niche/Man"));
        var man = walledUp.Add(new Immured
        {
            closeState = walledUp, openState = scene.Beneath(walledUp, "Props/Niche/Freed"),
            currentGamePlayEvent = scene.Event("Draught"), nextGamePlayEvent = scene.Event("Blanket"), finalGamePlayEvent = scene.Event("Thanks"),
        });
        walledUp.Get<RoomItem>()!.isQuestObject = reading.Get<RoomItem>()!.isQuestObject = false;
        HeTalksThroughTheBricks(scene, wall, man);
        TheWallComesDown(scene, wall, man);
        HeHandsOverHisReading(scene, man, reading);
    });

    private static void HeTalksThroughTheBricks(StagedScene scene, QuestItemWall wall, Immured man)
    {
        var wishes = scene.Says(wall.Object, "InPawn", "Thursday", "Pointing", "News");
        var call = scene.Says(wall.Object, "Ring", "Thursday");
        var shivers = scene.Says(wall.Object, "Knees", "Thursday", "News");
        var mumble = scene.Runs("Mumble", at: wall.Object);
        QuestMessageHelper? subject = null;
        int turn = 0;
        scene.Every(RemarkPause).OnWait += () =>
        {
            if (man.isOpen) return;
            var words = !wall.isActive ? shivers : HasChisel ? call : wishes;
            turn = words == subject ? turn + 1 : 0;                 // the first remark is about what he needs next
            subject = words;
            words.PlayMessages(turn % words.messages.Length);
            mumble.Run();
        };
        scene.Key("Niche.Chisel").OnActivate += call.Hush;
    }

    private static void TheWallComesDown(StagedScene scene, QuestItemWall wall, Immured man)
    {
        wall.gamePlayEvent = scene.Event("Brick");
        var shake = scene.Add<QuestShakeCameraEffect>();
        var fallen = scene.Step("Fallen", showDone: () =>
        {
            wall.OnSuccessfulQuestEvent();
            wall.SetRoomItemField(false);
            wall.Get<Animator>()!.SetFlag("Down", true);
            man.Get<RoomItem>()!.isQuestObject = !man.isOpen;
        });

        scene.Key("Niche.Chisel").OnActivate += () => { fallen.ActivateQuest(); man.SetRoomItemField(true); shake.Shake(); };
    }

    /// <summary>If she leaves before he has thanked her, the reading itself leads to his thanks.</summary>
    private static void HeHandsOverHisReading(StagedScene scene, Immured man, QuestCloseObject reading)
    {
        reading.closeEvent = scene.Event("NotFinished");
        reading.events = [scene.Event("Reward")];
        var errand = reading.Object.Add(new MiniQuestHelper { miniQuestKey = "t3" });
        var pause = scene.Delay(GetsWarm);
        var warm = scene.Step("Warm", showDone: () =>
        {
            man.SetRoomItemField(false);
            man.OnSuccessfulQuestEvent();
            reading.closeEvent = man.finalGamePlayEvent;
            reading.Get<RoomItem>()!.isQuestObject = !reading.isOpen;
        });

        scene.Key("Niche.Blanket").OnActivate += () => { warm.ActivateQuest(); reading.SetRoomItemField(!reading.isOpen); pause.StartWait(); };
        pause.OnWait += () => { if (!reading.isOpen) man.PlayFinalEvent(); };
        scene.Key("Niche.Reading").OnActivate += reading.Open;
        reading.OnOpen += ShowTaken;
        errand.OnOpen += ShowTaken;

        void ShowTaken() => reading.Get<Animator>()!.SetFlag("Taken", true);
    }
}
