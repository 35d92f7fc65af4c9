internal sealed class ProjectionErrand() : Errand("p4", "Ankh")
{
    public override Step[] Steps => [In("Projection", player =>
    {
        var horror = player.Find("Enemies/EldrichHorror").Get<EldrichHorrorColorController>()!;
        do player.Use("Props/Projection/Lantern").Wait(.3f).Fight(until: () => horror.unit.isDead || horror.alphaLevel < .2f).AwaitTurn();
        while (!horror.unit.isDead);
    })];
}
