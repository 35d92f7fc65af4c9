using GamePlayEvents;

/// <summary>One of a set of idols. When the hero stands at one, all of the room light up.</summary>
public sealed class IdolOfCthulhu : QuestObject
{
    public GamePlayEvent? gameEvent;

    /// <summary>When set, it is no longer offered to the hero.</summary>
    public bool isActive;

    private IdolOfCthulhu[]? allIdols;

    public override bool isActivate => isActive;

    public override void ShowOutline(bool isShow)
    {
        if (outline == null) return;
        Outline(isShow);
        allIdols ??= [.. Room.Of(Object)!.roomPropsContainer.GetAllBelow<IdolOfCthulhu>()];
        foreach (var idol in allIdols) if (idol != this) idol.Outline(isShow);
    }

    /// <summary>Sets only its own outline.</summary>
    public void Outline(bool isShow) => outline?.SetActive(isShow);

    public override void Use(UnitPlayer player) => gameEvent?.Run(this);

    protected override void Created() => outline = Get<SpriteOutline>();
}
