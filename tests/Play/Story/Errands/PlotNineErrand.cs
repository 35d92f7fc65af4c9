internal sealed class PlotNineErrand() : Errand("t2", "Razors")
{
    private const string Slab = "Props/PlotNine/Slab";

    public override Step[] Steps =>
    [
        WrongIn("PlotNine", player => player.Use(Slab).Answer("Not yet")),
        In("PlotNine", player => player.Use(Slab).Answer("Cancel it on credit").Fight()),
        In("PlotNine", player => player.Use("Props/PlotNine/Grave")),
    ];
}
