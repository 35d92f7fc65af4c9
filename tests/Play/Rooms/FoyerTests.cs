/// <summary>What the first room of a story teaches, and where.</summary>
public sealed class FoyerTests
{
    private static IEnumerable<ActionDescriptionInputType> Hints => World.FindAll<UIDescriptionInputKey>().Select(hint => hint.descriptionKey!.key);

    [Test]
    public void Walking_and_shooting_are_taught_at_the_start_and_the_use_key_at_a_shut_door()
    {
        using var game = TestGame.InZone("Mansion_Detective_prolog", 2);
        game.Run(.2f);
        Assert.That(Hints, Is.EquivalentTo(new[] { ActionDescriptionInputType.MoveLeft, ActionDescriptionInputType.FireLeft }));

        var door = game.Room.doors.First(door => door.state == DoorState.Closed);
        game.Hero.Object.position = door.GetPlayerPosition();
        game.Run(.2f);
        Assert.That(Hints, Does.Contain(ActionDescriptionInputType.UseItem));

        door.Open();
        game.Run(.2f);
        Assert.That(Hints, Does.Not.Contain(ActionDescriptionInputType.UseItem));
    }
}
