/// <summary>What a new player finds and can buy in the course of his story.</summary>
public sealed partial class BalanceSurvey
{
    private const int Stops = 2 * Gear.LastFullChapter + 1, FirstStation = 1;        // prologue, Station, chapter 1, Station ...
    private const float BetweenFinds = 3;                           // minutes
    private const float ArmedAtFirst = .9f;                         // share of those who leave the Station for the first time

    /// <summary>Clothes that raise one of them are felt in a fight.</summary>
    private static readonly UnitStat[] FeltStats =
    [
        UnitStat.HealthLimit, UnitStat.EnergyRegeneration, UnitStat.MovementSpeed, UnitStat.PhysicalResist,
        UnitStat.MeleeAtkDamage, UnitStat.MeleeAtkSpeed, UnitStat.MeleeAtkRange,
        UnitStat.RangedAtkDamage, UnitStat.RangedAtkSpeed, UnitStat.RangedAtkRange, UnitStat.RangedReloadSpeed,
    ];

    private readonly record struct Stay(int Stop, Walk Walk, ItemData[] Finds, bool IsArmed, int Evidence);

    /// <summary>
    /// The story from its first step, with real deaths and the real purse, for which he buys a weapon in the Station when it is better than his.
    /// A find is a weapon, a thing to throw or a garment that is felt in a fight; more of the same doesn't count. The minutes are those
    /// that people should take for the zone, as he is quicker.
    /// </summary>
    [Test]
    public void Find([ValueSource(nameof(Heroes))] HeroType hero, [Values] GameDifficultyType difficulty)
    {
        foreach (var stays in Seeds.SelectMany(seed => Story(hero, difficulty, seed)).GroupBy(stay => stay.Stop))
        {
            bool isStation = stays.Key % 2 == FirstStation, isFirst = stays.Key == FirstStation;
            float minutes = Targets[stays.Key / 2].Minutes / (float)Math.Max(.1, stays.Average(stay => stay.Finds.Length));
            double armed = stays.Average(stay => stay.IsArmed ? 1 : 0);
            Report($"Find {hero,-9} {(int)difficulty} {difficulty,-6} {stays.Key} {(isStation ? "Station" : $"Chapter {stays.Key / 2}"),-9}"
                + $"  new weapon {stays.Average(stay => stay.Finds.Any(find => find is WeaponData) ? 1 : 0),4:0%}"
                + $"  any find {stays.Average(stay => stay.Finds.Length > 0 ? 1 : 0),4:0%}"
                + $"  leaves with money {stays.Average(stay => stay.Walk.money),4:0}, evidence {stays.Average(stay => stay.Evidence),4:0},"
                + $" another weapon {armed,4:0%}{(isFirst ? $" ({ArmedAtFirst:0%})" : "")}"
                + (isStation ? "" : $"  minutes between finds {minutes,4:0.0} ({BetweenFinds})"),
                isMissed: isStation ? isFirst && armed < ArmedAtFirst : minutes > BetweenFinds);
        }
    }

    private static IEnumerable<Stay> Story(HeroType hero, GameDifficultyType difficulty, int seed)
    {
        using var game = new TestGame(new(), seed);
        TestGame.BeginStory(hero, difficulty);
        var owned = new HashSet<ItemData>();
        for (int stop = 0; stop < Stops; stop++)
        {
            game.AwaitZone();
            var (before, walk) = (FightingGear(game.Hero).Union(owned).ToList(), new Walk());
            if (game.Zone.ZoneConfig!.isSaveZone) GoShopping(game);
            PlayZone(game, walk, seed);
            if (game.Hero.isDead || walk.stuck != null) yield break;
            owned.UnionWith(walk.found.Where(item => item is not SpecialItemData));      // thrown things run out
            bool isArmed = FightingGear(game.Hero).OfType<WeaponData>().Any();
            yield return new(stop, walk, [.. walk.found.Except(before)], isArmed, game.Hero.inventory!.GetMoneyValue(ShopCurrency.Investigate));
        }
    }

    /// <summary>Weapons, things to throw, and clothes that are felt in a fight. Trophies don't count: each falls once in a player's life.</summary>
    private static IEnumerable<ItemData> FightingGear(UnitPlayer hero) =>
        hero.inventory!.allItems.Select(slot => slot.item?.data).OfType<ItemData>().Where(item => item is WeaponData or SpecialItemData
            || item is ClothesData { isLock: false } clothes && clothes.effects.Take(clothes.effectsCount).Any(IsFelt));

    private static bool IsFelt(EffectContainer effect) => effect.activationType == EffectActivationType.OnHit
        || effect.passiveEffectFactory?.modifyStat is { value: > 0 } worn && FeltStats.Contains(worn.stat);

    /// <summary>He goes on to where the shops stand, sells what is in his bag, and buys the dearest weapon that he can pay, if his own is cheaper.</summary>
    private static void GoShopping(TestGame game)
    {
        var visitor = new Visitor();
        game.RunUntil(() =>
        {
            visitor.Act();
            return game.IsPlayable && Station.IsLit;
        }, LongestRoom);
        var inventory = game.Hero.inventory!;
        foreach (var slot in inventory.bagItems)
            while (slot.isOccupied) Shop.BuyItem(new(inventory.GetIndexOf(slot), inventory), ShopCurrency.Money);
        foreach (var seller in World.FindAll<Seller>())
        {
            int best = FightingGear(game.Hero).OfType<WeaponData>().Select(weapon => weapon.moneySellValue).DefaultIfEmpty().Max();
            Shop.currentProperty = seller.property;
            var currency = seller.property.currency;
            var better = Shop.getShopItems.OfType<WeaponData>().Where(weapon => weapon.moneySellValue > best && Shop.IsCanSell(weapon, currency));
            if (better.MaxBy(weapon => weapon.moneySellValue) is { } weapon) Shop.SellItem(inventory, weapon, currency);
        }
    }
}
