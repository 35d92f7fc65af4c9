using GamePlayEvents;
using Localization;

/// <summary>What the hero's things do.</summary>
public sealed class ItemEffectTests : FreshStart
{
    private readonly List<string> said = [];
    private Inventory carried = null!;
    private Hero hero = null!;

    [SetUp]
    public void Enter()
    {
        said.Clear();
        UserProfileController.profile = new() { setting = new() { language = GameLanguage.English }, globalHeroProgress = new(), story = new() };
        LocalizationManager.Initialize();
        DataBaseManager.Init();
        GameUIMessages.OnDisplayBubbleText += (text, _) => said.Add(text);
        SceneObject.Make("time").Add<GlobalTime>();
        hero = SceneObject.Make("hero").Add<Hero>();
        PlayerManager.instancePlayer = hero;
        hero.inventory = carried = Things.Detective();
        hero.effects = new() { unit = hero, unitStatsManager = hero.stats, inventory = carried };
        hero.effects.Initialize();
    }

    private void Take(string key) => Assert.That(carried.TryAddItem(new(DataBaseManager.GetItem(key)!)), Is.True);

    private static void Wait(float seconds)
    {
        for (float passed = 0; passed < seconds; passed += .1f) World.Step(.1f);
    }

    [Test]
    public void A_kit_heals_and_is_used_up_but_stays_when_there_is_nothing_to_heal()
    {
        Take("AidKit_Small");
        carried.UseBeltSlot(0);
        Assert.That(said, Is.EqualTo(new[] { "Nothing to heal." }));
        Assert.That(carried.Contents(), Is.EqualTo("1 AidKit_Small@7"));
        hero.stats.AddStatValue(UnitStat.Health, -4);
        carried.UseBeltSlot(0);
        Wait(.2f);
        Assert.That((hero.stats.health.Value, carried.Contents()), Is.EqualTo((9f, "")));
    }

    [Test]
    public void At_full_health_a_kit_still_cures_what_it_can()
    {
        Take("AidKit_Medium");
        hero.effects.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.BrokenArm, 0, isCanBeCancelled: true, isPassive: true));
        carried.UseBeltSlot(0);
        Assert.That((hero.effects.IsGlobalEffect(GlobalEffectName.BrokenArm), carried.Contents(), said.Count), Is.EqualTo((false, "", 0)));
    }

    [Test]
    public void Found_bread_heals_at_once()
    {
        hero.stats.AddStatValue(UnitStat.Health, -4);
        Take("Warm_Bread");
        Wait(.2f);
        Assert.That((hero.stats.health.Value, carried.Contents()), Is.EqualTo((7f, "")));
    }

    [Test]
    public void Worn_things_count_while_they_are_worn()
    {
        Take("Running_Shoes");
        Take("Steel_Bowler");
        Take("Powder_Vest");
        Wait(.1f);
        Assert.That(hero.stats.movementSpeed.Value, Is.EqualTo(4.4f).Within(.001f));
        Assert.That(hero.effects.SetEffect(new Stun(3, 50)), Is.False);
        Assert.That(hero.effects.GetAllOnHitEffects()!.Select(d => (d.type, d.value)), Is.EqualTo(new[] { (DamageType.Fire, .4f) }));
        foreach (int slot in (int[])[3, 4, 5]) carried.TryEquipItem(new(slot, carried), carried);
        Wait(.1f);
        Assert.That(hero.stats.movementSpeed.Value, Is.EqualTo(4).Within(.001f));
        Assert.That(hero.effects.SetEffect(new Stun(3, 50)), Is.True);
        Assert.That(hero.effects.GetAllOnHitEffects(), Is.Empty);
    }

    [Test]
    public void Essential_salts_hurt_the_common_dead_of_the_room_only()
    {
        var room = SceneObject.Make("room").Add<Room>();
        SceneObject.Make("zone").Add<ZoneManager>().actualRoom = room;
        Foe Meet(EnemyRace race, EnemyRole role)
        {
            var foe = new SceneObject("foe").Add<Foe>();
            (foe.monsterRace, foe.monsterRole) = (race, role);
            room.enemyList.Add(foe);
            return foe;
        }
        var zombie = Meet(EnemyRace.Zombie, EnemyRole.Common);
        Foe[] others = [Meet(EnemyRace.Zombie, EnemyRole.MiniBoss), Meet(EnemyRace.Cultist, EnemyRole.Common)];
        Take("Essencial Salts");
        carried.UseBeltSlot(0);
        Assert.That(zombie.hits, Is.EqualTo(new[] { 12f }));
        Assert.That(others.SelectMany(foe => foe.hits), Is.Empty);
    }

    /// <summary>Never placed in the scene, so it only counts what reaches it.</summary>
    private sealed class Foe : UnitEnemy
    {
        public readonly List<float> hits = [];

        protected override void InitStates() { }

        public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint) => hits.Add(((Damage)effect!).value);
    }

    private sealed class Hero : UnitPlayer
    {
        public readonly UnitStatsManager stats = new(new BasePlayerStats { health = 10, healthLimit = 10, energy = 14, energyLimit = 14, mind = 100, mindLimit = 100, movementSpeed = 4 }, []);
        public EffectsManager effects = null!;

        public override EffectsManager GetEffectManager() => effects;

        protected override void InitStates() { }
    }
}
