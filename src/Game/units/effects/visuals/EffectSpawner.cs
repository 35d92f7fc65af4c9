using Sounds;

/// <summary>Shows on a unit, and lets be heard, that an effect has begun on it.</summary>
public sealed class EffectSpawner : Component
{
    private const int PoolSize = 50;

    private static EffectSpawner? instance;

    public Template effectTemplate = null!;

    public static EffectSpawner? Instance => instance is { Exists: true } ? instance : instance = World.Find<EffectSpawner>();

    /// <summary>Makes the overlays in advance, once for each scene.</summary>
    public void Initialize() => ZoneManager.Instance?.ZoneObjectPool.InitializeNewPool(effectTemplate, PoolSize);

    /// <summary>None for kinds without a look.</summary>
    public EffectAnim? SpawnEffect(Unit unit, ISpecialEffect effect, bool reverse) =>
        EffectLooks.Of(effect.GetEffectVisualType()).Look is { } look ? SpawnEffect(unit, look, effect.GetEffectAnimType() != EffectAnimType.InitOnly, reverse) : null;

    /// <param name="look">One of "Effects".</param>
    /// <param name="isLooping">Goes on until it is removed.</param>
    public EffectAnim? SpawnEffect(Unit unit, string look, bool isLooping, bool reverse = false)
    {
        if (ZoneManager.Instance is not { } zone) return null;
        var anim = zone.ZoneObjectPool.GetObject<EffectAnim>(effectTemplate);
        anim.SetPosition(unit);
        anim.SetReverse(reverse);
        anim.SetClip(look, isLooping);
        return anim;
    }

    public PlayedSound PlayEffectSound(Unit unit, ISpecialEffect effect)
    {
        if (EffectLooks.Of(effect.GetEffectVisualType()).Sound is not { } sound || SoundManager.Instance is not { } sounds) return default;
        return new(sounds.GetAudioSource().SetClip(SoundClip.Takes("Effects/" + sound)).SetPosition(unit.Object.position).Play());
    }

    [Template("Effects/Spawner")]
    private static SceneObject Build()
    {
        var made = new SceneObject("EffectSpawner");
        made.Add<EffectSpawner>(s => s.effectTemplate = Template.Get("Effects/Overlay"));
        made.Add<HitPause>();
        made.Add<SpecialEffectsHolder>(h =>
        {
            h.freezeEffectAnimation = Template.Get("Effects/Ice");
            h.stunEffectAnimation = Template.Get("Effects/Stars");
            (h.loseMindEffectAnimation, h.gainMindEffectAnimation) = (Template.Get("Effects/LoseMind"), Template.Get("Effects/GainMind"));
        });
        return made;
    }

    [Reset]
    private static void Reset() => instance = null;
}
