/// <summary>A way out of a zone that its final room opens.</summary>
public abstract class ExitFromZone : Component
{
    public abstract void Open();

    /// <summary>Opens it unless something still blocks it.</summary>
    public abstract void OpenWithBlockCheck();
}
