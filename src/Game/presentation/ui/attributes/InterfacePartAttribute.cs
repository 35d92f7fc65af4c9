/// <summary>A part that is built below the root of a scene's interface. Higher orders are drawn in front.</summary>
public abstract class InterfacePartAttribute(string scene, int order) : ScenePartAttribute(scene, order);
