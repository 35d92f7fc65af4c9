/// <summary>
/// Calls into folders that are still being built, each named after what it does there. Whoever builds the other side puts its call in the
/// place of the line here.
/// </summary>
internal static class Pending
{
    /// <summary>GamePlayStateManager.SaveInventoryAndStorage, which tells whether it could be written</summary>
    public static bool SaveInventoryAndStorage() => Game.SaveGame();

    /// <summary>UIStorage.OnCloseWindow = then</summary>
    public static void OnStorageClosed(Action then) => Log.Info($"Left luggage will {then.Method.Name}");

    /// <summary>GamePlayStateManager.SaveCurrentZoneProgress</summary>
    public static void SaveCurrentZoneProgress() => Log.Info("Checkpoint");

    /// <summary>MiniMap.AddPickableObj</summary>
    public static void MarkPickup(SceneObject lying) { }

    /// <summary>MiniMap.AddQuestObject</summary>
    public static void MarkGoal(SceneObject goal) { }

    /// <summary>MiniMap.RemoveObject</summary>
    public static void RemoveMark(SceneObject marked) { }

    /// <summary>MiniMap.isShowingAll</summary>
    public static bool IsWholeMapShown => false;

    /// <summary>ZoneManager.UnloadResources</summary>
    public static void ReleaseZone() { }

    /// <summary>The interface is drawn with this shader.</summary>
    public static void SetCanvasShader(string path) { }
}
