/// <summary>Uses, drops and sells items, and tracks the weapon in use.</summary>
public sealed partial class Inventory
{
    private const int First = 0, Second = 1;                        // of the weapon slots

    /// <summary>The weapon in use; null when the first weapon slot is empty.</summary>
    public LocalInventoryItem? currentWeapon => weaponSlots.Count > 0 ? weaponSlots[First].item : null;

    /// <summary>Removes one unit. An emptied belt or special slot is refilled from the bag.</summary>
    /// <param name="isSpent">False when the unit goes on existing elsewhere.</param>
    public void RemoveItem(int fromSlot, bool isSpent = true)
    {
        if (allItems[fromSlot].item is not { } item || item.data.isStackable && item.count < 1) return;
        if (isSpent) OnSpent(item.data);
        if (item.data.isStackable && item.count > 1)
        {
            DecreaseStackable(fromSlot);
            return;
        }
        DeleteItem(fromSlot);
        InventoryAutoSlotHelper.FindAndAddItem(item.data, new(fromSlot, this));
    }

    public void DecreaseStackable(int slot)
    {
        allItems[slot].item!.count--;
        OnStackableChange(slot);
    }

    public void DeleteItem(int slot)
    {
        allItems[slot].item = null;
        OnItemRemove(slot);
    }

    public void ReturnItem(int slot) => OnItemReturn(slot);

    public void DropItem(int fromSlot) => DropItemFromSlot(fromSlot);

    /// <summary>Drops the whole stack; units that the receiver doesn't take stay in the slot.</summary>
    public void DropItemFromSlot(int fromSlot)
    {
        if (allItems[fromSlot].item is not { } item) return;
        int left = itemDropper?.DropInventoryItems(item, item.count) ?? 0;
        if (left == 0) DeleteItem(fromSlot);
        else
        {
            item.count = left;
            OnStackableChange(fromSlot);
        }
        RefreshCurrentWeapon();
    }

    /// <summary>Returns false when there is nothing in the slot, or no use for it now.</summary>
    public bool UseSlot(int slot)
    {
        if (GetItemFromSlot(slot) is not { } item || ItemUseHandler?.Invoke(item) == false) return false;
        onUseItem(slot);
        return true;
    }

    /// <summary>Uses a belt slot, counted from 0 within the belt.</summary>
    public void UseBeltSlot(int n)
    {
        if (equipmentSlots.Where(slot => slot.slotType == InventorySlotType.Belt).ElementAtOrDefault(n) is { } slot) UseSlot(GetIndexOf(slot));
    }

    /// <summary>Removes one unit that a shop has bought; the slot is not refilled.</summary>
    public ItemData? SellItem(InventorySlotInfo slotInfo, ShopCurrency corrency)
    {
        if (slotInfo.slot.item is not { } item) return null;
        slotInfo.inventory.OnSpent(item.data);
        if (item.count > 1) slotInfo.inventory.DecreaseStackable(slotInfo.id);
        else slotInfo.inventory.DeleteItem(slotInfo.id);
        if (slotInfo.slot.slotType == InventorySlotType.Weapon) slotInfo.inventory.RefreshCurrentWeapon();
        return item.data;
    }

    /// <summary>Takes the current weapon from the first weapon slot.</summary>
    public void RefreshCurrentWeapon()
    {
        if (currentWeapon is not { } held) OnSetWeapon(null);
        else if (held.data is WeaponData weapon) OnSetWeapon(weapon.GetWeaponParams());
        else Log.Error("Not a weapon in weapon slot");
    }

    public bool canSwapWeapon => weaponSlots.Count > Second && (weaponSlots[First].isOccupied || weaponSlots[Second].isOccupied);

    /// <summary>With a single weapon this puts it away and takes it out again.</summary>
    public void TrySwapWeapon()
    {
        if (weaponSlots.Count <= Second) return;
        var (first, second) = (WeaponSlot(First), WeaponSlot(Second));
        if (first.slot.isOccupied && second.slot.isOccupied)
        {
            if (!TrySwapItems(first.id, second))
            {
                Log.Warning("Weapon swapping failed");
                return;
            }
        }
        else if (first.slot.isOccupied) ResolveItemDrop(first, second);
        else if (second.slot.isOccupied) ResolveItemDrop(second, first);
        RefreshCurrentWeapon();
    }

    private InventorySlotInfo WeaponSlot(int number) => new(GetIndexOf(weaponSlots[number]), this);
}
