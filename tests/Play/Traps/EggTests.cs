/// <summary>Both kinds of clutches.</summary>
public sealed class EggTests : TrapTest
{
    [Test]
    public void Parasite_eggs_throw_three_foes_around_them_once_and_these_shut_the_room()
    {
        var eggs = Lay<ParasiteEggsTrap>("Traps/ParasiteEggs");
        Assert.That(game.Room.isComplete);
        StandAt(Spot, .05f);
        var landings = new Dictionary<UnitEnemy, float>();
        game.RunUntil(() =>
        {
            foreach (var young in game.Room.enemyList.Where(young => young.currentState is not ParasiteThrown))
                landings.TryAdd(young, Vector2.Distance(young.Feet, Spot));
            return landings.Count == 3;
        }, within: 1.2f);
        Assert.That(landings.Values, Is.All.InRange(.85f, 1.65f));
        game.Run(2);
        Assert.That(game.Room.enemyList, Has.Count.EqualTo(3));
        Assert.That((game.Room.isComplete, eggs.unitEnemy.damageReciever.enabled), Is.EqualTo((false, false)));
        LeaveAndReturn();
        Assert.That(eggs.animator!.clip, Is.EqualTo("Spent"));
    }

    [Test]
    public void A_skep_hurls_its_swarm_upwards_even_under_iron_soles()
    {
        Lay<BeeEggsTrap>("Traps/BeeEggs");
        WearIronSoles();
        StandAt(Spot, .15f);
        Assert.That(game.Room.enemyList.Single().Feet.Y, Is.GreaterThan(Spot.Y + 1));
    }

    [TestCase("ParasiteEggs", false), TestCase("ParasiteEggs", true), TestCase("BeeEggs", false)]
    public void Destroyed_eggs_never_hatch(string kind, bool isStunned)
    {
        var eggs = Lay<EggsTrap>("Traps/" + kind);
        StandAt(Spot - new Vector2(3, .4f), .5f);
        Hands.MoveTo(CameraView.main!.ToScreen(Spot));
        if (isStunned) eggs.unitEnemy.SetEffect(new Stun(1, 10), Spot); else Hands.Hold(PointerButton.Left);
        game.RunUntil(() => eggs.unitEnemy.isDead, within: 3);
        StandAt(Spot, 1);
        Assert.That((game.Room.enemyList.Count, eggs.isReady, eggs.animator!.clip), Is.EqualTo((0, false, "Spent")));
    }
}
