/// <summary>His waves and pipers. <see cref="EveryGodTests"/> plays the fight as a whole.</summary>
public sealed class AzathothTests() : GodTest(LegenderyInfoItemDatabase.BossesType.Azatoth)
{
    private static AzhathotEnemySpawner Spawner => World.Find<AzhathotEnemySpawner>()!;
    private static Azhathot Limit => World.Find<Azhathot>()!;

    private List<UnitEnemy> Foes => game.Room.enemiesContainer.GetAllBelow<UnitEnemy>(inactive: true);

    [Test]
    public void Four_waves_keep_four_foes_in_play_and_owe_four_pipers_who_come_one_by_one()
    {
        BeginFight();
        float? heldAt = null;
        KillUntil(() =>
        {
            Assert.That(game.Room.enemyList, Has.Count.AtMost(4));
            if (Fight.isScenePlaying) Assert.That((Limit.elapsed, game.Room.enemyList.Count), Is.EqualTo((heldAt ??= Limit.elapsed, 0)).Using<float>(IsNear));
            return Spawner.waves[^1].isFinished;
        });
        Assert.That((Foes.Count, heldAt != null, Spawner.needSpawnPiper), Is.EqualTo((Spawner.waves.Sum(wave => wave.amountUnits), true, 3)));
        Assert.That(Foes.Select(foe => foe.spriteRenderer.masked), Is.All.EqualTo(MaskUse.Inside));
        for (int fallen = 0; fallen < 4; fallen++)
        {
            Assert.That((Fight.outcome, World.FindAll<DieNPC>().Count), Is.EqualTo((FightOutcome.Open, fallen + 1)));
            var piper = Spawner.lastPiper!;
            Assert.That(game.Room.IsPointWithinRoom(piper.position));
            piper.SetEffect(new Stun(1, 1), piper.position);
            piper.SetDamage(new() { value = 1 }, piper.position);
        }
        Assert.That(Fight.outcome, Is.EqualTo(FightOutcome.Won));

        static bool IsNear(float a, float b) => MathF.Abs(a - b) < .05f;
    }

    [Test]
    public void Survivors_who_die_in_the_pause_after_their_wave_skip_no_wave()
    {
        BeginFight();
        Spawner.waves[0].amountUnits = 2;
        game.RunUntil(() => World.FindAll<UnitEnemy>().Count == 4, within: 2);
        GodFight.KillAllEnemyInRoom();
        game.Run(4);
        Assert.That((Spawner.curretWaveIndex, Spawner.waves[1].unitsDead, Spawner.needSpawnPiper, game.Room.enemyList.Count), Is.EqualTo((1, 0, 0, 4)));
    }

    [Test]
    public void After_the_loss_nobody_appears([Values] bool isInsidePortal)
    {
        BeginFight();
        Spawner.waves[0].amountUnits = 5;
        game.RunUntil(() => World.FindAll<UnitEnemy>().Count == 4, within: 2);
        World.Find<UnitEnemy>()!.Die();
        if (isInsidePortal) game.RunUntil(() => Foes.Count == 5, within: 1);
        Limit.secondsAlive = 1;
        game.Run(4);
        Assert.That((Fight.outcome, Foes.Count, Foes.TrueForAll(foe => foe.isDead)), Is.EqualTo((FightOutcome.Lost, 4, true)));
    }

    [Test]
    public void A_piper_answers_while_he_lives()
    {
        BeginFight();
        KillUntil(() => Spawner.lastPiper != null);
        var piper = Spawner.lastPiper!;
        game.Hero.Object.position = piper.position;
        game.Run(.2f);
        game.Press(Key.E);
        game.RunUntil(() => GamePlayEvents.EventDialogManager.currentSender == piper, within: 1);
        piper.PlayDie();
        Assert.That(piper.isActivate);
    }

    private void BeginFight()
    {
        Enter();
        AwaitFight();
    }

    private void KillUntil(Func<bool> isOver) => game.RunUntil(() =>
    {
        if (Clock.frameCount % 30 == 0) World.FindAll<UnitEnemy>().Find(foe => !foe.isDead)?.Die();
        return isOver();
    }, within: 90);
}
