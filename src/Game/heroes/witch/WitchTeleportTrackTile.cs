/// <summary>One step of the Witch's burning track. It hurts the first unit that touches it, and fades.</summary>
public sealed class WitchTeleportTrackTile : Component
{
    private const float Reach = .3f, LightRadius = 1.1f;            // units

    /// <summary>Seconds.</summary>
    public float timeToLive, fadeTime;
    public List<EffectContainer> effects = [];
    public LayerMask activateLayer;

    private readonly Collider[] touching = new Collider[8];
    private SpriteView sr = null!, flame = null!;
    private float age;
    private bool damageSet;

    /// <param name="angle">Degrees. The mark on the floor turns; its flame stays upright.</param>
    public void Lay(Vector2 place, float angle)
    {
        Object.position = place;
        Object.rotation = angle;
        flame.Object.rotation = 0;
        flame.flipX = RandomHelper.Dice(50);
        flame.Get<Animator>()!.speed = RandomHelper.Float(.7f, 1.4f);
    }

    protected override void Enabled()
    {
        timeToLive = MathF.Max(timeToLive, fadeTime);
        sr.color = flame.color = Color.White;
        age = 0;
        damageSet = false;
    }

    protected override void Frame()
    {
        if (!damageSet) Burn();
        age += Clock.delta;
        sr.color = flame.color = new(Color.White, MathF.Max(0, 1 - age / fadeTime));
        if (age >= timeToLive) ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);
    }

    private void Burn()
    {
        int count = Physics.OverlapCircle(Object.position, Reach, touching, activateLayer);
        for (int i = 0; i < count && !damageSet; i++)
        {
            if (touching[i].Object.GetAbove<Unit>() is not { } affectedUnit) continue;
            damageSet = true;
            Blow.Deliver(affectedUnit, [], Object.position, effects, Object.position);
        }
    }

    [Template("Spells/WitchTrack")]
    private static SceneObject Build()
    {
        var made = new SceneObject("WitchTrack");
        made.Add(new WitchTeleportTrackTile
        {
            timeToLive = 1, fadeTime = .8f, effects = [BlastEffects.Hit(DamageType.Fire, .75f)], activateLayer = LayerMask.Of(Layers.Enemy),
            sr = made.Add(new SpriteView("Effects/WitchTrack", "ItemRemnants") { isLit = false }),
            flame = ShortVisual.Show(made.Child("Flame"), "WitchTrackFlame"),
        });
        ShortVisual.Shine(made, ShortVisual.Red, LightRadius, intensity: .5f);
        return made;
    }
}
