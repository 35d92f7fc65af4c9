/// <summary>Which way a push goes, and how much of its force arrives.</summary>
public readonly record struct PushAim(Vector2 way, float strength);

/// <summary>One shove, away from where the unit was hit or the way that a shot flew.</summary>
public sealed class Push(float value) : SpecialEffect
{
    private PushAim? aim;

    public void Aim(PushAim aim) => this.aim = aim;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Push;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        var (way, strength) = aim ?? new(unit.Object.position - unit.lastHitPoint, 1);
        if (way != Vector2.Zero) unit.Get<Body>()?.AddForce(Vector2.Normalize(way) * value * strength);
        Stop();
    }

    public override void Stop() => OnEffectStop?.Invoke(this);
}
