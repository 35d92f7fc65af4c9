using Localization;

/// <summary>Makes the hub's left luggage save when it is closed.</summary>
public sealed class SaveStorageHelper : Component
{
    public void SaveStorageAndInventory() => Pending.OnStorageClosed(() =>
    {
        if (GamePlayStateManager.Inst?.SaveInventoryAndStorage() == true) GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.checkPoint), Color.White);
    });
}
