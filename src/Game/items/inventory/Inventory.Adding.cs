/// <summary>Decides which slot takes an added item.</summary>
public sealed partial class Inventory
{
    /// <summary>
    /// Returns false when there is no room. Joining a stack adds one unit, whatever the entry's count, so callers add several units one by one.
    /// </summary>
    public bool TryAddItem(LocalInventoryItem item)
    {
        if (item.data is UsableItemData usable && TryActAtOnce(usable)) return true;
        return item.data.isStackable ? TryAddToStack(item.data) || TryAddStack(item) : TryWear(item) || TryAddToBag(item);
    }

    /// <summary>Applies an item that takes effect at pickup and is never kept.</summary>
    private bool TryActAtOnce(UsableItemData usable)
    {
        if (usable.isUsePickUpGameplayEvents && usable.events.Count > 0)
        {
            usable.events[0].Run(this);
            return true;
        }
        if (usable.effects.Length == 0)
        {
            Log.Error("На предмете отстутствуют эффекты" + usable.Id);
            return false;
        }
        if (usable.effects[0].activationType != EffectActivationType.OnPickUp) return false;
        onPickUpEffect(usable);
        return true;
    }

    /// <summary>Adds one unit to the smallest stack of the same item, searching the equipment first and then the bag.</summary>
    private bool TryAddToStack(ItemData data)
    {
        bool HasRoom(ItemSlot slot) => slot.item is { } held && held.data.Id == data.Id && held.count < held.limitItems;
        var smallest = usableItems.Concat(equipmentSlots)
            .Where(slot => HasRoom(slot) && isEqualSlotType(data.slotType, slot.slotType)).MinBy(slot => slot.item!.count)
            ?? bagItems.Where(HasRoom).MinBy(slot => slot.item!.count);
        if (smallest == null) return false;
        smallest.item!.count++;
        OnStackableChange(GetIndexOf(smallest));
        return true;
    }

    private bool TryAddStack(LocalInventoryItem item)
    {
        if (FindSlotToWear(item.data) is not { } slot) return TryAddToBag(item);
        AddNewItem(item, GetIndexOf(slot));
        return true;
    }

    private bool TryWear(LocalInventoryItem item)
    {
        if (IsKeptFromSlots(item.data) || FindSlotToWear(item.data) is not { } slot) return false;
        AddNewItem(item, GetIndexOf(slot));
        onEquipChange();
        RefreshCurrentWeapon();
        return true;
    }

    private ItemSlot? FindSlotToWear(ItemData data) =>
        GetEmptySlotOfType(equipmentSlots, data.slotType) is { } slot && isEqualItemAndSlotHeroType(data.heroTypeMask, slot.availableHero) ? slot : null;

    private static bool CanWear(ItemData data, ItemSlot slot) =>
        isEqualSlotType(data.slotType, slot.slotType) && isEqualItemAndSlotHeroType(data.heroTypeMask, slot.availableHero);

    private static bool IsKeptFromSlots(ItemData data) => isEqualSlotType(data.slotType, InventorySlotType.None);

    private bool TryAddToBag(LocalInventoryItem item)
    {
        if (GetEmptySlotOfType(bagItems) is not { } slot) return false;
        AddNewItem(item, GetIndexOf(slot));
        return true;
    }

    private void AddNewItem(LocalInventoryItem item, int slot)
    {
        allItems[slot].item = item;
        OnNewItemAdd(item.data, slot);
    }

    /// <summary>Puts the item into the given slot, where a stack grows by one. Items that take effect at pickup get no special treatment.</summary>
    public bool TryPutItemToSlot(LocalInventoryItem item, int slot)
    {
        var target = allItems[slot];
        if (!target.isOpen || target.slotType != InventorySlotType.None && !isEqualSlotType(item.data.slotType, target.slotType)) return false;
        if (target.item is not { } held)
        {
            AddNewItem(item, slot);
            return true;
        }
        if (!held.data.isStackable || held.data != item.data || held.count >= item.limitItems) return false;
        held.count++;
        OnStackableChange(slot);
        return true;
    }
}
