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
    public UnitSFX? sfx;

    /// <summary>What the hero wears and carries.</summary>
    public Inventory? inventory;

    /// <summary>Where he looks.</summary>
    public Direction4 faceDirection;

    /// <summary>What the player wants of him in this frame.</summary>
    public UnitStateInput input = new();
    public RangedWeapon? rangedWeapon;
    public MeleeWeapon? meleeWeapon;

    public Action? OnDie, OnWeaponChange;

    /// <summary>An item has saved the hero. The listener calls what it gets when it is ready for his return.</summary>
    public Action<Action>? OnResurrect;

    public bool isInvisible => invisibility.IsHeld;

    public Vector2 Center => Object.position;
}
