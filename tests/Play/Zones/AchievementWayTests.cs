using StorePlatfroms;
using static StorePlatfroms.AchivementsId;

/// <summary>The way to each achievement that <see cref="WholeGameTests"/> doesn't earn. Things and money are handed to the hero; the deed is his.</summary>
public sealed class AchievementWayTests : BagsTest
{
    private static readonly Dictionary<AchivementsId, Action<AchievementWayTests>> Ways = new()
    {
        [MADNESS_DEAD] = test => test.GoMad(HeroType.Detective),
        [All_MADNESS_DEAD] = test => test.GoMad(HeroType.Detective, HeroType.Professor, HeroType.Witch, HeroType.Thief, HeroType.Ghoul),
        [GOLD_INFO_100K] = test => test.SpendAFortune(),
        [DEAD_IN_SAVE_ROOM] = test => test.TouchTheThirdRail(),
        [FIND_SECRET_ROOM_ANY_HERO] = test => test.OpenASecretDoor(),
        [CHOCOLATE_100] = test => test.EatChocolate(),
        [CURSED_PRO] = test => test.CollectCurses(),
        [FAVORITE] = test => test.BeatAllGodsAlone(),
        [FIND_EASTER_EGGS] = test => test.DressInSoot(),
    };

    public static IEnumerable<AchivementsId> Proven => Ways.Keys;

    private ErrandPlayer Player => new(game);

    private protected override TestGame StartGame() => new(new() { language = Localization.GameLanguage.English });

    [TestCaseSource(nameof(Proven))]
    public void It_is_earned_by_play(AchivementsId achievement)
    {
        Ways[achievement](this);
        Assert.That(game.Achievements, Does.Contain(achievement));
    }

    /// <param name="chapter">From 0; -1 is the prologue.</param>
    private void Begin(HeroType hero, int chapter = ZonesList.Prologue, NextZoneType? thenBy = null)
    {
        TestGame.BeginStory(hero);
        var chapters = StoryController.currentStory!.caseData.zoneList;
        chapters.GoToChapter(chapter);
        if (thenBy is { } exit) chapters.HandleNextZone(exit, "");
        game.AwaitZone();
        Player.AwaitTurn();
    }

    private void UseFromBelt(string item)
    {
        Lay(Carried, Belt, item);
        game.Press(Key.Digit1);
        game.Run(1);
    }

    private void GoMad(params HeroType[] heroes)
    {
        foreach (var hero in heroes)
        {
            game.Restart();
            Begin(hero);
            for (int wafers = 0; wafers < 20 && !game.Hero.isDead; wafers++) UseFromBelt("Bitter_Wafer");
        }
    }

    private void EatChocolate()
    {
        Begin(HeroType.Detective);
        for (int bars = 0; bars < 100; bars++) UseFromBelt("Chocolate");
    }

    /// <summary>The earlier purchases are entered in the profile; the last of each currency is made in the Station.</summary>
    private void SpendAFortune()
    {
        Begin(HeroType.Detective, chapter: 0, thenBy: NextZoneType.Save);
        Player.Use("Props/Hall/Lever").Until(() => game.IsPlayable, within: 120).AwaitTurn();
        var progress = UserProfileController.profile!.globalHeroProgress;
        progress.spentMoney = progress.spentInfo = 99999;
        foreach (var (shop, currency) in new[] { ("Kiosk", ShopCurrency.Investigate), ("Pawnshop", ShopCurrency.Money) })
        {
            Carried.SetMoneyValue(1000, currency);
            Player.Use("Props/Sellers/" + shop).Until(() => Shown == UIShop.Screen, within: 10).Wait(.5f);
            Select(Device.Mouse, Side<UIShopWindow>().allItemSlots.Find(slot => slot.item != null)!);
            Choose(Device.Keys, "Buy");
            Choose(Device.Keys, "Close");
        }
    }

    private void TouchTheThirdRail()
    {
        Begin(HeroType.Detective, chapter: 0, thenBy: NextZoneType.Save);
        Player.Use("Props/Hall/RailSign").Answer("Reach down").Answer("Touch it").Wait(1);
    }

    private void OpenASecretDoor()
    {
        Begin(HeroType.Thief, chapter: 0);
        var door = game.Zone.roomCatalog.SelectMany(room => room.doors).FirstOrDefault(door => door.IsSecret && door.props.room.roomType != RoomType.Secret);
        Assert.That(door, Is.Not.Null, "the plan has no secret room");
        game.SpareDeath();
        var visitor = new Visitor { destination = door!.props.room };
        visitor.PlayUntil(game, () => game.Room == visitor.destination);
        Player.Wait(1);
        visitor.PlayUntil(game, () => door.CanBeOpened);
        Player.WalkTo(door.GetPlayerPosition() + game.Hero.Feet - game.Hero.Center).Use(door.Object).Wait(1);
    }

    /// <summary>A room gives one gift, so he plays a chapter again and again, as Marrowick's ticket lets him.</summary>
    private void CollectCurses()
    {
        const int chapter = 3, mostVisits = 60;
        Begin(HeroType.Detective, chapter);
        for (int visits = 0; visits < mostVisits && !game.Achievements.Contains(CURSED_PRO); visits++)
        {
            if (game.Zone.roomCatalog.Find(room => room.config.roomName.StartsWith("Vigil", StringComparison.Ordinal)) is { } vigil)
            {
                game.Zone.JumpToRoom(vigil);
                Player.AwaitTurn();
                if (World.FindAll<Altar>().Find(IsNewCurse) is { } altar) Player.Use(altar.Object).Wait(2);
            }
            game.State.ZoneCompleted(NextZoneType.Save);
            game.AwaitZone();
            game.State.ChangeCurrentChapter(chapter);
            game.AwaitZone();
        }

        bool IsNewCurse(Altar altar) => altar is { itemSlot: not null, globalEffect: { } curse } && !game.Hero.effectsManager.IsGlobalEffect(curse.name);
    }

    /// <summary>An arch stays open for later stories, so one hero can take all five.</summary>
    private void BeatAllGodsAlone()
    {
        foreach (var plan in GodPlan.All)
        {
            game.Restart();
            GodTest.Enter(game, plan.god, HeroType.Detective, knowsAll: false);
            game.SpareDeath();
            Gear.Give(game.Hero, Gear.LastFullChapter);
            new Visitor().PlayUntil(game, () => World.Find<VerdictScreen>() != null);
            Player.ConfirmVerdict();
        }
    }

    private void DressInSoot()
    {
        string[] things = ["Ash Chainsaw", "Ash Shirt", "Ash Pants"];
        Begin(HeroType.Thief);
        foreach (var (place, thing) in things.Index()) Lay(Carried, Bag + place, thing);
        game.Press(Key.I);
        Settle();
        for (int place = 0; place < things.Length; place++)
        {
            Select(Device.Mouse, Side<UIInventoryPlayer>().allItemSlots[Bag + place]);
            game.Press(Key.Return);
        }
    }
}
