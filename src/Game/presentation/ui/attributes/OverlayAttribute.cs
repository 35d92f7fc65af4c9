/// <summary>
/// Marks a static method <c>Make(SceneObject root)</c> that builds a part of the interface which the switcher never hides, such as messages or a backdrop.
/// Screens have the order 0 unless they say otherwise.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class OverlayAttribute(string scene, int order = 0) : InterfacePartAttribute(scene, order);
