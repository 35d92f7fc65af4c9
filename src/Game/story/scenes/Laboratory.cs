/// <summary>Tillinghast stands before his resonator. He has the hero's measure as the door shuts, says so, and calls the fight a test.</summary>
internal static class Laboratory
{
    private const float CameraSpeed = 2;
    private const float FirstLook = .8f, Display = 1.2f;            // seconds

    [Template("Props/Laboratory/Tillinghast")] private static SceneObject Tillinghast() => Parley.Figure("Tillinghast");

    [Template("Scenes/Laboratory")]
    private static SceneObject Scene() => StagedScene.Plan("Laboratory", scene =>
    {
        var figure = scene.Find("Props/Laboratory/Tillinghast");
        var resonator = scene.Find("Walls/Laboratory/Resonator");
        var parley = scene.Add(new TillinghastController { cameraSpeed = CameraSpeed });
        var talk = scene.Runs("Tillinghast");
        var powerUp = scene.Runs("PowerUp", at: figure);
        var boss = figure.Add(new QuestSpawnEnemy { enemy = Template.Get("Enemies/Tillinghast") });

        parley.OnInit += () => { Spin(false); parley.WaitToAction(FirstLook, () => parley.SendCamera(figure, talk.Run)); };
        talk.OnOpen += () => { Spin(true); powerUp.Run(); parley.WaitToAction(Display, ReturnCamera); };
        scene.LockUntilBossDown();
        scene.HelpersDieWithBoss();
        scene.AfterBoss(showDone: () =>
        {
            parley.isActive = true;
            figure.SetActive(false);
            resonator.Get<Animator>()!.SetFlag("Dead", true);
            resonator.GetBelow<LightSource>()!.enabled = false;
        });

        void Spin(bool isOn) => figure.GetBelow<Animator>()!.SetFlag("Rage", isOn);

        void ReturnCamera() => parley.SendCamera(PlayerManager.instancePlayer!.Object, Fight);

        void Fight()
        {
            boss.SpawnEnemies();
            figure.SetActive(false);
            parley.CameraFollowToPlayer();
        }
    });
}
