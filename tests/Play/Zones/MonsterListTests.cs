/// <summary>The lists from which spawn points draw their enemies.</summary>
public sealed class MonsterListTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InRoom();

    [Test]
    public void An_empty_slot_is_reported_and_skipped()
    {
        var list = new ZoneMonstersList { monsters = ["", "NewCultistGunner"] };
        Assert.That(list.zonePossibleMonsters, Is.EqualTo(new[] { Template.Get("Enemies/NewCultistGunner") }));
        Assert.That(game.Faults, Has.One.Contains("slots is empty"));
        game.Faults.Clear();
    }
}
