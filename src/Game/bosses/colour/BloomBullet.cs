/// <summary>
/// The Colour's shot. It stays where it was fired and swells three times: twice it throws a fan at the hero, and at last it bursts into a ring.
/// The swelling is the warning, because its owner shoots without a wind-up.
/// </summary>
public sealed class BloomBullet : Bullet
{
    private const int FanShots = 3, RingShots = 8;
    private const float FanStep = 35;                               // degrees between two shots
    private const float LightRadius = 2.6f;                         // units

    private readonly SoundClips burst = "Colour/Burst";

    [Template("Shots/Bloom")]
    private static SceneObject Build() => ShortVisual.Build("Bloom", bloom =>
    {
        bloom.Get<SpriteView>()!.sortingLayer = "Effects";
        ShortVisual.Shine(bloom, ShortVisual.Red, LightRadius);
        bloom.Get<Animator>()!.Raised += bloom.Add<BloomBullet>().OnClipEvent;
    });

    public override void Initialize(float speed, float shotRange, IReadOnlyList<Damage>? damage,
        IReadOnlyList<EffectContainer?> specialEffects, int divider, float ttlAfterCollision)
    {
        Load(speed, shotRange, damage ?? [], specialEffects, divider);
        isInstant = true;
        Object.rotation = 0;
    }

    private void OnClipEvent(string name)
    {
        if (name == "Fan") ThrowFan();
        if (name == "Ring") Throw(RingShots, RandomHelper.Float(0, 360), 360f / RingShots, CircleSpawnBullet.RadiusFor(RingShots));
        if (name == "End") Object.Destroy();
    }

    private void ThrowFan()
    {
        if (PlayerManager.instancePlayer is not { isDead: false, isInvisible: false } hero) return;
        Throw(FanShots, AngleHelper.Vector2EulerZ(hero.Center - Object.position) - FanStep * (FanShots - 1) / 2, FanStep);
    }

    private void Throw(int count, float firstAngle, float step, float radius = 0)
    {
        SoundManager.PlayAt(Object.position, burst);
        for (int i = 0; i < count; i++)
        {
            float angle = firstAngle + i * step;
            var from = AngleHelper.GetPos(Object.position, angle, radius);
            Take(Template.Get("Shots/Fire"), from, angle)?.Initialize(speed, flightDistance, allDamage, specialEffects, divider, 0);
        }
    }
}
