internal sealed class IdolsErrand() : Errand("t4", "DreamClay")
{
    public override Step[] Steps =>
    [
        WrongIn("Idols", player => Touch(player, isMirrored: true)),
        In("Idols", player => Touch(player, isMirrored: false)),
    ];

    private static void Touch(ErrandPlayer player, bool isMirrored)
    {
        var idols = player.Game.Room.Object.GetAllBelow<IdolOfCthulhu>();
        player.Use(idols.Find(idol => idol.Object.GetBelow<ReflectionView>() != null == isMirrored)!.Object).Answer("Touch this one");
    }
}
