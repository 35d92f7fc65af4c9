/// <summary>Tracks what the use key would act on: an object of the room, or else a pickup.</summary>
public sealed class PlayerTriggerInteractiveObjects : Component
{
    public TriggerInteractiveObject roomItemsTrigger = null!, inventoryItemsTrigger = null!;

    private UnitPlayer player = null!;

    public static IInteractiveItem? currentSelectItem { get; private set; }

    /// <summary>The touch screen shows its button for "use" only then. What has just been switched off stays selected until the next step.</summary>
    public static bool isCanUseItem =>
        currentSelectItem is { isActivate: false } and not (Component { exists: false } or Component { Object.isActiveInScene: false });

    public void Init(UnitPlayer player)
    {
        this.player = player;
        currentSelectItem = null;
        player.OnUpdate += UseIfWanted;
        roomItemsTrigger.OnSelectObjectStatus += SelectRoomItem;
        inventoryItemsTrigger.OnSelectObjectStatus += SelectPickup;
    }

    private void UseIfWanted()
    {
        if (player.input.isUse && !player.isDead && isCanUseItem) currentSelectItem!.Use(player);
    }

    private void SelectRoomItem(bool isIn) => Select(isIn ? roomItemsTrigger.actionItem : inventoryItemsTrigger.actionItem);

    private void SelectPickup(bool isIn)
    {
        if (roomItemsTrigger.actionItem == null) Select(isIn ? inventoryItemsTrigger.actionItem : null);
    }

    private static void Select(IInteractiveItem? item)
    {
        if (currentSelectItem is not Component { exists: false }) currentSelectItem?.ShowOutline(false);
        currentSelectItem = item;
        item?.ShowOutline(true);
    }

    [Reset]
    private static void Reset() => currentSelectItem = null;
}
