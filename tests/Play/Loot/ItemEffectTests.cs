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
        Give("Steel_Bowler");
        Give("Powder_Vest");
        game.Run(.1f);
        Assert.That(Stats.movementSpeed.Value, Is.EqualTo(4.2f).Within(.001f));
        Assert.That(Effects.SetEffect(new Stun(3, 50)), Is.False);
        Assert.That(Effects.GetAllOnHitEffects()!.Select(d => (d.type, d.value)), Is.EqualTo(new[] { (DamageType.Fire, .4f) }));
        foreach (int slot in (int[])[3, 4, 5]) Carried.TryEquipItem(new(slot, Carried), Carried);
        game.Run(.1f);
        Assert.That(Stats.movementSpeed.Value, Is.EqualTo(4).Within(.001f));
        Assert.That(Effects.SetEffect(new Stun(3, 50)), Is.True);
        Assert.That(Effects.GetAllOnHitEffects(), Is.Empty);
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
