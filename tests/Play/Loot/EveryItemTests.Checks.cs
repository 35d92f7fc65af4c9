using GamePlayEvents;

/// <summary>How each kind of effect and event is seen in play.</summary>
public sealed partial class EveryItemTests
{
    /// <summary>A number that can be taken at any time, and by how much a worn thing must change it.</summary>
    private sealed record Measure(Func<float> Take, float Change);

    private sealed class Copy(string source) : ICloneSceneObject
    {
        public bool isOn;

        public string getSourceKey => source;

        public void Activate() => isOn = true;

        public void Deactivate() => isOn = false;
    }

    private static bool NeedsSafeRoom(EffectContainer slot) => slot.effectFactory!.effectType == SpecialEffectType.SafeRoomTeleport;

    private static float PercentOf(ShopDiscount deal) =>
        deal.moneyOverchargeAmount + deal.intelligenceOverchargeAmount - deal.moneyDiscountAmount - deal.intelligenceDiscountAmount;

    private static GlobalEffectsContainer Global(GlobalEffectName name) => new([], name, 0, isCanBeCancelled: true, isPassive: true);

    private static ISpecialEffect Harmless(EffectVisualType kind) => kind switch
    {
        EffectVisualType.Bleeding => new Bleeding(9, 0),
        EffectVisualType.Stun => new Stun(9, 50),
        EffectVisualType.Freeze => new Freeze(9, 0),
        _ => new Damage { type = Enum.Parse<DamageType>(kind.ToString()), duration = 9, isPeriodic = true },
    };

    private float Total(UnitStat stat) => Stats.GetStatTotalValue(stat, unclamped: false);

    private Action CheckOf(EffectFactory effect)
    {
        switch (effect.effectType)
        {
            case SpecialEffectType.ModifyStat:
                float expected = Stats.ClampValueOnStat(Total(effect.stat) + effect.value, effect.stat);
                return () => Assert.That(Total(effect.stat), Is.EqualTo(expected).Within(Close), effect.stat.ToString());
            case SpecialEffectType.Invisibility:
                game.RunUntil(() => !game.Hero.invisibility.isHeld, within: 2);
                return () => Assert.That(game.Hero.invisibility.isHeld);
            case SpecialEffectType.Invulnerability:
                return () =>
                {
                    float before = game.HeroHealth;
                    game.Hero.SetDamage(new() { value = 1 }, game.Hero.Center);
                    game.Run(.1f);
                    Assert.That(game.HeroHealth, Is.EqualTo(before));
                };
            case SpecialEffectType.OpenMap:
                return () => Assert.That(MiniMap.Instance!.isShowingAll);
            case SpecialEffectType.SafeRoomTeleport:                // the arena has no safe room; MapItemTests makes the journey
                return () => Assert.That(Effects.GetAllEffects().OfType<SafeRoomEscape>(), Is.Empty);
            case SpecialEffectType.Resurrection:
                return () =>
                {
                    game.Hero.DebugDie(DamageType.Physical);
                    game.Step();
                    game.RunUntil(() => game.HeroHealth == Total(UnitStat.HealthLimit) && game.IsPlayable, within: 10);
                };
            default:
                throw new AssertionException($"No check for {effect.effectType}");
        }
    }

    private Action CheckOf(GamePlayEvent used)
    {
        switch (used)
        {
            case RemoveCommonEffectEvent cure:
                return CheckCureOf(Harmless(cure.type));
            case RemoveGlobalEffectEvent cure:
                return CheckCureOf(Global(cure.name));
            case RoomEffectEvent blow:
                var foe = Target(blow.enemyRace);
                return () => Array.ForEach(blow.effects, slot => AssertSuffers(foe, slot.effectFactory!));
            case ItemsDropEvent drop:
                return () => Assert.That(Lying.OfType<PickablePile>().Sum(pile => pile.amount) + Carried.money + Carried.investigate,
                    Is.EqualTo(drop.money + drop.intelligence));
            case ChangeEnemiesEvent change:
                Assert.That(ZoneGeneration.ZoneGenerator.Instance!.possibleEnemies, Is.Not.SameAs(change.enemies));
                return () => Assert.That(ZoneGeneration.ZoneGenerator.Instance.possibleEnemies, Is.SameAs(change.enemies));
            case OpenStorageEvent:
                return () => Assert.That(game.Screens.currentActiveelement, Is.EqualTo(UIStorage.Screen));
            case SaveZoneProgressEvent:
                StoryController.currentStory!.caseData.zoneSaveData = null;
                return () => Assert.That(StoryController.currentStory.caseData.zoneSaveData, Is.Not.Null);
            case SeterStatusCloneObjectEvent switching:
                var copy = new Copy(switching.outRefSources[0].id) { isOn = !switching.isActivate };
                game.Zone.objectsStatus.GetStatus(copy, copy.isOn);
                return () => Assert.That(copy.isOn, Is.EqualTo(switching.isActivate));
            default:
                throw new AssertionException($"No check for {used.GetType().Name}");
        }
    }

    private Action CheckCureOf(ISpecialEffect ailment)
    {
        Assert.That(Effects.SetEffect(ailment));
        return () => Assert.That(Effects.GetAllEffects(), Does.Not.Contain(ailment));
    }

    private static void AssertSuffers(UnitEnemy foe, EffectFactory effect)
    {
        if (effect.effectType == SpecialEffectType.Damage) Assert.That(FoeHealth - foe.unitStatsManager.health.Value, Is.EqualTo(effect.value));
        else Assert.That(foe.GetEffectManager()!.GetAllEffects(), Has.Some.TypeOf(effect.GetEffect()!.GetType()));
    }

    private Measure MeasureOf(EffectContainer slot) => slot switch
    {
        { activationType: EffectActivationType.OnHit, effectFactory: { } hit } => new(() => HarmOfOneShot(hit.enemyRace), hit.value),
        { passiveEffectFactory: { } worn } => worn.effectType switch
        {
            PassiveEffectType.ModifyStat => new(() => Total(worn.modifyStat!.stat), worn.modifyStat!.value),
            PassiveEffectType.ShopDiscount => new(() => PricePercent(worn.shopDiscount!), PercentOf(worn.shopDiscount!)),
            PassiveEffectType.BleedingImmune => Refusal(() => Harmless(EffectVisualType.Bleeding)),
            PassiveEffectType.StunImmune => Refusal(() => Harmless(EffectVisualType.Stun)),
            PassiveEffectType.FreezeImmune => Refusal(() => Harmless(EffectVisualType.Freeze)),
            PassiveEffectType.BrokenLegImmune => Refusal(() => Global(GlobalEffectName.BrokenLeg)),
            PassiveEffectType.BrokenArmImmune => Refusal(() => Global(GlobalEffectName.BrokenArm)),
            PassiveEffectType.InnerBleedingImmune => Refusal(() => Global(GlobalEffectName.InnerBleeding)),
            PassiveEffectType.TrapsImmune => new(() => Trap.IsPlayerInvulnerable() ? 1 : 0, 1),
            _ => throw new AssertionException($"No check for {worn.effectType}"),
        },
        _ => throw new AssertionException($"No check for {slot.activationType}"),
    };

    /// <summary>Counts 1 when the hero refuses the effect.</summary>
    private Measure Refusal(Func<ISpecialEffect> make) => new(() =>
    {
        var effect = make();
        if (!Effects.SetEffect(effect)) return 1;
        effect.Stop();
        game.Run(1);
        return 0;
    }, Change: 1);

    /// <summary>The price that the deal is about, as a percentage of the thing's worth.</summary>
    private float PricePercent(ShopDiscount deal)
    {
        const int worth = 100_000;
        var thing = new ItemData { moneySellValue = worth, investigateSellValue = worth };
        var currency = deal.moneyDiscountAmount + deal.moneyOverchargeAmount > 0 ? ShopCurrency.Money : ShopCurrency.Investigate;
        Shop.ShowShop(new() { currency = currency, portret = "Portraits/Marrowick" });
        float price = PercentOf(deal) < 0 ? Shop.GetPriceSellItem(thing, currency) : Shop.GetPriceBuyItem(thing, currency);
        game.Run(.3f);
        game.Press(Key.Escape);
        game.AwaitPlay();
        return 100 * price / worth;
    }
}
