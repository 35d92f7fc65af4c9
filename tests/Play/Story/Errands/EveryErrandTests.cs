/// <summary>Every <see cref="Errand"/>, played to its end in its own zone by players with different habits. A new one is in here by itself.</summary>
[TestFixtureSource(nameof(Keys))]
public sealed class EveryErrandTests(string key) : GameTest
{
    private const float LongestEnd = 15;                            // seconds from the last move to the reward

    private readonly Errand errand = Errand.All.Single(each => each.key == key);
    private ErrandPlayer player = null!;
    private int[] ownedBefore = [];

    public enum Habit { Plain, WrongFirst, FullPockets, SavesAfterEachStep }

    public enum Place { Floor, Storage }

    private static IEnumerable<string> Keys => Errand.All.Select(each => each.key);

    private Inventory Pockets => game.Hero.inventory!;
    private static Inventory Stored => PlayerInventoryManager.GetCurrentStorageInventory();
    /// <summary>Bones are thrown, whoever asked for one.</summary>
    private static bool IsOfUse(string thing) => DataBaseManager.GetItem(thing) is SpecialItemData;

    private static bool IsFlagged(string flag) => GameAchievemntsController.data.GetIntValue(flag) == 1;

    private IEnumerable<Errand.Step> RightSteps => errand.Steps.Where(step => !step.IsMistake);

    private protected override TestGame StartGame() => StagedRooms.InStory(errand.Steps[^1].Room);

    [SetUp]
    public void Arrive()
    {
        player = new ErrandPlayer(game).AwaitTurn();
        ownedBefore = [.. errand.rewards.Select(Owned)];
    }

    [Test]
    public void It_is_finished_and_pays_once([Values] Habit habit)
    {
        if (habit == Habit.FullPockets) FillPockets();
        foreach (var step in habit == Habit.WrongFirst ? errand.Steps : RightSteps)
        {
            Assert.That(IsFlagged(key), Is.False, "it is finished before its last step");
            if (habit == Habit.SavesAfterEachStep) SaveAndContinue();
            Make(step);
        }
        AssertPaid();
        Assert.That(errand.Things.Where(thing => !IsOfUse(thing) && Owned(thing) > 0), Is.Empty, "left over");
        if (habit is Habit.WrongFirst or Habit.FullPockets) return;

        string[] wealth = Wealth();
        if (habit == Habit.SavesAfterEachStep) SaveAndContinue();
        foreach (var step in RightSteps) Try(step);
        player.Wait(LongestEnd / 3).AwaitTurn();
        Assert.That(Wealth(), Is.EqualTo(wealth), "after all steps were tried again");
    }

    /// <summary>He gets rid of each quest thing at once, and fetches it, after a save, only when a step is refused without it.</summary>
    [Test]
    public void It_waits_for_a_thing_that_was_left_behind([Values] Place place)
    {
        if (errand.Things.Length == 0) return;
        List<(string Thing, string Room)> left = [];
        int refusals = 0;
        Errand.Step[] steps = [.. RightSteps];
        foreach (var (number, step) in steps.Index())
        {
            if (left.Count == 0) Make(step);
            else if (!Try(step))
            {
                refusals++;
                SaveAndContinue();
                foreach (var (thing, room) in left) Fetch(thing, room);
                left.Clear();
                Make(step);
            }
            if (number == steps.Length - 1) break;
            foreach (var slot in Pockets.allItems.FindAll(slot => errand.Things.Contains(slot.item?.data.Id)))
                while (slot.item?.data.Id is { } thing)
                {
                    left.Add((thing, step.Room));
                    Leave(slot);
                }
        }
        Assert.That(refusals, Is.Positive, "no step asks for the things");
        AssertPaid();

        void Leave(ItemSlot slot)
        {
            if (place == Place.Floor) Pockets.DropItem(Pockets.GetIndexOf(slot));
            else Move(slot.item!.data.Id, Pockets, Stored);
        }

        void Fetch(string thing, string room)
        {
            if (place == Place.Floor) player.Enter(room).Take(thing);
            else Move(thing, Stored, Pockets);
        }
    }

    /// <summary>A lost thing is given again, which would be a way to endless money. A bone brings little, and is worth more in the Witch's hand.</summary>
    [Test]
    public void Its_things_cannot_be_sold() =>
        Assert.That(errand.Things.Where(thing => DataBaseManager.GetItem(thing) is { isSellable: true } and not SpecialItemData), Is.Empty);

    private static void Move(string thing, Inventory from, Inventory to)
    {
        from.RemoveItem(from.allItems.FindIndex(slot => slot.item?.data.Id == thing));
        Assert.That(to.TryAddItem(new(DataBaseManager.GetItem(thing)!)));
    }

    private void Make(Errand.Step step)
    {
        step.Play(player.Enter(step.Room));
        player.AwaitTurn();
    }

    private bool Try(Errand.Step step)
    {
        try
        {
            Make(step);
            return true;
        }
        catch (ErrandPlayer.Refused)
        {
            player.BackOut();
            return false;
        }
    }

    private void AssertPaid()
    {
        int[] paid = [.. ownedBefore.Select(count => count + 1)];
        for (float waited = 0; waited < LongestEnd && !(IsFlagged(key) && errand.rewards.Select(Owned).SequenceEqual(paid)); waited++)
            player.Wait(.5f).AwaitTurn();
        player.AwaitTurn();
        Assert.That(UserProfileController.profile!.globalHeroProgress.gameAchievements?.GetIntValue(key), Is.EqualTo(1), "the errand's flag");
        Assert.That(errand.rewards.Select(Owned), Is.EqualTo(paid), string.Join(", ", errand.rewards));
        Assert.That(game.Room.isComplete, "the doors are free");
    }

    private IEnumerable<PickableItemData> Lying =>
        game.Zone.roomCatalog.SelectMany(room => room.pickableItemsContainer.children).Select(ZoneSaveHelper.GetPickableItemData).OfType<PickableItemData>();

    /// <summary>How many of an item are carried or lie in the zone; 1 for lore that is known.</summary>
    private int Owned(string item) => DataBaseManager.GetItem(item)!.LoreKey is var lore && IsFlagged(lore) ? 1
        : Lying.Count(thing => thing.itemId == item) + Pockets.allItems.Sum(slot => slot.item?.data.Id == item ? slot.item.count : 0);

    private string[] Wealth() =>
    [
        .. errand.rewards.Concat(errand.Things).Select(item => $"{Owned(item)} {item}"),
        $"{Pockets.money + Pockets.investigate + Lying.Sum(pile => pile.itemId is null or "" ? pile.amount : 0)} in cash and evidence",
    ];

    private void FillPockets()
    {
        foreach (var slot in Pockets.allItems.FindAll(slot => slot.isFree))
            Pockets.TryPutItemToSlot(new(DataBaseManager.GetItem(ErrandPlayer.Ballast)!), Pockets.GetIndexOf(slot));
    }

    private void SaveAndContinue()
    {
        Assert.That(game.State.SaveCurrentZoneProgress());
        game.RestartAndContinue();
        UnitPlayer.debugInvulnerability = true;
        player.AwaitTurn();
    }
}
