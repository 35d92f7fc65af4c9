using GamePlayEvents;

/// <summary>Random keys, clicks, drags and closings in all four windows. After each, the books must balance.</summary>
public sealed class RandomItemWindowTests : ItemWindowTest
{
    private const int Turns = 2500;

    private static readonly string[] Kinds =
    [
        "Shotgun_Double", "Gas_Mask", "Usurers_Ring", "Golden Bug", "Gold_Tooth", "Grenade", "Skeleton_Key", "GoatBell", "Ankh",
    ];
    private static readonly Key[] Keys = [Key.E, Key.Return, Key.Space, Key.Space, Key.UpArrow, Key.DownArrow, Key.LeftArrow, Key.RightArrow];

    private RandomStream dice = null!;

    [TestCase(1, false), TestCase(2, true), TestCase(3, true)]
    public void Items_and_money_are_neither_lost_nor_doubled(int seed, bool isFull)
    {
        dice = new(seed);
        for (int i = 0; i < (isFull ? 200 : 20); i++) Carried.TryAddItem(new(Item(OneOf(Kinds))));
        Carried.money = Carried.investigate = 3000;
        var trades = new HashSet<int>();
        for (int turn = 0; turn < Turns; turn++)
        {
            if (Shown == GameplayUIManager.Battle || dice.Int(0, 40) == 0) OpenAny();
            var before = Count();
            var purse = new Point(Carried.money, Carried.investigate);
            var asks = Array.ConvertAll(Kinds, key => (int)Shop.GetPriceSellItem(Item(key), UIShop.Currency));
            var pays = Array.ConvertAll(Kinds, key => (int)Shop.GetPriceBuyItem(Item(key), UIShop.Currency));
            bool isShop = Shown == UIShop.Screen;
            Act();

            var gained = Count().Zip(before, (now, then) => now - then).ToArray();
            int cost = gained.Select((units, kind) => units * (units > 0 ? asks[kind] : pays[kind])).Sum();
            if (!isShop) Assert.That(gained, Is.All.Zero, $"turn {turn}");
            purse -= UIShop.Currency == ShopCurrency.Money ? new Point(cost, 0) : new Point(0, cost);
            Assert.That(new Point(Carried.money, Carried.investigate), Is.EqualTo(purse), $"turn {turn}");
            Assert.That(Carried.allItems.TrueForAll(slot => slot.item is not { } held || (held.count > 0 && held.count <= held.limitItems)));
            AssertViewsMatch($"turn {turn}");
            trades.Add(Math.Sign(cost));
            if (Lying.Count > 30) Lying.ForEach(GiveBack);
        }
        Assert.That(trades, Has.Count.EqualTo(3), "the run must buy and sell");
    }

    private T OneOf<T>(IReadOnlyList<T> all) => all[dice.Int(0, all.Count)];

    private void GiveBack(PickableObject lying)
    {
        Carried.TryAddItem(new(lying.GetItemData()!));
        lying.Object.Destroy();
    }

    /// <summary>The units of each kind in the pockets, the storage, the quest's slots and on the floor.</summary>
    private int[] Count()
    {
        Inventory?[] all = [Carried, Side<UIStorageInventory>().getInventory, Side<UIQuestInventoryWindow>().getInventory];
        var held = all.SelectMany(inventory => inventory?.allItems ?? []).Select(slot => slot.item).OfType<LocalInventoryItem>().ToList();
        var lying = Lying.ConvertAll(NameOf);
        return Array.ConvertAll(Kinds, key => held.Sum(item => item.data.Id == key ? item.count : 0) + lying.Count(name => name == key));
    }

    private void OpenAny()
    {
        switch (dice.Int(0, 4))
        {
            case 0: game.Screens.ShowUIElement(UIInventoryPlayer.Screen); break;
            case 1: new OpenStorageEvent().Run(); break;
            case 2: QuestInventory.ShowQuestInventory(new() { items = [Item(OneOf(Kinds)), Item(OneOf(Kinds))], isDropItem = true }, null); break;
            default:
                ItemData[] offers = [.. Kinds.Select(Item).Where(item => item.isSellable)];
                Shop.ShowShop(new() { currency = (ShopCurrency)dice.Int(0, 2), sellRatio = 1.5f, buyRatio = .4f, cacheResult = offers });
                break;
        }
        game.Step();
    }

    /// <summary>At most one trade happens in a turn, so that its price is known.</summary>
    private void Act()
    {
        var slots = World.FindAll<LocalInventoryUIManager>().Where(side => side.paranetCanvas.enabled).Select(side => side.allItemSlots).ToList();
        var from = OneOf(OneOf(slots).OrderBy(slot => slot.item == null).Take(20).ToList());
        var to = dice.Int(0, 6) == 0 ? OneOf([OutsideTheFrame, Ui.window.ToVector2() / 2]) : PlaceOf(OneOf(OneOf(slots)));
        switch (dice.Int(0, 12))
        {
            case < 4: game.Press(OneOf(Keys)); break;
            case < 6: DoubleClick(from); break;
            case < 10: Drag(from, to); break;
            default:                                                // something interrupts a drag
                Grab(from, to);
                game.Press(Shown == UIShop.Screen ? Key.Escape : OneOf([Key.Escape, Key.Space, Key.Return, Key.E]));
                LetGo();
                break;
        }
    }
}
