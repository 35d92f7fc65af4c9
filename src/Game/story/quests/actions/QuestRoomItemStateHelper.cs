/// <summary>Passes the breaking of one prop on.</summary>
public sealed class QuestRoomItemStateHelper : Component
{
    public RoomProperty roomItem = null!;

    public event Action OnPropDestroyed = delegate { };

    protected override void Started() => roomItem.OnPropDestroyed += () => OnPropDestroyed();
}
