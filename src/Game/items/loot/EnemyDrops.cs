using GamePlayEvents;

/// <summary>What the dead leave behind, by how strong they were. A template names one of these as its death events.</summary>
public static class EnemyDrops
{
    public static GamePlayEvent[] Common => Load("Common");

    /// <summary>Of those who cast spells.</summary>
    public static GamePlayEvent[] Caster => Load("Caster");
    public static GamePlayEvent[] Construct => Load("Construct");
    public static GamePlayEvent[] Heavy => Load("Heavy");
    public static GamePlayEvent[] Boss => Load("Boss");

    /// <param name="trophy">Key of a lockable thing that comes until it was won once; none for no trophy.</param>
    public static GamePlayEvent[] MiniBoss(string? trophy = null) => trophy != null && DataBaseManager.GetItem(trophy) is { } item
        ? [.. Load("MiniBoss"), new ItemsDropEvent { items = [item], isDropLockedItem = true }]
        : Load("MiniBoss");

    private static GamePlayEvent[] Load(string name) => Resources.Load<GamePlayEvent>("Events/Drops/" + name) is { } drop ? [drop] : [];
}
