/// <summary>
/// Marks a static method without parameters that opens a screen with typical content, for pictures and for the tests of all screens.
/// It is needed for a screen that showing alone doesn't fill, and for pages, questions and overlays, which take a name of their own, like "Options/Sound".
/// The method may return steps, which run as a routine.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ScreenSampleAttribute(string scene, string name) : ScenePartAttribute(scene, order: 0)
{
    public readonly string Name = name;
}
