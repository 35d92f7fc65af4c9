internal sealed class DigErrand() : Errand("p2", "Tide_Ring", "Skeleton_Key")
{
    private const string Digger = "Props/Dig/Archaeologist";

    public override string[] Things => ["Pocket_Watch"];

    public override Step[] Steps =>
    [
        WrongIn("Dig", player => player.Use("Props/Dig/Crate").Answer("I shall apply").Use(Digger).Answer("Chronologically")),
        WrongIn("Dig", player => player.Use("Props/Dig/NewSpade").Fight().Use("Props/Dig/Pennant").Fight()),
        In("Dig", player => player.Use("Props/Dig/WornSpade").Take("Pocket_Watch")),
        In("Dig", player => player.Use(Digger).Answer("Is this your watch").Answer("It will have been")),
    ];
}
