/// <summary>
/// Calls into folders that are still being built, each named after what it does there. Whoever builds the other side puts its call in the
/// place of the line here.
/// </summary>
internal static class Pending
{
    /// <summary>MiniMap.AddPickableObj</summary>
    public static void MarkPickup(SceneObject lying) { }

    /// <summary>MiniMap.AddQuestObject</summary>
    public static void MarkGoal(SceneObject goal) { }

    /// <summary>MiniMap.RemoveObject</summary>
    public static void RemoveMark(SceneObject marked) { }

    /// <summary>MiniMap.isShowingAll</summary>
    public static bool IsWholeMapShown => false;

    /// <summary>BossCatSceneHelper.Inst is there</summary>
    public static bool IsBossScene => false;
}
