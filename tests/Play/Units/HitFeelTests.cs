/// <summary>Tests that a hit pauses the game briefly and that it then goes on as before.</summary>
public class HitFeelTests : CombatTest
{
    // Whom, how hard, for how many seconds it burns, hits a frame apart; frames in which the game stands still.
    [TestCase(false, 1, 0, 1, 2), TestCase(false, 100, 0, 1, 4), TestCase(true, 1, 0, 1, 5)]
    [TestCase(false, 1, 0, 12, 2), TestCase(false, 50, 0, 2, 5), TestCase(true, 1, 4, 1, 0), TestCase(false, 0, 0, 1, 0)]
    public void The_game_holds_its_breath(bool isHero, float value, float burning, int hits, int frames)
    {
        Unit victim = isHero ? game.Hero : game.Foe(8, 8);
        int still = 0;
        for (int i = 0; i < 120; i++)
        {
            if (i < hits) victim.SetDamage(new() { value = value, duration = burning, isPeriodic = burning > 0 }, default);
            game.Step();
            if (Clock.delta == 0) still++;
        }
        Assert.That((still, Clock.scale), Is.EqualTo((frames, 1f)));
    }

    [Test]
    public void Every_hit_flashes()
    {
        var figure = game.Hero.mainSprite;
        for (int hit = 0; hit < 2; hit++)
        {
            game.Hero.SetDamage(new() { value = 1 }, default);
            game.Step();
            Assert.That(figure.flash, Is.EqualTo(Color.White));
            game.Run(.3f);
            Assert.That(figure.flash, Is.Null);
        }
    }

    [Test]
    public void A_hit_blinks_and_the_tint_of_an_effect_comes_back()
    {
        var foe = game.Foe(8, 8, f => f.vfx = f.Object.Add<FXEventSystem>(v => v.SetWounds("Blood")));
        var view = foe.spriteRenderer;
        foe.SetEffect(new Damage { type = DamageType.Fire, value = 1, duration = 5, isPeriodic = false }, default);
        game.Run(1);
        Assert.That(view.color, Is.EqualTo(ColorHelper.Orange));
        foe.VisualizeHit();
        game.Run(.25f);
        Assert.That(view.color.R, Is.GreaterThan(ColorHelper.Orange.R));
        game.Run(.5f);
        Assert.That(view.color, Is.EqualTo(ColorHelper.Orange));
        foe.SetEffect(new Invisibility(2), default);
        Assert.That(view.color, Is.EqualTo(ColorHelper.HalfAlpha(ColorHelper.Orange)));
        game.Run(5);
        Assert.That(view.color, Is.EqualTo(Color.White));
        Assert.That(World.FindAll<HitSplash>(), Is.Empty);
    }

    [Test]
    public void A_push_goes_as_far_at_any_frame_rate_and_not_through_walls([Values(30, 60, 144)] int framesASecond, [Values] bool isWall)
    {
        var foe = game.Foe(8, 8, f => f.body = f.Object.Add<Body>(b => b.drag = 5));
        if (isWall) game.Block(Layers.Wall, 9.2f, 8, height: 3);
        foe.SetEffect(new Push(3600), new(7, 8));
        for (int i = 0; i < framesASecond; i++) World.Step(1f / framesASecond);
        Assert.That(foe.Center.X - 8, Is.EqualTo(isWall ? .5f : 1).Within(.05));
    }
}
