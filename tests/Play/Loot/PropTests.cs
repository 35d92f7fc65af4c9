/// <summary>Crates and barrels: what breaks them, and what follows.</summary>
public sealed class PropTests : LootTest
{
    private static Damage Hit(float value, DamageType type = DamageType.Physical, DamageMethod method = DamageMethod.Ranged) =>
        new() { value = value, type = type, method = method };

    private int Traces(string name) => game.Room.stainsContainer.GetAllBelow<SpriteView>().Count(view => view.Object.name == name);

    [TestCase(DamageType.Physical, DamageMethod.Ranged, 2)]
    [TestCase(DamageType.Physical, DamageMethod.Melee, 3)]
    [TestCase(DamageType.Acid, DamageMethod.Ranged, 2)]
    [TestCase(DamageType.Poison, DamageMethod.Ranged, 4)]
    [TestCase(DamageType.Mental, DamageMethod.Ranged, 4)]
    [TestCase(DamageType.Electrical, DamageMethod.Ranged, 4)]
    public void Only_some_harm_reaches_wood(DamageType type, DamageMethod method, float left)
    {
        var barrel = Put<RoomProperty>("Barrel", Middle);
        barrel.meleeResist = 50;
        barrel.SetDamage(Hit(1, type, method), Middle);
        barrel.SetEffect(Hit(1, type, method), Middle);
        barrel.SetEffect(new Stun(3, 50), Middle);
        Assert.That((barrel.Health, barrel.GetEffectManager()), Is.EqualTo((left, (EffectsManager?)null)));
    }

    [Test]
    public void Two_shots_break_a_crate_which_leaves_boards_and_what_it_held_and_frees_the_way()
    {
        var crate = Put<RoomProperty>("Crate", Middle);
        crate.itemGroups[0].probability = 100;
        int broken = 0;
        crate.OnPropDestroyed += () => broken++;
        game.HeroAt(Middle.X - 2, Middle.Y);
        Hands.Hold(Key.RightArrow);
        game.RunUntil(() => crate.isDestroyed, within: 1);
        Hands.Release(Key.RightArrow);
        crate.Die();
        game.Run(.5f);

        Assert.That(broken, Is.EqualTo(1));
        Assert.That(NameOf(Lying.Single()), Is.AnyOf("Warm_Bread", "Blue_Spark", "White_Moth"));
        AssertNear(game.Room.roomPropsContainer.Find("Crate_remnants")!.position, Middle);
        Hands.Hold(Key.D);
        game.RunUntil(() => game.Hero.Center.X > Middle.X + 1, within: 1.5f);
    }

    [Test]
    public void Fire_takes_over_the_health_that_is_left_and_burns_it_down()
    {
        var barrel = Put<RoomProperty>("Barrel", Middle);
        barrel.SetDamage(Hit(1), Middle);
        barrel.SetEffect(new Damage { type = DamageType.Fire, value = 1, duration = 4, isPeriodic = true }, Middle);
        game.Run(.5f);
        Assert.That(barrel.Health, Is.EqualTo(2));
        game.RunUntil(() => barrel.isDestroyed, within: 2);
    }

    [Test]
    public void A_barrel_takes_its_neighbours_with_it_and_each_leaves_soot()
    {
        string[] kinds = ["PowderBarrel", "AcidBarrel", "PowderBarrel", "Crate", "", "Crate"];
        var row = kinds.Select((kind, i) => kind == "" ? null : Put<RoomProperty>(kind, new(6 + 1.5f * i, Middle.Y))).OfType<RoomProperty>().ToList();
        row[0].OnPropDestroyed += () => Assert.Fail("What blows up doesn't break");
        row[0].SetDamage(Hit(2), row[0].Object.position);
        game.Run(2);
        Assert.That(row.Select(prop => prop.Object.isActive), Is.EqualTo(new[] { false, false, false, false, true }));
        Assert.That(Traces("Soot"), Is.EqualTo(3));
        Assert.That(Traces("Shard"), Is.InRange(3, 15));
        Assert.That(World.FindAll<Particles>().Where(particles => particles.Object.name.StartsWith("Explosion")), Is.Empty);
    }

    [TestCase("Powder", 0, 8), TestCase("Powder", .9f, 4), TestCase("Powder", 1.9f, 1), TestCase("Powder", 2.5f, 0)]
    [TestCase("Burning", 0, 3), TestCase("Burning", 1.9f, 0)]
    public void A_blast_hurts_the_hero_less_the_further_he_stands(string barrel, float distance, float harm)
    {
        StandAt(Middle + new Vector2(distance, 0));
        float before = game.HeroHealth;
        Put<RoomProperty>(barrel + "Barrel", Middle).Die();
        game.Step();
        Assert.That(before - game.HeroHealth, Is.EqualTo(harm).Within(.01f));
    }

    [Test]
    public void A_blast_hurts_each_foe_in_it_once_and_fully_and_throws_it_back_and_acid_goes_on_eating()
    {
        UnitEnemy near = Dummy(Middle + new Vector2(1, 0), "SerpentBig");
        UnitEnemy edge = Dummy(Middle - new Vector2(1.7f, 0), "SerpentBig");
        UnitEnemy far = Dummy(Middle + new Vector2(4, 0));
        Put<RoomProperty>("AcidBarrel", Middle).Die();
        game.Run(.5f);
        Assert.That(new[] { near, edge, far }.Select(HarmOf), Is.EqualTo(new[] { 6, 6, 0 }));
        Assert.That(near.Center.X, Is.GreaterThan(Middle.X + 1.3f));
        game.Run(4);
        Assert.That(HarmOf(near), Is.EqualTo(7));
    }

    [Test]
    public void A_blast_without_a_thing_reaches_everybody_and_spares_the_hero_only_its_single_blow()
    {
        UnitEnemy[] foes = [Dummy(Middle + new Vector2(1.5f, 0)), Dummy(Middle + new Vector2(0, -1))];
        StandAt(Middle - new Vector2(1, 0));
        float before = game.HeroHealth;
        SceneObject.Make("Mine", at: Middle).Add<ExplosionComponent>(blast =>
        {
            blast.radius = 2;
            blast.allDamage = [Hit(4), new() { type = DamageType.Fire, value = 2, duration = 3, isPeriodic = true }];
        }).Explode();
        game.Run(.2f);
        Assert.That(foes.Select(HarmOf), Is.All.EqualTo(4 + 2));
        Assert.That(before - game.HeroHealth, Is.EqualTo(2 + 2).Within(.01f));
    }
}
