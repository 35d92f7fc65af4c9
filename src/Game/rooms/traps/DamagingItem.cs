/// <summary>Hurts the hero who touches it, and nobody else.</summary>
public sealed class DamagingItem : Component
{
    /// <summary>Seconds between two hits.</summary>
    public float timeDelay = 1;
    public List<EffectContainer> effects = [];

    /// <summary>Bursts out at each hit.</summary>
    public Particles? steam;
    private float timer;

    /// <summary>One tile of a pipe that runs along the floor from left to right.</summary>
    [Template("Traps/HotPipe")]
    private static SceneObject HotPipe()
    {
        var pipe = TrapTemplate.Root("HotPipe");
        TrapTemplate.Show(pipe, "HotPipe", TrapTemplate.OnFloor).Object.Add<AnimationDelay>();
        TrapTemplate.Box(pipe, new(1, .25f));
        var leak = pipe.Child("Steam", o => o.Add(new SetLayer { layer = "Effects" }));
        var steam = leak.Add(new Particles
        {
            sprite = "Effects/SteamPuff", color = new(Color.White, .7f), burst = 12, playsAtOnce = false, area = new(.8f, .1f),
            life = new(.4f, .8f), speed = new(1.5f, 4), direction = new(60, 120), drag = 2,
        });
        pipe.Add(new DamagingItem { effects = [BlastEffects.Hit(DamageType.Fire, .5f)], steam = steam });
        return pipe.Sounding("Traps/Hiss");
    }

    public void SetDamage(UnitPlayer? player)
    {
        if (player == null || player.IsInvulnerable()) return;
        TrapVictims.Hurt(player, effects, Object.position);
        steam?.Play();
        timer = Clock.now + timeDelay;
    }

    protected override void TriggerEnter(Collider other) => TriggerStay(other);

    protected override void TriggerStay(Collider other)
    {
        if (Clock.now >= timer && other.tag == Tags.Trigger) SetDamage(other.Object.parent?.Get<UnitPlayer>());
    }
}
