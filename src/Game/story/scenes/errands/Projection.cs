using GamePlayEvents;

/// <summary>The last slide has got out, and shows only while the lantern is lit. Its death opens the slide box.</summary>
internal static class Projection
{
    private const string Lantern = "Props/Projection/Lantern";

    private static readonly Lights Limelight = new(7, new(214, 255, 226), 1.2f, Lights.Breath);

    [Template("Scenes/Projection")]
    private static SceneObject Scene() => StagedScene.Plan("Projection", scene =>
    {
        var horror = scene.Find("Enemies/EldrichHorror");
        var warning = scene.OnEntry("Loose");
        var box = scene.Usable<QuestCloseObject>("Props/Projection/SlideBox");
        box.closeEvent = scene.Event("Label");
        box.events = [scene.Event("Reward")];
        var errand = box.Object.Add(new MiniQuestHelper { miniQuestKey = "p4" });
        var lantern = TheLanternBurns(scene, horror.Get<EldrichHorrorColorController>()!.timeViewed);

        scene.Add(new ObserverEnemyDie { enemy = horror.Get<UnitEnemy>()! }).OnDie += () => { ShowDone(); box.Open(); };
        errand.OnOpen += ShowDone;

        void ShowDone()
        {
            warning.isStarted = lantern.isUsed = true;
            lantern.Get<RoomItem>()!.ResetQuestObject();
            scene.Find("Hints/Lantern").Get<CollisionInputKeyViewTrigger>()!.PlyerUse();
            box.Get<Animator>()!.SetFlag("Open", true);
        }
    });

    /// <summary>Each pull moves the slide carrier to its other side.</summary>
    private static SwitcherRoomObject TheLanternBurns(StagedScene scene, float seconds)
    {
        var lantern = scene.Usable<SwitcherRoomObject>(Lantern);
        lantern.Get<Animator>()!.enabled = false;
        lantern.activeState = $"{Lantern} Pulled 1";
        lantern.deactiveState = $"{Lantern} Idle 1";
        lantern.activateEvents = lantern.deactivateEvents = [scene.Event("Ignite"), scene.Event("Show")];
        var beam = scene.Find("Marks/Camera").With(Limelight);
        PropPicture.Show(beam, "Objects/Projection/Beam 1", "Effects").darkest = 1;
        var screen = scene.Find("Walls/Projection/Screen").Get<Animator>()!;
        var burning = scene.Delay(seconds);
        Shine(false);

        scene.Key(EldrichHorror.SourceKey).OnActivate += () => { Shine(true); burning.Restart(); };
        burning.OnWait += () => Shine(false);
        return lantern;

        void Shine(bool isLit)
        {
            beam.SetActive(isLit);
            screen.SetFlag("Lit", isLit);
        }
    }
}
