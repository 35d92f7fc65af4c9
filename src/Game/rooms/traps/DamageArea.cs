/// <summary>Hurts every unit that stands in it, each once a second.</summary>
public sealed partial class DamageArea : Component
{
    public const float DamageDelay = 1;                             // seconds
    private const int ExpectedUnits = 30;

    public List<EffectContainer> effects = [];
    public LayerMask damageMask = TrapVictims.HeroAndFoes;

    /// <summary>A hero whose shield is up is not hit.</summary>
    public bool disabledByShield;

    // Notes for an editor on how to show the area; the game doesn't read them.
    [Established] public bool drawDebug;
    [Established] public Color debugBlue = Color.Blue;
    [Established] public float colRadius;

    /// <summary>The time from which each unit may be hit again.</summary>
    private readonly Dictionary<Unit, float> units = new(ExpectedUnits);

    public void SetDamageToUnit(Unit unit)
    {
        if (units.TryGetValue(unit, out float next) && next > Clock.now) return;
        if (disabledByShield && unit.type == UnitType.Player && unit.Object.GetBelow<Shield>() is { isActive: true }) return;
        units[unit] = Clock.now + DamageDelay;
        TrapVictims.Hurt(unit, effects, Object.position);
    }

    protected override void TriggerEnter(Collider other) => TriggerStay(other);

    protected override void TriggerStay(Collider other)
    {
        if (UnitOf(other) is { } unit && !TrapVictims.IsUnaware(other)) SetDamageToUnit(unit);
    }

    protected override void TriggerExit(Collider other)
    {
        if (UnitOf(other) is { } unit) units.Remove(unit);
    }

    private Unit? UnitOf(Collider other) => damageMask.Contains(other.layer) && !TrapVictims.IsAboveFloor(other) ? other.Object.Get<Unit>() : null;
}
