/// <summary>A foe whose harm only one thing heals. Every zone that may spawn it holds that thing.</summary>
public interface ICausesIllness
{
    /// <summary>The item's key.</summary>
    string remedy { get; }
}
