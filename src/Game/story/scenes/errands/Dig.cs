/*
 * Builds the dig from three mounds of one pattern and a crate that opens when the watch is shown.
 * Mound sets up each heap and records its digging as a step, while HeIsShownIt wires the
 * archaeologist, his remarks and the crate. Scene needs the results of both: the spare watch
 * depends on the right mound being used and the crate still being shut.
 */
using GamePlayEvents;

/// <summary>
/// The archaeologist will lose his watch tomorrow, and would like to know whether it has turned up. It lies in the mound with the worn spade;
/// the two others hold a beetle each. Shown the watch, he opens his crate.
/// </summary>
internal static class Dig
{
    private const float RemarkPause = 8;                            // seconds

    [Template("Props/Dig/Archaeologist")]
    private static SceneObject Archaeologist() => new SceneObject("Archaeologist").Looking("Figures/Archaeologist").Approachable().Solid();

    [Template("Scenes/Dig")]
    private static SceneObject Scene() => StagedScene.Plan("Dig", scene =>
    {
        Mound(scene, "NewSpade", holds: "Beetle");
        Mound(scene, "Pennant", holds: "Beetle");
        var right = Mound(scene, "WornSpade", holds: "Watch");
        var crate = HeIsShownIt(scene);
        // Due only between digging and delivery, so a watch that went missing can be had again,
        // but not once the crate is open.
        scene.Spare("Pocket_Watch", "Watch", at: right.Object, isDue: () => right.isUsed && !crate.isOpen);
    });

    private static RoomObjectTrigger Mound(StagedScene scene, string name, string holds)
    {
        var mound = scene.Usable<RoomObjectTrigger>($"Props/Dig/{name}");
        // With the animator off, the sprites set by hand are not overwritten by its frames.
        mound.Get<Animator>()!.enabled = false;
        mound.Get<SpriteView>()!.sprite = $"Props/Dig/{name} Idle 1";
        mound.sprite = $"Props/Dig/{name} Dug 1";
        mound.gamePlayEvents = [scene.Event("Shovel"), scene.Event(holds)];
        // Digging records the step, and a step shown as done opens the mound, so a dug mound stays
        // dug.
        mound.OnUse += scene.Step(name, showDone: mound.Open).ActivateQuest;
        return mound;
    }

    private static QuestCloseObject HeIsShownIt(StagedScene scene)
    {
        var figure = scene.Find("Props/Dig/Archaeologist");
        var talk = figure.Add(new UseRoomObjectEventTrigger { isReusable = true });
        var digger = figure.Add(new Archeaologist { animator = figure.Get<Animator>()!, dialogue = scene.Event<DialogEvent>("Request") });
        // Assigned after construction because the lambda uses digger itself. Done means that he is
        // gone, so his talk is closed off as well.
        digger.qHelper = scene.Step("Gone", showDone: () => { digger.Activate(); talk.Open(); figure.SetActive(false); });
        var crate = scene.Usable<QuestCloseObject>("Props/Dig/Crate");
        crate.closeEvent = scene.Event("Label");
        crate.events = [scene.Event("Reward")];
        var errand = crate.Object.Add(new MiniQuestHelper { miniQuestKey = "p2" });
        var remarks = scene.Says(figure, "Dynasty", "Spade");
        var pause = scene.Every(RemarkPause);

        pause.OnWait += () => { if (!digger.isDisable) remarks.PlayRandomMessage(); };
        talk.OnUse += digger.PlayDialogue;
        // Showing the watch ends the talk, lifts the lid and opens the crate; the errand helper
        // below only needs the lid.
        scene.Key("Dig.Shown").OnActivate += () => { talk.Open(); LiftLid(); crate.Open(); };
        errand.OnOpen += LiftLid;
        return crate;

        void LiftLid() => crate.Get<Animator>()!.SetFlag("Open", true);
    }
}
