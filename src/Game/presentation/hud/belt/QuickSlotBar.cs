/// <summary>Keeps a row of slot views in step with the hero's belt and special slot while it is enabled.</summary>
public abstract class QuickSlotBar<TSlot> : Component where TSlot : QuickSlot
{
    protected const int BeltSlots = 4;

    public TSlot[] slots = [];

    private Inventory? inventory;
    private ItemSlot[] inventorySlots = [];
    private bool isInit;

    public virtual void StartShow()
    {
        if (isInit || PlayerManager.instancePlayer?.inventory is not { } carried) return;
        isInit = true;
        inventory = carried;
        inventorySlots = [.. carried.equipmentSlots.Where(slot => slot.slotType == InventorySlotType.Belt), carried.specialSlot];
        Follow(carried);
    }

    public virtual void UpdateSlots(int indexItem)
    {
        foreach (var slot in slots)
            if (slot.indexSlot == indexItem) slot.UpdateInfo();
    }

    public void AddNewItem(ItemData item, int indexItem) => UpdateSlots(indexItem);

    /// <summary>Uses a belt slot, counted from 0. Like the belt's keys, it does nothing while the hero takes no input.</summary>
    public void ClickSlot(int slot)
    {
        if (slot is >= 0 and < BeltSlots && GamePlayStateManager.Inst?.getInputState == InputCharacterState.Enable) inventory?.UseBeltSlot(slot);
    }

    protected override void Enabled()
    {
        if (inventory != null) Follow(inventory);
    }

    protected override void Disabled()
    {
        if (inventory != null) Leave(inventory);
    }

    /// <summary>Subscribes once, however often it is called, and refreshes all views.</summary>
    protected virtual void Follow(Inventory carried)
    {
        Leave(carried);
        carried.onUseItem += UpdateSlots;
        carried.OnItemRemove += UpdateSlots;
        carried.OnStackableChange += UpdateSlots;
        carried.OnNewItemAdd += AddNewItem;
        foreach (var (view, slot) in slots.Zip(inventorySlots)) view.Init(slot, carried.GetIndexOf(slot));
    }

    protected virtual void Leave(Inventory carried)
    {
        carried.onUseItem -= UpdateSlots;
        carried.OnItemRemove -= UpdateSlots;
        carried.OnStackableChange -= UpdateSlots;
        carried.OnNewItemAdd -= AddNewItem;
    }
}
