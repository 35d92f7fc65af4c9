internal sealed class NicheErrand() : Errand("t3", "TicketStub")
{
    private const string Wall = "Props/Niche/Wall", Chisel = "Chisel", Blanket = "Woollen_Blanket";

    public override string[] Things => [Chisel, Blanket];

    public override Step[] Steps =>
    [
        In("Pledges", player => player.Use("Props/Pledges/LinenDesk").Take(Blanket)),
        WrongIn("Niche", player => player.Use(Wall).Answer("Stand back").Give(Blanket).Take(Blanket)),
        In("Pledges", player => player.Use("Props/Pledges/ToolDesk").Take(Chisel)),
        In("Niche", player => player.Use(Wall).Answer("Stand back").Give(Chisel)),
        In("Niche", GivesTheBlanket),
    ];

    /// <summary>He talks only the first time; after that he just holds out his hand.</summary>
    private static void GivesTheBlanket(ErrandPlayer player)
    {
        player.Use("Props/Niche/Man");
        if (player.Game.Screens.currentActiveelement == GamePlayEvents.EventDialogManager.Screen) player.Answer("One blanket");
        player.Give(Blanket).Answer("It's Friday");
    }
}
