/// <summary>Switches another object on and off with its own.</summary>
public sealed class UIDuplicateActivateObject : Component
{
    public required SceneObject targetObject;

    protected override void Started() => targetObject.SetActive(true);

    protected override void Enabled() => targetObject.SetActive(true);

    protected override void Disabled() => targetObject.SetActive(false);
}
