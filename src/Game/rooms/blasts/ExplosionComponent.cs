/// <summary>An explosion without an exploding prop, used by traps and falling objects.</summary>
public sealed class ExplosionComponent : Component
{
    private const int MaxHitCollisions = 32;

    /// <summary>Units.</summary>
    public float radius;
    public LayerMask hitMask = Blast.Reached;
    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = [];
    public VibrationSetting vibrationSetting;
    public Template? explosionViewTemplate;
    public SoundClips explosionSound = new();

    private readonly Collider[] hits = new Collider[MaxHitCollisions];

    public void Explode()
    {
        var place = Object.position;
        SoundManager.PlayAt(place, explosionSound);
        SpawnViewExplosion();
        foreach (var unit in Blast.UnitsWithin(place, radius, hitMask, hits))
        {
            foreach (var damage in allDamage)
                if (!ChekPlayerTarget(unit, damage)) unit.SetEffect(damage.Clone(), place);
            foreach (var slot in specialEffects)
                if (slot.effectFactory?.GetEffect() is { } effect && !ChekPlayerTarget(unit, effect)) unit.SetEffect(effect, place);
        }
        if (vibrationSetting.lifeTimeSc > 0) GlobalInputManager.Vibration(vibrationSetting.intensity, vibrationSetting.lifeTimeSc);
    }

    public void SpawnViewExplosion()
    {
        if (explosionViewTemplate == null || ZoneManager.Instance is not { } zone) return;
        var shown = zone.ZoneObjectPool.GetObject(explosionViewTemplate);
        shown.position = Object.position;
        BlastRing.Show(shown, radius);
    }

    /// <summary>Applies a single hit to the hero at once, weakened by distance; all other cases are left to the caller.</summary>
    public bool ChekPlayerTarget(Unit unit, ISpecialEffect effect)
    {
        if (unit is not UnitPlayer hero || effect is not Damage { isPeriodic: false } damage) return false;
        hero.SetDamage(Blast.ForHero(damage, hero, Object.position, radius), Object.position);
        return true;
    }
}
