public sealed class SlimeTests : ArenaTest
{
    private T Spawn<T>(float distance) where T : UnitEnemy => (T)game.Spawn(typeof(T).Name, lane + new Vector2(distance, 0));

    private NewSlime Sunk()
    {
        var slime = Spawn<NewSlime>(5);
        game.RunUntil(() => slime.currentState is SlimeMove, within: 1);
        game.Hero.invisibility.Hold(this);
        game.RunUntil(() => !slime.spriteRenderer.enabled, within: 1);
        return slime;
    }

    private static void Divides(UnitEnemy enemy, int chance, string[]? kinds = null) =>
        enemy.death = new ShoggothDivisionDeath(enemy, chance, ((BigShoggoth)enemy).spawnPositions, new() { monsters = kinds ?? ["MidMiniShoggoth"] });

    [Test]
    public void It_waits_unseen_and_its_sight_grows_until_it_has_struck()
    {
        var slime = Spawn<NewSlime>(6.3f);
        game.Run(2.8f);
        Assert.That((slime.spriteRenderer.enabled, game.Room.isComplete), Is.EqualTo((false, false)));
        game.RunUntil(() => slime.spriteRenderer.enabled, within: .4f);
        game.RunUntil(() => slime.currentState is SlimeAttack, within: 4);
        Assert.That(slime.unitStatsManager.SightModified, Is.EqualTo(6));
    }

    [Test]
    public void Sunk_it_cannot_be_hit_and_rises_unseen_after_eight_seconds()
    {
        var slime = Sunk();
        game.Run(7.9f);
        Assert.That((slime.spriteRenderer.enabled, slime.damageReciever.enabled), Is.EqualTo((false, false)));
        game.RunUntil(() => slime.currentState is SlimeStray, within: .9f);
        Assert.That((slime.spriteRenderer.enabled, slime.damageReciever.enabled, slime.body!.isFixed), Is.EqualTo((true, true, false)));
    }

    [Test]
    public void Staggered_out_of_hiding_it_can_be_hit()
    {
        var slime = Sunk();
        slime.hitAnimationChance = 100;
        slime.SetDamage(new() { value = 1 }, slime.Center);
        game.RunUntil(() => slime.currentState is SlimeHit, within: .1f);
        Assert.That((slime.spriteRenderer.enabled, slime.damageReciever.enabled), Is.EqualTo((true, true)));
    }

    [Test]
    public void The_small_one_bites_twice_a_second()
    {
        var slime = Spawn<NewMiniSlime>(.7f);
        int bites = 0;
        game.Hero.playerStatsManager!.OnGetDamage += () => bites++;
        game.RunUntil(() => slime.currentState is MiniSlimeAttack, within: 1);
        float began = Clock.now;
        game.RunUntil(() => bites == 6, within: 5);
        Assert.That(Clock.now - began, Is.InRange(2.9f, 3.3f));
        Assert.That(slime.spriteRenderer.flipX, Is.False, "it has not walked, so it has not turned to the hero on its left");
    }

    [TestCase(0, 0), TestCase(100, 2)]
    public void The_doors_stay_shut_from_its_death_until_no_half_is_left(int chance, int halves)
    {
        var lodgers = Spawn<BigShoggoth>(5);
        Divides(lodgers, chance);
        int completions = 0;
        game.Zone.RoomComplete += () => completions++;
        game.Step();
        lodgers.Die();
        var place = lodgers.Object.position += new Vector2(.01f, 0);
        game.RunUntil(() => lodgers.diedCompletely, within: 3);
        Assert.That((game.Room.enemyList.Count, completions, lodgers.Object.position == place), Is.EqualTo((halves, halves == 0 ? 1 : 0, halves > 0)));
        game.Room.enemyList.ToList().ForEach(half => half.Die());
        Assert.That((completions, game.Room.isBlockedDoorInRoom), Is.EqualTo((1, false)));
    }

    [TestCase(false, 2), TestCase(true, 0)]
    public void A_division_whose_clip_hangs_still_ends_and_one_that_is_left_brings_nothing(bool isLeft, int halves)
    {
        game.Hero.invulnerability.Hold(this);
        var lodgers = Spawn<BigShoggoth>(5);
        Divides(lodgers, chance: 100);
        lodgers.Die();
        lodgers.anim.speed = 0;
        lodgers.Object.SetActive(!isLeft);
        lodgers.Object.SetActive(true);
        game.Run(11.5f);
        Assert.That((game.Room.enemyList.Count, game.Room.isBlockedDoorInRoom), Is.EqualTo((halves, false)));
    }

    [TestCase(2.9f, .9f, 3), TestCase(3, 0, 0), TestCase(0, 1, 0)]
    public void The_copper_lashes_within_its_box_every_second_and_a_half(float across, float up, int blows)
    {
        game.Run(2);
        var copper = (ShoggothGenerator)game.Spawn("ShoggothGenerator", lane + new Vector2(across, up));
        game.Hero.invisibility.Hold(this);
        float health = game.HeroHealth;
        game.Run(4.4f);
        Assert.That(health - game.HeroHealth, Is.EqualTo(blows * copper.meleeParams.allDamage[0].value).Within(.01f));
    }
}
