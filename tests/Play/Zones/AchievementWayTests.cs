using StorePlatfroms;
using static StorePlatfroms.AchivementsId;

/// <summary>
/// The ways to the achievements that <see cref="WholeGameTests"/> doesn't earn. Each is played from the beginning of a story, with what the hero finds,
/// buys or takes out of the luggage. Only what many earlier stories would have left behind is entered in the profile.
/// </summary>
public sealed class AchievementWayTests : ItemWindowTest
{
    private static readonly Way[] Ways =
    [
        new(test => test.GoMad(), MADNESS_DEAD, All_MADNESS_DEAD),
        new(test => test.LootAndShop(), GOLD_INFO_100K, CHOCOLATE_100),
        new(test => test.TouchTheThirdRail(), DEAD_IN_SAVE_ROOM),
        new(test => test.OpenASecretDoor(), FIND_SECRET_ROOM_ANY_HERO),
        new(test => test.CollectCurses(), CURSED_PRO),
        new(test => test.BeatAllGodsAlone(), FAVORITE),
        new(test => test.DressInSoot(), FIND_EASTER_EGGS),
    ];

    private Playthrough play = null!;

    /// <param name="Earned">What the store is told by the end.</param>
    public sealed record Way(Action<AchievementWayTests> Play, params AchivementsId[] Earned)
    {
        public override string ToString() => string.Join(", ", Earned);
    }

    public static IEnumerable<AchivementsId> Proven => Ways.SelectMany(way => way.Earned);

    private ErrandPlayer Player => new(game);

    private protected override TestGame StartGame() => new(new() { language = Localization.GameLanguage.English });

    [TestCaseSource(nameof(Ways))]
    public void It_is_earned_by_play(Way way)
    {
        way.Play(this);
        Assert.That(game.Achievements, Is.SupersetOf(way.Earned));
    }

    /// <param name="seeks">The keys of items that he picks up.</param>
    private void Begin(HeroType hero, bool explores = false, params string[] seeks)
    {
        play = new(game) { Seeks = seeks, Explores = explores };
        play.BeginStory(hero);
    }

    private bool Carries(string item) => Player.Carries(item);

    /// <summary>A story in whose Station one arch is open: its own hero has set the crystal and taken the last train.</summary>
    private void BeginBefore(LegenderyInfoItemDatabase.BossesType god, HeroType hero)
    {
        game.Restart();
        Begin(hero);
        var flags = GameAchievemntsController.data;
        flags.SetIntValue(Station.LitKey, 1);
        flags.SetIntValue(GodFlags.ArchOf(god), SaveRoomLegendaryPortal.stateOpenPortal);
        GameAchievemntsController.SaveData();
        play.PlayToStation();
    }

    private void GoMad()
    {
        foreach (var hero in Enum.GetValues<HeroType>().Where(hero => hero != HeroType.None))
        {
            BeginBefore(LegenderyInfoItemDatabase.BossesType.Nyarlothotep, hero);
            play.GoMad();
        }
    }

    /// <summary>After many like stories one purchase and one bar are missing. At the Station he eats his chocolate and spends all he has.</summary>
    private void LootAndShop()
    {
        const int fortune = 100000, bars = 100;
        Begin(HeroType.Detective, explores: true, "Chocolate");
        var progress = UserProfileController.profile!.globalHeroProgress;
        progress.spentMoney = progress.spentInfo = fortune - 1;
        progress.chocolateEating = bars - 1;
        do
        {
            play.PlayToStation();
            while (Carries("Chocolate")) Use("Chocolate");
            foreach (string seller in (string[])["Kiosk", "Pawnshop"]) BuyAt(seller, _ => true);
        }
        while (!Station.IsLastTrainIn && !(game.Achievements.Contains(GOLD_INFO_100K) && game.Achievements.Contains(CHOCOLATE_100)));
    }

    private void TouchTheThirdRail()
    {
        Begin(HeroType.Detective);
        play.PlayToStation();
        Player.Use("Props/Hall/RailSign").Answer("Reach down").Answer("Touch it").Wait(1);
    }

    private void OpenASecretDoor()
    {
        Begin(HeroType.Thief);
        play.PlayToStation();
        play.PlayOn();
        var door = game.Zone.roomCatalog.SelectMany(room => room.doors).FirstOrDefault(door => door.IsSecret && door.props.room.roomType != RoomType.Secret);
        Assert.That(door, Is.Not.Null, "the plan has no secret room");
        play.PlayTo(door!.props.room);
        Player.WalkTo(door.GetPlayerPosition() + game.Hero.Feet - game.Hero.Center).Use(door.Object).Wait(1);
    }

    /// <summary>A room gives one gift, so he plays a chapter again and again, as Marrowick's ticket lets him. Here he jumps from altar to altar.</summary>
    private void CollectCurses()
    {
        const int chapter = 3, mostVisits = 200;
        Begin(HeroType.Detective);
        for (int visits = 0; visits < mostVisits && !game.Achievements.Contains(CURSED_PRO); visits++)
        {
            game.State.ZoneCompleted(NextZoneType.Save);
            game.AwaitZone();
            game.State.ChangeCurrentChapter(chapter);
            game.AwaitZone();
            if (game.Zone.roomCatalog.Find(room => room.config.roomName.StartsWith("Vigil", StringComparison.Ordinal)) is not { } vigil) continue;
            game.Zone.JumpToRoom(vigil);
            Player.AwaitTurn();
            if (World.FindAll<Altar>().Find(IsNewCurse) is { } altar) Player.Use(altar.Object).Wait(2);
        }

        bool IsNewCurse(Altar altar) => altar is { itemSlot: not null, globalEffect: { } curse } && !game.Hero.effectsManager.IsGlobalEffect(curse.name);
    }

    /// <summary>He has beaten four in earlier stories.</summary>
    private void BeatAllGodsAlone()
    {
        var last = GodPlan.All.Last();
        BeginBefore(last.god, HeroType.Detective);
        UserProfileController.profile!.globalHeroProgress.GetHeroesProgress(HeroType.Detective)!.killingLegenderyBossesAmount = GodPlan.All.Count() - 1;
        Gear.Give(game.Hero, last.GearChapter);
        play.BeatGod();
    }

    /// <summary>Two beasts wear the clothes, each in a story of its own; the pawnshop has the saw for those who can hold it.</summary>
    private void DressInSoot()
    {
        const string shirt = "Ash Shirt", trousers = "Ash Pants", saw = "Ash Chainsaw";
        foreach (var (hero, lair, thing) in new[] { (HeroType.Witch, "Clearing", shirt), (HeroType.Professor, "Den", trousers) })
        {
            Begin(hero);
            Room? room;
            while ((room = game.Zone.roomCatalog.Find(each => each.config.roomName == lair)) == null) play.PlayOn();
            play.PlayTo(room);
            if (!Carries(thing)) Player.Take(thing);
            play.PlayToStation();
            game.Restart();
        }
        Begin(HeroType.Thief, explores: true);                       // a saw is dear
        do
        {
            play.PlayToStation();
            BuyAt("Pawnshop", offer => offer.Id == saw && !Carries(saw));
        }
        while (!Carries(saw));
        TakeFromLuggage(shirt, trousers);
        foreach (string thing in (string[])[saw, shirt, trousers])
            if (game.Hero.inventory!.bagItems.Exists(slot => slot.item?.data.Id == thing)) Use(thing);       // else he wears it already
    }

    /// <summary>Selects the thing in the inventory and uses it or puts it on.</summary>
    private void Use(string item)
    {
        game.Press(Key.I);
        Settle();
        Select(Device.Mouse, Side<UIInventoryPlayer>().allItemSlots.Find(slot => slot.item?.data.Id == item)!);
        game.Press(Key.E);
        if (Shown == UIInventoryPlayer.Screen) game.Press(Key.I);
        game.Run(1);
    }

    /// <summary>Buys the dearest things first, as long as the money lasts.</summary>
    private void BuyAt(string seller, Predicate<ItemData> isWanted)
    {
        Player.Use("Props/Sellers/" + seller).Until(() => Shown == UIShop.Screen, within: 10).Wait(.5f);
        while (Side<UIShopWindow>().allItemSlots.Where(CanBuy).MaxBy(Price) is { } offer)
        {
            Select(Device.Mouse, offer);
            Choose(Device.Keys, "Buy");
        }
        Choose(Device.Keys, "Close");

        bool CanBuy(UIInventoryItemSlot slot) => slot.item?.data is { } item && isWanted(item) && Shop.IsCanSell(item, UIShop.Currency);
        static float Price(UIInventoryItemSlot slot) => Shop.GetPriceSellItem(slot.item!.data, UIShop.Currency);
    }

    private void TakeFromLuggage(params string[] items)
    {
        Player.Use("Props/Sellers/LeftLuggage").Until(() => Shown == UIStorage.Screen, within: 10).Wait(.5f);
        foreach (string item in items)
        {
            Select(Device.Mouse, Side<UIStorageInventory>().allItemSlots.Find(slot => slot.item?.data.Id == item)!);
            Choose(Device.Keys, "Take");
        }
        Choose(Device.Keys, "Close");
    }
}
