public sealed class GhoulTests : ArenaTest
{
    private static T State<T>(UnitEnemy enemy) => enemy.AllStates().OfType<T>().First();

    [TestCase("Ghoul", 1.75f), TestCase("Ghast", 1.75f), TestCase("WildGhoul", 3.2f)]
    public void A_leap_begins_within_its_range_and_lands_on_a_hero_who_stands_still(string kind, float range)
    {
        var ghoul = game.Spawn(kind, lane + new Vector2(range + .01f, 0));
        var jump = State<CommonJumpingMeleeAttack>(ghoul);
        Assert.That(Enumerable.Range(0, 50).Any(_ => jump.isCanTransition), Is.False);
        ghoul.Object.position = lane + new Vector2(range - .01f, 0);
        Assert.That(Enumerable.Range(0, 400).Count(_ => jump.isCanTransition), Is.InRange(160, 240));
        float health = game.HeroHealth;
        ghoul.ChangeState(jump);
        game.Run(.35f);
        Assert.That(game.HeroHealth, Is.EqualTo(health));
        game.Run(.25f);
        Assert.That(health - game.HeroHealth, Is.EqualTo(ghoul.meleeParams.allDamage[0].value));
    }

    [Test]
    public void A_ghoul_may_rage_with_nobody_in_sight([Values("Ghoul", "WildGhoul")] string kind)
    {
        game.Hero.invisibility.Hold(this);
        var ghoul = game.Spawn(kind, lane + new Vector2(4, 0));
        ghoul.specialAnimationChance = 100;
        game.RunUntil(() => ghoul.currentState is CommonMeleeSpecialAnimation, within: 2.1f);
    }

    [Test]
    public void The_Butler_cannot_be_led_in_circles([Values(1.5f, 3, 4)] float radius)
    {
        const float pace = 4;                                       // units a second, as the Detective walks
        var middle = game.Room.center;
        game.Spawn("WildGhoul", middle);
        float angle = 0;
        game.RunUntil(() =>
        {
            angle += pace / radius * Clock.delta;
            game.Hero.Object.position = middle + radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            return game.HeroHealth < game.Hero.playerStatsManager!.healthLimit.Value;
        }, within: 30);
    }

    [Test]
    public void The_Butler_roars_leaps_and_strikes_and_never_roars_twice_in_a_row()
    {
        game.Hero.invulnerability.Hold(this);
        var butler = game.Spawn("WildGhoul", lane + new Vector2(3, 0));
        var clips = new List<string>();
        butler.anim.Raised += name =>
        {
            if (name is "JumpStart" or "OnRageEnd") clips.Add(butler.anim.clip);
            if (name == "OnRoarEnd") clips.Add("Roar");
        };
        game.ComesTo(() =>
        {
            game.Hero.Object.position = lane;
            return false;
        }, within: 40);
        Assert.That(clips, Is.SupersetOf((string[])["Roar", "Leap", "Attack"]));
        Assert.That(string.Join(' ', clips), Does.Not.Contain("Roar Roar"));
    }
}
