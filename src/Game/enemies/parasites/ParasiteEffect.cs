/// <summary>Eggs in the hero's body: unless he is cured, they hatch after some minutes and he dies. On his way out of a zone they wait.</summary>
public sealed class ParasiteEffect(List<EffectContainer?> effects, GlobalEffectName name, float duration, bool isCanBeCancelled, bool isPassive)
    : GlobalEffectsContainer(effects, name, duration, isCanBeCancelled, isPassive)
{
    private const float Minute = 60;                                // seconds

    private float playerDiesTime, timePassed;                       // seconds of game time

    /// <summary>Whole seconds.</summary>
    public int GetRemainingTime() => (int)(playerDiesTime - timePassed);

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        base.Begin(unit, isPartOfGlobal);
        var tuning = PlayerManager.Inst!;
        playerDiesTime = RandomHelper.Float(tuning.parasiteMinDeathTime, tuning.parasiteMaxDeathTime) * Minute;
        timePassed = 0;
    }

    public override void Tick()
    {
        if (!IsActive()) return;
        if (PlayerManager.instancePlayer is not { reprieve.isHeld: true }) timePassed += Clock.delta;
        if (timePassed < playerDiesTime) base.Tick();
        else Hatch();
    }

    private void Hatch()
    {
        Stop();
        if (PlayerManager.instancePlayer is not { } hero) return;
        hero.playerStatsManager!.reasonDeath = new(DeathReasons.Parasite);
        hero.Die();
    }
}
