/*
 * Builds the feast from two strands that share only the scene. In the first, a reception
 * controller opens the host's dialogue, which leads either to the Witch being seated behind a
 * black screen or to the family waking as enemies; each outcome is kept as a step that puts the
 * chair down and retires the reception. In the second, the singer's state hangs on a key, and
 * opening the hymn board switches that key off, which swaps the living figure and fire for the
 * fallen ones.
 */
using System.Collections;
using GamePlayEvents;

/// <summary>
/// The family has kept a chair for the Witch: she takes it, or has them all to fight. Their singer has been at one verse for a hundred years.
/// When she gives him the last one at the hymn board he drops, and the door of the pantry is free.
/// </summary>
internal static class Feast
{
    /// <summary>
    /// The key under which the zone keeps whether he lives; he reads it whenever he is enabled, and
    /// a missing entry counts as alive.
    /// </summary>
    private const string Singing = "Feast.Singing";
    private const float RemarkPause = 7;                            // seconds
    private static readonly Vector2 BesideFire = new(-1, -.15f), BeforeChair = new(0, -.3f);        // units

    [Template("Figures/FeastHost")]
    private static SceneObject Host() => EnemyNPC.Build("Figures/FeastHost", Template.Get("Enemies/NewCultistMage"));

    [Template("Figures/Relative")]
    private static SceneObject Relative() => EnemyNPC.Build("Figures/Relative", Template.Get("Enemies/NewCultistMelee"));

    [Template("Scenes/Feast")]
    private static SceneObject Scene() => StagedScene.Plan("Feast", scene =>
    {
        TheHostReceivesHer(scene);
        SheEndsTheHymn(scene, TheSingerSings(scene));
    });

    private static void TheHostReceivesHer(StagedScene scene)
    {
        var host = scene.Find("Figures/FeastHost");
        // The host must stay first: his waking stands for the whole family's below, and the loop
        // over the elders skips him.
        SceneObject[] family = [host, .. scene.FindAll("Figures/Relative")];
        var place = scene.Find("Marks/Spawn");
        var chair = place.Child("Chair", seat => PropPicture.Show(seat, "Props/FeastChair", "Player"));
        // Has an object of its own, so that the reception can be switched off without touching the
        // rest of the scene.
        var reception = scene.Object.Child("Reception").Add(new FestivalRoomController { dialog = scene.Event<DialogEvent>("Host") });
        var seated = scene.Step("Seated", showDone: () => { PutChairDown(); host.GetBelow<Animator>(inactive: true)!.SetFlag("Seated", true); });
        var woken = scene.Step("Woken", showDone: () => { PutChairDown(); Array.ForEach(family, member => member.SetActive(false)); });
        var table = scene.Add(new EnemySpot { enemies = [.. family.Select(member => member.Get<EnemyNPC>()!)] });
        var welcome = scene.Says(host, "Welcome");
        var cups = scene.Runs("Cups", at: place);
        // Hidden until one of the two steps puts it down.
        chair.SetActive(false);

        // Not before she comes: a continued zone empties the enemies' container of a quiet room.
        scene.Add<EnterToRoomEventTrigger>().OnEnterRoom += () => Array.ForEach(family, member => member.SetParent(scene.room.enemiesContainer));
        scene.Key("Feast.Sits").OnActivate += () => scene.StartRoutine(Sit());
        table.enemies[0].OnSpawnEnemy += woken.ActivateQuest;
        table.enemies[0].OnSpawnEnemy += scene.Runs("Clatter", at: place).Run;
        // The looks alternate by place in the array: relative 1 is not an elder, 2 is, 3 is not.
        foreach (var (number, member) in family.Index().Skip(1)) member.GetBelow<Animator>()!.SetFlag("Elder", number % 2 == 0);

        void PutChairDown()
        {
            chair.SetActive(true);
            // A reception marked active switches itself off when enabled, so the host's dialogue
            // does not open again on a later visit.
            reception.isActivate = true;
            reception.Object.SetActive(false);
        }

        IEnumerator Sit()
        {
            using var hold = GamePlayStateManager.Inst!.inputOff.Hold(scene);       // or she could leave before she sits
            yield return UIFade.ToBlack();
            // She may have died or gone while the screen turned black; then nothing is recorded
            // and nobody is moved.
            if (PlayerManager.instancePlayer is not { isDead: false } hero) yield break;
            seated.ActivateQuest();
            // Moves her by the distance from her feet to the chair, not by her own position. With
            // the target at (4, 1.7) and her feet at (1, 1), she shifts by (3, .7) and her feet
            // land on the target.
            hero.Object.position += place.position + BeforeChair - hero.Feet;
            hero.faceDirection = Direction4.Down;
            welcome.PlayRandomMessage();
            cups.Run();
            UIFade.Back();
        }
    }

    private static FestivalFireController TheSingerSings(StagedScene scene)
    {
        var bowl = scene.Find("Props/Feast/Bowl");
        // Both figures stand at the same point, so the change from living to fallen happens on the
        // spot.
        var alive = SceneObject.Make("Singer", bowl, BesideFire).Looking("Figures/Singer");
        var verse = scene.Says(alive, "Verse", "VerseAgain");
        // The loop sits on the living figure, which is switched off when he falls.
        alive.Add(new QuestWaitAction { waitSeconds = RemarkPause, isLoop = true }).OnWait += verse.PlayRandomMessage;
        return bowl.Add(new FestivalFireController
        {
            sourceKey = Singing,
            aliveCultist = alive,
            deadCultist = SceneObject.Make("Fallen singer", bowl, BesideFire).Looking("Figures/FallenSinger"),
            fire1 = Fire("GreenFire"),
            fire2 = Fire("Embers"),
        });

        SceneObject Fire(string name)
        {
            var fire = scene.Beneath(bowl, $"Props/Feast/{name}");
            // One pixel towards the lower Y; with 16 pixels to a unit that would be .0625.
            fire.position -= Vector2.UnitY / Config.pixelsPerUnit;  // in front of the bowl
            return fire;
        }
    }

    private static void SheEndsTheHymn(StagedScene scene, FestivalFireController singer)
    {
        var board = scene.Usable<QuestCloseObject>("Props/Feast/HymnBoard");
        var errand = board.Object.Add(new MiniQuestHelper { miniQuestKey = "w3" });
        var silence = new SeterStatusCloneObjectEvent { sourceObjects = [singer.Object], isActivate = false };
        // Spoken from the bowl, because the living figure is already switched off when the thanks
        // are due.
        var thanks = scene.Says(singer.Object, "Amen");
        board.closeEvent = scene.Event("Hymn");
        board.events = [scene.Event("Reward")];

        // The hymn must end first: only then is the fallen figure switched on to take the trigger.
        board.OnOpen += () => { EndHymn(); singer.deadCultist.Get<Animator>()!.SetTrigger("Drop"); thanks.PlayRandomMessage(); };
        // The errand helper shows the end state alone, without the drop or the thanks.
        errand.OnOpen += EndHymn;

        void EndHymn()
        {
            silence.Run(board);
            board.Get<Animator>()!.SetFlag("Open", true);
        }
    }
}
