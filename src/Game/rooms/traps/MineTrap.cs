/// <summary>Ticks in the ground and blows up once: under the hero, or when it is shot or caught in another blast.</summary>
public sealed class MineTrap : Trap
{
    private const float Width = .6f;                                // units

    public ExplosionComponent explosive = null!;
    public SpriteView sprite = null!;
    public RoomProperty roomProperty = null!;
    public bool isDetonate { get; private set; }

    public event Action OnDetonate = delegate { };

    [Template("Traps/Mine")]
    private static SceneObject Build() => TrapTemplate.Build<MineTrap>("Mine", TrapTemplate.OnFloor, new(Width), mine =>
    {
        mine.sprite = mine.animator!.Get<SpriteView>()!;
        mine.animator.Object.Add<AnimationDelay>();
        mine.explosive = BlastVisuals.AddBlast(mine.Object, "Fire", radius: 1.5f, new() { value = 4 });
        var casing = mine.Object.Child("Casing", o => o.layer = Layers.Enemy);     // the hero's shots hit it, and feet pass
        TrapTemplate.Box(casing, new(Width));
        mine.roomProperty = casing.Add(new RoomProperty { itemStats = new() { health = 1 } });
        mine.OnDetonate += mine.LeaveCrater;
    });

    public override void Run()
    {
        if (!isDetonate && !IsPlayerInvulnerable()) Detonate();
    }

    /// <summary>The blast breaks the mine's own prop, which calls this again.</summary>
    public void Detonate()
    {
        if (isDetonate) return;
        isDetonate = true;
        sprite.enabled = false;
        explosive.Explode();
        OnDetonate();
    }

    protected override void Started()
    {
        base.Started();
        roomProperty.OnPropDestroyed += Detonate;
    }

    protected override void PlayAnimation() { }

    private void LeaveCrater()
    {
        sprite.Object.SetActive(false);                             // ends the ticking
        Template.Get("Blasts/Soot").Make(Room.Of(Object)?.stainsContainer, Object.position);
    }
}
