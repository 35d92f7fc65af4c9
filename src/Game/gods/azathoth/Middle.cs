using System.Collections;
using static LegenderyInfoItemDatabase;

/// <summary>
/// A bandstand in nothing, below Azathoth's mouth. Each of four waves ends with a piper; when the last of them has fallen, the god goes down his own throat.
/// </summary>
internal static class Middle
{
    private const float Limit = 180, FirstBars = 1, RemarkPause = 7, SlideTime = .35f;        // seconds
    private const float FlightHeight = 5;                           // units above the floor's edge

    private static readonly Vector2 Soloist = new(8.5f, 3);      // units from the room's corner to a piper's feet
    private static readonly Color Fallen = Colors.Parse("8c88a0");

    /// <summary>Where the fallen pipers come to lie, in units from there.</summary>
    private static readonly Vector2[] Seats = [new(-1.8f, .9f), new(1.8f, .9f), new(-3.6f, .4f), new(0, 0)];

    /// <summary>What each piper says of those who fell before him.</summary>
    private static readonly string[] Pleas = ["Plea", "Flat", "Sharp", "Alone"];

    /// <summary>
    /// The heads hover round the hero and bite: a strong weapon breaks one with a single hit, a first weapon needs two or three.
    /// Nobody shoots, as the floor has no cover, and this god's own hero has no gun.
    /// </summary>
    private static readonly (int Deaths, string[] Kinds)[] Waves =
    [
        (4, ["Insects"]),
        (12, ["FlyingHead", "FlyingHead", "FlyingHead", "FatZombie2", "FatZombie2", "SerpentMelee"]),
        (13, ["FlyingHead", "FlyingHead", "FlyingHead", "FatZombie2", "FatZombie2", "SerpentMelee"]),
        (14, ["FlyingHead", "FlyingHead", "FatZombie2", "SerpentMelee"]),
    ];

    [Template("Figures/Piper")]
    private static SceneObject Piper()
    {
        var root = new SceneObject("Piper");
        var piper = root.Child("Bandsman").Looking("Figures/Piper");
        piper.localPosition = Soloist;
        piper.layer = Layers.Enemy;
        piper.tag = Tags.RoomItem;
        piper.Add(new BoxCollider { size = new(1, 1.7f), offset = new(0, .35f), isTrigger = true });
        piper.Add(new EnvironmentSoundPlayer { soundToPlay = "Azathoth/Tune" });
        piper.Add(new DieNPC { animator = piper.Get<Animator>()!, outline = piper.Add(new SpriteOutline { color = PickableObject.Gold }) });
        return root;
    }

    [Template("Scenes/Middle")]
    private static SceneObject Scene() => StagedScene.Plan("Middle", scene =>
    {
        var arena = new GodArena(scene, BossesType.Azatoth);
        var stage = GodStage.Raise(scene, "Azathoth");
        var clock = scene.Add(new Azhathot { fight = arena.fight, healthViewer = arena.ClockBar(), secondsAlive = Limit });
        var spawner = scene.Add(new AzhathotEnemySpawner { waves = WavesThrough(scene.FindAll("Marks/Spawn")), piperSource = Template.Get("Figures/Piper") });
        var controller = clock.controller = scene.Add(new AzhatotController
        {
            fight = arena.fight, azhatot = clock, spawner = spawner,
            azathotAnchor = stage.anchor, endCameraAnchor = stage.Object.Child("Flight", end => end.localPosition = new(0, FlightHeight)),
            cameraSpeed = 2, cameraSpeedEnd = 1, delayOutAzhatoth = 4, fadeOutTime = 3,
            playerDie = arena.lost, playerWin = scene.Event("Silence"), azhatotOut = scene.Event("Out"), afterDialogueEvents = [arena.won],
        });

        arena.entry.OnEnterRoom += controller.StartBattle;
        controller.OnStartBattle += () => { clock.Init(); spawner.StartSpawn(); arena.Open(); };
        spawner.OnShowAzhatot += controller.PlayShowAzhatot;
        HeListens(scene, stage, spawner);
        PipersPlay(scene, spawner, whenAllHaveFallen: controller.PlayerWin);
    });

    /// <summary>The first wave opens on all four portals at once.</summary>
    private static AzhathotEnemySpawner.EnemyWave[] WavesThrough(SceneObject[] marks)
    {
        var portals = Array.ConvertAll(marks, AzhatohtEnemyPortal.At);
        return
        [
            .. Waves.Select((wave, number) => new AzhathotEnemySpawner.EnemyWave
            {
                amountUnits = wave.Deaths, enemies = [.. wave.Kinds.Select(kind => Template.Get("Enemies/" + kind))],
                spawnPoints = number == 0 ? portals : [], randomSpawnPoints = portals, waitSpawnEnemy = .5f, waitNextWave = 2,
            }),
        ];
    }

    private static void HeListens(StagedScene scene, GodStage stage, AzhathotEnemySpawner spawner)
    {
        var galaxy = AzhathotGalaxyHelper.Around(stage);
        var god = stage.Figure(sinks: 1.8f);
        god.ShowOutsideMasks();
        var note = god.Object.Add(new EnvironmentSoundPlayer { soundToPlay = "Azathoth/La" });
        stage.Before("Rim").material = GodStage.AsPainted;
        god.animator.Sounded += sound => SoundManager.PlayAt(stage.anchor.position, SoundClip.Takes(sound));
        spawner.OnShowAzhatot += () => god.animator.SetTrigger("Show");
        scene.Key("Middle.Out").OnActivate += () =>
        {
            note.enabled = false;
            god.animator.SetTrigger("Out");
            galaxy.AzhatotOut();
            stage.anchor.Add(new EnvironmentSoundPlayer { soundToPlay = "World/Wind" });
        };
    }

    /// <summary>A piper stands in the only light and pleads. Struck, he slides aside to make room for the next.</summary>
    private static void PipersPlay(StagedScene scene, AzhathotEnemySpawner spawner, Action whenAllHaveFallen)
    {
        int fallen = 0;
        spawner.OnPiper += piper =>
        {
            var light = TargetLight.On(piper.Object, ShortVisual.Sea);
            var plea = scene.Says(piper.Object, Pleas[fallen]);
            var pleading = piper.StartRoutine(Plead(plea));
            light.isOn = true;
            piper.useEvent = scene.Event("Interview");
            piper.dieEvents = [scene.Event("WrongNote")];
            Template.Get("Effects/EnemyTeleportView").Make(piper.Object.parent, piper.position);
            piper.uDieEvent += () =>
            {
                pleading.Stop();
                light.isOn = piper.Get<Collider>()!.enabled = piper.Get<EnvironmentSoundPlayer>()!.enabled = false;
                var seat = Seats[fallen];
                Tween.Run(piper, SlideTime, share =>
                {
                    piper.Object.localPosition = Soloist + seat * share * (2 - share);
                    piper.Get<SpriteView>()!.color = Color.Lerp(Color.White, Fallen, share);
                });
                if (++fallen == Waves.Length) whenAllHaveFallen();
            };
        };

        static IEnumerator Plead(QuestMessageHelper plea)
        {
            yield return Wait.Seconds(FirstBars);                   // or those who are struck as they come would all plead at once
            while (true)
            {
                plea.PlayRandomMessage();
                yield return Wait.Seconds(RemarkPause);
            }
        }
    }
}
