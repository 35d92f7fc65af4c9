/// <summary>The rare item that an enemy carries. It falls where he fell, each time, until the player has had one.</summary>
public sealed class Trophy : Component
{
    private UnitEnemy bearer = null!;

    public required ItemData item;

    protected override void Created() => bearer = Object.GetAbove<UnitEnemy>()!;

    protected override void Enabled() => bearer.OnDie += Drop;

    protected override void Disabled() => bearer.OnDie -= Drop;

    private void Drop()
    {
        bearer.OnDie -= Drop;
        if (!item.isLocked || Room.Of(Object) is not { } room) return;
        Get<ItemDropper>()!.DropItems([ChestItemUtility.MakeItem(item, room.pickableItemsContainer, Object.position)]);
    }
}
