using System.Collections;

/// <summary>How the hero dies, and what may bring him back.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>The effect type that selects the death clip.</summary>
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

    /// <summary>Raised when the death screen may be shown.</summary>
    public event Action? OnDie;

    /// <summary>Raised when an item has saved the hero. The listener calls the given action once the resurrection may begin.</summary>
    public event Action<Action>? OnResurrect;

    private bool isResurrecting;

    public bool IsResurrecting() => isResurrecting;

    public void InvokeOnDieEvents() => OnDie?.Invoke();

    public override void Die()
    {
        if (isDead) return;
        if (SpendResurrection())
        {
            if (OnResurrect != null)
            {
                OnDie += Resurrect;                                 // runs last, because it ends what the other listeners started
                isResurrecting = true;
                ChangeState(deathState);
                return;
            }
            Log.Error("Player died before GamePlayStateManager initialized, OnResurrect event is not set. Cannot invoke resurrection item");
        }
        HardDie();
    }

    /// <summary>Kills the hero without a chance of resurrection.</summary>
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

    /// <summary>Ends a resurrection: restores health and energy fully, and a lost mind almost fully.</summary>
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
        Show(true);
        body.isFixed = false;
        deadCollider?.SetActive(false);
    }

    /// <summary>Shows the parasites leaving the body for some seconds before the death goes on.</summary>
    public void ShowParasitesEscapingOnDeath(Action callback) => StartRoutine(LetParasitesEscape(callback));

    private IEnumerator LetParasitesEscape(Action callback)
    {
        if (PlayerManager.Inst is { } settings)
        {
            for (int i = 0; i < settings.numParasitesOnDeath; i++) settings.parasiteNPC?.Make(Object.parent, shadow.place);
            yield return Wait.Seconds(settings.pstDeathShowTime);
        }
        callback();
    }
}
