/// <summary>The survey's figures are worth only as much as the player who makes them.</summary>
public sealed class FairPlayerTests
{
    [Test]
    public void He_takes_the_dearest_weapon_and_a_kit_out_of_his_bag()
    {
        using var game = TestGame.InRoom();
        Gear.Give(game.Hero, "Flare_Pistol", "Shotgun_Double", "Trench_Gun", "Coffee", "Charcoal", "Clock_Oil", "Absinthe", "AidKit_Medium");
        game.Hero.playerStatsManager!.SetStatValue(UnitStat.Health, 2);
        var visitor = new Visitor { isFair = true };
        game.RunUntil(() =>
        {
            visitor.Act();
            return game.IsPlayable && game.HeroHealth == 7 && game.Hero.inventory!.currentWeapon?.data.Id == "Trench_Gun";
        }, within: 5);
    }

    [Test]
    public void He_puts_away_a_weapon_that_does_his_foe_no_harm()
    {
        using var game = TestGame.InRoom();
        Gear.Give(game.Hero, "Flare_Pistol");
        Assert.That(game.Hero.inventory!.currentWeapon?.data.Id, Is.EqualTo("Flare_Pistol"));
        var foe = game.Spawn("Salamandra", game.Room.center);
        var visitor = new Visitor { isFair = true };
        game.RunUntil(() =>
        {
            visitor.Act();
            game.Heal();
            return foe.isDead;
        }, within: 60);
    }

    /// <summary>Some of it falls before closed doors, and one chest stands in a corner behind a sideboard.</summary>
    [Test]
    public void He_opens_every_chest_and_leaves_no_money_behind([Values(1, 4)] int chance)
    {
        using var game = TestGame.InStory(chance);
        var (state, visitor) = (game.State, new Visitor { isFair = true });
        game.RunUntil(() =>
        {
            visitor.Act();
            game.Heal();
            return state.isLeaving;
        }, within: 200);
        var left = game.Zone.roomCatalog.Where(room => room.isVisited).SelectMany(room => room.Object.GetAllBelow<IInteractiveItem>(inactive: true))
            .Where(thing => thing is Chest or Money or Intelligence && !thing.isActivate);
        Assert.That(left, Is.Empty);
    }

    [Test]
    public void He_loses_much_less_than_one_who_only_attacks([Values("Marsh/Slipway", "Quay/Jetty")] string room) =>
        Assert.That(Lost(room, isFair: true), Is.LessThan(Lost(room, isFair: false) / 2));

    private static float Lost(string room, bool isFair) => Enumerable.Range(1, 4).Sum(seed => Lost(room, isFair, seed));

    private static float Lost(string room, bool isFair, int seed)
    {
        using var game = BossRooms.Challenge(room, seed);
        var visitor = new Visitor { isFair = isFair };
        float lost = 0;
        game.ComesTo(() =>
        {
            visitor.Act();
            lost += game.Heal();
            return false;
        }, within: 40);
        return lost;
    }
}
