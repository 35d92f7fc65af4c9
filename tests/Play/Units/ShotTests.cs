namespace Play;

/// <summary>Shots meet walls, things and units as their masks say, slow ones by touch and fast ones by ray.</summary>
public class ShotTests : UnitTest
{
    private const float Slow = 10, Fast = 30;                       // units a second

    private Bullet Shoot(string template, Vector2 from, float angle = 0, float speed = Slow, float range = 12, EnemyRace race = EnemyRace.AnyRace, float stay = 0)
    {
        var bullet = Bullet.Take(Template.Get(template), from, angle)!;
        bullet.Initialize(speed, range, [new() { value = 5, race = race }], [], 1, stay);
        return bullet;
    }

    private static readonly object?[][] obstacles = [[null, 5f], [Layers.Border, 0f], [Layers.Wall, 0f], [Layers.Item, 0f], [Layers.LowObject, 5f]];

    [TestCaseSource(nameof(obstacles))]
    public void WhatStandsInTheWay(Layer? between, float loss)
    {
        foreach (float speed in new[] { Slow, Fast })
        {
            End();
            Begin();
            var foe = arena.Foe(10, 5);
            if (between is { } layer) arena.Block(layer, 7, 5, height: 3);
            Shoot("HeroShots/Gold", new(4, 5), speed: speed);
            arena.Run(2);
            Assert.That(100 - foe.Health, Is.EqualTo(loss), $"at {speed}");
        }
    }

    [Test]
    public void AShelfBehindTheMuzzleNeverStopsAShot([Values(.05f, .095f, .1f, .105f, .15f)] float gap)
    {
        var foe = arena.Foe(10, 5);
        arena.Block(Layers.Item, 3.5f - gap, 5);
        Shoot("HeroShots/Gold", new(4, 5));
        arena.Run(1);
        Assert.That(foe.Health, Is.EqualTo(95));
    }

    [TestCase(Slow), TestCase(Fast)]
    public void FoesHurtTheHeroOnceAndNotEachOther(float speed)
    {
        var foe = arena.Foe(6, 2);
        Shoot("Shots/Red", new(10, 2), 180, speed);
        arena.Run(2);
        Assert.That((foe.Health, arena.Hero.Health), Is.EqualTo((100f, 95f)));
    }

    [TestCase(.5f, 95f), TestCase(.65f, 100f), TestCase(-.7f, 95f), TestCase(-.95f, 100f)]
    public void WhatIsSeenToMissTheHeroMissesHim(float above, float health)
    {
        Shoot("Shots/Red", arena.Hero.Center + new Vector2(4, above), 180);
        arena.Run(1);
        Assert.That(arena.Hero.Health, Is.EqualTo(health));
    }

    [TestCase(Slow), TestCase(Fast)]
    public void OutOfAWallAShotFliesOn(float speed)
    {
        arena.Block(Layers.Wall, 4, 5, width: .5f, height: 3);
        var foe = arena.Foe(8, 5);
        Shoot("HeroShots/Gold", new(4, 5), speed: speed);
        arena.Run(2);
        Assert.That(foe.Health, Is.EqualTo(95));
    }

    [Test]
    public void AThingAtTheMuzzleIsPassedAndTheNextOneIsNot()
    {
        arena.Block(Layers.Item, 4.55f, 5);
        var behind = arena.Foe(8, 5);
        Shoot("HeroShots/Gold", new(4, 5), speed: Fast);
        arena.Run(1);
        Assert.That(behind.Health, Is.EqualTo(95));
    }

    [TestCase(5.2f, 0f), TestCase(4.1f, 5f)]
    public void AWallStopsSlowShotsOnlyAboveItsFoot(float height, float loss)
    {
        arena.Block(Layers.Wall, 7, 5, height: 2);                       // from 4 to 6; its foot ends at 4.8
        var foe = arena.Foe(10, height);
        Shoot("HeroShots/Gold", new(4, height));
        arena.Run(2);
        Assert.That(100 - foe.Health, Is.EqualTo(loss));
    }

    [TestCase(EnemyRace.Cultist, 95f), TestCase(EnemyRace.Slime, 100f), TestCase(EnemyRace.Cultist | EnemyRace.Slime, 95f), TestCase(EnemyRace.AnyRace, 95f)]
    public void ADamageNamesItsRaces(EnemyRace race, float health)
    {
        var cultist = arena.Foe(8, 5, f => f.monsterRace = EnemyRace.Cultist);
        Shoot("HeroShots/Gold", new(4, 5), race: race);
        arena.Run(1);
        Assert.That(cultist.Health, Is.EqualTo(health));
    }

    [TestCase(12, true), TestCase(3, false)]
    public void ARocketHurtsAllAroundWhatItTouchesEachTimeItIsFired(float range, bool explodes)
    {
        foreach (float y in new[] { 6f, 14 })
        {
            Dummy met = arena.Foe(9, y), beside = arena.Foe(9, y + 1.2f), far = arena.Foe(13, y);
            Shoot("HeroShots/Rocket", new(4, y), range: range);
            arena.Run(3);
            Assert.That((met.Health < 100, beside.Health < 100, far.Health), Is.EqualTo((explodes, explodes, 100f)), $"at {y}");
        }
    }

    [TestCase(0, true), TestCase(4, false)]
    public void ABombFallsWhereTheHeroStood(float fled, bool isHurt)
    {
        arena.HeroAt(10, 10);
        var bomb = Shoot("Shots/Falling", new(20, 10));
        arena.Hero.Object.position = bomb.Object.position + new Vector2(fled, 0);
        arena.Run(1);
        Assert.That(arena.Hero.Health, Is.EqualTo(100));
        arena.Run(1);
        Assert.That((arena.Hero.Health < 100, bomb.Exists), Is.EqualTo((isHurt, false)));
    }

    [Test]
    public void AShotThatSticksHitsLater()
    {
        var foe = arena.Foe(6, 5);
        Shoot("HeroShots/Gold", new(4, 5), stay: .5f);
        arena.Run(.4f);
        Assert.That(foe.Health, Is.EqualTo(100));
        arena.Run(.4f);
        Assert.That(foe.Health, Is.EqualTo(95));
    }

    [Test]
    public void PoolsServeAgainWhatCameBack()
    {
        var first = Shoot("Shots/Red", new(20, 10), range: 2);
        arena.Run(2);
        Assert.That(first.Object.isActive, Is.False);
        int objects = World.FindAll<Component>(inactive: true).Count;
        for (int i = 0; i < 30; i++)
        {
            Assert.That(Shoot("Shots/Red", new(20, 10), range: 2), Is.SameAs(first));
            arena.Run(1);
        }
        Assert.That(World.FindAll<Component>(inactive: true), Has.Count.EqualTo(objects));
    }

    [Test]
    public void AFanAndARingOpen()
    {
        Template.Add("Test/Fan", () => Holder<MultiBullet>(b => (b.bulletTemplate, b.bulletCount, b.dispersionRange) = (Template.Get("Shots/Red"), 5, 40)));
        Template.Add("Test/Ring", () => Holder<CircleSpawnBullet>(b => (b.bulletTemplate, b.bulletCount, b.startingAngle) = (Template.Get("Shots/Red"), 7, 45)));
        Assert.That(AnglesOf("Test/Fan", 10), Is.EqualTo(new[] { 10, 20, 30, 40, 50 }));
        Assert.That(AnglesOf("Test/Ring", 0), Is.EqualTo(new[] { -9, 45, 96, 147, -162, -111, -60 }.Order()));
        arena.Run(3);
        Assert.That(World.FindAll<Bullet>().Count, Is.Zero);

        static SceneObject Holder<T>(Action<T> set) where T : Bullet, new()
        {
            var made = new SceneObject("Holder");
            made.Add(set);
            return made;
        }

        int[] AnglesOf(string template, float angle)
        {
            var before = World.FindAll<Bullet>();
            Shoot(template, new(20, 10), angle);
            return [.. World.FindAll<Bullet>().Except(before).Where(b => b.GetType() == typeof(Bullet)).Select(b => (int)MathF.Round(b.Object.rotation)).Order()];
        }
    }

    [TestCase(2.5f, 0, true), TestCase(2.5f, 1.2f, false), TestCase(4, 0, false), TestCase(-1, 0, false)]
    public void AFlameReachesAsFarAsItIsSeen(float ahead, float aside, bool isHurt)
    {
        arena.Hero.Object.position = new Vector2(20, 10) + new Vector2(-aside, ahead);
        var flame = Shoot("Shots/FlameJet", new(20, 10), angle: 90);
        arena.Run(.5f);
        Assert.That((arena.Hero.Health, flame.Object.isActive), Is.EqualTo((isHurt ? 95f : 100f, false)));
    }

    [Test]
    public void AnEnemysVolleySharesItsDamageAndLeavesAFlashAndAShell()
    {
        var gunner = arena.Foe(6, 2, f => f.rangedParameters = new()
        {
            allDamage = [new() { value = 6 }], projectileAmount = 3, projectileSpeed = 8, atkRange = 8, bulletTemplate = Template.Get("Shots/Pellet"),
            gunFireTemplate = Template.Get("Flashes/Red"), shellTemplate = Template.Get("Shells/Casing"),
        });
        gunner.Shoot(gunner.Center);
        Assert.That((gunner.rangedWeapon.shotDirection, World.FindAll<CultistGunfire>().Count), Is.EqualTo((Direction4.Left, 1)));
        arena.Run(2);
        Assert.That(arena.Hero.Health, Is.EqualTo(94));
        Assert.That((World.FindAll<CultistGunfire>().Count, World.FindAll<Shell>().Count), Is.EqualTo((0, 1)));
    }
}
