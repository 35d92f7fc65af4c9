using System.Collections;
using GamePlayEvents;
using static BattleNyarlothotepController;
using static LegenderyInfoItemDatabase;

/// <summary>
/// The hero stands on a stage, and Nyarlathotep sits in the first row. The doubles come up through a trapdoor, and each of them is applauded.
/// After the second the glass bell is lifted off the lantern. Once that is broken the house goes red and the line runs out.
/// </summary>
internal sealed class FullHouse
{
    private const int DoublesUnderCover = 2;
    private const float CameraSpeed = 3;
    private const float FirstWait = 1, FirstLook = 2, ApplauseTime = 1.8f, CueTime = 1.1f, TrapTime = .7f, LiftTime = 1.6f, LastLook = .8f;      // seconds
    private const float LiftHeight = 16, FootlightGap = 2;          // units

    /// <summary>In the order of the bill.</summary>
    private static readonly (HeroType Hero, string Template)[] Cast =
    [
        (HeroType.Detective, "Enemies/DetectiveEnemy"), (HeroType.Professor, "Enemies/ProfessorEnemy"), (HeroType.Thief, "Enemies/ThiefEnemy"),
        (HeroType.Witch, "Enemies/WitchEnemy"), (HeroType.Ghoul, "Figures/GhoulDouble"),
    ];

    private static readonly Color Limelight = Colors.Parse("ffd9a0"), Afterglow = Colors.Parse("ff3a30");

    private readonly GodFight fight;
    private readonly GamePlayEvent won;
    private readonly GodStage stage;
    private readonly GodFigure god;
    private readonly Audience audience;
    private readonly NyarlothotepAltar lantern;
    private readonly BattleNyarlothotepController battle;
    private readonly QuestMessageHelper prompter, queue;
    private readonly Animator trapdoor;
    private readonly SceneObject bell;
    private readonly List<LightSource> footlights = [];
    private int doublesCalled;

    private FullHouse(StagedScene scene)
    {
        var arena = new GodArena(scene, BossesType.Nyarlothotep);
        fight = arena.fight;
        won = arena.won;
        stage = GodStage.Raise(scene, "Nyarlathotep");
        audience = stage.Object.Add<Audience>();
        god = stage.Figure(sinks: 3.3f, near: ["Beam"]);
        DressTheHouse();

        lantern = scene.Find("Props/FullHouse/Lantern").Get<NyarlothotepAltar>()!;
        lantern.isCovered = true;
        bell = lantern.Object.Child("Bell");
        PropPicture.Show(bell, "Props/FullHouse/Bell", "Player").Join(lantern.renderer);
        prompter = scene.Says(lantern.Object, "OnceMore", "Places", "FromTheTop");
        var farewell = scene.Says(lantern.Object, "LastSlide");

        var trap = scene.Find("Objects/FullHouse/Trapdoor");
        queue = scene.Says(trap, "TwoLeft", "ThreeLeft", "FourLeft", "FiveLeft");
        var spawnPoint = trap.Child("Spawn point", point => point.localPosition = new(0, EnemyTemplate.FootDepth));
        trapdoor = trap.Get<Animator>()!;
        battle = scene.Add(new BattleNyarlothotepController
        {
            fight = fight,
            spawnPoint = spawnPoint,
            heroEnemies = [.. Cast.Select(part => new HeroEnemy(part.Hero, Template.Get(part.Template), scene.Event($"{part.Hero}")))],
            teleportFX = GodArena.Beam(spawnPoint, appear: () => fight.Play(Entrance())),
            winerEvent = new Farewell(this),
        });

        arena.entry.OnEnterRoom += () =>
        {
            TakeSeats(PlayerManager.instancePlayer!.heroType);
            fight.Play(CurtainUp());
            arena.Open();
        };
        god.animator.Sounded += Play;
        battle.OnstartSpawnEnamies += CallNextDouble;
        lantern.OnDieCrystal += battle.DisabledPowerNyarlothotep;
        lantern.OnDieCrystal += TheHouseGoesRed;
        lantern.OnDieCrystal += () => { prompter.Hush(); farewell.PlayMessages(0); };
    }

    [Template("Scenes/FullHouse")]
    private static SceneObject Scene() => StagedScene.Plan("FullHouse", scene => _ = new FullHouse(scene));

    [Template("Objects/FullHouse/Trapdoor")]
    private static SceneObject Trapdoor() => PropPicture.Show(new("Trapdoor"), "Objects/FullHouse/Trapdoor", "Floor").Object;

    /// <summary>The house carries every sound to wherever the hero stands.</summary>
    private static void Play(string sound) => SoundManager.PlayAt(PlayerManager.instancePlayer?.Center ?? default, SoundClip.Takes(sound));

    private void DressTheHouse()
    {
        stage.Behind("Tiers");
        stage.Before("Wings");
        stage.Before("Footlights");
        stage.Before("Curtain0");
        stage.Before("Curtain2");
        god.Piece("Beam").mask = null;
        god.Piece("Beam").order = GodStage.BeforeOrder + 50;
        for (int lamp = -3; lamp <= 3; lamp += 2)
            footlights.Add(stage.Object.Child("Footlight").Add(new LightSource
            {
                offset = new(lamp * FootlightGap, -.8f), color = Limelight, radius = 5, intensity = .6f, flicker = .06f, castsShadows = false,
            }));
    }

    /// <summary>The hero fills the seats, and the four others hang on the strings: each hook has two candidates, of whom one is hidden.</summary>
    private void TakeSeats(HeroType hero)
    {
        audience.Seat(hero);
        int missing = Array.FindIndex(Cast, part => part.Hero == hero);
        for (int hook = 0; hook < Cast.Length - 1; hook++) god.Piece($"{Cast[hook < missing ? hook + 1 : hook].Hero}{hook}").enabled = false;
    }

    /// <summary>The camera goes up to his face while he speaks.</summary>
    private IEnumerator CurtainUp()
    {
        fight.cutscene.Begin();
        yield return fight.Show(stage.anchor, CameraSpeed);
        yield return fight.TakeInput();
        yield return Wait.Seconds(FirstWait);
        battle.StartSpawns();
        yield return Wait.Seconds(FirstLook);
        yield return fight.ShowHero(CameraSpeed);
    }

    private void CallNextDouble()
    {
        if (!battle.isDisablePower)
        {
            god.animator.SetTrigger("Next");
            audience.Applaud(ApplauseTime);
            Play("FullHouse/Applause");
        }
        if (doublesCalled++ == DoublesUnderCover) fight.Play(LiftTheBell());
        fight.Play(OpenTheTrap());
    }

    private IEnumerator LiftTheBell()
    {
        yield return fight.TakeInput();
        yield return fight.Show(stage.anchor, CameraSpeed);
        lantern.DisabledShield();
        Play("FullHouse/Bell");
        yield return Tween.Steps(LiftTime, share => bell.localPosition = new(0, LiftHeight * share * share * share));
        bell.SetActive(false);
        yield return fight.ShowHero(CameraSpeed);
    }

    /// <summary>While the lantern burns it says that the show goes on. Afterwards those below the stage say how many are left.</summary>
    private IEnumerator OpenTheTrap()
    {
        yield return GodFight.HeroIsBack();
        int left = battle.heroEnemies.Count - battle.curentEnemyIndex;
        if (lantern.isBroken && left > 1) queue.PlayMessages(left - 2);
        if (lantern is { isCovered: false, isBroken: false }) prompter.PlayMessages((doublesCalled - DoublesUnderCover - 1) % prompter.messages.Length);
        yield return Wait.Seconds(CueTime);
        trapdoor.SetTrigger("Open");
        Play("FullHouse/Trap");
        yield return Wait.Seconds(TrapTime);
        battle.teleportFX!.SetActive(true);
    }

    /// <summary>The last double speaks as it comes, so it waits for a hero who lives and has no window open.</summary>
    private IEnumerator Entrance()
    {
        yield return GodFight.HeroIsBack();
        battle.SpawnEnamies();
    }

    private void TheHouseGoesRed()
    {
        god.animator.SetTrigger("Cut");
        audience.Hush();
        foreach (var lamp in footlights) lamp.color = Afterglow;
    }

    private IEnumerator HeLeaves()
    {
        yield return fight.TakeInput();
        yield return Wait.Seconds(LastLook);
        yield return fight.Show(stage.anchor, CameraSpeed);
        god.animator.SetTrigger("Leave");
        yield return Wait.Until(() => god.animator is { clip: "Leave", isOver: true });
        yield return Wait.Seconds(LastLook);
        yield return GodFight.HeroIsBack();
        won.Run(battle);
    }

    /// <summary>He takes his leave, and then the win screen opens.</summary>
    private sealed class Farewell(FullHouse house) : GamePlayEvent
    {
        public override void Run(object? sender) => house.fight.PlayEpilogue(house.HeLeaves());
    }
}
