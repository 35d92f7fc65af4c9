using GamePlayEvents;

/// <summary>The pawnbroker's store room. Two desks hold the chisel and the blanket of the man in the <see cref="Niche"/>.</summary>
internal static class Pledges
{
    [Template("Scenes/Pledges")]
    private static SceneObject Scene() => StagedScene.Plan("Pledges", scene =>
    {
        Stock(scene, "Props/Pledges/ToolDesk", "Chisel");
        Stock(scene, "Props/Pledges/LinenDesk", "Blanket");
    });

    private static void Stock(StagedScene scene, string piece, string pledge)
    {
        var desk = scene.Usable<UseRoomObjectEventTrigger>(piece);
        desk.gamePlayEvents = [scene.Event(pledge), scene.Event(pledge + "Ticket")];
        desk.OnUse += scene.Step(pledge, showDone: desk.Open).ActivateQuest;
    }
}
