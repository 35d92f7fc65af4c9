/// <summary>The powder round the rat hole in the ship's hold.</summary>
public sealed class HoldTests
{
    [Test]
    public void Whichever_barrel_is_shot_the_nest_goes_with_it([Range(0, 4)] int barrel)
    {
        using var game = TestGame.InRoom("Hold");
        game.Hero.invulnerability.Hold(this);
        var nest = World.Find<RatGenerator>()!;
        World.FindAll<RoomProperty>().Where(prop => prop.Object.name == "PowderBarrel").ElementAt(barrel).Die();
        game.RunUntil(() => nest.isDead, within: 2);
    }
}
