/*
 * Builds a pole whose coil child carries a timer, a damage area and a blast. The timer loop
 * switches the area's object on and off, and that switching drives the rest: coming on raises the
 * pole's "Attack" flag with the hitting zone still shut, the area's clip opens the zone, and going
 * off lowers the flag. Breaking the pole's prop runs along a separate path, through OnDestroy to
 * the blast.
 */
using System.Collections;

/// <summary>Makes a pole discharge into the floor around it, over and over. The pole bursts when it is broken.</summary>
public sealed class ElectroTrap : Component
{
    private const float Reach = 1.5f;                               // units

    /// <summary>Seconds, each with a random addition.</summary>
    public float timeActive, randomActiveTime, timeDelay, randomDelayTime;
    public bool isExplosion = true;
    public SceneObject damageArea = null!;
    public ExplosionComponent? explosion;
    private RoomProperty? roomProperty;

    public event Action OnDestroy = delegate { };

    [Template("Props/LightningPole")]
    private static SceneObject Pole() => RoomProperty.Build("LightningPole", health: 6, pole =>
    {
        pole.canBurn = false;
        pole.impactParticles = Template.Get("HitParticles/Sparks");
        pole.impactSound = "Blows/Metal";
        pole.breakSound = "Props/Metal";
        pole.Get<SpriteView>()!.darkest = SpriteView.ForActors;
        var coil = pole.Object.Child("Coil");
        // The area rests for 1.3 to 1.7 seconds. It then stays on for exactly 1.45, since
        // randomActiveTime is left at 0.
        var trap = coil.Add(new ElectroTrap { timeDelay = 1.3f, randomDelayTime = .4f, timeActive = 1.45f });
        trap.damageArea = Discharge.AddTo(coil, pole.Get<Animator>()!);
        trap.explosion = BlastVisuals.AddBlast(coil, "Spark", Reach, new() { type = DamageType.Electrical, value = 3 });
        trap.OnDestroy += trap.explosion.Explode;
    });

    protected override void Created()
    {
        roomProperty = Object.parent?.Get<RoomProperty>();
        // The lambda reads OnDestroy when the prop breaks, so handlers added after this line still
        // run. isExplosion is read only here.
        if (isExplosion && roomProperty != null) roomProperty.OnPropDestroyed += () => OnDestroy();
    }

    protected override void Enabled()
    {
        // Without this, enabling the trap again could leave two loops switching the same area.
        StopRoutines();
        StartRoutine(ActivateLightning());
    }

    private IEnumerator ActivateLightning()
    {
        while (true)
        {
            damageArea.SetActive(false);
            yield return Wait.Seconds(timeDelay + GameRandom.common.Float(0, randomDelayTime));
            damageArea.SetActive(true);
            yield return Wait.Seconds(timeActive + GameRandom.common.Float(0, randomActiveTime));
        }
    }

    /// <summary>The pole's damage area. Its clip first marks the reach with a hum, and raises "Attack" when the lightning comes.</summary>
    private sealed class Discharge : ClipListener
    {
        private Collider zone = null!;
        private Animator pole = null!;

        public static SceneObject AddTo(SceneObject coil, Animator pole) => coil.Child("Discharge", area =>
        {
            area.layer = Layers.Trap;
            PropPicture.Show(area, "Traps/Discharge", TrapTemplate.OnFloor).isLit = false;
            area.Get<Animator>()!.Sounded += area.Add<UnitSFX>().PlayNamed;
            // The feet radius is taken off so that a circle of that size touches the zone once its
            // centre is within Reach.
            area.Add(new Discharge { zone = TrapTemplate.Circle(area, Reach - TrapTemplate.FeetRadius), pole = pole });
            area.Add(new DamageArea { effects = [BlastEffects.Hit(DamageType.Electrical, 1), BlastEffects.Slow(40, 1)], disabledByShield = true });
            ShortVisual.Shine(area, ShortVisual.Blue, 2 * Reach, intensity: .8f);
            area.SetActive(false);
        });

        protected override void Enabled()
        {
            // The last discharge left the zone open, so each new one must shut it before the hum.
            zone.enabled = false;
            pole.SetFlag("Attack", true);
        }

        protected override void Disabled() => pole.SetFlag("Attack", false);

        /// <summary>
        /// The |= keeps the zone open when the clip raises other names after "Attack".
        /// </summary>
        protected override void OnClipEvent(string name) => zone.enabled |= name == "Attack";
    }
}
