/// <summary>A clutch that bursts under the hero and releases foes. It mutters until then, and can be shot first.</summary>
public abstract class EggsTrap : Trap
{
    private const float Width = .8f, Height = .6f;                  // units

    public SoundClips openSounds = new(), idleSounds = new();

    /// <summary>Seconds between two idle sounds.</summary>
    public RangedFloat idleSoundTiming;
    public UnitEnemy unitEnemy = null!;

    private float time, nextSoundTime;
    private UnitSFX? sfx;

    /// <summary>The trap's look is the nest and the burst; the whole eggs are the picture of its unit.</summary>
    protected static SceneObject Build<T, TUnit>(string name, string wounds, Action<T> set) where T : EggsTrap, new() where TUnit : EggsTrapUnit, new() =>
        TrapTemplate.Build<T>(name, TrapTemplate.OnFloor, TrapTemplate.Tile, trap =>
        {
            trap.openSounds = "Traps/Egg";
            trap.idleSounds = "Voices/Insect/Idle";
            trap.idleSoundTiming = new(3, 7);
            trap.animHelper!.onAnimdEnd += () => trap.animator!.SetFlag("Spent", true);

            var eggs = trap.Object.Child(typeof(TUnit).Name, o => o.layer = Layers.Enemy);
            var unit = eggs.Add(new TUnit { trap = trap, anim = trap.animator! });
            unit.Is(EnemyType.Special, EnemyRace.Beast, health: 3, speed: 0, sight: 0, hit: 0, role: EnemyRole.Trap);
            unit.spriteRenderer = TrapTemplate.Show(eggs, name + "_Whole", TrapTemplate.Upright);
            unit.spriteRenderer.Object.Add<AnimationDelay>();
            unit.obstacleCollider = unit.damageReciever = TrapTemplate.Box(eggs, new(Width, Height), new(0, Height / 4));
            unit.sfx = eggs.Add(new UnitSFX { deathSounds = trap.openSounds });
            unit.vfx = eggs.Add<FXEventSystem>(vfx => vfx.SetWounds(wounds));
            trap.unitEnemy = unit;
            set(trap);
        });

    /// <summary>The picture stays as it is.</summary>
    public override void Deactivate()
    {
        hitZone.enabled = false;
        isReady = false;
        isUnitWithin = false;
    }

    /// <summary>Releases what is inside.</summary>
    protected abstract void Hatch();

    protected void Burst()
    {
        unitEnemy.spriteRenderer.enabled = false;
        PlayAnimation();
        Hatch();
        sfx?.PlaySound(openSounds);
        unitEnemy.damageReciever.enabled = false;
        isReady = false;
    }

    /// <summary>Makes a foe that keeps the room shut until it is dead; null without a template or a room.</summary>
    protected UnitEnemy? Release(Template? kind, Vector2 at)
    {
        if (kind == null || Room.Of(Object) is not { } room) return null;
        var young = kind.Make<UnitEnemy>(room.enemiesContainer, at);
        room.AddEnemy(young);
        return young;
    }

    /// <summary>Burst eggs stay burst.</summary>
    protected override void StopAnimation() => animator?.SetFlag("Spent", !unitEnemy.spriteRenderer.enabled);

    protected override void Created()
    {
        sfx = Get<UnitSFX>();
        AwaitNextSound();
    }

    protected override void Frame()
    {
        if (isReady && (time += Clock.delta) >= nextSoundTime)
        {
            sfx?.PlaySound(idleSounds);
            AwaitNextSound();
        }
        base.Frame();
    }

    private void AwaitNextSound()
    {
        time = 0;
        nextSoundTime = GameRandom.common.Float(idleSoundTiming.minValue, idleSoundTiming.maxValue);    // must not draw from the zone's random stream
    }
}
