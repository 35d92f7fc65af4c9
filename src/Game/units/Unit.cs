public enum UnitType { Player = 0, Enemy = 1, Item = 2, NPC = 3 }

/// <summary>Provides the point of the last hit, away from which a push goes.</summary>
public interface IHitPosition
{
    Vector2 HitPosition { get; }
}

/// <summary>Everything that can be hit. Damage and effects reach it only through <see cref="SetDamage"/> and <see cref="SetEffect"/>.</summary>
public abstract class Unit : Component, IHitPosition
{
    /// <summary>Further hits within this many seconds show nothing of their own.</summary>
    private const float timeToCombineDamage = 0.25f;

    /// <summary>Where effects attach; the unit's own place when there is none.</summary>
    public SceneObject? effectsPivot;
    public EffectImmunity effectImmunity = EffectImmunity.None;
    public UnitType type;
    public bool isFrozen;

    /// <summary>In the world.</summary>
    protected Vector2 lastHitPoint;

    /// <summary>Templates that the zone's pool must hold for this unit.</summary>
    public Template[] poolSourceObject = [];

    public float damageTime { get; private set; }
    public bool combiningDamage { get; private set; }

    /// <summary>Where flames, stars and ice stand: their pictures are measured from the feet.</summary>
    public Vector2 EffectsPosition => (effectsPivot ?? Object).position;

    /// <summary>Where notices rise.</summary>
    public Vector2 HeadPosition => Object.position + EffectsManager.UnitHeight;

    public Vector2 HitPosition { get => lastHitPoint; set => lastHitPoint = value; }

    public bool isCharacter => type <= UnitType.Enemy;

    /// <summary>A shot that starts inside a prop passes through it, unless the prop is there to be shot at.</summary>
    public virtual bool stopsCloseShots => false;

    public virtual EffectsManager? GetEffectManager() => null;
    public virtual void SetDamage(Damage damage, Vector2 hitPoint) { }
    public virtual void SetEffect(ISpecialEffect? effect, Vector2 hitPoint) { }
    public virtual bool isDead => false;
    public virtual void Die() => Log.Info("Unit: " + Object.name + "has died");
    public virtual void ChangeState(UnitState state) { }

    /// <summary>Shows the first hit of a burst.</summary>
    public virtual void DisplayDamage() { }

    /// <summary>Called when a burst of hits is over.</summary>
    public virtual void DisplayCombinedDamage() { }

    public void DamageCombiner()
    {
        if (combiningDamage) return;
        combiningDamage = true;
        damageTime = 0;
        DisplayDamage();
    }

    /// <summary>Called by the unit once a frame, also while it is frozen.</summary>
    public void CombineDamageTimer()
    {
        if (!combiningDamage) return;
        damageTime += Clock.delta;
        if (damageTime < timeToCombineDamage) return;
        combiningDamage = false;
        damageTime = 0;
        DisplayCombinedDamage();
    }
}
