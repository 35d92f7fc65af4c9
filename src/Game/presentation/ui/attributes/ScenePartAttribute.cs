/// <summary>Marks a static method that builds a part of a scene. Equal orders are built in the order of their classes' names.</summary>
public abstract class ScenePartAttribute(string scene, int order) : Attribute
{
    public readonly string Scene = scene;
    public readonly int Order = order;
}
