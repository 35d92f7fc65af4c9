using GamePlayEvents;

/// <summary>What scripted events do to the room and the hero.</summary>
public sealed class EventTests : LootTest
{
    private static EffectContainer Harm(float value) => new() { effectFactory = new() { effectType = SpecialEffectType.Damage, value = value } };

    private static SpawnEnemiesEvent Ambush(float delay) => new()
    {
        delaySpawnTime = delay, amountCommonSpawnEnemies = 2, commonEnemies = [Template.Get("Enemies/Wyvern")],
        enemies =
        [
            new() { position = new(10, 2), enemy = Template.Get("Enemies/SerpentBig") },
            new() { position = new(12, 2), enemy = Template.Get("Enemies/MiGo") },
        ],
    };

    private string[] Foes => [.. game.Room.enemyList.Select(foe => foe.Object.name)];

    [TestCase(false, false, "Coffee", "Ash Shirt"), TestCase(false, true, "Ash Shirt"), TestCase(true, true, "Coffee")]
    public void A_drop_minds_locks_in_opposite_ways_for_all_things_and_for_one(bool isRandom, bool mindsLocks, params string[] expected)
    {
        var drop = new ItemsDropEvent { items = [Item("Coffee"), Item("Ash Shirt")], isRandomOneItem = isRandom, isDropLockedItem = mindsLocks };
        for (int i = 0; i < 10; i++) drop.Run();
        Assert.That(Lying.Select(NameOf).Distinct(), Is.EqualTo(expected));
        Assert.That(Lying, Has.Count.EqualTo(10 * expected.Length));
    }

    [Test]
    public void Enemies_come_one_a_second_the_random_ones_first_and_seal_the_room()
    {
        game.Hero.invisibility.Hold(this);
        Ambush(delay: 1).Run();
        game.Run(1.5f);
        Assert.That((Foes.Length, game.Room.isComplete), Is.EqualTo((2, false)));
        game.Run(2);
        Assert.That(Foes, Is.EqualTo(new[] { "Wyvern", "Wyvern", "MiGo", "SerpentBig" }));
        new KillAllenemyInRoomEvent().Run();
        Assert.That(game.Room.isComplete);
        Assert.That(Lying.Select(NameOf), Does.Contain("80 Money"));
    }

    [Test]
    public void Events_by_path_run_for_the_same_sender_until_a_path_is_empty()
    {
        var sender = Put<RoomProperty>("Crate", Middle);
        string?[] paths = [null, "Events/Nothing", "Events/Drops/MiniBoss", "", "Events/Drops/MiniBoss"];
        new ResourceLoadEvent { resources = [.. paths.Select(path => path == null ? null : new ResourceLoadEvent.EventResource { patch = path })] }.Run(sender);
        ExpectError(" names no event: Events/Nothing");
        AssertNear(Lying.Single(thing => thing is Money).position, Middle, within: 2);
    }

    [Test]
    public void A_second_run_loses_nobody_and_a_stop_ends_all_runs()
    {
        game.Hero.invisibility.Hold(this);
        var ambush = Ambush(delay: 0);
        ambush.Run();
        ambush.Run();
        game.Step();
        Assert.That(Foes, Has.Length.EqualTo(8));
        ambush.Run();
        ambush.Run();
        ambush.HardStopSpawn();
        game.Run(.2f);
        Assert.That(Foes, Has.Length.EqualTo(8));
    }

    [Test]
    public void Nobody_is_spawned_into_the_next_scene_nor_without_a_point()
    {
        new SpawnEnemiesEvent { amountCommonSpawnEnemies = 1, commonEnemies = [Template.Get("Enemies/Wyvern")] }.Run();
        ExpectError("Error on spawn point name: ");
        Ambush(delay: .3f).Run();
        SceneLoader.LoadGamePlay();
        game.Run(1.2f);
        Assert.That(World.FindAll<UnitEnemy>(), Is.Empty);
    }

    [TestCase(3, 4), TestCase(6, 1), TestCase(9, 0)]
    public void A_price_is_paid_in_full_although_the_bag_refills_the_belt(int price, int left)
    {
        Give("Chocolate", 5);
        Carried.TryPutItemToSlot(new(Item("Chocolate"), 2), Carried.equipmentSlots.Count);
        Carried.money = 50;
        Carried.investigate = 30;
        new DeleteInventoryItemEvent { data = new() { item = Item("Chocolate"), count = price, money = 100, investigate = 10 } }.Run();
        ExpectError("Пытались списать эвентом больше денег");
        Assert.That((Carried.allItems.Sum(slot => slot.item?.count), Carried.money, Carried.investigate), Is.EqualTo((left, 50, 20)));
        Assert.That(game.Logged.Contains("Пытались удалить предмет Chocolate которого нет у игрока"), Is.EqualTo(price > 7));
    }

    [Test]
    public void A_weapon_that_is_taken_leaves_the_hand()
    {
        Give("Shotgun_Double");
        Assert.That(game.Hero.rangedWeapon!.parameters.magazineSize, Is.EqualTo(2));
        new DeleteInventoryItemEvent { data = new() { item = Item("Shotgun_Double"), count = 1 } }.Run();
        Assert.That(game.Hero.rangedWeapon.parameters.magazineSize, Is.EqualTo(6));
    }

    [Test]
    public void A_room_effect_reaches_those_it_names()
    {
        UnitEnemy[] foes = [Dummy(new(8, 4), "SerpentMelee"), Dummy(new(10, 4), "SerpentMage"), Dummy(new(12, 4), "NewCultistMelee"), Dummy(new(15, 4))];
        var crate = Put<RoomProperty>("Crate", new(18, 4));
        float before = game.HeroHealth;
        new RoomEffectEvent { effects = [Harm(1)], isUsedOnEnemies = true, enemyType = EnemyType.Melee, enemyRace = EnemyRace.Serpent | EnemyRace.Beast }.Run();
        new RoomEffectEvent { effects = [Harm(2)], isUsedOnItems = true, isUsedOnPlayer = true }.Run();
        game.Run(.1f);
        Assert.That(foes.Select(HarmOf), Is.EqualTo(new[] { 1, 0, 0, 0 }));
        Assert.That((crate.Health, before - game.HeroHealth), Is.EqualTo((1f, 2f)));
    }

    [Test]
    public void A_curse_breaks_through_protection_and_can_be_lifted()
    {
        float before = game.HeroHealth;
        game.Hero.SetInvulnerability(true);
        var limp = new EffectContainer { effectFactory = new() { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.MovementSpeed, value = -1 } };
        var curse = new GlobalEffectsContainer([limp], GlobalEffectName.DagonCurse, 0, isCanBeCancelled: true, isPassive: true);
        new ChangePlayerStatsEvent { isDestroyPlayerInvulnerable = true, effects = [Harm(1)], globalEffect = curse }.Run();
        game.Run(.1f);
        Assert.That((before - game.HeroHealth, game.Hero.effectsManager.IsGlobalEffect(GlobalEffectName.DagonCurse)), Is.EqualTo((1f, true)));
        new RemoveGlobalEffectEvent { name = GlobalEffectName.DagonCurse }.Run();
        game.Run(.1f);
        Assert.That(game.Hero.effectsManager.IsGlobalEffect(GlobalEffectName.DagonCurse), Is.False);
    }

    [Test]
    public void No_charm_saves_from_a_scripted_death()
    {
        Give("Ankh");
        new PlayerDieEvent().Run();
        game.Run(2);
        Assert.That(game.Hero.isDead);
    }

    [Test]
    public void An_errands_thing_runs_its_events_at_the_hero_and_stays()
    {
        var bell = new QuestItemData { Id = "Bell", isUsable = true };
        bell.usableEvents = [new ItemsDropEvent { money = 1 }, null, new ItemsDropEvent { money = 2 }];
        Carried.TryAddItem(new(bell));
        Carried.UseSlot(Carried.equipmentSlots.Count);
        Assert.That(Lying.Select(NameOf), Is.EqualTo(new[] { "1 Money", "2 Money" }));
        Assert.That(Carried.bagItems[0].item!.data, Is.SameAs(bell));
    }
}
