internal sealed class OpinionErrand() : Errand("g3", "Tomb_Lid")
{
    private const string Jar = "Props/Opinion/Jar", Left = "Props/Opinion/Left", Right = "Props/Opinion/Right";

    public override string[] Things => ["Brass_Lens", "Brass_Cylinder", "Brass_Horn"];

    public override Step[] Steps =>
    [
        WrongIn("Opinion", player => player.Use(Jar).Answer("Not yet").Use("Props/Opinion/Shelf")),
        In("Opinion", player => player.Use(Jar).Answer("One critic")),
        In("Stores", player => player.Break("Props/Stores/Lens").Take("Brass_Lens")),
        In("Stores", player => player.Break("Props/Stores/Cylinder").Break("Props/Stores/Horn")),
        In("Stores", player => player.Take("Brass_Cylinder").Take("Brass_Horn")),
        WrongIn("Opinion", player => player.Use(Right).Give("Brass_Lens").Take("Brass_Lens")),
        In("Opinion", player => player.Use(Left).Give("Brass_Lens", "Brass_Cylinder")),
        WrongIn("Opinion", player => player.Use(Jar).Answer("It is on its way")),
        In("Opinion", player => player.Use(Right).Give("Brass_Horn")),
        In("Opinion", player => player.Use(Jar).Answer("Switch it off")),
    ];
}
