/// <summary>A thing of a staged room that the hero can use until it is done with.</summary>
public abstract class QuestObject : Component, IInteractiveItem
{
    /// <summary>Null for the outline of its own object.</summary>
    public SpriteOutline? outline;

    public Vector2 position => Object.position;
    public abstract bool isActivate { get; }

    public virtual void ShowOutline(bool isShow) => (outline ?? Get<SpriteOutline>())?.SetActive(isShow);

    public abstract void Use(UnitPlayer player);

    /// <summary>Whether the map shows it as a goal.</summary>
    public void SetRoomItemField(bool val) => Get<RoomItem>()?.SetQuestObject(val);
}
