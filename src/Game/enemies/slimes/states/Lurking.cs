/// <summary>What the states of those who hide in the floor do to their enemy.</summary>
internal static class Lurking
{
    /// <summary>Once a frame while it hides: the longer it waits, the farther it sees.</summary>
    public static void GrowSight(this UnitEnemy enemy) => enemy.unitStatsManager.sightIncrWhenHidden += (PlayerManager.Inst?.sightIncr ?? 0) * Clock.delta;

    public static void Show(this UnitEnemy enemy, bool sprite, bool shadow)
    {
        enemy.spriteRenderer.enabled = sprite;
        enemy.shadow?.SetActive(shadow);
    }

    /// <summary>Whether it can be hit and stands in the way.</summary>
    public static void SetSolid(this UnitEnemy enemy, bool isSolid) => enemy.damageReciever.enabled = enemy.obstacleCollider.enabled = isSolid;
}
