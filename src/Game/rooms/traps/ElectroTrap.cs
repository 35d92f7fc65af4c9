using System.Collections;

/// <summary>Makes a thing discharge into the floor around it, over and over. A pole also bursts when it is broken.</summary>
public sealed class ElectroTrap : Component
{
    /// <summary>A look below "Traps" that first warns, its reach in units, and its light.</summary>
    public sealed record Circle(string Look, float Reach, Color Light);

    public static readonly Circle Lightning = new("Discharge", 1.5f, ShortVisual.Blue), Surge = new("Surge", 2, ShortVisual.Sea),
        Pulse = new("Pulse", 2.25f, ShortVisual.Red);

    public required Circle circle;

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
        var trap = AddTo(pole.Object, Lightning, [BlastEffects.Hit(DamageType.Electrical, 1), BlastEffects.Slow(40, 1)], pole.Get<Animator>());
        trap.explosion = BlastVisuals.AddBlast(trap.Object, "Spark", Lightning.Reach, new() { type = DamageType.Electrical, value = 3 });
        trap.OnDestroy += trap.explosion.Explode;
    });

    /// <summary>The thing discharges for as long as the trap's object is active.</summary>
    /// <param name="pole">It has a clip for the flag "Attack".</param>
    public static ElectroTrap AddTo(SceneObject thing, Circle circle, EffectContainer[] effects, Animator? pole = null)
    {
        var coil = thing.Child("Coil");
        var trap = coil.Add(new ElectroTrap { circle = circle, timeDelay = 1.3f, randomDelayTime = .4f, timeActive = 1.45f });
        trap.damageArea = Discharge.AddTo(coil, pole, circle, effects);
        return trap;
    }

    protected override void Created()
    {
        roomProperty = Object.parent?.Get<RoomProperty>();
        if (isExplosion && roomProperty != null) roomProperty.OnPropDestroyed += () => OnDestroy();
    }

    protected override void Enabled()
    {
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

    /// <summary>The thing's damage area. Its clip first marks the reach with a hum, and raises "Attack" when the lightning comes.</summary>
    private sealed class Discharge : ClipListener
    {
        private Collider zone = null!;
        private Animator? pole;

        public static SceneObject AddTo(SceneObject coil, Animator? pole, Circle circle, EffectContainer[] effects) => coil.Child("Discharge", area =>
        {
            area.layer = Layers.Trap;
            PropPicture.Show(area, "Traps/" + circle.Look, TrapTemplate.OnFloor).isLit = false;
            area.Get<Animator>()!.Sounded += area.Add<UnitSFX>().PlayNamed;
            area.Add(new Discharge { zone = TrapTemplate.Circle(area, circle.Reach - TrapTemplate.FeetRadius), pole = pole });
            area.Add(new DamageArea { effects = [.. effects], disabledByShield = true });
            ShortVisual.Shine(area, circle.Light, 2 * circle.Reach, intensity: .8f);
            area.SetActive(false);
        });

        protected override void Enabled()
        {
            zone.enabled = false;
            pole?.SetFlag("Attack", true);
        }

        protected override void Disabled() => pole?.SetFlag("Attack", false);

        protected override void OnClipEvent(string name) => zone.enabled |= name == "Attack";
    }
}
