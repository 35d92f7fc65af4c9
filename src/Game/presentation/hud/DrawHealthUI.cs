using System.Collections;

/// <summary>Puts an enemy's health into the boss bar, for as long as the bar is his.</summary>
public sealed class DrawHealthUI : Component
{
    public UIBossHealth.BossHealthProperty property = new();

    /// <summary>The enemy to show; it defaults to that of the own object.</summary>
    public UnitEnemy? enemy;

    private UnitStatContainer? health;
    private UIBossHealth? hb;
    private bool isAlive;

    private bool isShown => hb != null && hb.enemy == enemy;

    public void Show()
    {
        if (hb == null || health == null) return;
        hb.ShowHealth(property);
        hb.UpdateBossHP(health.Value);
    }

    public void Hide() => hb?.HideHealth();

    public void ChangeHp(float hp)
    {
        if (isShown) hb!.UpdateBossHP(hp);
    }

    protected override void Enabled()
    {
        StopRoutines();
        StartRoutine(SetUp());
    }

    protected override void Disabled()
    {
        health?.OnChange -= ChangeHp;
        health = null;
        if (isShown) hb!.HideHealth();
    }

    protected override void Frame()
    {
        if (!isAlive || !enemy!.isDead) return;
        isAlive = false;
        if (isShown) hb!.BoossDie();
    }

    private IEnumerator SetUp()
    {
        yield return Wait.EndOfFrame;
        enemy ??= Get<UnitEnemy>();
        if (enemy is not { isDead: false } boss) yield break;
        isAlive = true;
        hb = UIBossHealth.Inst;
        health = boss.unitStatsManager.health;
        property.limitHp = boss.unitStatsManager.healthLimit.Value;
        property.enemy = boss;
        health.OnChange += ChangeHp;
        if (!property.startHidden) Show();
    }
}
