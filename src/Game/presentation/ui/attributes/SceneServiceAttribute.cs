/// <summary>Marks a static method without parameters that adds a service to a scene. Services are built before the interface, lower orders first.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneServiceAttribute(string scene, int order = 0) : ScenePartAttribute(scene, order);
