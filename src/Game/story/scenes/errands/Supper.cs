/// <summary>Five diners doze at a table for six. The cook asks who is on the menu: the name at the empty chair lifts the cover, any other wakes them.</summary>
internal static class Supper
{
    private const float CardReach = .74f, BeforeTable = -1.75f, BehindChair = 1;       // units; the last two count up from the chair
    private const float CardPause = UIUnitMessageController.RemarkSeconds, CoverRises = 1.4f;       // seconds

    /// <summary>The place cards, from the left.</summary>
    private static readonly string[] Cards = ["Crake", "Dunnock", "Fenn", "Pell", "Sallow", "Wick"];

    /// <summary>How each of the five sleeps.</summary>
    private static readonly string[] Slumps = ["Idle", "Back", "Aside", "Idle", "Back"];

    /// <summary>His chair is part of his picture, so one that has fallen over is left behind.</summary>
    [Template("Figures/Diner")]
    private static SceneObject Diner() => EnemyNPC.Build("Props/Supper/Dozer", Template.Get("Enemies/Ghoul"));

    [Template("Scenes/Supper")]
    private static SceneObject Scene() => StagedScene.Plan("Supper", scene =>
    {
        var diners = scene.FindAll("Figures/Diner");
        TheCardsAreRead(scene, [.. diners.Append(scene.Find("Props/Supper/Chair")).Select(seat => seat.position.X).Order()]);
        TheCookAsks(scene, TheDinersDoze(scene, diners));
    });

    /// <summary>A card shows from either side of the table, and again after a pause.</summary>
    private static void TheCardsAreRead(StagedScene scene, float[] seats)
    {
        const float AboveHeads = 1.4f;                              // units
        var chair = scene.Find("Props/Supper/Chair");
        var pause = scene.Delay(CardPause);
        foreach (var (seat, name) in seats.Zip(Cards))
        {
            var card = chair.Child("Card", place => place.localPosition = new(seat - chair.position.X, AboveHeads));
            var words = scene.Says(card, name);
            foreach (float side in (float[])[BeforeTable, BehindChair])
            {
                var passing = card.Add(new PCDistanceTrigger { targetDistance = CardReach, verticalBias = side - AboveHeads });
                passing.OnPCEnter += () => { words.PlayMessages(0); pause.Restart(); };
                pause.OnWait += () => { if (MathF.Abs(PlayerManager.instancePlayer!.Center.X - card.position.X) > CardReach) passing.ResetTrigger(); };
            }
        }
    }

    private static EnemySpot TheDinersDoze(StagedScene scene, SceneObject[] diners)
    {
        var table = scene.Add(new EnemySpot { enemies = [.. diners.Select(diner => diner.Get<EnemyNPC>()!)] });
        var woken = scene.Step("Woken", showDone: () => Array.ForEach(diners, LeaveChair));
        foreach (var (diner, slump) in diners.Zip(Slumps)) diner.GetBelow<Animator>()!.SetFlag(slump, true);
        table.enemies[0].OnSpawnEnemy += woken.ActivateQuest;
        table.enemies[0].OnSpawnEnemy += scene.Runs("Clatter", at: scene.Find("Props/Supper/Table")).Run;
        return table;

        static void LeaveChair(SceneObject diner)
        {
            PropPicture.Show(SceneObject.Make("Fallen chair", diner.parent, diner.localPosition), "Objects/Supper/FallenChair 1", "ItemRemnants");
            diner.SetActive(false);
        }
    }

    private static void TheCookAsks(StagedScene scene, EnemySpot table)
    {
        var hatch = scene.Usable<QuestDialogObject>("Props/Supper/Hatch");
        var dish = scene.Usable<QuestCloseObject>("Props/Supper/Dish");
        var errand = dish.Object.Add(new MiniQuestHelper { miniQuestKey = "g1" });
        var served = scene.Add(new QuestObserverCloseObjects { items = [hatch.Object], waitActivateEventSeconds = CoverRises });
        var cook = scene.Says(hatch.Object, "Served", "Paying", "Eaten");
        var gong = scene.Runs("Gong", at: hatch.Object);

        hatch.dialogue = scene.Event("Cook");
        hatch.events = [new("Right", () => { cook.PlayMessages(0); gong.Run(); Serve(); }), new("Wrong", Offend)];
        dish.closeEvent = scene.Event("Covered");
        dish.events = [scene.Event("Reward")];
        served.OnActivate += dish.Open;
        errand.OnOpen += () => { Serve(); served.isActivate = true; };

        void Serve()
        {
            hatch.Disabled();
            dish.Get<Animator>()!.SetFlag("Open", true);
        }

        void Offend()
        {
            bool areSeated = table.enemies[0].Object.isActive;
            cook.PlayMessages(areSeated ? 1 : 2);
            if (areSeated) table.AttackPlayer();
        }
    }
}
