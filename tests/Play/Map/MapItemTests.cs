public sealed class MapItemTests : MapTest
{
    private const string Conch = "Noden's Conch", Eye = "Azatoths Eye", Chart = "Surveyors_Chart";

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
        Begin();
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
