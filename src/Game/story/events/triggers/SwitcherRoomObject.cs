namespace GamePlayEvents;

/// <summary>A lever or switch with two states, each of which runs events of its own.</summary>
public sealed class SwitcherRoomObject : Component, IInteractiveItem
{
    /// <summary>Run when the hero first comes to it.</summary>
    public GamePlayEvent[] initialEvents = [];

    // missing events are skipped
    public GamePlayEvent?[] activateEvents = [], deactivateEvents = [];
    public bool isReusable = true;

    /// <summary>Pictures of the two states.</summary>
    public string activeState = "", deactiveState = "";

    public bool isUsed, isActiveState;

    public Vector2 position => Object.position;
    public bool isActivate => isUsed;

    public void ShowOutline(bool isShow) => Get<SpriteOutline>()?.SetActive(isShow);

    public void Use(UnitPlayer player)
    {
        isUsed = !isReusable;
        isActiveState = !isActiveState;
        ShowState();
        CallEvents(isActiveState ? activateEvents : deactivateEvents);
    }

    public void CallEvents(GamePlayEvent?[] events)
    {
        foreach (var gamePlayEvent in events) gamePlayEvent?.Run(this);
    }

    protected override void Started()
    {
        isActiveState = false;
        ShowState();
        foreach (var initial in initialEvents) initial.Run(this);
    }

    private void ShowState() => Get<SpriteView>()?.sprite = isActiveState ? activeState : deactiveState;
}
