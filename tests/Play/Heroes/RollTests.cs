/// <summary>A roll is a way out that never ends where nobody could stand.</summary>
public sealed class RollTests
{
    private static readonly LayerMask solid = LayerMask.Of("LowObject", "Item", "Border", "Wall");
    private readonly Collider[] found = new Collider[1];

    [Test]
    public void EndsOnTheFloorAndTouchesNothingThatStopsHim([Range(1, 6)] int seed)
    {
        var game = new HeroWorld();
        var random = new RandomStream(seed);
        Vector2[] outline = [new(0, 0), new(14, 0), new(14, 5), new(20, 5), new(20, 12), new(6, 12), new(6, 8), new(0, 8)];
        game.zone.actualRoom = game.AddRoom(outline);
        game.room.Object.SetActive(false);
        game.room.Object.SetActive(true);
        game.room.Object.Find("Wall")!.SetActive(false);
        for (int i = 0; i < 14; i++) game.Put(random.Int(0, 2) == 0, new(random.Float(1, 19), random.Float(1, 11)), new(random.Float(.3f, 2), random.Float(.3f, 1.5f)));
        float radius = game.hero.circleCollider.radius;
        for (int i = 0; i < 300; i++)
        {
            Vector2 from = new(random.Float(0, 20), random.Float(0, 12)), way = AngleHelper.DegreeToVector(45 * random.Int(0, 8));
            if (!LineHelper.PolyContainsPoint(outline, from) || Physics.OverlapCircle(from, radius, found, solid, triggers: false) > 0) continue;
            foreach (var mode in Enum.GetValues<TeleportMode>())
            {
                var end = new TeleportCalculator(game.zone.actualRoom, from, way, 3, radius, solid, mode).CalculateFinishPoint(out float distance);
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
    public void CrossesWhatItMay(bool isLower, TeleportMode mode, float end)
    {
        var game = new HeroWorld();
        game.Put(isLower, new(11.5f, 6), new(1, 1));
        var point = new TeleportCalculator(game.room, new(10.25f, 6), new(1, 0), 3, .25f, solid, mode).CalculateFinishPoint(out _);
        Assert.That(point.X, Is.EqualTo(end).Within(.05f));
    }

    [Test]
    public void IsSafeUntilHeRisesAndTakesNobodysProtection()
    {
        var game = new HeroWorld();
        var start = game.hero.Center;
        Hands.Hold(Key.W);
        Hands.Press(Key.Space);
        game.Step();
        game.Step();
        Hands.Release(Key.W);
        game.hero.SetDamage(new() { value = 3 }, start);
        game.Run(.1f);
        Assert.That((game.Health, game.hero.isDead, game.hero.circleCollider.enabled), Is.EqualTo((10f, false, false)));
        game.hero.invulnerability.Hold(this);
        game.RunUntil(() => game.State == "IdlePlayer", within: 1);
        Assert.That(game.hero.Center.Y - start.Y, Is.EqualTo(3).Within(.1f));
        Assert.That((game.hero.IsInvulnerable(), game.hero.circleCollider.enabled, game.hero.anim.speed), Is.EqualTo((true, true, 1f)), "somebody else still protects him");
        game.hero.invulnerability.Release(this);
        game.hero.SetDamage(new() { value = 3 }, start);
        game.Run(.1f);
        Assert.That(game.Health, Is.EqualTo(7));
    }

    [Test]
    public void AMadeUpEndGivesEverythingBack()
    {
        var game = new HeroWorld();
        Hands.Press(Key.Space);
        game.Run(.1f);
        Assert.That(game.State, Is.EqualTo("SpellFlipPlayer"));
        game.hero.HardDieWithReason(DeathReasons.Poison);
        Assert.That((game.hero.IsInvulnerable(), game.hero.circleCollider.enabled), Is.EqualTo((false, true)));
    }
}
