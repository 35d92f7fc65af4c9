/// <summary>Admits a unit's effects and turns them into changes of its stats.</summary>
public sealed class EffectsManager
{
}
