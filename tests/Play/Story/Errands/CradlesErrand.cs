internal sealed class CradlesErrand() : Errand("w4", "Ankh")
{
    private const string Cradle = "Props/Cradles/Cradle";

    public override Step[] Steps =>
    [
        WrongIn("Cradles", player => player.Use(Cradle).Answer("Not yet")),
        In("Cradles", player => player.Use(Cradle).Answer("There, there").Fight(until: () => player.Find(Cradle).Get<QuestCloseObject>()!.isOpen)),
    ];
}
