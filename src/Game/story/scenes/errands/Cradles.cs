/// <summary>
/// The Witch rocks the one cradle that cries. The doors shut, and every five seconds a sleeper leaves its cot and wants a turn.
/// After twenty all drop, and the cradle opens.
/// </summary>
internal static class Cradles
{
    private const float Turn = 5;                                   // seconds; one for each cot
    private const float BesideCot = 1.1f;                           // units

    [Template("Scenes/Cradles")]
    private static SceneObject Scene() => StagedScene.Plan("Cradles", scene =>
    {
        var cradle = scene.Usable<QuestCloseObject>("Props/Cradles/Cradle");
        var cots = scene.FindAll("Props/Cradles/Cot");
        cradle.closeEvent = scene.Event("Card");
        cradle.OnOpen += scene.Runs("Reward", at: scene.Find("Marks/Spawn")).Run;
        cradle.OnOpen += ShowQuiet;
        // The errand helper leads to the same end picture, but the reward hangs on the cradle's
        // own OnOpen.
        cradle.Object.Add(new MiniQuestHelper { miniQuestKey = "w4" }).OnOpen += ShowQuiet;
        SheRocksIt(scene, cradle, cots);

        void ShowQuiet()
        {
            cradle.Get<Animator>()!.SetFlag("Open", true);
            foreach (var cot in cots) cot.Get<Animator>()!.SetFlag("Empty", true);
        }
    });

    private static void SheRocksIt(StagedScene scene, QuestCloseObject cradle, SceneObject[] cots)
    {
        SceneObject[] rockers = [cradle.Object, .. scene.FindAll("Props/Cradles/Taken")];
        // Each sleeper appears on the side of its cot that faces the cradle: a cot with the
        // greater Y gets -1.1, the others +1.1. The array keeps the order of cots, since awake
        // indexes both.
        var sleepers = Array.ConvertAll(cots, cot => cot.Add(new QuestSpawnEnemy
        {
            enemy = Template.Get("Enemies/Ghast"),
            offset = new(0, EnemyTemplate.FootDepth + (cot.position.Y > cradle.position.Y ? -BesideCot : BesideCot)),
        }));
        // Indexed by awake too, so there must be a message for each cot: "Twenty" goes with the
        // first, "Five" with the fourth.
        var count = scene.Says(cradle.Object, "Twenty", "Fifteen", "Ten", "Five");
        var doors = scene.Add<QuestDoorBlockHelper>();
        var turn = scene.Delay(Turn);
        var hush = scene.Runs("Hush");
        int awake = 0;

        scene.Key("Cradles.Rock").OnActivate += () =>
        {
            cradle.closeEvent = null;
            cradle.ShowOutline(false);
            cradle.Get<SpriteOutline>()!.Remove();                  // there is nothing more to use
            Rock(true);
            WakeNext();
        };
        turn.OnWait += () =>
        {
            // The last cot is followed by one more full wait. With four cots they wake at 0, 5, 10
            // and 15 seconds; at 20 awake is 4 and the rocking ends.
            if (awake < cots.Length) WakeNext();
            else
            {
                hush.Run();
                Rock(false);
                // Comes last because the reward hangs on OnOpen; by then the doors are released
                // and the rocking has stopped.
                cradle.Open();
            }
        };

        void WakeNext()
        {
            count.PlayMessages(awake);
            cots[awake].Get<Animator>()!.SetFlag("Empty", true);
            // The index moves on only here, after the message and the cot of the same number have
            // been used.
            sleepers[awake++].SpawnEnemies();
            turn.StartWait();
        }

        void Rock(bool isRocking)
        {
            doors.SetActiveBlockDoor(isRocking);
            foreach (var rocker in rockers) rocker.Get<Animator>()!.SetFlag("Rock", isRocking);
        }
    }
}
