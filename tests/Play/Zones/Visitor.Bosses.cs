/// <summary>How the visitor begins a fight with a boss who waits for him.</summary>
internal sealed partial class Visitor
{
    private const float BeforeGoal = .7f;                           // units below a thing, where he stands to use it

    private static bool IsBossWaiting => Room is { config.IsBoss: true, isBlockedDoorInRoom: true };

    /// <summary>Lets go of keys and mouse, but still answers and closes windows.</summary>
    public void Rest()
    {
        Steer(Vector2.Zero);
        Hands.Release(PointerButton.Left);
        if (Clock.frameCount % PressFrames != 0 || GameplayUIManager.Inst?.currentActiveelement is not { } window) return;
        if (WindowKeys.TryGetValue(window, out var key)) Hands.Press(key);
        else if (isFair && window == "QuestInventory") GiveUpLock();
    }

    /// <summary>Uses the room's goal, or steps into its area, or walks into its middle.</summary>
    private void Provoke()
    {
        var goal = Room.Object.GetAllBelow<RoomItem>().Where(item => item.isQuestObject).Select(item => item.Object.GetBelow<IInteractiveItem>())
            .FirstOrDefault(thing => thing is { isActivate: false });
        if (goal == null) WalkTo(Room.Object.GetBelow<QuestTriggerHelper>()?.Object.position ?? Room.center);
        else if (PlayerTriggerInteractiveObjects.currentSelectItem == goal) Use(goal);
        else WalkTo(goal.position - Vector2.UnitY * BeforeGoal);
    }
}
