using Sounds;

/// <summary>Plays the overlay and the sound of an effect that has begun on a unit.</summary>
public sealed class EffectSpawner : Component
{
    private const int PoolSize = 50;

    private static EffectSpawner? instance;

    // set by the template
    public Template effectTemplate = null!;
    public AnimationClipHolder playerInitialEffectsHolder = new(), playerLoopEffectsHolder = new();
    public AnimationClipHolder enemyInitialEffectsHolder = new(), enemyLoopEffectsHolder = new();
    public AnimationClipHolder objectInitialEffectsHolder = new(), objectLoopEffectsHolder = new();
    public EffectSoundHolder effectSoundHolder = new();

    public static EffectSpawner? Instance => instance is { exists: true } ? instance : instance = World.Find<EffectSpawner>();

    /// <summary>Makes the overlays in advance, once for each scene.</summary>
    public void Initialize() => ZoneManager.Instance?.ZoneObjectPool.InitializeNewPool(effectTemplate, PoolSize);

    /// <summary>Null for kinds that have no look on such a unit.</summary>
    public EffectAnim? SpawnEffect(Unit unit, ISpecialEffect effect, bool reverse)
    {
        var (initials, loops) = unit.type switch
        {
            UnitType.Player => (playerInitialEffectsHolder, playerLoopEffectsHolder),
            UnitType.Enemy => (enemyInitialEffectsHolder, enemyLoopEffectsHolder),
            _ => (objectInitialEffectsHolder, objectLoopEffectsHolder),
        };
        var (kind, course) = (effect.GetEffectVisualType(), effect.GetEffectAnimType());
        return SpawnEffect(unit, course == EffectAnimType.LoopOnly ? null : initials.Draw(kind),
            course == EffectAnimType.InitOnly ? null : loops.Draw(kind), reverse);
    }

    /// <summary>Both names are looks of "Effects". With a loop, the overlay plays until it is removed.</summary>
    public EffectAnim? SpawnEffect(Unit unit, string? initialClip, string? loopClip, bool reverse = false)
    {
        if ((initialClip ?? loopClip) == null || ZoneManager.Instance is not { } zone) return null;
        var anim = zone.ZoneObjectPool.GetObject<EffectAnim>(effectTemplate);
        anim.SetPosition(unit);
        anim.SetReverse(reverse);
        anim.SetClip(initialClip, loopClip);
        return anim;
    }

    public PlayedSound PlayEffectSound(Unit unit, ISpecialEffect effect)
    {
        if (effectSoundHolder.Of(effect.GetEffectVisualType()) is not { Count: > 0 } clips || SoundManager.Instance is not { } sounds) return default;
        return new(sounds.GetAudioSource().SetClip(clips).SetPosition(unit.Object.position).Play());
    }

    [Template("Effects/Spawner")]
    private static SceneObject Build()
    {
        var onThings = new AnimationClipHolder { acidEffects = ["Acid"], fireEffects = ["Fire"], iceEffects = ["Ice"] };
        var onTheLiving = new AnimationClipHolder                   // a stun has stars of its own
        {
            acidEffects = ["Acid"],
            fireEffects = ["Fire"],
            posionEffects = ["Poison"],
            mentalEffects = ["Mental"],
            electricalEffects = ["Electrical"],
            iceEffects = ["Ice"],
            debuffEffects = ["Debuff"],
            bleedingEffects = ["Bleeding"],
            healEffects = ["Heal"],
            improvementEffects = ["Improvement"],
            invulnerableEffects = ["Invulnerability"],
            teleportEffects = ["TeleportFlash"],
        };
        var made = new SceneObject("EffectSpawner");
        made.Add<EffectSpawner>(s =>
        {
            s.effectTemplate = Template.Get("Effects/Overlay");
            s.playerInitialEffectsHolder = s.playerLoopEffectsHolder = s.enemyInitialEffectsHolder = s.enemyLoopEffectsHolder = onTheLiving;
            s.objectInitialEffectsHolder = s.objectLoopEffectsHolder = onThings;
        });
        made.Add<SpecialEffectsHolder>(h =>
        {
            h.freezeEffectAnimation = Template.Get("Effects/Ice");
            h.stunEffectAnimation = Template.Get("Effects/Stars");
            h.loseMindEffectAnimation = Template.Get("Effects/LoseMind");
            h.gainMindEffectAnimation = Template.Get("Effects/GainMind");
        });
        return made;
    }

    [Reset]
    private static void Reset() => instance = null;
}
