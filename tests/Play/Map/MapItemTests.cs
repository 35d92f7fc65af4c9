public sealed class MapItemTests : MapTest
{
    private const string Conch = "Noden's Conch", Eye = "Azatoths Eye", Chart = "Surveyors_Chart", Whistle = "Rat_Whistle";

    private readonly List<string> said = [];

    private bool IsCarried(string item) => game.Hero.effectsManager!.inventory!.equipmentSlots.Any(slot => slot.item?.data.Id == item);

    private void Use(string item)
    {
        said.Clear();
        GameUIMessages.OnDisplayBubbleText += (text, _) => said.Add(text);
        if (!IsCarried(item)) ItemActionManager.TryAddItem(new(DataBaseManager.GetItem(item)!));
        game.Press(Key.Digit1);
    }

    [TestCase(Chart, false), TestCase(Eye, true)]
    public void Chart_and_eye_reveal_the_map_once(string item, bool stays)
    {
        Begin();
        Use(item);
        Assert.That(Map.isShowingAll);
        Assert.That(IsCarried(item), Is.EqualTo(stays));
        game.Run(1);
        Use(item);
        Assert.That(IsCarried(item));
        Assert.That(said, Does.Contain("The map shows everything already."));
    }

    public enum Left { Foes, QuietRooms, Nothing }

    /// <summary>Nothing is left in the Station, either.</summary>
    [TestCase(Marsh, Left.Foes, true, true)]
    [TestCase(Marsh, Left.QuietRooms, true, false)]
    [TestCase(Marsh, Left.Nothing, false, false)]
    [TestCase("SaveRoom", Left.Nothing, false, false)]
    public void Chart_and_whistle_are_used_up_only_where_rooms_are_left_for_them(string zone, Left left, bool usesChart, bool usesWhistle)
    {
        Begin(zone);
        foreach (var room in Rooms.Where(room => left == Left.Nothing || (left == Left.QuietRooms && room.awaitsZoneEnemies))) Clear(room);
        AssertUsed(Whistle, usesWhistle, "The neighbours have moved out already.");
        AssertUsed(Whistle, false, "The neighbours have moved out already.");
        game.Hero.inventory!.DeleteItem(game.Hero.inventory.allItems.FindIndex(slot => slot.isOccupied));
        AssertUsed(Chart, usesChart, "The map shows everything already.");

        void AssertUsed(string item, bool isUsed, string refusal)
        {
            Use(item);
            Assert.That((IsCarried(item), said.Contains(refusal)), Is.EqualTo((!isUsed, !isUsed)), item);
            game.Run(1);
        }
    }

    [Test]
    public void The_conch_leads_out_of_a_fight_which_goes_on_when_the_hero_returns()
    {
        Begin("Quay_Detective_1");                                  // its last room has no scene before the fight
        var home = game.Room;
        Use(Conch);
        Assert.That(said, Does.Contain("No safe room yet."));

        Enter(FinalRoom);
        float health = game.HeroHealth;
        Use(Conch);
        Assert.That(!game.IsPlayable && game.Hero.invulnerability.isHeld);
        game.RunUntil(() => game.IsPlayable, within: 2);
        Assert.That(game.Room, Is.SameAs(home));
        Assert.That(said, Does.Contain("Safe. For now."));
        Assert.That(game.Hero is { mainSprite.enabled: true, invulnerability.isHeld: false } && game.HeroHealth == health && !IsCarried(Conch));
        Assert.That(MicroMap.Instance!.isShowing && Map.GetMappedRoom(FinalRoom).enemy != null && !FinalRoom.IsAvailForMapJump);

        game.Zone.OnRoomChangeStart(FinalRoom.doors.First(door => door.connectedDoor != null).connectedDoor!);
        game.Hero.invulnerability.Hold(this);
        game.Run(1);
        Assert.That(FinalRoom.isLiveMonsters && FinalRoom.doors.All(door => door.IsClosed && !door.CanBeOpened));
        KillAll();
        game.RunUntil(() => FinalRoom.doors.Any(door => door.state == DoorState.Open), within: 8);
    }

    public enum Upset { BossScene, OtherFade, Death }

    [Test]
    public void The_escape_always_ends([Values] Upset upset)
    {
        Begin("Quay_Detective_1");                                  // where a scene comes first, the last room still counts as safe
        Enter(FinalRoom);
        if (upset == Upset.BossScene) SceneObject.Make("Scene").Add<BossCatSceneHelper>();
        Use(Conch);
        game.Run(.7f);
        if (upset == Upset.OtherFade) UIFade.Back();
        if (upset == Upset.Death) game.Hero.HardDie();
        game.RunUntil(() => !game.Hero.effectsManager!.GetAllEffects().OfType<SafeRoomEscape>().Any(), within: 2);
        Assert.That(game.Room == FinalRoom, Is.EqualTo(upset != Upset.OtherFade));
        Assert.That(game.IsPlayable || game.Hero.isDead);
        Assert.That(game.Hero.invulnerability.isHeld, Is.False);
    }
}
