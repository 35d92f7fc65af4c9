/// <summary>Where an authoring tool would steer its own view. The game has no such view, so it is never paused and never moves.</summary>
public static class SceneViewHelper
{
    [Established] public const float camSize = 15;

    public static bool IsPaused => false;

    /// <param name="camSize">Half the view's height, in units.</param>
    public static void FocusOnPos(Vector2 pos, float camSize) { }

    public static void FocusOnObject(SceneObject obj) { }

    [Established] public static void AdjustSize(LineHelper.Rect rect) { }
}
