/// <summary>Lets the dormant figures below its parent all wake when one of them does.</summary>
public sealed class HetterHelper : Component
{
    public EnemyNPC[] enemies = [];
    public bool isActivated;

    public void StartEnterHeroInRoo()
    {
        if (isActivated)
        {
            Object.SetActive(false);
            return;
        }
        enemies = [.. Object.parent!.GetAllBelow<EnemyNPC>()];
        enemies.Watch(ActivateAllEnemies);
    }

    public void ActivateAllEnemies()
    {
        enemies.WakeAll(ActivateAllEnemies);
        isActivated = true;
    }
}
