/// <summary>A gunner fires where his shot arrives.</summary>
public sealed class LineOfFireTests : CombatTest
{
    private static readonly Vector2 pillar = new(10, 10);

    /// <summary>Also from places from which the hero's shot would not come back.</summary>
    [Test]
    public void Around_a_pillar_he_fires_wherever_his_shot_arrives([Values(-.2f, .6f)] float heroAbove)
    {
        Template.Get("Props/Column").Make(game.Room.Object, pillar);
        game.Hero.Object.position = pillar + new Vector2(-3, heroAbove);
        var gunner = game.Spawn("NewCultistGunner", pillar);
        gunner.isFrozen = true;
        gunner.hitAnimationChance = 0;
        gunner.obstacleCollider.enabled = false;
        gunner.rangedParameters.dispersionAngle = 0;
        int open = 0, oneWay = 0;
        for (float x = -1; x <= 1.5f; x += .25f)
            for (float y = -1; y <= 1.5f; y += .25f)
            {
                gunner.Object.position = pillar + new Vector2(x, y);
                game.Step();
                if (!gunner.IsPlayerInShootArea()) continue;
                open++;
                float health = game.HeroHealth;
                gunner.Shoot(gunner.GetShootPosition());
                game.RunUntil(() => game.HeroHealth < health, within: 1.2f, $"his shot arrives from {x}, {y} beside the pillar");
                if (!ShotArrives(gunner)) oneWay++;
            }
        Assert.That(open, Is.GreaterThan(30));
        Assert.That(oneWay, Is.Positive);
    }

    [Test]
    public void A_hero_who_leans_on_the_front_of_a_pillar_shoots_and_is_shot()
    {
        var column = Template.Get("Props/Column").Make(game.Room.Object, pillar).Get<Collider>()!.bounds;
        game.HeroAt(column.center.X, column.min.Y - game.Hero.circleCollider.radius + game.Hero.Center.Y - game.Hero.Feet.Y);
        var gunner = game.Spawn("NewCultistGunner", game.Hero.Center + new Vector2(4, 0));
        gunner.isFrozen = true;
        game.Step();
        Assert.That((ShotArrives(gunner), gunner.IsPlayerInShootArea()), Is.EqualTo((true, true)));
        float health = game.HeroHealth;
        gunner.rangedParameters.dispersionAngle = 0;
        gunner.Shoot(gunner.Center + new Vector2(0, .3f));
        game.RunUntil(() => game.HeroHealth < health, within: 1);
    }

    [Test]
    public void Whoever_shoots_stands([Values("StarSpawnBoss", "StarSpawn", "DarkYoung", "EldrichHorror", "ZombieBossOctopus")] string kind)
    {
        game.Hero.SetImunForDamge(true);
        var shooter = game.Spawn(kind, game.Hero.Center);
        shooter.Object.position += new Vector2(shooter.rangedParameters.minShootRange + .1f, 0);
        shooter.ChangeState(shooter.AllStates().OfType<CommonPreciseRangedAttack>().First());
        var (place, shots) = (shooter.Center, 0);
        shooter.anim.Raised += name => shots += name == "AttackTrigger" ? 1 : 0;
        game.RunUntil(() => shots == 2, within: 6);
        Assert.That(shooter.Center, Is.EqualTo(place));
    }

    [TestCase(0, 7.5f, 12.5f, true, TestName = "A gunner sees a line along the upper wall")]
    [TestCase(3, 7.5f, 12.5f, false, TestName = "A gunner sees no line through a buttress")]
    [TestCase(3, 7.5f, 11.3f, false, TestName = "A gunner sees no line through a buttress into which his gun reaches")]
    public void Along_the_upper_wall(float buttress, float heroX, float gunnerX, bool canHit)
    {
        game.Room.floorVertices = [new(0, 0), new(20, 0), new(20, 10), new(11, 10), new(11, 10 - buttress), new(9, 10 - buttress), new(9, 10), new(0, 10)];
        SceneObject.Make("Walls").Add<ChainCollider>(c => c.points = game.Room.floorVertices).Object.layer = Layers.Wall;
        game.HeroAt(heroX, 10.24f);
        Assert.That(game.Spawn("NewCultistGunner", new(gunnerX, 9.5f)).CanHitPlayer(), Is.EqualTo(canHit));
    }

    private bool ShotArrives(UnitEnemy gunner)
    {
        float health = gunner.Health, angle = AngleHelper.Vector2EulerZ(gunner.Center - game.Hero.Center);
        Bullet.Take(Template.Get("HeroShots/Gold"), game.Hero.Center, angle)!.Initialize(13, 8, [new() { value = .01f }], [], 1, 0);
        return game.ComesTo(() => gunner.Health < health, within: .5f);
    }
}
