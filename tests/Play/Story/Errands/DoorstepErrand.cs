internal sealed class DoorstepErrand() : Errand("d1", "TideBook")
{
    public override string[] Things => ["Blue_Coat"];

    public override Step[] Steps =>
    [
        WrongIn("Doorstep", player => player.Use("Props/Doorstep/Door").Answer("I shall ask").Use(Doorstep.MotherPath).Answer("Not now")),
        In("Doorstep", player =>
        {
            if (!player.Use(Doorstep.MotherPath).Answer("Give me the coat").Carries("Blue_Coat")) player.Take("Blue_Coat");
        }),
        WrongIn("NetLoft", player => player.Use(NetLoft.BoyPath).Answer("Your mother").Answer("Stay")),
        WrongIn("Doorstep", player => player.Use(Doorstep.MotherPath).Answer("I am on my way")),
        In("NetLoft", player => player.Use(NetLoft.BoyPath).Answer("Here is your coat")),
        In("Doorstep", player => player.Use(Doorstep.MotherPath).Answer("He buttoned")),
    ];
}
