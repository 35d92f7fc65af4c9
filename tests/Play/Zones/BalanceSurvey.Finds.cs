/// <summary>What a new player finds and can buy in the course of his story.</summary>
public sealed partial class BalanceSurvey
{
    private const int Stops = 2 * Gear.LastFullChapter + 1, FirstStation = 1;        // prologue, Station, chapter 1, Station ...
    private const float BetweenFinds = 3;                           // minutes
    private const float ArmedAtFirst = .9f;                         // share of those who leave the Station for the first time
    private const float NearlyBest = .9f;                           // of the dearest weapon's price

    /// <summary>Clothes that raise one of them are felt in a fight.</summary>
    private static readonly UnitStat[] FeltStats =
    [
        UnitStat.HealthLimit, UnitStat.EnergyRegeneration, UnitStat.MovementSpeed, UnitStat.PhysicalResist,
        UnitStat.MeleeAtkDamage, UnitStat.MeleeAtkSpeed, UnitStat.MeleeAtkRange,
        UnitStat.RangedAtkDamage, UnitStat.RangedAtkSpeed, UnitStat.RangedAtkRange, UnitStat.RangedReloadSpeed,
    ];

    private readonly record struct Stay(int Stop, Walk Walk, ItemData[] Finds, bool IsArmed, int Evidence, Purchases? Purchases);

    /// <summary>How he comes to the shops, and what all that he would like to have there costs.</summary>
    private readonly record struct Purchases(int Money, int Evidence, float Wishes, bool HasBestWeapon);

    /// <summary>
    /// The story from its first step, with real deaths and the real purse, for which he goes shopping in the Station.
    /// A find is a weapon, a thing to throw or a garment that is felt in a fight; more of the same doesn't count. The minutes are those
    /// that people should take for the zone, as he is quicker.
    /// </summary>
    [Test]
    public void Find([ValueSource(nameof(Heroes))] HeroType hero, [Values] GameDifficultyType difficulty)
    {
        var all = Seeds.SelectMany(seed => StaysOf(hero, difficulty, seed).Take(Stops).TakeWhile(stay => stay.Walk.isDone));
        foreach (var stays in all.GroupBy(stay => stay.Stop))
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

    /// <summary>A whole story, up to the shops before the last train, or until he gives up.</summary>
    private static IEnumerable<Stay> StaysOf(HeroType hero, GameDifficultyType difficulty, int seed, Func<Visitor>? person = null)
    {
        using var game = new TestGame(new(), seed);
        TestGame.BeginStory(hero, difficulty);
        var owned = new HashSet<ItemData>();
        bool isOver = false;
        for (int stop = 0; !isOver; stop++)
        {
            game.AwaitZone();
            var (before, walk) = (FightingGear(game.Hero).Union(owned).ToList(), new Walk { person = person });
            bool isStation = game.Zone.ZoneConfig!.isSaveZone, isLast = isStation && Station.IsLastTrainIn;
            Purchases? purchases = isStation ? GoShopping(game) : null;
            if (!isLast) PlayZone(game, walk, seed);
            isOver = isLast || !walk.isDone;
            owned.UnionWith(walk.found.Where(item => item is not SpecialItemData));      // thrown things run out
            bool isArmed = FightingGear(game.Hero).OfType<WeaponData>().Any();
            yield return new(stop, walk, [.. walk.found.Except(before)], isArmed, game.Hero.inventory!.GetMoneyValue(ShopCurrency.Investigate), purchases);
        }
    }

    /// <summary>Weapons, things to throw, and clothes that are felt in a fight. Trophies don't count: each falls once in a player's life.</summary>
    private static IEnumerable<ItemData> FightingGear(UnitPlayer hero) =>
        hero.inventory!.allItems.Select(slot => slot.item?.data).OfType<ItemData>().Where(item => item is WeaponData or SpecialItemData
            || item is ClothesData { isLock: false } clothes && clothes.effects.Take(clothes.effectsCount).Any(IsFelt));

    private static bool IsFelt(EffectContainer effect) => effect.activationType == EffectActivationType.OnHit
        || effect.passiveEffectFactory?.modifyStat is { value: > 0 } worn && FeltStats.Contains(worn.stat);

    /// <summary>
    /// He goes on to where the shops stand, and sells what he carries in his bag, but nothing that heals. Then he buys the best weapon, if his own is
    /// cheaper, garments that are dearer than what he wears, and whatever else he has a free place for.
    /// </summary>
    private static Purchases GoShopping(TestGame game)
    {
        var visitor = new Visitor();
        game.Step();                                                // in which the sellers open
        game.RunUntil(() =>
        {
            if (Station.IsLastTrainIn) return true;
            visitor.Act();
            return game.IsPlayable && Station.IsLit;
        }, LongestRoom);
        Shop.DealGoods();
        var inventory = game.Hero.inventory!;
        var shops = World.FindAll<Seller>().Select(seller => seller.property).OrderBy(shop => shop.currency).ToList();
        Shop.currentProperty = shops[0];
        foreach (var slot in inventory.bagItems.FindAll(slot => slot.item?.data is not UsableItemData))
            while (slot.isOccupied) Shop.BuyItem(new(inventory.GetIndexOf(slot), inventory), ShopCurrency.Money);
        float wishes = Wishes().GroupBy(item => item.slotType).Sum(kind => kind.Max(item => Shop.GetPriceSellItem(item, ShopCurrency.Money)));
        var purchases = new Purchases(inventory.money, inventory.GetMoneyValue(ShopCurrency.Investigate), wishes, HasBestWeapon(game.Hero));
        foreach (var shop in shops)
        {
            Shop.currentProperty = shop;
            while (Wishes().Find(item => Shop.IsCanSell(item, shop.currency)) is { } wish)
            {
                while (IsWorn(wish) && PlaceFor(wish) is { isOccupied: true } worn) Shop.BuyItem(new(inventory.GetIndexOf(worn), inventory), shop.currency);
                Shop.SellItem(inventory, wish, shop.currency);
            }
        }
        return purchases;

        List<ItemData> Wishes() =>
            [.. Shop.getShopItems.Where(IsWish).OrderByDescending(item => item is WeaponData).ThenByDescending(item => item.moneySellValue)];

        bool IsWish(ItemData item) => !inventory.allItems.Exists(slot => slot.item?.data == item) && item switch
        {
            WeaponData => FightingGear(game.Hero).OfType<WeaponData>().All(own => own.moneySellValue < item.moneySellValue),
            _ when IsWorn(item) => PlaceFor(item) is { } place && WorthOf(place) < item.moneySellValue,
            _ => PlaceFor(item) is { isFree: true },
        };

        static bool IsWorn(ItemData item) => item is ClothesData or UsableItemData { isUsable: false };      // an ankh works from the belt

        ItemSlot? PlaceFor(ItemData item) => inventory.equipmentSlots
            .Where(slot => slot.isOpen && Inventory.isEqualSlotType(item.slotType, slot.slotType)).MinBy(WorthOf);

        static int WorthOf(ItemSlot slot) => slot.item?.data.moneySellValue ?? 0;
    }

    private static bool HasBestWeapon(UnitPlayer hero)
    {
        float best = WeaponsOf(hero.heroType).Max(weapon => weapon.moneySellValue);
        return FightingGear(hero).OfType<WeaponData>().Any(weapon => weapon.moneySellValue > NearlyBest * best);
    }
}
