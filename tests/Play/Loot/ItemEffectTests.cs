/// <summary>Tests the effects of the hero's items.</summary>
public sealed class ItemEffectTests : LootTest
{
    private readonly List<string> said = [];

    private PlayerStatsManager Stats => game.Hero.playerStatsManager!;
    private EffectsManager Effects => game.Hero.effectsManager;
    private int ThingsCarried => Carried.allItems.Count(slot => slot.isOccupied);

    [SetUp]
    public void Listen()
    {
        said.Clear();
        GameUIMessages.OnDisplayBubbleText += (text, _) => said.Add(text);
    }

    private void UseBelt()
    {
        game.Press(Key.Digit1);
        game.Run(.2f);
    }

    [Test]
    public void A_kit_heals_and_is_used_up_but_stays_when_there_is_nothing_to_heal()
    {
        Give("AidKit_Small");
        UseBelt();
        Assert.That(said, Is.EqualTo(new[] { Localization.LocalizationManager.GetText(Localization.LocalizationInterface.fullHealth) }));
        Assert.That(ThingsCarried, Is.EqualTo(1));
        Stats.AddStatValue(UnitStat.Health, -4);
        UseBelt();
        Assert.That((game.HeroHealth, ThingsCarried), Is.EqualTo((9f, 0)));
    }

    [Test]
    public void At_full_health_a_kit_still_cures_what_it_can()
    {
        Give("AidKit_Medium");
        Effects.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.BrokenArm, 0, isCanBeCancelled: true, isPassive: true));
        UseBelt();
        Assert.That((Effects.IsGlobalEffect(GlobalEffectName.BrokenArm), ThingsCarried), Is.EqualTo((false, 0)));
    }

    [Test]
    public void Found_bread_heals_at_once()
    {
        Stats.AddStatValue(UnitStat.Health, -4);
        Give("Warm_Bread");
        game.Run(.2f);
        Assert.That((game.HeroHealth, ThingsCarried), Is.EqualTo((7f, 0)));
    }

    [Test]
    public void Worn_things_count_while_they_are_worn()
    {
        Give("Running_Shoes");
        Assert.That(ItemActionManager.TryAddItem(new(new ClothesData
        {
            slotType = ItemMask.Of(InventorySlotType.Head),
            effects = [Immunity(PassiveEffectType.StunImmune), Immunity(PassiveEffectType.FreezeImmune)],
        })));
        Give("Powder_Vest");
        game.Run(.1f);
        Assert.That(Stats.movementSpeed.Value, Is.EqualTo(4.2f).Within(.001f));
        Assert.That((Effects.SetEffect(new Stun(3, 50)), Effects.SetEffect(new Freeze(3, 50))), Is.EqualTo((false, false)));
        Assert.That(Effects.GetAllOnHitEffects()!.Select(d => (d.type, d.value)), Is.EqualTo(new[] { (DamageType.Fire, .4f) }));
        foreach (int slot in (int[])[3, 4, 5]) Carried.TryEquipItem(new(slot, Carried), Carried);
        game.Run(.1f);
        Assert.That(Stats.movementSpeed.Value, Is.EqualTo(4).Within(.001f));
        Assert.That((Effects.SetEffect(new Stun(3, 50)), Effects.SetEffect(new Freeze(3, 50))), Is.EqualTo((true, true)));
        Assert.That(Effects.GetAllOnHitEffects(), Is.Empty);

        static EffectContainer Immunity(PassiveEffectType type) =>
            new() { activationType = EffectActivationType.Passive, passiveEffectFactory = new() { effectType = type } };
    }

    [TestCase("AidKit_Small"), TestCase("Leech_Jar")]
    public void Kits_and_leeches_stop_the_bleeding_that_foes_cause(string cure)
    {
        Effects.SetEffect(PlayerTraumaHelper.Of(HeroType.Detective).traumaEffects.Find(trauma => trauma.name == GlobalEffectName.InnerBleeding)!);
        game.Run(1.5f);
        float hurt = game.HeroHealth;
        Give(cure);
        UseBelt();
        float cured = game.HeroHealth;
        game.Run(3);
        Assert.That((hurt < 10, game.HeroHealth), Is.EqualTo((true, cured)));
    }

    [Test]
    public void Essential_salts_hurt_the_common_dead_of_the_room_only()
    {
        UnitEnemy[] foes = [Dummy(new(8, 4), "SerpentBig"), Dummy(new(11, 4)), Dummy(new(14, 4), "SerpentBig")];
        foes[0].monsterRace = foes[1].monsterRace = EnemyRace.Zombie;
        Give("Essencial Salts");
        UseBelt();
        Assert.That(foes.Select(HarmOf), Is.EqualTo(new[] { 12, 0, 0 }));
    }
}
