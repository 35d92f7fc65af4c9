using Localization;

/// <summary>Saves the hub's storage when its window is closed.</summary>
public sealed class SaveStorageHelper : Component
{
    public void SaveStorageAndInventory() => SaveOnClose(state => state.SaveInventoryAndStorage());

    /// <summary>Call it after the storage window is shown, or the showing itself saves. Only a write that succeeded is announced; no story, no write.</summary>
    public static void SaveOnClose(Func<GamePlayStateManager, bool> save) => UIStorage.OnCloseWindow = () =>
    {
        if (StoryController.currentStory != null && GamePlayStateManager.Inst is { } state && save(state))
            GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.checkPoint), Color.White);
    };
}
