using GamePlayEvents;

/// <summary>The one body that has not walked home. Given a filled syringe it does, and the drawer with its effects rolls out.</summary>
internal static class Slab
{
    private const float SittingUp = 2.4f, InTheDark = 1.4f, UntilDrawer = 5.4f;       // seconds
    private const float AboveHat = 1.9f;                            // units

    [Template("Scenes/Slab")]
    private static SceneObject Scene() => StagedScene.Plan("Slab", scene =>
    {
        TheTrayHasASyringe(scene);
        TheDrawerOpens(scene, HeGoesHome(scene));
    });

    private static void TheTrayHasASyringe(StagedScene scene)
    {
        var tray = scene.Usable<UseRoomObjectEventTrigger>("Props/Slab/Tray");
        tray.gamePlayEvents = [scene.Event("Clink")];
        tray.OnUse += scene.Hands("Syringe", "Syringe", at: scene.Find("Marks/Spawn"));
        tray.OnUse += scene.Step("Taken", showDone: tray.Open).ActivateQuest;
    }

    /// <summary>A second trolley takes the body's place. On it he sits up and tips his hat; then the light fails, and it is empty.</summary>
    private static IntactDeadBody HeGoesHome(StagedScene scene)
    {
        var lying = StagedScene.MarkAsGoal(scene.Find("Props/Slab/Body"));
        var trolley = Template.Get("Props/Slab/Trolley").Make(lying.parent, lying.position);
        var prints = PropPicture.Show(scene.Find("Marks/Route"), "Objects/Slab/Prints 1", "FloorStains");
        var body = lying.Add(new IntactDeadBody
        {
            mainSprite = lying.Get<SpriteView>()!, obstacleCollider = lying.Get<BoxCollider>(), roomItem = lying.Get<RoomItem>(),
            reflectionFloor = lying.GetBelow<SpriteReflection>()?.Object, gameEvent = scene.Event("Label"),
        });
        var hero = scene.Add(new QuestInputHeroControl { isDuplicateDisableInput = true });
        var farewell = scene.Says(trolley.Child("Voice", above => above.localPosition = new(0, AboveHat)), "Obliged");
        var sitting = scene.Delay(SittingUp);
        var dark = scene.Delay(InTheDark);
        var steps = scene.Runs("Steps", at: trolley);
        trolley.SetActive(false);
        prints.enabled = false;

        body.qStatus = scene.Step("Gone", showDone: () => { body.Call(IntactDeadBody.finish); ShowEmpty(); });
        scene.Key("Slab.Dose").OnActivate += () => { hero.DisableInput(); trolley.SetActive(true); farewell.PlayMessages(0); sitting.StartWait(); };
        sitting.OnWait += () => { UIFade.ToBlack(); steps.Run(); dark.StartWait(); };
        dark.OnWait += () => { ShowEmpty(); UIFade.Back(); hero.EnableInput(); };
        return body;

        void ShowEmpty()
        {
            body.Activate();
            trolley.SetActive(true);
            trolley.Get<Animator>()!.SetFlag("Empty", true);
            prints.enabled = true;
        }
    }

    private static void TheDrawerOpens(StagedScene scene, IntactDeadBody body)
    {
        var drawer = scene.Usable<QuestCloseObject>("Props/Slab/Drawers");
        var errand = drawer.Object.Add(new MiniQuestHelper { miniQuestKey = "g2" });
        var released = scene.Add(new QuestObserverCloseObjects { items = [body.Object], waitActivateEventSeconds = UntilDrawer });
        drawer.closeEvent = scene.Event("Effects");
        drawer.events = [scene.Event("Reward")];

        released.OnActivate += () => { RollOut(); drawer.Open(); };
        errand.OnOpen += () => { RollOut(); released.isActivate = true; };

        void RollOut() => drawer.Get<Animator>()!.SetFlag("Open", true);
    }
}
