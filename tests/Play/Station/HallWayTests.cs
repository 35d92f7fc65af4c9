public sealed class HallWayTests : StationTest
{
    private const string Lever = "Props/Hall/Lever", Kiosk = "Props/Sellers/Kiosk", Pawnshop = "Props/Sellers/Pawnshop", Tunnel = "Objects/Hall/Tunnel";

    [TestCase(0), TestCase(LastChapter)]
    public void Nothing_stands_in_the_straight_ways_of_the_hero_and_the_traveller(int afterChapter)
    {
        Enter(afterChapter, Station.LitKey);
        Vector2 arrival = game.Hero.Feet, kiosk = At(Kiosk, -Vector2.UnitY), pawnshop = At(Pawnshop, -Vector2.UnitY), tunnel = At(Tunnel, -Vector2.UnitY);
        Vector2 beforeLever = At(Lever, -Vector2.UnitX), behindLever = At(Lever, Vector2.UnitX);
        var traveller = Part<SaveRoomFakeTraveler>();
        (Vector2 From, Vector2 To)[] ways =
        [
            (arrival, beforeLever), (arrival, kiosk), (arrival, pawnshop), (behindLever, kiosk), (behindLever, pawnshop), (kiosk, tunnel), (pawnshop, tunnel),
            .. Station.IsLastTrainIn ? [] : traveller.startPosition.Select(start => (start.position, traveller.target.position)),
        ];
        Assert.That(ways.Where(way => !IsFree(way.From, way.To)), Is.Empty);
    }

    /// <summary>Where the hero can use a thing, on one side of it.</summary>
    private static Vector2 At(string thing, Vector2 side) => Part<StagedScene>().Find(thing).position + side * HeroTemplate.UseRadius;

    private static bool IsFree(Vector2 from, Vector2 to)
    {
        var way = to - from;
        return Physics.CircleCast(from, HeroTemplate.FeetRadius, way, way.Length(), new Hit[1], BareFloor.StopsFeet, triggers: false) == 0;
    }
}
