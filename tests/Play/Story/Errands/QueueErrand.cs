internal sealed class QueueErrand() : Errand("t1", "TollReceipt")
{
    private const string Window = "Props/Queue/Window";

    /// <summary>The painted line's corners, in units from the window.</summary>
    private static readonly Vector2[] Line =
        [new(-4, -6.5f), new(-4, -1), new(-2, -1), new(-2, -4), new(4, -4), new(4, -1), new(2, -1), new(2, -2), new(0, -2)];

    public override Step[] Steps =>
    [
        WrongIn("Queue", CutsTheLastBend),
        In("Queue", player => Follow(player, Line).Use(Window).Answer("If it's free")),
    ];

    private static ErrandPlayer Follow(ErrandPlayer player, Vector2[] corners)
    {
        foreach (var corner in corners) player.WalkTo(player.Find(Window).position + corner);
        return player;
    }

    /// <summary>A roll is no way round the queue either.</summary>
    private static void CutsTheLastBend(ErrandPlayer player)
    {
        Follow(player, Line[..3]);
        Hands.Hold(Key.D);
        player.Game.Press(Key.Space);
        player.Until(() => Vector2.Distance(player.Game.Hero.Object.position, player.Find("Marks/Spawn").position) < 1, within: 1).Wait(1);
    }
}
