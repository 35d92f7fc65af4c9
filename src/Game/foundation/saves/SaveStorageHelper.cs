using Localization;

/// <summary>Makes the hub's left luggage save when it is closed.</summary>
public sealed class SaveStorageHelper : Component
{
    public void SaveStorageAndInventory() => UIStorage.OnCloseWindow = Save;

    private static void Save()
    {
        if (GamePlayStateManager.Inst?.SaveInventoryAndStorage() == true)
            GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.checkPoint), Color.White);
    }
}
