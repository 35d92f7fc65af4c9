namespace Play;

public class HeroWeaponTests : UnitTest
{
    [Test]
    public void AShotComesLaterAndThenTheGunRestsAndReloads()
    {
        var foe = arena.Foe(5, 2);
        var gun = arena.Hero.rangedWeapon!;
        arena.Hero.SetWeapon(new RangedWeaponParams
        {
            allDamage = [new() { value = 8 }], projectileAmount = 4, projectileSpeed = 30, shotRange = 8, atkSpeed = 2, reloadTime = 1, magazineSize = 2, currentAmmoCount = 2,
            gunFireTemplate = Template.Get("HeroFlashes/Gold"), bulletTemplate = Template.Get("HeroShots/Pellet"),
        });
        arena.Hero.SetEffect(new ModifyStat(UnitStat.RangedAtkDamage, 4, -1, isPeriodic: false, isInstant: false), default);
        arena.Run(.1f);
        gun.Shoot(new(.5f, 0), Vector2.UnitX, shotDelay: .2f);
        arena.Run(.15f);
        Assert.That((gun.IsCanAttack(), gun.parameters.currentAmmoCount), Is.EqualTo((false, 2)));
        arena.Run(.3f);
        Assert.That((foe.Health, gun.parameters.currentAmmoCount), Is.EqualTo((88f, 1)), "four pellets of (8 + 4) / 4");
        arena.Run(.1f);
        Assert.That((gun.IsCanAttack(), World.FindAll<GunFire>().Count), Is.EqualTo((true, 0)));
        gun.StartReload();
        arena.Run(.9f);
        Assert.That(gun.IsCanAttack(), Is.False);
        arena.Run(.2f);
        Assert.That((gun.IsCanAttack(), gun.parameters.currentAmmoCount), Is.EqualTo((true, 2)));
    }

    [Test]
    public void ARoomKeepsItsLastHundredShells()
    {
        for (int i = 0; i < 130; i++) Shell.Eject(Template.Get("Shells/Casing"), new(10, 10), Direction4.Right);
        arena.Run(1);
        var lying = World.FindAll<Shell>().Select(shell => shell.Object.position).ToList();
        Assert.That(lying, Has.Count.EqualTo(100).And.All.Matches<Vector2>(at => at is { X: > 8.7f and < 9.5f, Y: > 8.7f and < 9.5f }), "behind him and below");
    }

    [TestCase(Direction4.Right, 1, 0, true), TestCase(Direction4.Right, 1, .9f, true), TestCase(Direction4.Right, 2, 0, false), TestCase(Direction4.Right, -1, 0, false)]
    [TestCase(Direction4.Up, 0, 1.2f, true), TestCase(Direction4.Left, -1, 0, true), TestCase(Direction4.Down, 0, -1.3f, true)]
    public void AStrikeHitsWhoStandsBeforeTheHeroOnce(Direction4 direction, float x, float y, bool isHit)
    {
        arena.Hero.Object.position = new(10, 10);
        var foe = arena.Foe(10 + x, 10 + y);
        foe.Object.Add<CircleCollider>(c => c.isTrigger = true);    // a second shape is no second hit
        var blade = arena.Hero.meleeWeapon!;
        blade.parameters = new() { allDamage = [new() { value = 3 }], minAtkRange = .5f, atkRange = 1.5f, hitRadius = .25f, atkSpeed = 2 };
        blade.AttackToDirection(direction);
        Assert.That(blade.IsCanAttack(), Is.False);
        arena.Run(.6f);
        Assert.That((100 - foe.Health, blade.IsCanAttack()), Is.EqualTo((isHit ? 3f : 0f, true)));
    }
}
