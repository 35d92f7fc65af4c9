using System.Collections;
using GamePlayEvents;

/// <summary>Four arms that rise around a drain when the hero comes near and lash at him. Killed, they only sink for a while.</summary>
public sealed partial class TentacleTrap : UnitEnemy, ICloneSceneObject
{
    public Collider trapTrigger = null!;

    /// <summary>One for each quadrant, counter-clockwise from the upper right.</summary>
    public TentacleTrapTentacle[] tentacles = [];
    public EffectContainer[] effects = [];

    /// <summary>Seconds: between two lashes that hurt; until it sinks after the hero left; for which it stays down when killed.</summary>
    public float damagePeriod = 1, deactivationTime = 3, timeLiveRecovery;
    public string sourceKey = "";

    private UnitState hidden = null!, show = null!, attack = null!, hide = null!;
    private bool isPlayerInside, isAttackAllowed;
    private float timerAlive = float.NegativeInfinity;
    private Routine? deactTimer;

    public bool playerWithin => isPlayerInside && timerAlive < Clock.now;
    public bool isCanAttack => playerWithin && isAttackAllowed;
    public string getSourceKey => sourceKey;

    private bool deactTimerOn => deactTimer is { isDone: false };
    private bool IsOut => currentState == show || currentState == attack;

    public static bool IsPlayerInvulnerable() => Trap.IsPlayerInvulnerable() || PlayerManager.instancePlayer is { isInvisible: true };

    public void Activate() => trapTrigger.enabled = true;

    public void Deactivate()
    {
        trapTrigger.enabled = false;
        isPlayerInside = false;
    }

    public void OnPlayerTrigerEnter()
    {
        if (IsPlayerInvulnerable()) return;
        isPlayerInside = true;
        deactTimer?.Stop();
    }

    public void OnPlayerTrigerExit()
    {
        isPlayerInside = false;
        if (!deactTimerOn && Object.isActiveInScene) deactTimer = StartRoutine(SinkLater());
    }

    public void SetActiveAttackMode(bool isActive) => isAttackAllowed = isActive && !IsPlayerInvulnerable();

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (IsOut) base.SetDamage(damage, hitPoint);
    }

    public override void DisplayDamage()
    {
        if (IsOut) VisualizeHit();
    }

    public override void ChangeState(UnitState newState)
    {
        damageReciever.enabled = newState == show || newState == attack;
        base.ChangeState(newState);
    }

    /// <summary>Fire can kill it underground. It must not hide a second time then: no arm would report that it has sunk.</summary>
    public override void Die()
    {
        timerAlive = Clock.now + timeLiveRecovery;
        if (IsOut) ChangeState(hide);
        foreach (var tentacle in tentacles) tentacle.FlipIdleRandomly();
        unitStatsManager.RestoreHealth();
    }

    protected override void InitStates()
    {
        hidden = new TentacleTrapHidden(this);
        show = new TentacleTrapShow(this);
        attack = new TentacleTrapAttack(this);
        hide = new TentacleTrapHide(this);
        Link(hidden, show, hidden);
        Link(show, attack, hide);
        Link(hide, hidden, show);
        currentState = hidden;
    }

    protected override void Started()
    {
        base.Started();
        if (ZoneManager.Instance?.objectsStatus.GetStatus(this, true) == false) Deactivate();
    }

    protected override void Disabled()
    {
        ChangeState(hidden);
        base.Disabled();
    }

    protected override void Destroyed()
    {
        ZoneManager.Instance?.objectsStatus.RemoveCloneObject(this);
        base.Destroyed();
    }

    private IEnumerator SinkLater()
    {
        yield return Wait.Seconds(deactivationTime);
        if (currentState == attack) ChangeState(hide);
    }
}
