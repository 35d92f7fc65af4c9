/// <summary>The hero in the scene.</summary>
public abstract class UnitPlayer : Unit
{
    /// <summary>Enemies don't see the hero while anyone holds this.</summary>
    public readonly Holds invisibility = new();

    /// <summary>The hero takes neither damage nor effects while anyone holds this.</summary>
    public readonly Holds invulnerability = new();
    public HeroType heroType;
    public UnitStatsManager? playerStatsManager;
    public FXEventSystem? vfx;

    /// <summary>What the hero wears and carries.</summary>
    public Inventory? inventory;

    public Action? OnDie;

    public bool isInvisible => invisibility.IsHeld;

    public Vector2 Center => Object.position;
}
