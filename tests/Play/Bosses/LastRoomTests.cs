/// <summary>The entrances and endings of the Seamstress, the Doorman, the Heir and the Colour, each in its own room.</summary>
public sealed class LastRoomTests
{
    private TestGame game = null!;

    [TearDown]
    public void End() => game.Dispose();

    [Test]
    public void The_doorman_is_unseen_then_stands_for_the_camera_and_only_then_fights()
    {
        Start("Quay/Jetty");
        var doorman = World.FindAll<StarSpawnBoss>().Single();
        var doorway = World.FindAll<BossRoomTeleport>().Single();
        game.RunUntil(() => CameraManager.Instance!.isStopped, within: 5);
        Assert.That((doorman.spriteRenderer.enabled, game.IsPlayable), Is.EqualTo((false, false)));

        game.RunUntil(() => doorman.currentState is StarSpawnBossIdleState, within: 3);
        Assert.That((doorman.spriteRenderer.enabled, game.IsPlayable), Is.EqualTo((true, false)));
        game.RunUntil(() => game.IsPlayable, within: 8);
        Assert.That((doorway.Object.isActive, CameraManager.Instance!.isOnPlayer), Is.EqualTo((false, true)));
        game.RunUntil(() => doorman.currentState is ChaseState or CommonPreciseRangedAttack, within: 3);

        bool? wasLampLit = null;
        doorman.OnDie += () => wasLampLit = doorman.Object.Find("MovingLight")!.isActive;
        doorman.Die();
        doorman.SetIdleState();
        Assert.That((wasLampLit, doorman.isDead), Is.EqualTo((false, true)));
    }

    [TestCase("House/Workroom"), TestCase("Quay/Jetty"), TestCase("House/Throne"), TestCase("Marsh/Crater")]
    public void An_entrance_that_is_cut_off_plays_again_and_brings_one_boss(string room)
    {
        Start(room);
        game.Run(1.5f);
        game.Zone.JumpToRoom(game.Room);
        game.Run(1);
        game.RunUntil(() => game.IsPlayable, within: 15);
        game.Run(1);
        var boss = game.Room.enemyList.Single(enemy => enemy.monsterRole == EnemyRole.BigBoss);
        Assert.That((boss.spriteRenderer.enabled, boss.currentState is CommonEmptyState, game.IsPlayable), Is.EqualTo((true, false, true)));
    }

    [Test]
    public void The_throne_starts_once_and_stays_empty()
    {
        Start("House/Throne");
        var throne = World.FindAll<MagicCreatureThrone>().Single();
        Assert.That(game.Room.enemyList, Is.Empty);
        game.RunUntil(() => throne.isBossSpawned, within: 8);
        throne.StartPlayBossFight();
        throne.SpawnBoss();
        throne.Object.SetActive(false);
        throne.Object.SetActive(true);
        game.Run(.5f);
        Assert.That((game.Room.enemyList.Count, game.IsPlayable, throne.animator.clip), Is.EqualTo((1, true, "EmptyThrone")));
    }

    [TestCase(typeof(MagicCreatureAttack1), "Fire", "Ice")]
    [TestCase(typeof(MagicCreatureAttack2), "CandleRing", "RattleRing")]
    [TestCase(typeof(MagicCreatureAttack3), "Falling", "FallingIce")]
    public void Each_attack_of_the_heir_loads_fire_and_then_ice(Type attack, string fire, string ice)
    {
        Start("House/Throne");
        game.RunUntil(() => game.Room.enemyList.Count > 0, within: 8);
        game.Hero.invulnerability.Hold(this);
        var heir = game.Room.enemyList[0];
        heir.rangedParameters.bulletTemplate = null;
        heir.ChangeState(heir.AllStates().Single(attack.IsInstanceOfType));
        foreach (var (shot, element) in new[] { (fire, DamageType.Fire), (ice, DamageType.Ice) })
        {
            game.RunUntil(() => heir.rangedParameters.bulletTemplate?.path == "Shots/" + shot, within: .8f);
            Assert.That((heir.rangedParameters.allDamage.Single().type, World.FindAll<Bullet>().Any()), Is.EqualTo((element, true)));
        }
    }

    [Test]
    public void The_colour_rests_until_it_is_approached_or_hit_and_its_death_drains_the_pool([Values] bool isHit)
    {
        Start("Marsh/Crater");
        var encounter = World.FindAll<MeteoritController>().Single();
        game.RunUntil(() => game.IsPlayable && encounter.enemy != null, within: 10);
        Assert.That(Ear.Heard.Count(name => name == "Voices/Colour/Special"), Is.EqualTo(1));
        var colour = encounter.enemy!;
        game.Hero.Object.position = colour.Center + new Vector2(2.7f, 0);
        game.Run(1);
        Assert.That((colour.currentState is MeteoriteResting, encounter.meteoritAnchor.isActive), Is.EqualTo((true, false)));

        if (isHit) colour.TestDamage(); else game.Hero.Object.position = colour.Center + new Vector2(2.3f, 0);
        game.RunUntil(() => colour.currentState is MeteoriteShoot, within: 3);
        float shot = Clock.now;
        game.RunUntil(() => colour.currentState is MeteoriteChase, within: 5);
        Assert.That(Clock.now - shot, Is.EqualTo(1 / colour.rangedParameters.AtkSpeed).Within(.05f));

        colour.Die();
        game.RunUntil(() => encounter.pool.clip == "WaterOut", within: 5);
        Assert.That(game.IsPlayable, Is.False);
        game.RunUntil(() => game.IsPlayable, within: 8);
        Assert.That(encounter.pool.clip, Is.EqualTo("Dry"));
    }

    [TestCase("Quay/Jetty", "Crystal_Cthulhu"), TestCase("House/Throne", "Crystal_Shubnigurat"), TestCase("Marsh/Crater", "Crystal_Azatoth")]
    public void The_last_boss_of_a_story_leaves_the_crystal_of_its_god(string room, string crystal)
    {
        Start(room);
        game.RunUntil(() => game.Room.enemyList.Count > 0, within: 10);
        game.Room.enemyList[0].Die();
        Assert.That(World.FindAll<PickableObject>().Select(lying => lying.invtoryItem?.itemId), Does.Contain(crystal));
    }

    private void Start(string room)
    {
        game = new(new() { room = room });
        game.AwaitZone();
    }
}
