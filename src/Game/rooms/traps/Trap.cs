using GamePlayEvents;

public enum TrapType { SingleUse = 0, Cyclic = 1, Passive = 2 }

public enum TrapDamageMode { OnEnterTrigger = 0, OnAnimation = 1 }

/// <summary>A trap in the floor: who sets it off, what it does to the unit it caught, and when it is ready again.</summary>
public class Trap : Component, ICloneSceneObject
{
    // set by the template
    public TrapType type;
    public Collider hitZone = null!;
    public Animator? animator;
    public TrapAnimHelper? animHelper;
    public EffectContainer[] effects = [];

    /// <summary>Seconds.</summary>
    public float activationPeriod = 1;
    public TrapDamageMode damageMode;
    public LayerMask activateLayer = LayerMask.Of(Layers.Player);

    /// <summary>An invisible hero sets it off too.</summary>
    public bool actInvisPlayer = true;
    public bool isReady = true;
    public string sourceKey = "";

    // runtime
    protected bool isUnitWithin;
    private float activationTime;
    private Layer layerIdPlayer;
    private Unit? affectedUnit;

    public string getSourceKey => sourceKey;

    public virtual void Activate()
    {
        if (animator == null) return;
        hitZone.enabled = true;
        animator.enabled = true;
        isUnitWithin = false;
    }

    public virtual void Deactivate()
    {
        hitZone.enabled = false;
        StopAnimation();
        animator?.enabled = false;
        isUnitWithin = false;
    }

    /// <summary>An accepted collider's unit becomes the victim.</summary>
    public bool CheckCollider(Collider collider)
    {
        if (!activateLayer.Contains(collider.layer) || TrapVictims.IsAboveFloor(collider)) return false;
        bool isHero = collider.layer == layerIdPlayer;
        if (isHero && (collider.tag != Tags.Trigger || !actInvisPlayer && PlayerManager.instancePlayer is { isInvisible: true })) return false;
        affectedUnit = collider.Object.GetAbove<Unit>();
        return true;
    }

    /// <summary>The hero's immunity holds the trap back, whoever steps on it.</summary>
    public static bool IsPlayerInvulnerable() =>
        PlayerManager.instancePlayer is { } hero && (hero.IsInvulnerable() || hero.GetPassiveEffects(PassiveEffectType.TrapsImmune) != null);

    public virtual void Run()
    {
        if (IsPlayerInvulnerable()) return;
        isUnitWithin = true;
        activationTime = Clock.now;
        PlayAnimation();
        if (damageMode == TrapDamageMode.OnEnterTrigger) SetDamageToUnit();
        isReady = false;
    }

    public void SetDamageToUnit()
    {
        if (isUnitWithin && affectedUnit is { exists: true }) TrapVictims.Hurt(affectedUnit, effects, Object.position);
    }

    public void ReactivateOnAnimation()
    {
        if (type == TrapType.SingleUse) isReady = true;
    }

    protected virtual void PlayAnimation() => animator?.SetTrigger("Activate");

    /// <summary>Returns to the resting picture. A trigger that stayed set would play again when the room is next entered.</summary>
    protected virtual void StopAnimation()
    {
        if (animator == null) return;
        animator.ResetParameters();
        animator.look = animator.look;                              // setting the look shows its current row at once
    }

    protected override void Started()
    {
        layerIdPlayer = Layers.Player;
        if (animHelper != null)
        {
            if (type != TrapType.Passive) animHelper.onDeactivate += ReactivateOnAnimation;
            if (damageMode == TrapDamageMode.OnAnimation) animHelper.onSetDamage += SetDamageToUnit;
        }
        if (ZoneManager.Instance?.objectsStatus.GetStatus(this, true) ?? true) Activate(); else Deactivate();
    }

    protected override void Frame()
    {
        if (type == TrapType.SingleUse || Clock.now <= activationTime + activationPeriod) return;
        isReady = true;
        activationTime = Clock.now;
    }

    protected override void TriggerEnter(Collider other)
    {
        if (type == TrapType.SingleUse) TryRun(other);
    }

    protected override void TriggerStay(Collider other) => TryRun(other);

    protected override void TriggerExit(Collider other) => isUnitWithin = false;

    protected override void Disabled() => StopAnimation();

    protected override void Destroyed() => ZoneManager.Instance?.objectsStatus.RemoveCloneObject(this);

    private void TryRun(Collider other)
    {
        if (isReady && !TrapVictims.IsUnaware(other) && CheckCollider(other)) Run();
    }
}
