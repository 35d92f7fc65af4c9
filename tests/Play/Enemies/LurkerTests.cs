public sealed class LurkerTests : ArenaTest
{
    private UnitEnemy Spawn(string kind, float right)
    {
        game.Hero.invulnerability.Hold(this);
        return game.Spawn(kind, lane + new Vector2(right, 0));
    }

    private static LightSource Light(UnitEnemy lurker, string lamp) => lurker.Object.Find(lamp)!.GetAllBelow<LightSource>(inactive: true).Single();

    [Test]
    public void A_burst_of_the_machine_gun_has_seven_shots_a_third_of_a_second_apart()
    {
        var lurker = Spawn("LurkerMachineGun", 5);
        game.Hero.invulnerability.Release(this);
        var hits = new List<float>();
        lurker.rangedParameters.dispersionAngle = 0;
        game.Hero.playerStatsManager!.OnGetDamage += () => hits.Add(Clock.now);
        game.RunUntil(() => lurker.currentState is CultistRangedAttack, within: .1f);
        game.RunUntil(() => lurker.currentState is not CultistRangedAttack, within: 3);
        lurker.Die();
        game.Run(1);
        Assert.That(hits, Has.Count.EqualTo(7));
        Assert.That((hits[^1] - hits[0]) / 6, Is.EqualTo(.31f).Within(.02f));
    }

    [TestCase("LurkerMachineGun", 1, false), TestCase("LurkerMachineGun", 5, true), TestCase("LurkerRifle", 5, false)]
    public void Without_luck_only_the_machine_gunner_rages_and_only_after_a_burst(string kind, float distance, bool rages)
    {
        var lurker = Spawn(kind, distance);
        lurker.specialAnimationChance = 0;
        Assert.That(game.ComesTo(() => lurker.anim.clip == "Rage", within: 10), Is.EqualTo(rages));
    }

    [Test]
    public void The_rifleman_moves_on_after_each_shot()
    {
        var lurker = Spawn("LurkerRifle", 5);
        lurker.specialAnimationChance = 0;
        int shots = 0;
        lurker.anim.Raised += name => shots += name == "AttackTrigger" ? 1 : 0;
        game.RunUntil(() => lurker.currentState is CultistRifleChase, within: 2);
        Assert.That(shots, Is.EqualTo(1));
    }

    [Test]
    public void The_lantern_turns_with_its_bearer_is_dark_in_a_rage_and_stays_beside_the_corpse([Values(-4, 4)] float right)
    {
        var lurker = Spawn("LurkerPick", right);
        var (carried, dropped) = (Light(lurker, "Lantern"), Light(lurker, "DeadBodyLantern"));
        var rage = lurker.AllStates().OfType<LurkerPickSpecialAnimation>().Single();
        game.Run(.3f);
        Assert.That(MathF.Sign(carried.place.X - lurker.Center.X), Is.EqualTo(MathF.Sign(right)));
        lurker.ChangeState(rage);
        game.Run(.3f);
        Assert.That((carried.isRunning, dropped.isRunning), Is.EqualTo((false, false)));
        game.RunUntil(() => carried.isRunning, within: .4f);
        game.Run(.3f);
        lurker.Die();
        game.Run(.1f);
        Assert.That((carried.isRunning, dropped.isRunning), Is.EqualTo((false, true)));
        Assert.That(MathF.Sign(dropped.place.X - lurker.Center.X), Is.EqualTo(MathF.Sign(right)));
    }
}
