using System.Collections;

/// <summary>As the Witch comes up to the road the Postman trots by, and loses a bundle of letters that belongs in the <see cref="LetterBox"/>.</summary>
internal static class PostRoad
{
    private const float LosesThem = 1.9f;                           // seconds into his round
    private const float Dusk = 1.2f;                                // units at each end of the road in which he fades

    [Template("Figures/Postman")]
    private static SceneObject Postman() => EnemyTemplate.Build<MovingNPC>(voice: "God", walk: "Heavy", wounds: "Blood", postman =>
    {
        postman.Is(EnemyType.Melee, EnemyRace.Ghouls, health: 1000, speed: 3, sight: 0, hit: 0, role: EnemyRole.NPC);
        postman.anim.look = Sprites.GetLook("Enemies/ShubNiggurathAvatarBoss");
    }, size: new(1.6f, 1.7f));

    [Template("Scenes/PostRoad")]
    private static SceneObject Scene() => StagedScene.Plan("PostRoad", scene =>
    {
        var road = scene.FindAll("Marks/Route");
        var verge = scene.Find("Marks/Area").Add(new TriggerHelper { triggerEnterObjectTag = Tags.Player });
        var round = scene.Add(new MoveNpcController { npc = Template.Get("Figures/Postman"), spawnPoint = road[0], npcPoints = road[1..] });
        var halfway = scene.Delay(LosesThem);
        var (horn, letters, remark) = (scene.Runs("Horn"), scene.Runs("Letters", at: scene.Find("Marks/Spawn")), scene.Runs("Dropped"));
        var greeting = scene.Runs("Greeting");
        var lost = scene.Step("Lost", showDone: () => verge.Object.SetActive(false));

        verge.hooks =
        [
            () => verge.Object.SetActive(false), horn.Run, round.SpawnAndRunNpc,
            () => round.StartRoutine(FadeAtTheEnds(round.movingNPC!, road)), halfway.StartWait,
        ];
        halfway.OnWait += () => { lost.ActivateQuest(); letters.Run(); greeting.Run(); };
        round.OnFinish += () => { round.Finish(); remark.Run(); };
    });

    private static IEnumerator FadeAtTheEnds(MovingNPC postman, SceneObject[] road)
    {
        var shadow = postman.shadow!.Get<GroundShadow>()!;
        while (postman is { exists: true, Object.isActive: true })
        {
            float fromEnd = MathF.Min(Vector2.Distance(postman.Feet, road[0].position), Vector2.Distance(postman.Feet, road[^1].position));
            shadow.opacity = Math.Clamp(fromEnd / Dusk, 0, 1);
            postman.spriteRenderer.color = new Color(Color.White, shadow.opacity);
            yield return null;
        }
    }
}
