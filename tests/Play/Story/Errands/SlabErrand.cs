internal sealed class SlabErrand() : Errand("g2", "Femur_Club")
{
    private const string Body = "Props/Slab/Body", Machine = "Props/Reagents/Machine";

    public override string[] Things => ["Syringe", "Syringe_Filled"];

    public override Step[] Steps =>
    [
        WrongIn("Reagents", player => player.Use(Machine).Answer("Not yet")),
        In("Slab", player =>
        {
            if (!player.Use("Props/Slab/Tray").Carries("Syringe")) player.Take("Syringe");
        }),
        WrongIn("Slab", player => player.Use(Body).Answer("He will keep").Use("Props/Slab/Drawers")),
        In("Reagents", player => player.Use(Machine).Answer("Insert")),
        In("Reagents", player => player.Take("Syringe_Filled")),
        In("Slab", player => player.Use(Body).Answer("Give him")),
    ];
}
