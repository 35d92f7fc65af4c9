public sealed class VaultTests : ArenaTest
{
    private ZombieGenerator vault = null!;

    private List<UnitEnemy> Released => game.Room.enemyList.FindAll(enemy => enemy != vault);

    private string Door => vault.doorHandler.Get<Animator>()!.clip;

    [SetUp]
    public void Place()
    {
        game.Hero.invulnerability.Hold(this);
        vault = (ZombieGenerator)game.Spawn("ZombieGenerator", lane + new Vector2(4, 0));
    }

    private void AwaitShutDoor()
    {
        game.RunUntil(() => Door == "Closing", within: 5);
        game.RunUntil(() => Door == "Shut", within: 1);
    }

    [Test]
    public void The_first_comes_at_once_the_second_seven_seconds_of_sight_after_the_door_has_shut_and_no_third()
    {
        game.Step();
        Assert.That(Released, Has.Count.EqualTo(1));
        AwaitShutDoor();
        float shut = Clock.now;
        game.Hero.invisibility.Hold(this);
        game.Run(2);
        game.Hero.invisibility.Release(this);
        game.RunUntil(() => Released.Count == 2, within: 8);
        Assert.That(Clock.now - shut, Is.EqualTo(9).Within(.1f));
        game.Run(15);
        Assert.That(Released, Has.Count.EqualTo(2));
        Released[0].Die();
        float freed = Clock.now;
        game.RunUntil(() => Released.Count == 2, within: 8);
        Assert.That(Clock.now - freed, Is.EqualTo(7).Within(.1f));
    }

    [Test]
    public void A_monster_on_the_threshold_keeps_the_door_open_until_it_is_gone()
    {
        game.Step();
        Released[0].isFrozen = true;
        game.Run(9);
        Assert.That((Door, vault.doorCollider.enabled, Released.Count), Is.EqualTo(("Open", false, 1)));
        Released[0].Object.Destroy();
        AwaitShutDoor();
        Assert.That(vault.doorCollider.enabled);
    }

    [Test]
    public void Shots_from_the_front_harm_it_through_its_shut_door()
    {
        AwaitShutDoor();
        Released[0].Die();
        game.HeroAt(vault.Center.X, vault.Center.Y - 3);
        game.Step();
        Hands.MoveTo(CameraView.main!.ToScreen(vault.Center));
        Hands.Hold(PointerButton.Left);
        game.Run(2);
        Assert.That((Door, vault.unitStatsManager.health.Value < vault.unitStatsManager.healthLimit.Value), Is.EqualTo(("Shut", true)));
    }

    [Test]
    public void A_vault_that_is_left_while_its_door_opens_goes_on_afterwards()
    {
        game.Run(.2f);
        vault.Object.SetActive(false);
        vault.Object.SetActive(true);
        game.RunUntil(() => Released.Count == 2, within: 7.2f);
    }

    [Test]
    public void Its_door_goes_with_it_however_it_dies_and_its_monsters_live_on([Values] bool byDamage)
    {
        game.Run(.2f);
        if (byDamage) vault.SetDamage(new() { value = 30 }, vault.Center);
        else vault.Die();
        game.Run(1);
        Assert.That((vault.doorHandler.isRunning, vault.explosionVfx.isActive, game.Room.isComplete), Is.EqualTo((false, true, false)));
    }

    [Test]
    public void An_empty_list_releases_nothing_and_is_logged_once()
    {
        vault.monsterList = new() { monsters = [] };
        game.Run(15);
        Assert.That(Released, Is.Empty);
        Assert.That(game.Logged, Has.One.Contains("is empty"));
    }
}

public sealed class CoffinRoomTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InRoom("Crypt/Coffin");

    [Test]
    public void The_dead_of_both_vaults_find_the_hero()
    {
        game.Hero.invulnerability.Hold(this);
        game.Room.enemyList.FindAll(enemy => enemy is not ZombieGenerator).ForEach(enemy => enemy.Die());
        game.Room.enemyList.ForEach(vault => vault.alwaysSeePlayer = true);
        game.RunUntil(() => game.Room.enemyList.Count == 4, within: 8.5f);
        var dead = game.Room.enemyList.FindAll(enemy => enemy is RisingKind);
        dead.ForEach(enemy => enemy.alwaysSeePlayer = true);
        game.RunUntil(() => dead.TrueForAll(enemy => enemy.GetDistanceToPlayer() < 2), within: 25);
    }
}
