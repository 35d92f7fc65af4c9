/// <summary>Lets a scripted fight use the boss bar by hand, for a god's health or for a clock.</summary>
public sealed class DrawHealthBossHelper : Component
{
    public UIBossHealth.BossHealthProperty property = new();
    public UIBossHealth? viewer;

    /// <summary>Starts the bar; the other methods have no effect before this one.</summary>
    public void StartShowHp(float currentHp, float limitHp)
    {
        viewer ??= UIBossHealth.Inst;
        property.limitHp = limitHp;
        viewer?.ShowHealth(property);
        viewer?.UpdateBossHP(currentHp);
    }

    public void UpdateHp(float hp) => viewer?.UpdateBossHP(hp);

    public void BossDie() => viewer?.BoossDie();

    public void HideHp() => viewer?.HideHealth();

    public void ShowHp() => viewer?.ShowHealth();
}
