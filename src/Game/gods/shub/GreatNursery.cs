using static LegenderyInfoItemDatabase;

/// <summary>
/// Shub-Niggurath knits behind the rail of a playpen. Red wool runs from her lap to three hearts; nurses and cots stand in the line of fire.
/// </summary>
internal static class GreatNursery
{
    private const float FaceHeight = 4.5f;                          // units above the floor's edge
    private const float WoolFades = .8f;                            // seconds

    /// <summary>In the order of the hearts on the map.</summary>
    private static readonly string[] Threads = ["WoolLeft", "WoolRight", "WoolMiddle"];

    [Template("Props/GreatCot")]
    private static SceneObject Cot() => RoomProperty.Build("GreatCot", health: 15, cot => cot.breakSound = "Shub/CotBreaks");

    [Template("Scenes/GreatNursery")]
    private static SceneObject Scene() => StagedScene.Plan("GreatNursery", scene =>
    {
        var arena = new GodArena(scene, BossesType.Shubnigurat);
        var stage = GodStage.Raise(scene, ShubNiggurath.Figure);
        stage.Before("Rail");
        arena.ClockBar();
        arena.entry.OnEnterRoom += arena.Open;
        arena.entry.OnEnterRoom += () => FoesGuardTheLastHeart(scene.room);
        scene.Add(new ShubNigurrathController
        {
            fight = arena.fight, onWinEvent = arena.won, onLoseEvent = arena.lost, altarTemplate = Template.Get("Props/GreatCot"),
            snCamMagnet = stage.anchor, snCamMagnet2 = stage.Object.Child("Face", face => face.localPosition = new(0, FaceHeight)),
        });
        WoolLeadsToTheHearts(scene, stage);
        NursesPlead(scene, arena.fight);
        scene.Find("Enemies/ShubNiggurath").Get<ShubNiggurath>()!.OnFullyDied += () => stage.backdrop.sprite = "Arenas/ShubNiggurath/Back_Cold";
    });

    private static void WoolLeadsToTheHearts(StagedScene scene, GodStage stage)
    {
        foreach (var (heart, thread) in scene.FindAll("Enemies/ShubNiggurathHeart").Zip(Threads))
        {
            var wool = stage.Before(thread);
            wool.sortingLayer = "SmallFloorObjs";
            var light = TargetLight.On(heart, ShortVisual.Red);
            light.isOn = true;
            heart.Get<UnitEnemy>()!.OnDie += () =>
            {
                light.isOn = false;
                Tween.Run(stage, WoolFades, faded => wool.color = new(Color.White, 1 - faded));
            };
        }
    }

    /// <summary>Left to wander while she wakes, they would all stand beside the hero when he gets his input back.</summary>
    private static void FoesGuardTheLastHeart(Room room)
    {
        foreach (var foe in room.enemiesContainer.GetAllBelow<UnitEnemy>().Where(foe => foe.monsterRole == EnemyRole.Common))
            foe.ChangeState(new OnGuard(foe, then: foe.currentState!));
    }

    /// <summary>The clock is too long for a small jump to be seen, so a mistake is also said where it was made.</summary>
    private static void NursesPlead(StagedScene scene, GodFight fight)
    {
        foreach (var nurse in scene.FindAll("Enemies/ShubNiggurathPriestNPC"))
        {
            var lastWords = scene.Says(nurse, "Bedtime");
            nurse.Get<UnitEnemy>()!.OnDie += () => { if (!fight.isDecided) lastWords.PlayRandomMessage(); };
        }
    }

    /// <summary>Stands until it sees the hero near, or is hurt.</summary>
    private sealed class OnGuard(UnitEnemy foe, UnitState then) : EnemyState(foe)
    {
        private const float Near = 5.5f;                            // units

        public override void Update()
        {
            if (enemy.combiningDamage || enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() < Near) enemy.ChangeState(then);
        }
    }
}
