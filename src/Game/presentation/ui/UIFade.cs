/// <summary>The one cover over the whole picture.</summary>
public sealed class UIFade : Component
{
    /// <summary>Seconds to black, and back.</summary>
    public const float TransitionTime = .45f;

    private static UIFade? instance;

    public static UIFade Instance
    {
        get
        {
            if (instance is not { Exists: true }) instance = World.Find<UIFade>(inactive: true) ?? SceneObject.Make("Fade").Add<UIFade>();
            return instance;
        }
    }

    public void FadeIn(Color targetColor, Action? callBack, float time) => callBack?.Invoke();

    public void FadeOut(Action? callBack) => callBack?.Invoke();

    [Reset]
    private static void Reset() => instance = null;
}
