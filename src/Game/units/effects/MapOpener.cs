/// <summary>Reveals every room and corridor on the map of the zone.</summary>
public sealed class MapOpener : SpecialEffect
{
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.OpenMap;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        MiniMap.Instance?.ShowAll(true, debugMode: false);
        Stop();
    }

    public override void Stop() => OnEffectStop?.Invoke(this);
}
