/// <summary>Slows a unit's feet, and an enemy's whole movement, by some percents; stars circle above its head.</summary>
public sealed class Stun(int duration, float value) : TimedEffect(duration)
{
    private Unit? target;
    private Animator? animator;
    private SceneObject? stars;

    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Stun;

    public override SimpleEffectContainer? GetSimpleEffectContainer() =>
        new SimpleEffectContainer(UnitStat.MovementSpeedCoefficient, -value / 100, SpecialEffectActivationType.Passive);

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        target = unit;
        switch (unit)
        {
            case UnitPlayer player: player.OnDie += Stop; break;
            case UnitEnemy enemy: (enemy.OnDie, animator) = (enemy.OnDie + Stop, enemy.anim); break;
            default: Stop(); return;
        }
        stars = SpecialEffectsHolder.Instance?.ShowStun(unit);
    }

    public override void Tick()
    {
        if (!isActive || isPartOfGlobal) return;
        if (animator != null) animator.speed = 1 - value / 100;
        if (clock.HasReached(Clock.Now, totalDuration)) Stop();
    }

    public override void Stop()
    {
        GlobalTime.onUpdate -= Tick;
        isActive = false;
        if (target is UnitPlayer player) player.OnDie -= Stop;
        if (target is UnitEnemy enemy) enemy.OnDie -= Stop;
        if (animator != null) animator.speed = 1;
        stars?.Destroy();
        OnEffectStop?.Invoke(this);
    }
}
