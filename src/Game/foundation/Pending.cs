/// <summary>
/// Calls into folders that are still being built, each named after what it does there. Whoever builds the other side puts its call in the
/// place of the line here.
/// </summary>
internal static class Pending
{
    /// <summary>DataBaseManager.Init</summary>
    public static void FillItemDatabase() { }

    /// <summary>The item database knows this key.</summary>
    public static bool IsItemKnown(string itemId) => true;

    /// <summary>PlayerInventoryManager.SaveInventoryStateOutSaveRoom</summary>
    public static void KeepInventoryOfHub() { }

    /// <summary>PlayerInventoryManager.DropAllInventoryItemsToStorage, then SaveCurrentStateStorageToUserProfile</summary>
    public static void MoveInventoryToStorage() { }

    /// <summary>GamePlayStateManager.SaveInventoryAndStorage, which tells whether it could be written</summary>
    public static bool SaveInventoryAndStorage() => Game.SaveGame();

    /// <summary>UIStorage.OnCloseWindow = then</summary>
    public static void OnStorageClosed(Action then) => Log.Info($"Left luggage will {then.Method.Name}");

    /// <summary>GameUIMessages.DisplayText, in white</summary>
    public static void ShowText(string text) => Log.Info(text);

    /// <summary>ZoneManager.UnloadResources</summary>
    public static void ReleaseZone() { }

    /// <summary>The interface is drawn with this shader.</summary>
    public static void SetCanvasShader(string path) { }
}
