/// <summary>A mind in a jar wants its eye and ear back from <see cref="Stores"/>. It has one look, asks to be switched off, and leaves its shelf.</summary>
internal static class Opinion
{
    private const string Lamps = "Props/Opinion/Lamps";
    private const float RunningDown = 2, RemarkPause = 9;           // seconds

    [Template("Scenes/Opinion")]
    private static SceneObject Scene() => StagedScene.Plan("Opinion", scene =>
    {
        var jar = StagedScene.MarkAsGoal(scene.Find("Props/Opinion/Jar"));
        var lamps = PropPicture.Show(jar.Child("Lamps"), Lamps + " 1", "Player");
        var console = jar.Add(new BigBrainDeviceMain
        {
            spriteRenderer = lamps, activated = Lamps + " 2", leftPart = Part(scene, "Left"), rightPart = Part(scene, "Right"),
            startEvent = scene.Event("Request"), activeWithoutPartsEvent = scene.Event("Reminder"), activeAllEvent = scene.Event("Verdict"),
        });
        var asked = scene.Step("Asked", showDone: () => { console.Call(BigBrainDeviceMain.mainSuccess); lamps.sprite = console.activated; });
        var off = scene.Step("Off", showDone: () => { console.Call(BigBrainDeviceMain.disableMachine); GoDark(); });
        lamps.Join(jar.Get<SpriteView>()!);

        console.leftPart.OnComplete += AskOtherwise;
        console.rightPart.OnComplete += AskOtherwise;
        scene.Key("Opinion.Asked").OnActivate += asked.ActivateQuest;
        scene.Key("Opinion.Off").OnActivate += off.ActivateQuest;
        ItHasOpinions(scene, console);
        TheShelfOpens(scene, console);

        // whoever finds the spares first fits them unasked
        void AskOtherwise()
        {
            if (!console.isCanBeUsed) console.startEvent = scene.Event("Meddled");
        }

        void GoDark()
        {
            lamps.sprite = Lamps + " 1";
            jar.Get<Animator>()!.SetFlag("Off", true);
            jar.GetBelow<LightSource>()!.enabled = false;
        }
    });

    private static BigBrainDevicePart Part(StagedScene scene, string side)
    {
        var stand = StagedScene.MarkAsGoal(scene.Find($"Props/Opinion/{side}"));
        stand.Get<Animator>()!.enabled = false;
        var part = stand.Add(new BigBrainDevicePart
        {
            spriteRenderer = stand.Get<SpriteView>()!, activated = $"Props/Opinion/{side} Fitted 1",
            startEvent = scene.Event(side), sourceKey = $"Opinion.{side}",
        });
        part.qStatus = scene.Step(side, showDone: part.OnSuccessfulQuestEvent);
        return part;
    }

    private static void ItHasOpinions(StagedScene scene, BigBrainDeviceMain console)
    {
        var remarks = scene.Says(console.Object, "Draught", "Disagree", "NotListening", "TwoStars");
        var call = scene.Says(console.Object, "Seen");
        var buzz = scene.Runs("Buzz", at: console.Object);
        scene.Every(RemarkPause).OnWait += () =>
        {
            if (console.isActivate) return;
            (console.leftPart.IsComplete && console.rightPart.IsComplete ? call : remarks).PlayRandomMessage();
            buzz.Run();
        };
    }

    private static void TheShelfOpens(StagedScene scene, BigBrainDeviceMain console)
    {
        var shelf = scene.Usable<QuestCloseObject>("Props/Opinion/Shelf");
        var errand = shelf.Object.Add(new MiniQuestHelper { miniQuestKey = "g3" });
        var silence = scene.Add(new QuestObserverCloseObjects { items = [console.Object], waitActivateEventSeconds = RunningDown });
        shelf.closeEvent = scene.Event("Locked");
        shelf.events = [scene.Event("Reward")];

        silence.OnActivate += () => { RaiseGrille(); shelf.Open(); };
        errand.OnOpen += () => { RaiseGrille(); silence.isActivate = true; };

        void RaiseGrille() => shelf.Get<Animator>()!.SetFlag("Open", true);
    }
}
