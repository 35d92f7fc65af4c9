using GamePlayEvents;

/// <summary>The Professor is under observation in his own shield. One of four switches turns it off; the others give a shock.</summary>
internal static class Observation
{
    private const string ShieldKey = "Observation.Shield", Look = "Captives/Professor", Switch = "Props/Observation/Switch";
    private const float AdvicePause = 7;                            // seconds

    private static readonly Lights Hum = new(4.2f, new(125, 170, 255), 1, Lights.Breath, Below: 0);

    [Template("Props/Observation/Professor")]
    private static SceneObject Professor()
    {
        var made = new SceneObject("Professor").Approachable();
        made.Add(new CircleCollider { radius = .45f });
        var shielded = made.Child("Shield").Looking(Look).With(Hum);
        PropPicture.Show(shielded.Child("Bubble"), "Captives/Shield", "Player").Join(shielded.Get<SpriteView>()!);
        made.Child("Idle").Looking(Look).SetActive(false);
        made.Child("Run").Looking(Look).SetActive(false);
        return made;
    }

    [Template("Scenes/Observation")]
    private static SceneObject Scene() => StagedScene.Plan("Observation", scene =>
    {
        var switches = WireSwitches(scene);
        var professor = WireProfessor(scene);
        var advice = scene.Says(professor.Shield, "Switches", "Therapy");
        var pause = scene.Every(AdvicePause);
        var gone = scene.Step("Gone", showDone: () => { professor.Object.SetActive(false); CutPower(); });

        scene.Add(new CheckUnlockHero { heroType = HeroType.Professor, OnUnlock = gone.ActivateQuest });
        scene.Add(new CheckUnlockHero { heroType = HeroType.Witch, OnUnlock = () => professor.unlockEvent = scene.Event("FreedAfterWitch") });
        pause.OnWait += () => { if (professor.Shield.isActiveInScene && Array.Exists(switches, lever => !lever.isUsed)) advice.PlayRandomMessage(); };
        scene.Add(new QuestStatusObjectHelper { sourceKey = ShieldKey, isBaseStatus = true }).OnDeactivate += CutPower;
        professor.OnGone += gone.ActivateQuest;

        void CutPower()
        {
            foreach (var dead in switches)
            {
                dead.isUsed = true;
                dead.Get<RoomItem>()!.ResetQuestObject();
            }
        }
    });

    private static SwitcherRoomObject[] WireSwitches(StagedScene scene)
    {
        var switches = scene.UsableAll<SwitcherRoomObject>(Switch);
        foreach (var lever in switches)
        {
            lever.isReusable = lever.Get<Animator>()!.enabled = false;
            lever.activeState = $"{Switch} Thrown 1";
            lever.deactiveState = $"{Switch} Idle 1";
        }
        var clack = scene.Event("Clack");
        scene.Add(new ProfessorUnlockSwitcherHelper { fakeEvents = [clack, scene.Event("Shock")], trueEvents = [clack, scene.Event("ShieldOff")] });
        return switches;
    }

    private static ProfessorUnlock WireProfessor(StagedScene scene)
    {
        var figure = scene.Find("Props/Observation/Professor");
        var (shielded, idle, run) = (figure.Find("Shield")!, figure.Find("Idle")!, figure.Find("Run")!);
        var professor = figure.Add(new ProfessorUnlock
        {
            Shield = shielded, Idle = idle, Run = run, shield = shielded.Find("Bubble")!.Get<Animator>()!, outline = figure.Get<SpriteOutline>()!,
            dialog = scene.Event("Thanks"), unlockEvent = scene.Event("Freed"), _sourceTemplateHash = ShieldKey,
            RunToPoint = run.PlaceOf(scene.Find("Marks/Route")),
        });
        professor.outline.source = idle.Get<SpriteView>();
        shielded.Get<LightSource>()!.SinksWith(professor.shield, "Off");
        professor.shield.Raised += _ => professor.ReturnCameraToPlayer();
        professor.shield.Sounded += sound => SoundManager.PlayAt(figure.position, SoundClip.Takes(sound));
        run.Get<Animator>()!.SetFlag("Run", true);
        return professor;
    }
}
