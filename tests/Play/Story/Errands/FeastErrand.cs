internal sealed class FeastErrand() : Errand("w3", "Fire_Jacket")
{
    private const string Board = "Props/Feast/HymnBoard";

    public override Step[] Steps =>
    [
        WrongIn("Feast", player => player.Answer("You are no family").Fight()),
        In("Feast", player => { if (player.IsAsked) player.Answer("I'll sit"); }),
        WrongIn("Feast", player => player.Use(Board).Answer("Not yet")),
        In("Feast", player => player.Use(Board).Answer("Sing")),
    ];
}
