internal sealed class LetterBoxErrand() : Errand("w2", "Plague_Beak")
{
    private const string Box = "Props/LetterBox/Box", Letters = "Love_Letters";

    public override string[] Things => [Letters];

    public override Step[] Steps =>
    [
        In("PostRoad", player => player.WalkTo("Marks/Spawn").Wait(2).AwaitTurn().Take(Letters)),
        WrongIn("LetterBox", player => player.Use(Box).Answer("Not yet")),
        In("LetterBox", player => player.Use(Box).Answer("I have something").Give(Letters).Answer("She never")),
    ];
}
