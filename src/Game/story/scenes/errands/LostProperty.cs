using GamePlayEvents;

/// <summary>One gun, large, lies on the counter. Whoever takes it is asked to wait for the owner, and the doors see to it that he does.</summary>
internal static class LostProperty
{
    private const float Waiting = 3.8f, DoorOpens = 1.2f;           // seconds; five together
    private const float ComesOut = .4f;                             // seconds

    [Template("Scenes/LostProperty")]
    private static SceneObject Scene() => StagedScene.Plan("LostProperty", scene =>
    {
        var counter = scene.Usable<QuestCloseObject>("Props/LostProperty/Counter");
        counter.closeEvent = scene.Event("Notice");
        counter.events = [scene.Event("Reward")];
        counter.Object.Add(new MiniQuestHelper { miniQuestKey = "d3" });
        var entrance = scene.Find("Walls/LostProperty/OwnersDoor").Get<Animator>()!;
        var owner = scene.Find("Marks/Spawn").Add(new QuestSpawnEnemy { enemy = Template.Get("Enemies/StarSpawn") });
        var approach = scene.Runs("Approach", at: entrance.Object);
        var doors = scene.Add<QuestLockDoor>();
        var wait = scene.Delay(Waiting);
        var opening = scene.Delay(DoorOpens);
        var tremor = scene.Add(new QuestShakeCameraEffect { force = 1.5f, time = DoorOpens });
        var taken = scene.Step("Taken", showDone: () => counter.Get<Animator>()!.SetFlag("Open", true));
        var settled = scene.Step("Settled", showDone: () => entrance.SetFlag("Open", true));

        counter.OnOpen += () =>
        {
            taken.ActivateQuest();
            AwaitOwner();
        };
        scene.Add<EnterToRoomEventTrigger>().OnEnterRoom += () =>
        {
            if (taken.isActivate && !settled.isActivate) AwaitOwner();              // saved in the fight
        };
        wait.OnWait += () =>
        {
            tremor.Shake();
            entrance.SetFlag("Open", true);
            opening.StartWait();
        };
        opening.OnWait += () =>
        {
            owner.SpawnEnemies();
            var arrived = scene.room.enemyList[^1];
            var shadow = arrived.shadow!.Get<GroundShadow>()!;
            arrived.OnDie += settled.ActivateFlag;
            Tween.Run(scene, ComesOut, share =>
            {
                shadow.opacity = share;
                arrived.spriteRenderer.color = new(Color.White, share);
            });
            doors.Unlock();
        };

        void AwaitOwner()
        {
            doors.Lock();
            wait.StartWait();
            approach.Run();
        }
    });
}
