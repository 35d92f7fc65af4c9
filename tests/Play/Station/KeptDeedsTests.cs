/// <summary>What is done in the Station is there exactly once, however the game is left.</summary>
public sealed class KeptDeedsTests : ItemWindowTest
{
    public enum Deed { Buying, BuyingWithFullPockets, Selling, PuttingAway, TakingOff, Eating, LightingTheHall, SettingACrystal }

    /// <summary>In chapter 1, with something to trade, to wear and to eat.</summary>
    private protected override TestGame StartGame() => TestGame.InChapter(0);

    private string WornAndCarried => SaveJson.Write(Carried.getInventoryData);

    private T Find<T>() where T : Component => game.Room.Object.GetBelow<T>(inactive: true)!;

    private void ArriveInStation()
    {
        game.State.ZoneCompleted(NextZoneType.Save);
        game.AwaitZone();
        game.AwaitPlay().Run(1);
    }

    private void Open(string screen, Action use)
    {
        use();
        game.RunUntil(() => Shown == screen, within: 8);
        Settle();
    }

    private string[] Ask<T>() where T : Seller
    {
        Open(UIShop.Screen, () => Find<T>().Use(game.Hero));
        string[] goods = [.. Shop.getShopItems.Select(item => item.Id)];
        game.Press(Key.Escape);
        game.AwaitPlay().Run(.3f);
        return goods;
    }

    private void Do(Deed deed)
    {
        switch (deed)
        {
            case Deed.Buying or Deed.BuyingWithFullPockets:
                Open(UIShop.Screen, () => Find<YellowKing>().Use(game.Hero));
                DoubleClick(Side<UIShopWindow>().allItemSlots.Find(slot => slot.item!.data is ClothesData or WeaponData)!);
                break;
            case Deed.Selling:
                Open(UIShop.Screen, () => Find<YellowKing>().Use(game.Hero));
                DoubleClick(Side<UIShopPlayerInvetory>().allItemSlots[Bag]);
                break;
            case Deed.PuttingAway:
                Open(UIStorage.Screen, () => Find<SaveStorageHelper>().Get<GamePlayEvents.UseRoomObjectEventTrigger>()!.Use(game.Hero));
                Drag(Side<UIPlayerStorageInventory>().allItemSlots[Bag], PlaceOf(Side<UIStorageInventory>().allItemSlots.Find(slot => slot.item == null)!));
                break;
            case Deed.TakingOff or Deed.Eating:
                Open(UIInventoryPlayer.Screen, () => game.Press(Key.I));
                if (deed == Deed.TakingOff) DoubleClick(Side<UIInventoryPlayer>().allItemSlots[Head]);
                else
                {
                    Click(PlaceOf(Side<UIInventoryPlayer>().allItemSlots[Belt]));
                    Choose(Device.Mouse, "Use");
                }
                break;
            case Deed.LightingTheHall or Deed.SettingACrystal:
                Find<SaveRoomLever>().Use(game.Hero);
                game.Run(6);
                break;
        }
    }

    [Test]
    public void Whatever_is_done_in_the_Station_stays_done([Values] Deed deed)
    {
        if (deed != Deed.LightingTheHall) GameAchievemntsController.data.SetIntValue(Station.LitKey, 1);
        if (deed == Deed.SettingACrystal) Item("Crystal_Dagon").Unlock();
        Carried.money = 9000;
        game.Hero.playerStatsManager!.SetStatValue(UnitStat.Mind, 70);
        Lay(Carried, Head, "Steel_Bowler");
        Lay(Carried, Belt, "Chocolate", 3);
        Lay(Carried, Bag, "Gold_Tooth");
        if (deed == Deed.BuyingWithFullPockets) FillBag(Carried);
        ArriveInStation();
        var before = (Holdings.Of(game), WornAndCarried);
        Do(deed);
        var done = (Holdings: Holdings.Of(game), WornAndCarried);
        Assert.That(done.Holdings.DifferenceTo(before.Item1) + (done.WornAndCarried == before.WornAndCarried ? "" : "bag"), Is.Not.Empty);

        game.RestartAndContinue();                                  // killed, with the window open
        AssertSame("a kill");
        game.State.ReturnMainMenu();
        game.Run(1);
        StoryController.ContinueStory();
        game.AwaitPlay();
        AssertSame("the menu");
        game.Hero.HardDie();
        game.Run(1);
        game.State.RestartGamePlay();
        game.AwaitPlay();
        AssertSame("a death");

        void AssertSame(string after) =>
            Assert.That((Holdings.Of(game).DifferenceTo(done.Holdings), WornAndCarried), Is.EqualTo(("", done.WornAndCarried)), after);
    }

    [Test]
    public void An_ankh_and_the_fracture_that_it_heals_go_together_at_whatever_moment_the_game_is_closed()
    {
        GameAchievemntsController.data.SetIntValue(Station.LitKey, 1);
        Lay(Carried, Belt, "Ankh");
        game.Hero.effectsManager.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.BrokenLeg, 0, isCanBeCancelled: true, isPassive: true));
        ArriveInStation();
        game.Hero.Die();
        HashSet<(bool Ankh, bool Fracture)> saved = [];
        game.ComesTo(() => !saved.Add(Saved()) && saved.Count > 1 && game.IsPlayable, within: 10);
        Assert.That(saved, Is.EqualTo(new[] { (true, true), (false, false) }));
        game.RestartAndContinue();
        Assert.That((Contents(Carried), game.Hero.effectsManager.GetGlobalEffects().Count), Is.EqualTo(("", 0)));

        static (bool, bool) Saved()
        {
            var story = SaveSystem.GetStoryData()!;
            return (story.inventory.items.Any(slot => slot.itemId == "Ankh"), story.caseData.zoneList.globalState.currentGlobalEffects.Count > 0);
        }
    }

    [Test]
    public void Sellers_offer_the_same_all_through_a_visit_whoever_is_asked_first_and_new_goods_at_the_next()
    {
        GameAchievemntsController.data.SetIntValue(Station.LitKey, 1);
        ArriveInStation();
        var (broker, stationmaster) = (Ask<YellowKing>(), Ask<MarrowickSeller>());
        game.RestartAndContinue(chance: 7);
        var (stationmasterAgain, brokerAgain) = (Ask<MarrowickSeller>(), Ask<YellowKing>());
        Assert.That((brokerAgain, stationmasterAgain), Is.EqualTo((broker, stationmaster)));
        ArriveInStation();
        Assert.That(Ask<YellowKing>(), Is.Not.EqualTo(broker));
    }
}
