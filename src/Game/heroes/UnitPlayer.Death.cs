using System.Collections;

/// <summary>How the hero dies, and what may bring him back.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Which of his deaths is shown.</summary>
    public static readonly IReadOnlyDictionary<DeathReasons, int> effectTypeToDeath = new Dictionary<DeathReasons, int>
    {
        [DeathReasons.Wounds] = 0,
        [DeathReasons.Acid] = 1,
        [DeathReasons.Fire] = 2,
        [DeathReasons.Mental] = 3,
        [DeathReasons.Poison] = 4,
        [DeathReasons.Ice] = 5,
        [DeathReasons.Electrical] = 6,
        [DeathReasons.Parasite] = 0,
    };

    /// <summary>The death screen may come.</summary>
    public event Action? OnDie;

    /// <summary>A thing has saved him. Whoever listens calls what it gets as soon as the way is clear.</summary>
    public event Action<Action>? OnResurrect;

    private bool isResurrecting;

    public bool IsResurrecting() => isResurrecting;

    public void InvokeOnDieEvents() => OnDie?.Invoke();

    public override void Die()
    {
        if (isDead) return;
        OnDie += StopMadnessSound;
        if (SpendResurrection())
        {
            if (OnResurrect != null)
            {
                OnDie += Resurrect;                                 // last of all: it ends what the others have begun
                isResurrecting = true;
                ChangeState(deathState);
                return;
            }
            Log.Error("Player died before GamePlayStateManager initialized, OnResurrect event is not set. Cannot invoke resurrection item");
        }
        HardDie();
    }

    /// <summary>Nothing saves him.</summary>
    public virtual void HardDie()
    {
        if (isDead) return;
        if (GamePlayInputHandler.Inst is { } handler) handler.OnUnitInput -= SetInput;
        input = new();
        AgentTimerReset();
        ChangeState(deathState);
        effectsManager.RemoveAll();
    }

    public virtual void HardDieWithReason(DeathReasons reason)
    {
        playerStatsManager!.reasonDeath = new(reason);
        HardDie();
    }

    /// <summary>For trials.</summary>
    public void DebugDie(DamageType type) => SetDamage(new() { type = type, value = 10000 }, Center);

    /// <summary>The first worn thing whose first effect is a resurrection is used up.</summary>
    private bool SpendResurrection()
    {
        if (inventory!.equipmentSlots.Find(slot =>
            slot.item?.data is UsableItemData { effects: [{ effectFactory.effectType: SpecialEffectType.Resurrection }, ..] }) is not { } saving) return false;
        inventory.RemoveItem(inventory.GetIndexOf(saving));
        return true;
    }

    private void Resurrect()
    {
        OnDie -= Resurrect;
        isResurrecting = false;
        effectsManager.RemoveAllExceptGlobal();
        if (Get<Resurrection>() is { } resurrection) OnResurrect?.Invoke(resurrection.Execute);
    }

    /// <summary>He stands in his new place: health and energy are whole again, a mind that was lost nearly so.</summary>
    public virtual void ResurrectFinish()
    {
        var stats = playerStatsManager!;
        float mind = stats.mind.ValueUnmodified;
        bool wasMad = stats.reasonDeath.reason == DeathReasons.Mental;
        stats.ResetPlayerStats();
        stats.SetStatValue(UnitStat.Mind, wasMad ? stats.GetStatBaseValue(UnitStat.Mind) - (PlayerManager.Inst?.mpDecrease ?? 0) : mind);
        if (stats.mind.Value <= 0) stats.SetStatValue(UnitStat.Mind, stats.mind.ValueUnmodified + 1 - stats.mind.Value);
        ChangeState(idleState);
        stats.mind.Refresh();
        mainSprite.enabled = shadow.enabled = true;
        body.isFixed = false;
        deadCollider?.SetActive(false);
    }

    /// <summary>What lived in him runs off, for some seconds, before anything else happens.</summary>
    public void ShowParasitesEscapingOnDeath(Action callback) => StartRoutine(LetParasitesEscape(callback));

    private IEnumerator LetParasitesEscape(Action callback)
    {
        if (PlayerManager.Inst is { } settings)
        {
            for (int i = 0; i < settings.numParasitesOnDeath; i++) settings.parasiteNPC?.Make(Object.parent, shadow.Place);
            yield return Wait.Seconds(settings.pstDeathShowTime);
        }
        callback();
    }
}
