using GamePlayEvents;

/// <summary>Whatever way a story takes, each thing of the hero exists exactly once.</summary>
public sealed class BelongingsTests : ItemWindowTest
{
    private static Inventory Stored => PlayerInventoryManager.GetCurrentStorageInventory();

    private protected override TestGame StartGame() => TestGame.InChapter(2);

    /// <summary>"bag 1, luggage 0, floor 0".</summary>
    private string Where(string key)
    {
        var lying = game.Zone.roomCatalog.SelectMany(room => room.pickableItemsContainer.GetAllBelow<PickableObject>(inactive: true));
        return $"bag {Count(Carried)}, luggage {Count(Stored)}, floor {lying.Count(thing => NameOf(thing) == key)}";

        int Count(Inventory inventory) => inventory.allItems.Sum(slot => slot.item is { } item && item.data.Id == key ? item.count : 0);
    }

    private void ToStation()
    {
        game.State.ReturnToSaveRoom();
        game.AwaitPlay();
    }

    private void Use(string key)
    {
        Give(key);
        Assert.That(Carried.UseSlot(Carried.allItems.FindIndex(slot => slot.item?.data.Id == key)));
        Settle();
    }

    /// <summary>Stores all of a kind at the window that is open.</summary>
    private void PutAway(string key)
    {
        while (Carried.allItems.FindIndex(slot => slot.item?.data.Id == key) is >= 0 and var slot) Carried.DropItem(slot);
    }

    private void UseCounter(Action atWindow)
    {
        var counter = game.Room.Object.GetBelow<SaveStorageHelper>()!.Get<UseRoomObjectEventTrigger>()!;
        StandAt(counter.position - new Vector2(0, .8f));
        game.Run(.3f);
        game.Press(Key.E);
        Assert.That(Shown, Is.EqualTo(UIStorage.Screen));
        atWindow();
        game.Press(Key.Escape);
        game.AwaitPlay();
    }

    [Test]
    public void What_was_put_away_on_the_way_is_in_the_luggage_after_a_death_and_nowhere_else([Values] bool isSaved)
    {
        ToStation();
        Give("Sea_Pearl", 2);
        game.State.ZoneCompleted(NextZoneType.Random);
        game.AwaitPlay();
        Give("Gold_Tooth");
        Use("Luggage_Ticket");
        Assert.That(Shown, Is.EqualTo(UIStorage.Screen));
        PutAway("Sea_Pearl");
        PutAway("Gold_Tooth");
        game.Press(Key.Escape);
        game.AwaitPlay();
        Give("Gold_Tooth");
        if (isSaved) game.State.SaveCurrentZoneProgress();
        game.Hero.HardDie();
        game.Run(1);
        ToStation();
        Assert.That((Where("Sea_Pearl"), Where("Gold_Tooth")), Is.EqualTo(("bag 0, luggage 2, floor 0", "bag 0, luggage 1, floor 0")));
    }

    [Test]
    public void After_a_death_the_bag_takes_from_the_luggage_what_it_has_room_for_again()
    {
        ToStation();
        Stored.TryAddItem(new(Item("Sea_Pearl")));
        PlayerInventoryManager.CountStorage();
        Give("Gold_Tooth");
        FillBag(Carried);
        game.State.ZoneCompleted(NextZoneType.Random);
        game.AwaitPlay();
        PutAway("GoatBell");                                        // onto the floor
        Use("Luggage_Ticket");
        Stored.DropItem(Stored.allItems.FindIndex(slot => slot.item?.data.Id == "Sea_Pearl"));
        game.Press(Key.Escape);
        game.AwaitPlay();
        Use("Luggage_Ticket");
        PutAway("Gold_Tooth");
        game.Press(Key.Escape);
        game.AwaitPlay();
        ToStation();
        Assert.That((Where("Sea_Pearl"), Where("Gold_Tooth")), Is.EqualTo(("bag 1, luggage 0, floor 0", "bag 0, luggage 1, floor 0")));
    }

    [Test]
    public void What_an_errand_keeps_comes_back_after_a_death_and_what_it_returns_is_not_doubled([Values] bool isKept)
    {
        ToStation();
        Give("Sea_Pearl");
        game.State.ZoneCompleted(NextZoneType.Random);
        game.AwaitPlay();
        QuestInventory.ShowQuestInventory(new() { items = [Item("Sea_Pearl")], isDropItem = !isKept }, null);
        Settle();
        Choose(Device.Keys, "Put in");
        game.Press(Key.Return);
        game.AwaitPlay().Run(1);
        if (isKept) Give("Sea_Pearl");
        else Lying.Find(thing => NameOf(thing) == "Sea_Pearl")!.Use(game.Hero);
        Use("Luggage_Ticket");
        PutAway("Sea_Pearl");
        game.Press(Key.Escape);
        game.AwaitPlay();
        ToStation();
        Assert.That(Where("Sea_Pearl"), Is.EqualTo($"bag {(isKept ? 1 : 0)}, luggage 1, floor 0"));
    }

    [Test]
    public void A_death_after_Marrowicks_ticket_gives_back_what_the_hero_took_along()
    {
        Carried.money = 30;
        game.State.ZoneCompleted(NextZoneType.Save);
        game.AwaitPlay();
        Give("Sea_Pearl");
        Carried.money = 70;
        game.Hero.playerStatsManager!.SetStatValue(UnitStat.Mind, 64);
        game.State.ChangeCurrentChapter(1);
        game.AwaitPlay();
        Assert.That(game.Hero.playerStatsManager!.mind.Value, Is.EqualTo(64).Within(1));
        ToStation();
        Assert.That((Where("Sea_Pearl"), Carried.money), Is.EqualTo(("bag 1, luggage 0, floor 0", 70)));
    }

    [Test]
    public void What_lies_on_the_Stations_floor_is_saved_with_the_luggage()
    {
        ToStation();
        foreach (string key in new[] { "Sea_Pearl", "Gold_Tooth" })
        {
            Give(key);
            Carried.DropItem(Carried.allItems.FindIndex(slot => slot.item?.data.Id == key));
        }
        game.State.SaveCurrentZoneProgress();
        game.Run(1);
        Lying.Find(thing => NameOf(thing) == "Sea_Pearl")!.Use(game.Hero);
        Give("GoatBell");
        Carried.DropItem(Carried.allItems.FindIndex(slot => slot.item?.data.Id == "GoatBell"));
        UseCounter(() => PutAway("Sea_Pearl"));
        game.RestartAndContinue();
        Assert.That((Where("Sea_Pearl"), Where("Gold_Tooth"), Where("GoatBell")),
            Is.EqualTo(("bag 0, luggage 1, floor 0", "bag 0, luggage 0, floor 1", "bag 0, luggage 0, floor 1")));
    }

    [Test]
    public void A_new_story_in_the_same_session_takes_over_the_last_save()
    {
        Give("Sea_Pearl");
        game.State.SaveCurrentZoneProgress();
        PutAway("Sea_Pearl");
        Give("Gold_Tooth");
        game.State.ReturnMainMenu();
        game.Run(1);
        TestGame.BeginStory();
        game.AwaitPlay();
        Assert.That((Where("Sea_Pearl"), Where("Gold_Tooth")), Is.EqualTo(("bag 0, luggage 1, floor 0", "bag 0, luggage 0, floor 0")));
    }

    [Test]
    public void What_was_found_in_the_last_fight_of_a_story_is_there_for_the_next()
    {
        StoryController.currentStory!.caseData.zoneList.currentChapter = 4;
        Give("Sea_Pearl");
        game.State.FinishBossKill();
        game.Restart();
        TestGame.BeginStory();
        game.AwaitPlay();
        Assert.That(Where("Sea_Pearl"), Is.EqualTo("bag 0, luggage 1, floor 0"));
    }

    [Test]
    public void After_a_gods_defeat_a_cured_trauma_stays_away_and_a_new_one_is_left_behind()
    {
        game.Hero.SetEffect(new GlobalEffectsContainer { name = GlobalEffectName.BrokenArm, isPassive = true }, default);
        Settle();
        game.State.SaveCurrentZoneProgress();
        Assert.That(StoryController.currentStory!.caseData.zoneList.globalState.currentGlobalEffects, Has.Count.EqualTo(1));
        game.Hero.effectsManager.RemoveGlobalEffect(GlobalEffectName.BrokenArm);
        game.Hero.SetEffect(new GlobalEffectsContainer { name = GlobalEffectName.BrokenLeg, isPassive = true }, default);
        Settle();
        game.State.FinishBossKill();
        game.AwaitPlay();
        Assert.That(game.Hero.effectsManager.GetGlobalEffects(), Is.Empty);
    }

    [Test]
    public void A_travel_diary_is_used_up_in_its_own_save_which_knows_the_mind_it_gave()
    {
        game.Hero.playerStatsManager!.SetStatValue(UnitStat.Mind, 60);
        Use("Travel_Diary");
        game.RestartAndContinue();
        Assert.That((Where("Travel_Diary"), MathF.Round(game.Hero.playerStatsManager!.mind.Value)), Is.EqualTo(("bag 0, luggage 0, floor 0", 65)));
    }
}
