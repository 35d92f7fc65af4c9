using GamePlayEvents;

/// <summary>Draws by lot which switch of its room is the true one.</summary>
public sealed class ProfessorUnlockSwitcherHelper : Component
{
    public GamePlayEvent[] fakeEvents = [], trueEvents = [];

    private List<SwitcherRoomObject> switchers = [];

    protected override void Started()
    {
        switchers = Room.Of(Object)!.Object.GetAllBelow<SwitcherRoomObject>();
        foreach (var switcher in switchers) switcher.activateEvents = fakeEvents;
        if (switchers.Count > 0) switchers[RandomHelper.Index(switchers.Count)].activateEvents = trueEvents;
    }
}
