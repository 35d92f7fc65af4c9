/// <summary>The selected slot and its info panel.</summary>
public abstract partial class LocalInventoryUIManager
{
    /// <summary>Several windows mirror the hero's inventory; only the one on screen answers.</summary>
    public void SelectSlot(int slot)
    {
        if (!paranetCanvas.enabled) return;
        allItemSlots[slot].Select();                                // direction keys go on from here
        SelectSlot(slot, isActive: true);
        ShowInfoItemSlot(slot);
    }

    public void SelectSlot(int slot, bool isActive)
    {
        HideSelectedSlot();
        currentSelectSlot = allItemSlots[slot];
        currentSelectSlot.SetSelectSlot(isActive);
    }

    public void HideSelectedSlot() => currentSelectSlot?.SetSelectSlot(false);

    /// <summary>The info panel calls this when it closes itself.</summary>
    public void DisableSelectslot() => HideSelectedSlot();

    public void SetItemActionPanel(PointerEvent eventData, int slot) => SelectSlot(slot);

    public void ShowInfoItemSlot(int slot) => ShowInfoEffect(() => infoWindow.ShowInfo(inventory.allItems[slot]));

    /// <summary>Opens the info panel and lets the action fill it, unless the window is off screen.</summary>
    public void ShowInfoEffect(Action ShowAction)
    {
        if (!paranetCanvas.enabled) return;
        SetActiveInfoWindow(true);
        ShowAction();
    }

    public virtual void SetActiveInfoWindow(bool isActive)
    {
        if (isActive) OnShowInfoWindow?.Invoke();
        infoWindowView.SetActive(isActive);
        if (!isActive) HideSelectedSlot();
    }

    /// <summary>Selects the target of a drop, on whichever side it lies.</summary>
    public virtual void CheckSelectItem(InventorySlotInfo fromSlotInfo, InventorySlotInfo toSlotInfo) => toSlotInfo.inventory.CallSelectItem(toSlotInfo.id);

    /// <summary>The panel's buttons act on the selected slot, so the panel follows that slot's changes and no other's.</summary>
    protected void RefreshInfo(int slot)
    {
        if (currentSelectSlot?.id == slot && infoWindowView.isActive) ShowInfoItemSlot(slot);
    }
}
