/// <summary>Calls hooks when something with a certain tag comes into its area.</summary>
public sealed class TriggerHelper : Component
{
    public Tag? triggerEnterObjectTag;
    public Action[] hooks = [];

    protected override void Created()
    {
        if (Get<Collider>() == null) Log.Warning($"{Object.name} has no collider");
    }

    protected override void TriggerEnter(Collider other)
    {
        if (other.Object.tag != triggerEnterObjectTag) return;
        foreach (var hook in hooks) hook();
    }
}
