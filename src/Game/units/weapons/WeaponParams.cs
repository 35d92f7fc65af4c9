/// <summary>What the hero fights with; bonuses of the hero's stats count at once.</summary>
public abstract class WeaponParams
{
    /// <summary>The lowest attack speed, so that a slowed weapon never stops.</summary>
    protected const float MinAttackSpeed = .1f;

    /// <summary>Weak, because an item's data outlives the hero and would keep his whole zone in memory.</summary>
    private WeakReference<UnitStatsManager>? wielder;

    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = [];

    /// <summary>Shots or blows a second.</summary>
    public float atkSpeed;

    /// <summary>Name of its large picture.</summary>
    public string weaponImage = "";

    protected UnitStatsManager? playerStats => wielder != null && wielder.TryGetTarget(out var stats) ? stats : null;

    public void Initialize(UnitStatsManager playerStats) => wielder = new(playerStats);
}
