/// <summary>The four arms around a drain.</summary>
public sealed class TentacleTrapTests : TrapTest
{
    private static readonly Vector2 Near = Spot + new Vector2(.7f);
    private TentacleTrap trap = null!;

    [SetUp]
    public void LayIt() => trap = Lay<TentacleTrap>("Enemies/TentacleTrap");

    [TestCase(.7f, .7f, 0), TestCase(0, 1, 1), TestCase(-.7f, -.7f, 2), TestCase(.7f, -.7f, 3)]
    public void The_arm_of_his_quadrant_lashes_and_hurts_once_a_second(float x, float y, int arm)
    {
        StandAt(Spot + new Vector2(x, y), .7f);
        Assert.That((Harm, Array.FindIndex(trap.tentacles, t => t.IsHitting), trap.tentacles.Count(t => t.IsHitting)), Is.EqualTo((0f, arm, 1)));
        game.Run(2.6f);
        Assert.That((Harm, game.Room.isComplete), Is.EqualTo((3f, true)));
    }

    [Test]
    public void No_stars_are_seen_above_arms_that_lash_on()
    {
        StandAt(Near, .6f);
        trap.SetEffect(new Stun(3, 100), Spot);
        Assert.That(trap.effectManager.GetAllEffects(), Has.None.TypeOf<Stun>());
    }

    [Test]
    public void Beyond_its_reach_it_only_shows_itself_and_it_sinks_three_seconds_after_a_fight()
    {
        StandAt(Spot + new Vector2(2, 0), 2);
        Assert.That((trap.currentState is TentacleTrapShow, Harm), Is.EqualTo((true, 0f)));
        StandAt(Near, .2f);
        StandAt(Away, 2);
        StandAt(Near, .2f);
        StandAt(Away, 2.8f);
        Assert.That(trap.currentState, Is.TypeOf<TentacleTrapAttack>());
        game.RunUntil(() => trap.currentState is TentacleTrapHidden, within: 1);
    }

    [Test]
    public void It_does_not_notice_iron_soles_or_an_invisible_hero([Values] bool isInvisible)
    {
        if (isInvisible) game.Hero.invisibility.Hold(this); else WearIronSoles();
        StandAt(Near, 1);
        trap.SetDamage(new() { value = 1 }, Spot);
        game.Run(.1f);
        Assert.That((trap.currentState is TentacleTrapHidden, IsHurt(trap)), Is.EqualTo((true, false)));
    }

    [Test]
    public void Killed_it_returns_whole_after_six_seconds_also_when_it_dies_again_below([Values] bool diesBelow)
    {
        StandAt(Near, .6f);
        trap.SetDamage(new() { value = 100 }, Spot);
        game.Run(1);
        if (diesBelow) trap.SetEffect(new Damage { value = 100 }, Spot);
        game.Run(4.8f);
        Assert.That((trap.currentState is TentacleTrapHidden, IsHurt(trap), Harm), Is.EqualTo((true, false, 0f)));
        game.RunUntil(() => Harm > 0, within: 3);
    }

    [Test]
    public void A_room_left_during_the_countdown_does_not_keep_it_up_later()
    {
        StandAt(Near, .6f);
        StandAt(Away, 1);
        LeaveAndReturn();
        Assert.That(trap.tentacles.Select(t => t.Get<Animator>()!.clip), Is.All.EqualTo("Hidden"));
        StandAt(Near, .6f);
        StandAt(Away, 4);
        Assert.That(trap.currentState, Is.TypeOf<TentacleTrapHidden>());
    }
}
