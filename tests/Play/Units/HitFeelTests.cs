/// <summary>What a hit looks like, and how far it pushes.</summary>
public class HitFeelTests : CombatTest
{
    [Test]
    public void Neither_a_hit_nor_a_kill_stops_the_time_or_moves_the_camera()
    {
        var (foe, camera) = (game.Foe(4, 2), CameraManager.Instance!.Object);
        for (int i = 0; i < 30; i++)
        {
            if (i % 5 == 0) foe.SetDamage(new() { value = 25 }, foe.Center);
            game.Step();
            Assert.That((Clock.delta > 0, camera.localPosition), Is.EqualTo((true, Vector2.Zero)));
        }
        Assert.That(foe.isDead);
    }

    [Test]
    public void A_hit_is_one_red_blink_and_a_second_hit_during_it_starts_no_other()
    {
        var view = game.Hero.mainSprite;
        game.Hero.SetDamage(new() { value = 1 }, default);
        game.Step();
        Assert.That(view.flash, Is.Null);
        game.Run(.25f);
        Assert.That(view.color.G, Is.LessThan(40));
        game.Hero.SetDamage(new() { value = 1 }, default);
        game.Run(.3f);
        Assert.That(view.color, Is.EqualTo(Color.White));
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

    /// <summary>A slime that sinks beside a wall is fixed from then on. It would rise behind it, out of reach for good.</summary>
    [Test]
    public void A_push_ends_when_the_body_is_fixed()
    {
        var foe = game.Foe(8, 8, f => f.body = f.Object.Add<Body>());
        foe.SetEffect(new Push(3600), new(7, 8));
        game.Step();
        foe.body!.isFixed = true;
        var place = foe.Center;
        game.Run(.5f);
        Assert.That(foe.Center, Is.EqualTo(place));
    }
}
