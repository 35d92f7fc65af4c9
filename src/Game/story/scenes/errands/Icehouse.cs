using GamePlayEvents;

/// <summary>The ice company's penguin is frozen fast on its round. Freed, it makes its delivery to the cave, which gives back what it doesn't like.</summary>
internal static class Icehouse
{
    private const float SatchelFlies = 1.4f;                        // seconds

    [Template("Props/Icehouse/Penguin")]
    private static SceneObject Stuck()
    {
        var made = new SceneObject("Penguin").Looking("Figures/StuckPenguin").Approachable();
        return made.Add(new StackPenguine { poitnSpawn = made.Child("Start", start => start.localPosition = new(0, EnemyTemplate.FootDepth)) }).Object;
    }

    [Template("Figures/Penguin")]
    private static SceneObject Penguin() => EnemyTemplate.Build<MovingNPC>(voice: "Vermin", walk: "Claws", wounds: "Blood", penguin =>
    {
        penguin.Is(EnemyType.Melee, EnemyRace.Beast, health: 1000, speed: 2.4f, sight: 0, hit: 0, role: EnemyRole.NPC);
        penguin.anim.look = Sprites.GetLook("Enemies/Penguin");
    });

    [Template("Scenes/Icehouse")]
    private static SceneObject Scene() => StagedScene.Plan("Icehouse", scene =>
    {
        var satchel = scene.Object.Child("Satchel").Add(new QuestCloseObject { events = [scene.Event("Reward")] });
        HeFreesIt(scene, scene.Find("Props/Icehouse/Penguin"), scene.Find("Walls/Icehouse/Cave").Get<Animator>()!, satchel);
        TheCaveEats(scene, scene.Find("Walls/Icehouse/Cave"), satchel);
    });

    /// <summary>The errand is done when the satchel is back. A zone that was saved before has the penguin stuck again.</summary>
    private static void HeFreesIt(StagedScene scene, SceneObject stuck, Animator jaws, QuestCloseObject satchel)
    {
        var sight = scene.OnEntry("Sight");
        var foot = stuck.Add(new UseRoomObjectEventTrigger { gamePlayEvents = [scene.Event("Crack")] });
        var errand = satchel.Object.Add(new MiniQuestHelper { miniQuestKey = "p3" });

        foot.OnUse += () => { Hide(); stuck.Get<StackPenguine>()!.PenguinOut(); };
        errand.OnOpen += () => { Hide(); foot.Open(); sight.isStarted = true; jaws.SetFlag("Fed", true); };

        void Hide() => stuck.Get<SpriteView>()!.enabled = stuck.Get<GroundShadow>()!.enabled = stuck.Get<Animator>()!.enabled = false;
    }

    /// <summary>The route's marks are passed from the lowest to the highest.</summary>
    private static void TheCaveEats(StagedScene scene, SceneObject mouth, QuestCloseObject satchel)
    {
        var jaws = mouth.Get<Animator>()!;
        var cave = mouth.Add(new Cave { penguin = Template.Get("Figures/Penguin"), penguinPoints = [.. scene.FindAll("Marks/Route").Reverse()] });
        var meal = mouth.Add(new QuestGameplayEventHelper { gamePlayEvents = [scene.Event("Quake"), scene.Event("Swallow"), scene.Event("Digest")] });
        var flight = scene.Delay(SatchelFlies);

        cave.OnPenguinFinish += () => { jaws.SetFlag("Chew", true); meal.Run(); };
        scene.Key("Icehouse.Return").OnActivate += () => { jaws.SetFlag("Spit", true); flight.StartWait(); };
        flight.OnWait += () => { jaws.SetFlag("Fed", true); cave.Finish(); satchel.Open(); };
    }
}
