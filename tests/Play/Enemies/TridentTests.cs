public sealed class TridentTests : ArenaTest
{
    private const float Beside = 1.19f;                             // units

    private UnitEnemy Cultist(float right, float up = 0) => game.Spawn("CultistDagonTrident", game.Hero.Center + new Vector2(right, up));

    private static CultistTridentChase Chase(UnitEnemy cultist) => (CultistTridentChase)cultist.chaseState!;

    [Test]
    public void It_walks_to_the_heros_side_and_strikes_from_there([Values(-3, .3f, 3)] float right)
    {
        var cultist = Cultist(right, up: -2);
        game.RunUntil(() => cultist.currentState is CommonMeleeAttack, within: 2);
        var away = cultist.Center - lane;
        Assert.That(away.X, Is.EqualTo(MathF.Sign(right) * Beside).Within(.11f));
        Assert.That(away.Y, Is.EqualTo(0).Within(.26f));
    }

    [Test]
    public void It_takes_the_far_side_of_a_hero_at_the_wall()
    {
        game.HeroAt(game.Room.GetBounds(0).left + .8f, lane.Y);
        Assert.That(Chase(Cultist(-.2f, up: 2)).GetClosestPoint().X - game.Hero.Center.X, Is.EqualTo(Beside).Within(.01f));
    }

    [Test]
    public void An_obstacle_draws_the_striking_point_in()
    {
        var wall = SceneObject.Make("Wall");
        wall.layer = Layers.Wall;
        wall.position = lane + new Vector2(.7f, 0);
        wall.Add(new BoxCollider { size = new(.2f, 3) });
        Assert.That(Chase(Cultist(4)).GetClosestPoint().X - lane.X, Is.EqualTo(.6f + .15f * Beside).Within(.02f));
    }

    [TestCase(0, 1.5f), TestCase(1, 0)]
    public void A_thrust_follows_the_blow_and_hits_a_hero_who_has_not_stepped_back(float step, float harm)
    {
        var cultist = Cultist(3);
        cultist.specialAnimationChance = 0;
        game.RunUntil(() => cultist.currentState is CommonMeleeAttack, within: 2);
        game.RunUntil(() => cultist.currentState is CultistTridentSpecialAnimation, within: 1.1f);
        float health = game.HeroHealth;
        game.Run(.48f);
        Assert.That(game.HeroHealth, Is.EqualTo(health));
        game.Hero.Object.position -= new Vector2(step, 0);
        game.Run(.2f);
        Assert.That(health - game.HeroHealth, Is.EqualTo(harm));
    }

    [Test]
    public void It_follows_a_hero_who_leaves_the_point_that_it_remembers()
    {
        game.Hero.invulnerability.Hold(this);
        var cultist = Cultist(3);
        game.RunUntil(() => cultist.currentState is CultistTridentSpecialAnimation && Chase(cultist).currentDestination != null, within: 30);
        game.Hero.Object.position -= new Vector2(3, 0);
        game.RunUntil(() => cultist.currentState is CultistTridentChase, within: 1.2f);
    }
}
