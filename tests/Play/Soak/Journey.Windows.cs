/// <summary>The windows that he uses, and his look at what a step has changed.</summary>
internal sealed partial class Journey
{
    private const int MostMoves = 5;

    /// <summary>Does something, and finds that so many of one thing came or went, and nothing else.</summary>
    private bool Changes(string thing, int difference, Action act)
    {
        Note(thing);
        return Changes(new([(thing, difference)]), act);
    }

    private bool Changes(Tally difference, Action act)
    {
        var before = Now.Things;
        act();
        game.Run(Quiet);
        if (!IsInMenu) AssertSame(Now.Things - before, difference);
        return true;
    }

    /// <summary>Says nothing when he has died of it: something in his pockets may bring him back.</summary>
    private void AssertSame(Tally found, Tally expected)
    {
        if (!game.Hero.isDead && !(found - expected).IsEmpty) Assert.Fail($"{found} instead of {expected}");
    }

    private int? AnySlot(Predicate<ItemData>? isWanted = null)
    {
        var slots = Carried.allItems.Index().Where(slot => slot.Item.item is { data: var item } && isWanted?.Invoke(item) != false).ToList();
        return slots.Count == 0 ? null : OneOf(slots).Index;
    }

    private string NameOf(int slot) => Carried.GetItemFromSlot(slot)!.Id;

    /// <summary>Finds one in the zone and goes to its room, as with the map.</summary>
    private T? Find<T>() where T : Component
    {
        var rooms = game.Zone.roomCatalog.Where(room => room == game.Room || !StagedRooms.IsStaged(room));
        var all = rooms.SelectMany(room => room.Object.GetAllBelow<T>(inactive: true).Select(found => (Found: found, Room: room))).ToList();
        if (all.Count == 0) return null;
        var (thing, place) = OneOf(all);
        if (place != game.Room) game.Zone.JumpToRoom(place);
        Settle();
        return thing;
    }

    private UIShop? OpenShop()
    {
        if (Find<Seller>() is not { } seller) return null;
        seller.Use(game.Hero);
        game.RunUntil(() => game.Screens.currentActiveelement == UIShop.Screen, LongestArrival);
        return World.Find<UIShop>();
    }

    /// <summary>Double-clicks one item of the open shop.</summary>
    private bool Trades(LocalInventoryUIManager side, int slot, ItemData item, int units, int money)
    {
        Note(item.Id);
        string currency = UIShop.Currency == ShopCurrency.Money ? "money" : "evidence";
        return Changes(units == 0 ? Tally.None : new([(item.Id, units), (currency, money)]), () =>
        {
            side.UseItem(slot);
            CloseWindow();
        });
    }

    /// <summary>Puts in and takes out. Returns false when the program is killed before the window is closed.</summary>
    private bool MoveLuggage()
    {
        game.RunUntil(() => game.Screens.currentActiveelement == UIStorage.Screen, within: 2);
        var window = World.Find<UIStorage>()!;
        for (int moves = dice.Int(0, MostMoves); moves > 0; moves--)
        {
            LocalInventoryUIManager side = dice.Int(0, 2) == 0 ? window.playerInventory : window.storageInventory;
            if (side.allItemSlots.FindAll(slot => slot.item != null) is not { Count: > 0 } full) continue;
            var slot = OneOf(full);
            Note($"{(side == window.playerInventory ? "in" : "out")}: {slot.item!.data.Id}");
            side.SelectSlot(slot.id);
            side.DropSelectItem();
            game.Step();
        }
        if (dice.Int(0, 12) == 0)
        {
            game.Step();                                            // in the Station a used ticket is saved one frame later
            ledger.CloseLuggage(Now);
            KeepInStation();
            return !Is_killed();
        }
        CloseWindow();
        ledger.CloseLuggage(Now);
        return true;
    }

    private bool CloseWindow(bool isDone = true)
    {
        game.Press(Key.Escape);
        game.RunUntil(() => game.IsPlayable, within: 2);
        return isDone;
    }

    /// <summary>Clicks a button of the pause or of the death screen, and confirms it.</summary>
    /// <param name="isOffered">Whether the button has to be there.</param>
    private bool Choose(string caption, bool isOffered = true)
    {
        if (!game.Hero.isDead) game.Press(Key.Escape);
        game.Run(Quiet);
        bool isThere = new SeenInterface().Texts.Contains(caption);
        if (isThere != isOffered) Assert.Fail($"\"{caption}\" is {(isThere ? "" : "not ")}offered");
        if (!isOffered) return !game.Hero.isDead && CloseWindow(isDone: false);
        Click(caption);
        if (World.FindAll<Question>().Exists(question => question.isOpen)) Click("Yes");
        return true;
    }

    private void Click(string caption)
    {
        game.Look();
        Hands.MoveTo(SeenInterface.PlaceOf(new SeenInterface().Saying(caption)));
        Hands.Press(PointerButton.Left);
        game.Run(3 * TestGame.Frame);
    }
}
