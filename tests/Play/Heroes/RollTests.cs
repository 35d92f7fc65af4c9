/// <summary>Tests that a roll never ends where the hero can't stand.</summary>
public sealed class RollTests : HeroTest
{
    private static readonly LayerMask solid = LayerMask.Of(Layers.LowObject, Layers.Item, Layers.Border, Layers.Wall);
    private readonly Collider[] found = new Collider[1];

    [Test]
    public void Ends_on_the_floor_and_touches_nothing_that_stops_him([Range(1, 6)] int seed)
    {
        var random = new RandomStream(seed);
        Vector2[] outline = [new(0, 0), new(14, 0), new(14, 5), new(20, 5), new(20, 12), new(6, 12), new(6, 8), new(0, 8)];
        game.Room.floorVertices = outline;
        SceneObject.Make("Border").Add<ChainCollider>(c => c.points = outline).Object.layer = Layers.Border;
        for (int i = 0; i < 14; i++)
            game.Block(random.Int(0, 2) == 0 ? Layers.LowObject : Layers.Item, random.Float(1, 19),
                random.Float(1, 11), random.Float(.3f, 2), random.Float(.3f, 1.5f));
        float radius = Hero.circleCollider.radius;
        for (int i = 0; i < 300; i++)
        {
            Vector2 from = new(random.Float(0, 20), random.Float(0, 12)), way = AngleHelper.DegreeToVector(45 * random.Int(0, 8));
            if (!LineHelper.PolyContainsPoint(outline, from) || Physics.OverlapCircle(from, radius, found, solid, triggers: false) > 0) continue;
            foreach (var mode in Enum.GetValues<TeleportMode>())
            {
                var end = new TeleportCalculator(game.Room, from, way, 3, radius, solid, mode).CalculateFinishPoint(out float distance);
                var said = $"{mode} from {from} along {way} to {end}";
                Assert.That(distance, Is.LessThanOrEqualTo(3.05f), said);
                Assert.That(Vector2.Dot(end - from, way), Is.GreaterThan(-.05f), said + " goes back");
                Assert.That(LineHelper.PolyContainsPoint(outline, end), Is.True, said + " is outside");
                Assert.That(Physics.OverlapCircle(end, radius - .05f, found, solid, triggers: false), Is.Zero, said + $" meets {found[0]}");
            }
        }
    }

    // A thing stands from 11 to 12, and he rolls from 10.25.
    [TestCase(true, TeleportMode.Flip, 13.25f)]
    [TestCase(false, TeleportMode.Flip, 10.5f)]
    [TestCase(false, TeleportMode.Teleport, 13.25f)]
    public void Crosses_what_it_may(bool isLower, TeleportMode mode, float end)
    {
        game.Block(isLower ? Layers.LowObject : Layers.Item, 11.5f, 6);
        var point = new TeleportCalculator(game.Room, new(10.25f, 6), new(1, 0), 3, .25f, solid, mode).CalculateFinishPoint(out _);
        Assert.That(point.X, Is.EqualTo(end).Within(.05f));
    }

    // A low thing stands from 11 to 12, and a wall behind the gap.
    [TestCase(.5f, 10.5f), TestCase(.6f, 12.25f)]
    public void Needs_a_gap_wider_than_his_feet(float gap, float end)
    {
        game.Block(Layers.LowObject, 11.5f, 6);
        game.Block(Layers.Wall, 12.5f + gap, 6);
        var point = new TeleportCalculator(game.Room, new(10.25f, 6), new(1, 0), 3, .25f, solid, TeleportMode.Flip).CalculateFinishPoint(out _);
        Assert.That(point.X, Is.EqualTo(end).Within(.05f));
    }

    [Test]
    public void Is_safe_until_he_rises_and_takes_nobodys_protection()
    {
        var start = Hero.Center;
        Hands.Hold(Key.W);
        Hands.Press(Key.Space);
        game.Step();
        game.Step();
        Hands.Release(Key.W);
        Hero.SetDamage(new() { value = 3 }, start);
        game.Run(.1f);
        Assert.That((Hero.Health, Hero.isDead, Hero.circleCollider.enabled), Is.EqualTo((10f, false, false)));
        Hero.invulnerability.Hold(this);
        game.RunUntil(() => State == "IdlePlayer", within: 1);
        Assert.That(Hero.Center.Y - start.Y, Is.EqualTo(3).Within(.1f));
        Assert.That((Hero.IsInvulnerable(), Hero.circleCollider.enabled, Hero.anim.speed), Is.EqualTo((true, true, 1f)), "somebody else still protects him");
        Hero.invulnerability.Release(this);
        Hero.SetDamage(new() { value = 3 }, start);
        game.Run(.1f);
        Assert.That(Hero.Health, Is.EqualTo(7));
    }

    [TestCase(10f, TestName = "He is seen above a table that he rolls over"), TestCase(10.5f, TestName = "He is seen above the seam of two tables")]
    public void Over_tables(float x)
    {
        SpriteView[] tables = [Table(10), Table(11)];
        game.HeroAt(x, 6);
        Hands.Hold(Key.W);
        Hands.Press(Key.Space);
        game.RunUntil(() => Hero.Feet.Y > 7.1f, within: 1);
        Assert.That(tables.Select(Depth), Is.All.GreaterThan(Depth(Hero.mainSprite)));
        var shadows = ((RollingHero)Hero).flipShadow;
        var shown = shadows.shadows.Single(shadow => shadow.enabled);
        Assert.That(shown, Is.SameAs(shadows.GetShadowOfDirection(Direction4.Up)));
        Assert.That(Depth(shown), Is.InRange(Depth(Hero.mainSprite), tables.Min(Depth)), "his shadow lies between him and the table");
        game.Run(1);
        Assert.That((shown.enabled, Hero.mainSprite.nearer), Is.EqualTo((false, 0f)));

        SpriteView Table(float at) => Template.Get("Props/Table").Make(game.Room.Object, new(at, 7)).GetBelow<SpriteView>()!;
        static float Depth(View view) => view.Object.position.Y - view.nearer;
    }

    [Test]
    public void A_low_thing_that_he_runs_into_takes_his_shadow()
    {
        var table = Template.Get("Props/Table").Make(game.Room.Object, new(Hero.Feet.X, Hero.Feet.Y + 1.2f));
        Hands.Hold(Key.W);
        game.RunUntil(() => ((RollingHero)Hero).flipShadow.mask.sprite == table.GetBelow<SpriteView>()!.sprite, within: 1);
    }

    [Test]
    public void A_made_up_end_gives_everything_back()
    {
        Hands.Press(Key.Space);
        game.Run(.1f);
        Assert.That(State, Is.EqualTo("SpellFlipPlayer"));
        Hero.HardDieWithReason(DeathReasons.Poison);
        Assert.That((Hero.IsInvulnerable(), Hero.circleCollider.enabled), Is.EqualTo((false, true)));
    }
}
