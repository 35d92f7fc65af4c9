internal sealed class SupperErrand() : Errand("g1", "SheetMusic")
{
    private const string Hatch = "Props/Supper/Hatch";

    public override Step[] Steps =>
    [
        WrongIn("Supper", player => player.Use("Props/Supper/Dish")),
        WrongIn("Supper", player => player.Use(Hatch).Answer("Doctor Fenn").Fight()),
        WrongIn("Supper", player => player.Use(Hatch).Answer("Captain Sallow")),
        In("Supper", player => player.Use(Hatch).Answer("Organist Pell")),
    ];
}
