/// <summary>Hides the hero from enemies, independently of other sources of invisibility.</summary>
public sealed class SmokeEffect(List<EffectContainer?> effects, GlobalEffectName name, float duration, bool isCanBeCancelled, bool isPassive)
    : GlobalEffectsContainer(effects, name, duration, isCanBeCancelled, isPassive), IDurationEffect
{
    private UnitPlayer? hidden;

    public float durationTime => duration;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        hidden = PlayerManager.instancePlayer;
        hidden?.invisibility.Hold(this);
    }

    public override void Stop()
    {
        hidden?.invisibility.Release(this);
        base.Stop();
    }
}
