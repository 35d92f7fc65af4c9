public sealed class MiniBossTests : ArenaTest
{
    private UnitEnemy Stepchild(float distance)
    {
        game.Hero.invulnerability.Hold(this);
        return game.Spawn("DarkYoung", lane + new Vector2(distance, 0));
    }

    [Test]
    public void The_Stepchild_spits_for_as_long_as_the_hero_stands_in_its_range_and_then_comes_after_him()
    {
        var boss = Stepchild(4.5f);
        var spit = boss.AllStates().OfType<CommonPreciseRangedAttack>().Single();
        boss.ChangeState(spit);
        Assert.That(game.ComesTo(() => boss.currentState != spit, within: 10), Is.False);
        game.Hero.Object.position = boss.Center - new Vector2(6.5f, 0);
        game.RunUntil(() => boss.GetDistanceToPlayer() < 5, within: 8);
    }

    [Test]
    public void Its_death_slows_time_for_a_moment_and_leaves_only_a_swing_that_goes_on([Values] bool roomIsLeft)
    {
        var boss = Stepchild(4);
        game.Step();
        boss.SetDamage(new() { value = 1000 }, boss.Center);
        game.Run(.2f);
        Assert.That(Clock.scale, Is.InRange(.1f, .9f));
        Assert.That(Vector2.Distance(boss.Object.Find("Blaze")!.position, boss.Center), Is.LessThan(1));
        if (roomIsLeft)
        {
            boss.Object.SetActive(false);
            game.Step();
            Assert.That(Clock.scale, Is.EqualTo(1));
            boss.Object.SetActive(true);
        }
        game.Run(4);
        Assert.That(Clock.scale, Is.EqualTo(1));
        Assert.That(boss.diedCompletely);
        Assert.That(boss.Object.Find("Blaze"), Is.Null);
        var swing = boss.Object.Find("Remains")!.Get<SpriteView>()!;
        Assert.That(Vector2.Distance(swing.Object.position, boss.Feet), Is.LessThan(.1f));
        var shown = swing.sprite;
        game.RunUntil(() => swing.sprite != shown, within: 1);
    }

    /// <summary>The second lies high on his horn.</summary>
    [TestCase("DarkYoung"), TestCase("NyarlathotepAvatarBoss")]
    public void Dust_flies_as_its_body_hits_the_floor(string kind)
    {
        var boss = game.Spawn(kind, lane + new Vector2(4, 0));
        game.Step();
        boss.Die();
        game.RunUntil(() => boss.Object.Find("Blaze/Dust") != null && !boss.diedCompletely, within: 3);
    }
}
