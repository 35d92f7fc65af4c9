/// <summary>
/// A mother waits before her own door, at which somebody knocks from inside. She hands over a coat for her boy, who is in the <see cref="NetLoft"/>.
/// When she hears that he has it she fades, and the door opens.
/// </summary>
internal static class Doorstep
{
    public const string MotherPath = "Props/Doorstep/Mother";

    /// <summary>
    /// Fading has to agree with FranticMother.FadeOut: an opacity of 1, lost at .5 a second, takes
    /// 2 seconds. With the swing of 1.6 the door opens 3.6 seconds after she is told.
    /// </summary>
    private const float CallPause = 7, Fading = 2, DoorSwings = 1.6f;       // seconds

    [Template(MotherPath)]
    private static SceneObject Mother()
    {
        var made = new SceneObject("Mother").Looking("Figures/Mother").Approachable().Solid();
        return made.Add(new FranticMother { sourceKey = "Doorstep.Mother", mainSprite = made.Get<SpriteView>()!, outline = made.Get<SpriteOutline>() }).Object;
    }

    [Template("Scenes/Doorstep")]
    private static SceneObject Scene() => StagedScene.Plan("Doorstep", scene =>
    {
        var mother = scene.Find(MotherPath).Get<FranticMother>()!;
        SheSendsHimOff(scene, mother);
        TheDoorOpens(scene, mother);
    });

    private static void SheSendsHimOff(StagedScene scene, FranticMother mother)
    {
        mother.lostBoy = Template.Get(NetLoft.BoyPath).Get<LostBoy>()!;
        mother.startDialogueNoBoy = scene.Event("Lost");
        mother.startDialogueBoyFound = scene.Event("Found");
        // The mother's own answer also switches the boy's key on. Doing it here as well means that
        // a step already done brings back both the bare look and the boy.
        mother.qHelperActivateBoy = scene.Step("Sent", showDone: () => { PartWithCoat(); mother.ActivatBoy(); });
        var handOver = scene.Hands("Blue_Coat", "Coat", at: scene.Find("Marks/Spawn"));
        var calls = scene.Says(mother.Object, "Call", "Supper");
        var pause = scene.Every(CallPause);

        // Once the boy is found she stops calling, though the pause runs on.
        pause.OnWait += () => { if (!mother.isFindBoy) calls.PlayRandomMessage(); };
        scene.Key("Doorstep.Coat").OnActivate += () => { PartWithCoat(); handOver(); };

        void PartWithCoat()
        {
            mother.Get<Animator>()!.SetFlag("Bare", true);
            // Both fields are set because her Started copies startDialogueNoBoy into
            // startDialogue. Changed before that, the first carries the new text over; changed
            // later, only the second has an effect.
            mother.startDialogueNoBoy = scene.Event("Waiting");
            // Without this check the waiting dialogue would replace the one for the found boy.
            if (!mother.isFindBoy) mother.startDialogue = mother.startDialogueNoBoy;
        }
    }

    private static void TheDoorOpens(StagedScene scene, FranticMother mother)
    {
        var door = scene.Usable<QuestCloseObject>("Props/Doorstep/Door");
        door.closeEvent = scene.Event("Knocking");
        door.events = [scene.Event("Reward")];
        var errand = door.Object.Add(new MiniQuestHelper { miniQuestKey = "d1" });
        var hero = scene.Add(new QuestInputHeroControl { isDuplicateDisableInput = true });
        var fading = scene.Delay(Fading);
        var swing = scene.Delay(DoorSwings);
        // If she is gone but the door is still shut, the wait starts again from here, so the door
        // opens even when the first sequence was cut short.
        mother.qHelper = scene.Step("Gone", showDone: () =>
        {
            mother.ActivateHideMom();
            if (!door.isOpen) fading.StartWait();
        });

        // The hero is held from the moment of telling until the swing has ended.
        scene.Key("Doorstep.Told").OnActivate += () => { hero.DisableInput(); fading.StartWait(); };
        // The door is seen to move first and counts as open only when the second delay is over,
        // which is when the reward becomes due.
        fading.OnWait += () => { Swing(); swing.StartWait(); };
        swing.OnWait += () => { hero.EnableInput(); door.Open(); };
        // The errand helper needs only the picture of the open door, with no delays.
        errand.OnOpen += Swing;

        void Swing() => door.Get<Animator>()!.SetFlag("Open", true);
    }
}
