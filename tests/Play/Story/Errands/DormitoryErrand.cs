internal sealed class DormitoryErrand() : Errand("d2", "NightNotes")
{
    private const string Bed = "Props/Dormitory/RestlessBed";

    public override Step[] Steps =>
    [
        WrongIn("Dormitory", player => player.Use("Props/Dormitory/Desk")
            .Answer("May I ask").Answer("The beds are empty").Answer("I have another question").Answer("I shall see to the beds")),
        In("Dormitory", player => player.Use(Bed, 0)),
        In("Dormitory", player => player.Use(Bed, 1)),
        In("Dormitory", player => player.Use(Bed, 2)),
    ];
}
