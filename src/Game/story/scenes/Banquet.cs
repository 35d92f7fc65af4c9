/// <summary>Tsathoggua sleeps through the dinner in his honour, on top of the way out. When the hostess is dead he can be asked to move.</summary>
internal static class Banquet
{
    private static readonly Vector2 Reach = new(3, .9f);            // units around his feet in which he can be spoken to

    [Template("Scenes/Banquet")]
    private static SceneObject Scene() => StagedScene.Plan("Banquet", scene =>
    {
        var god = scene.Find("Props/Banquet/Tsathoggua");
        var doll = scene.Find("Marks/Spawn");
        var still = doll.Add(new SpriteView("", "Player") { darkest = SpriteView.ForActors });
        var audience = god.Add(new TsathogguaController
        {
            startDialog = scene.Event("Woken"), dialogs = [scene.Event("Six"), scene.Event("Overslept"), scene.Event("Breakfast")],
            doll = doll, animator = god.Get<Animator>()!,
        });
        var bedside = scene.WayOutAt(god, Reach, calls: ["Mumble"], dialogue: "Heap", then: Begin);
        doll.Add<GroundShadow>();
        doll.SetActive(false);

        audience.animator.Entered += HoldStep;
        audience.animator.Raised += _ => audience.EndSpecialAnim();
        scene.Key("Banquet.Leave").OnActivate += audience.FinishedDialogue;
        scene.CountsAsBoss(scene.Find("Spawn/Cassilda").Get<MonsterSpawnPoint>()!);
        scene.OpenAfterBoss(bedside);

        void Begin()
        {
            var hero = PlayerManager.instancePlayer!.anim;
            still.sprite = (hero.costume ?? hero.look!).clips["IdleUp"].frames[0].sprite;
            audience.StartCatSacene();
        }

        // "State" names a step for two frames only; the trigger of the same name plays it to its end
        void HoldStep(string step)
        {
            if (step != "") audience.animator.SetTrigger(step);
        }
    });
}
