public sealed class StatTests
{
    private readonly List<string> notices = [];

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        notices.Clear();
    }

    private UnitStatsManager Watch(UnitStatsManager stats)
    {
        stats.OnGetDamage += () => notices.Add("damage");
        stats.OnGetPhysicalDamage += () => notices.Add("physical");
        stats.OnDie += () => notices.Add("die");
        return stats;
    }

    private UnitStatsManager Hero(float regeneration = 0) => Watch(new(new BasePlayerStats
    {
        health = 100, healthLimit = 100, energy = 10, energyLimit = 10, mind = 100, mindLimit = 100, movementSpeed = 4, healthRegenration = regeneration,
    }, []));

    private static float[] Modifiers(UnitStat stat, float value)
    {
        var modifiers = new float[UnitStatHelper.StatCount];
        modifiers[(int)stat] = value;
        return modifiers;
    }

    [Test]
    public void A_negative_modifier_is_made_up_for_by_the_base()
    {
        var hero = Hero();
        hero.SetStatValueModifiers(Modifiers(UnitStat.Health, -20));
        hero.AddStatValue(UnitStat.Health, 50);
        Assert.That((hero.health.ValueUnmodified, hero.health.Value), Is.EqualTo((120f, 100f)));
    }

    [TestCase(30, 20.7f, 50, -10, -2.5f), TestCase(130, 0, 0, -10, 0), TestCase(-40, 0, 0, -10, -10)]
    public void Damage_passes_the_resists(int own, float stat, int melee, float value, float loss)
    {
        var prop = Watch(new(new ItemStats { health = 100 }, [new() { type = DamageType.Physical, value = own }], melee));
        prop.SetStatValueModifiers(Modifiers(UnitStat.PhysicalResist, stat));
        prop.ResolveGetDamage(DamageType.Physical, DamageMethod.Melee, value);
        Assert.That(prop.health.Value, Is.EqualTo(100 + loss).Within(.001f));
        Assert.That(notices, Is.EqualTo(loss == 0 ? new[] { "physical" } : ["physical", "damage"]));
    }

    [Test]
    public void A_lowered_modifier_can_kill_and_totals_stay_within_their_rules()
    {
        var foe = Watch(new EnemyStatsManager(new() { health = 20, movementSpeed = 3 }, []));
        foe.SetStatValueModifiers(Modifiers(UnitStat.MovementSpeed, -9));
        Assert.That((foe.movementSpeed.Value, notices.Count), Is.EqualTo((0f, 0)));
        foe.SetStatValueModifiers(Modifiers(UnitStat.Health, -30));
        Assert.That(notices, Is.EqualTo(new[] { "damage", "die" }));
        var hero = Hero();
        hero.SetStatValueModifiers(Modifiers(UnitStat.MovementSpeed, -9));
        Assert.That(hero.movementSpeed.Value, Is.EqualTo(1));
    }

    [Test]
    public void Heroes_regenerate_once_a_second_until_they_are_gone()
    {
        SceneObject.Make("time").Add<GlobalTime>();
        var hero = Hero(regeneration: 2);
        hero.AddStatValue(UnitStat.Health, -3);
        for (int i = 0; i < 25; i++) World.Step(.1f);
        Assert.That(hero.health.Value, Is.EqualTo(100));
        hero.AddStatValue(UnitStat.Health, -10);
        hero.OnDestroy();
        for (int i = 0; i < 25; i++) World.Step(.1f);
        Assert.That(hero.health.Value, Is.EqualTo(90));
    }
}
