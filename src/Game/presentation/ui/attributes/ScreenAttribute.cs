/// <summary>
/// Marks a static method <c>Canvas Make(SceneObject root)</c> that builds a screen. The scene's switcher shows it by this name; until then its canvas is off.
/// Canvases that several methods announce under one name are shown together.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ScreenAttribute(string scene, string name, int order = 0) : InterfacePartAttribute(scene, order)
{
    public readonly string Name = name;
}
