public sealed class TurretTests : ArenaTest
{
    /// <summary>It stands to the right of the hero, a little lower, so that he is in sector 7.</summary>
    private CultistTurret Turret(float angle)
    {
        var turret = (CultistTurret)game.Spawn("CultistTurret", lane + new Vector2(4, -.5f));
        turret.currentAngle = angle;
        turret.ChangeState(turret.currentState!);
        return turret;
    }

    [TestCase(0, 157.5f), TestCase(340, 160)]
    public void It_turns_the_shorter_way_at_its_speed_and_fires_only_when_it_points_at_the_hero(float from, float degrees)
    {
        var turret = Turret(from);
        game.Run(degrees / turret.rotationSpeed - .1f);
        Assert.That(turret.currentState, Is.TypeOf<CultistTurretIdle>());
        game.RunUntil(() => turret.currentState is CultistTurretFire, within: .8f);
        game.HeroAt(lane.X + 7, lane.Y);
        game.RunUntil(() => turret.currentState is CultistTurretIdle, within: .7f);
    }

    [Test]
    public void In_every_sector_the_shield_stops_a_shot_from_the_front_and_none_from_behind([Values(12, 30)] float speed)
    {
        game.Hero.invisibility.Hold(this);
        var turret = Turret(0);
        turret.isFrozen = true;
        int clanks = 0;
        foreach (var shield in turret.shieldObjects.Distinct()) shield.onDamageTaken += () => clanks++;
        for (int sector = 0; sector < CultistTurret.Sectors; sector++)
        {
            turret.currentAngle = (sector + .5f) * CultistTurret.SectorAngle;
            turret.SetCurrentShield();
            foreach (float side in new[] { turret.currentAngle, turret.currentAngle + 180 })
            {
                Bullet.Take(Template.Get("HeroShots/Gold"), AngleHelper.GetPos(turret.Center, side, 1.2f), side + 180)!
                    .Initialize(speed, 3, [new() { value = 1 }], [], 1, 0);
                game.Run(.2f);
            }
            Assert.That((clanks, 20 - turret.unitStatsManager.health.Value), Is.EqualTo((sector + 1, sector + 1)), $"sector {sector}");
        }
    }

    [Test]
    public void Its_death_takes_the_shields_and_lights_the_room_only_while_it_blows_up()
    {
        var turret = Turret(170);
        var light = turret.Object.Find("ExplosionLight")!;
        turret.Die();
        Assert.That(turret.shieldObjects.Any(shield => shield.shieldCollider.enabled), Is.False);
        game.RunUntil(() => light.isActive, within: .5f);
        game.RunUntil(() => turret.diedCompletely, within: 1);
        Assert.That((light.isActive, game.Room.isComplete), Is.EqualTo((false, true)));
    }
}

public sealed class SentryTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InRoom("Ward/Sentry");

    /// <summary>The view is too low to show it from there.</summary>
    [Test]
    public void The_turret_has_no_line_to_a_hero_at_the_upper_or_lower_door([Values(-5f, 5f)] float up, [Values(-1, 0, 1)] float right)
    {
        var turret = World.Find<CultistTurret>()!;
        game.Hero.invulnerability.Hold(this);
        game.Room.enemyList.FindAll(enemy => enemy != turret).ForEach(enemy => enemy.Die());
        game.Hero.Object.position = turret.Center + new Vector2(right, up);
        Assert.That(game.ComesTo(() => turret.currentState is CultistTurretFire, within: 6), Is.False);
    }
}

public sealed class SumpTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InRoom("Cave/Sump");

    /// <summary>The view is too low to show it from there.</summary>
    [Test]
    public void The_turret_cannot_hurt_a_hero_at_the_upper_or_lower_door([Values] bool upper)
    {
        game.Room.enemyList.FindAll(enemy => enemy is not (SlimeTurret or NewLump)).ForEach(enemy => enemy.Object.Destroy());
        game.Hero.Object.position = game.Room.doors.Select(door => door.GetPlayerPosition()).MaxBy(place => upper ? place.Y : -place.Y);
        float health = game.HeroHealth;
        Assert.That(game.ComesTo(() => game.HeroHealth < health, within: 10), Is.False);
    }
}
