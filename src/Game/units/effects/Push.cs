/// <summary>One shove, away from where the unit was hit or the way that a shot flew.</summary>
public sealed class Push(float value) : SpecialEffect
{
    /// <summary>The direction of the push, used when <see cref="useVector"/> is set.</summary>
    public Vector2 vector;
    public bool useVector;

    /// <summary>The share of its force that is applied.</summary>
    public float distanceCoef = 1;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Push;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        var way = useVector ? vector : unit.Object.position - unit.HitPosition;
        if (way != Vector2.Zero) unit.Get<Body>()?.Shove(Vector2.Normalize(way) * value * distanceCoef);
        Stop();
    }

    public override void Stop() => OnEffectStop?.Invoke(this);
}
