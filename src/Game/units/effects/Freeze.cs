/// <summary>
/// Turns a unit to ice: in the first half it slows down to a standstill while ice grows over it, in the second the ice melts and it speeds up.
/// Only a cure ends it early.
/// </summary>
public sealed class Freeze : SpecialEffect, IDurationEffect
{
    private const float AnimationLength = FreezeAnimatorController.AnimationLength;
    private const float AccelerationTime = 1.5f, LateAccelerationTime = .75f;        // seconds
    private const float LatestSpeedup = .5f;                        // seconds into the second half; with less left it speeds up late and fast
    private const float FrozenBeforeStill = .2f;                    // seconds that the feet stop before the body does
    private const int ShortestWithRamps = 3;                        // seconds

    private readonly float totalDuration, standTime;
    private readonly int percentWeakenEnemies;
    private Unit? target;
    private Animator? animator;
    private FreezeAnimatorController? freezeInstance;
    private EffectClock clock;
    private float timeToAccelerate, timer, animStartTime, speedupStartTime, currentUnitSlowdownValue;
    private bool isActive = true, isPartOfGlobal, isMelting, animStarted, isReleased;

    /// <param name="duration">Whole seconds.</param>
    /// <param name="percentWeakenEnemies">By how much an enemy's resists drop meanwhile.</param>
    public Freeze(int duration, int percentWeakenEnemies)
    {
        this.percentWeakenEnemies = percentWeakenEnemies;
        bool isLong = duration >= ShortestWithRamps;
        totalDuration = isLong ? duration : 2 * AnimationLength;
        timeToAccelerate = isLong ? AccelerationTime : AnimationLength;
        standTime = isLong ? duration - 2 * AccelerationTime : 0;
    }

    public float durationTime => totalDuration;
    public override bool IsActive() => isActive;
    public override bool CanBeCancelled() => false;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Freeze;

    public override SimpleEffectContainer? GetSimpleEffectContainer() =>
        new SimpleEffectContainer(UnitStat.MovementSpeedCoefficient, currentUnitSlowdownValue, SpecialEffectActivationType.Passive);

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        target = unit;
        this.isPartOfGlobal = isPartOfGlobal;
        switch (unit)
        {
            case UnitPlayer: animator = unit.Object.GetBelow<Animator>(); break;
            case UnitEnemy enemy:
                animator = enemy.anim;
                enemy.OnDie += StartSecondPart;
                enemy.unitStatsManager.ModifyDamageResists(-percentWeakenEnemies);
                break;
            default: OnEffectStop?.Invoke(this); return;
        }
        clock.Start(Clock.now);
        GlobalTime.onUpdate += Tick;
        GlobalTime.onLateUpdate += Animate;
        animStartTime = AnimationLength <= standTime ? timeToAccelerate : totalDuration / 2 - AnimationLength;
    }

    /// <summary>Keeps its own time, also as a member of a global effect, which only ends it.</summary>
    public override void Tick()
    {
        if (!isActive) return;
        if (target is not { exists: true }) Stop();
        else if (!isMelting && clock.HasReached(Clock.now, totalDuration / 2)) StartSecondPart();
        else if (!isPartOfGlobal && clock.IsPast(Clock.now, totalDuration)) Stop();
    }

    public override void Stop()
    {
        isActive = false;
        currentUnitSlowdownValue = 0;
        GlobalTime.onUpdate -= Tick;
        GlobalTime.onLateUpdate -= Animate;
        if (target is UnitEnemy enemy)
        {
            enemy.OnDie -= StartSecondPart;
            enemy.unitStatsManager.ResetDamageResistsModifier();
        }
        Release();
        animator?.slowdown = 1;
        if (freezeInstance?.owner == this) freezeInstance.Vanish();
        OnEffectStop?.Invoke(this);
    }

    /// <summary>Also when an enemy dies: the ice melts off the corpse.</summary>
    private void StartSecondPart()
    {
        isMelting = true;
        timer = 0;
        animStarted = false;
        float half = totalDuration / 2;
        animStartTime = AnimationLength <= standTime ? half - AnimationLength - timeToAccelerate : 0;
        if (half - timeToAccelerate < LatestSpeedup) timeToAccelerate = LateAccelerationTime;
        speedupStartTime = half - timeToAccelerate;
        if (target is UnitEnemy enemy) enemy.OnDie -= StartSecondPart;
        if (freezeInstance == null && target is not UnitEnemy { isDead: true }) TakeIce();
    }

    private void Animate()
    {
        if (!isActive || target is not { exists: true }) return;
        timer += Clock.delta;
        if (isMelting) UnitSpeedup(); else UnitSlowdown();
        if (animStarted || timer < animStartTime) return;
        animStarted = true;
        if (isMelting)
        {
            if (freezeInstance?.owner == this) freezeInstance.EndIceAnimation();
            return;
        }
        if (target is UnitPlayer) GamePlayStateManager.Inst?.inputOff.Hold(this);
        TakeIce();
        freezeInstance?.BeginIceAnimation();
    }

    /// <summary>Freezing is twice as fast as thawing.</summary>
    private void UnitSlowdown()
    {
        timer += Clock.delta;
        float slow = Math.Clamp(timer / (timeToAccelerate - FrozenBeforeStill), 0, 1);
        Show(speed: Math.Clamp(1 - timer / timeToAccelerate, 0, 1), slow);
        if (slow >= 1) target!.isFrozen = true;
    }

    private void UnitSpeedup()
    {
        if (timer >= speedupStartTime && !isReleased)
        {
            Release();
            isReleased = true;
        }
        float speed = Math.Clamp((timer - speedupStartTime) / timeToAccelerate, 0, 1);
        Show(speed, slow: 1 - speed);
    }

    /// <summary>A corpse falls while its ice melts.</summary>
    private void Show(float speed, float slow)
    {
        animator?.slowdown = target!.isDead ? 1 : speed;
        currentUnitSlowdownValue = -slow;
    }

    private void Release()
    {
        target?.isFrozen = false;
        GamePlayStateManager.Inst?.inputOff.Release(this);
    }

    private void TakeIce()
    {
        if (SpecialEffectsHolder.Instance?.freezeEffectAnimation is not { } template || ZoneManager.Instance is not { } zone) return;
        freezeInstance = zone.ZoneObjectPool.GetObject<FreezeAnimatorController>(template);
        freezeInstance.owner = this;
        freezeInstance.Object.position = target!.EffectsPosition;
        freezeInstance.Object.SetParent(target.Object);
    }
}
