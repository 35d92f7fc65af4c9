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

    /// <summary>ItemDroperHelper.DropItem: money, evidence and things fall around a place of the current room</summary>
    public static void DropItems(int money, int evidence, IReadOnlyList<ItemData> items, Vector2 place) =>
        Log.Info($"Dropped at {place}: {money} money, {evidence} evidence, {string.Join(", ", items)}");

    /// <summary>Every RoomProperty below Room.roomPropsContainer</summary>
    public static IEnumerable<Unit> PropsOf(Room room) => [];

    /// <summary>MiniMap.isShowingAll</summary>
    public static bool IsWholeMapShown => false;

    /// <summary>ZoneManager.UnloadResources</summary>
    public static void ReleaseZone() { }

    /// <summary>The interface is drawn with this shader.</summary>
    public static void SetCanvasShader(string path) { }

    /// <summary>CameraManager.Shake: force, and seconds</summary>
    public static void ShakeCamera(float force, float seconds) { }

    /// <summary>CameraManager.PlayAbberationsEffect: from 0, mild, to the last degree of madness</summary>
    public static void PlayAbberationsEffect(int level) { }

    /// <summary>CameraManager.StopAbberationsEffect</summary>
    public static void StopAbberationsEffect() { }

    /// <summary>CameraManager.SetBaseSize, and FollowPlayer from the place where he is now</summary>
    public static void FollowPlayer() { }

    /// <summary>BossCatSceneHelper.Inst is there</summary>
    public static bool IsBossScene => false;
}
