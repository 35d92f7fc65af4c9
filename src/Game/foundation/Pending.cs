/// <summary>
/// Calls into folders that are still being built, each named after what it does there. Whoever builds the other side puts its call in the
/// place of the line here.
/// </summary>
internal static class Pending
{
    /// <summary>UIStorage.OnCloseWindow = then</summary>
    public static void OnStorageClosed(Action then) => Log.Info($"Left luggage will {then.Method.Name}");

    /// <summary>The interface is drawn with this shader.</summary>
    public static void SetCanvasShader(string path) { }
}
