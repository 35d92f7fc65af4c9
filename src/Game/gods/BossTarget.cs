/// <summary>A crystal or altar of an arena: a tall prop that rings when it is hit, bursts into shards and stays as a stump.</summary>
public abstract class BossTarget : BossUnit
{
    private const int Shards = 60, ShardsOfHit = 6;
    private static readonly Vector2 Middle = new(0, .5f);           // units above its place

    public SpriteView renderer = null!;
    [SpriteName] public string destroySprite = "";

    /// <summary>How it looks after the first and the second third of its hit points.</summary>
    public string[] wornSprites = [];

    /// <summary>Sparks that rise from it for as long as they loop.</summary>
    public Particles paritcle = null!;

    /// <summary>Switched on when it breaks.</summary>
    public SceneObject destroyVFX = null!;
    public SoundClips hitSound = "World/CrystalHit", breakSound = "World/Crystal";

    /// <summary>Off at first; it goes out when the target breaks.</summary>
    public TargetLight light = null!;

    private SceneObject cover = null!;
    private Collider upperPart = null!;
    private Particles chips = null!;
    private float fullHp;
    private int wear;

    /// <summary>A covered target stands behind a collider of its own, and no shot, blow or blast reaches it.</summary>
    public bool isCovered
    {
        get => cover.isActive;
        set
        {
            cover.SetActive(value);
            Get<Collider>()!.enabled = upperPart.enabled = !value;
        }
    }

    /// <summary>Makes a target of a tall prop, such as <see cref="PropTemplates.Stand"/> builds, and returns the prop.</summary>
    /// <param name="color">Of its light, sparks and shards.</param>
    public static SceneObject Fit(SceneObject prop, BossTarget target, Color color)
    {
        prop.Add(target);
        target.renderer = prop.GetBelow<SpriteView>()!;
        target.vfx = prop.Add(new VFXUnitBlink { renderer = target.renderer, color = ShortVisual.Red });
        target.light = TargetLight.On(prop, color);
        target.cover = prop.Child("Cover", cover => cover.Add(new BoxCollider { size = prop.Get<BoxCollider>()!.size }));
        target.cover.layer = prop.layer;
        target.upperPart = AddUpperPart(prop);
        AddUpperPart(target.cover);
        target.cover.SetActive(false);
        target.paritcle = Motes(prop, "Sparks", color);
        target.paritcle.isLooping = true;
        target.paritcle.rate = 7;
        target.paritcle.life = new(.8f, 1.6f);
        target.paritcle.speed = new(.3f, .8f);
        target.paritcle.direction = new(80, 100);
        target.chips = Splinters(prop, "Chips", color, 0);
        target.destroyVFX = Splinters(prop, "Burst", color, Shards).Object;
        target.destroyVFX.SetActive(false);
        return prop;
    }

    /// <summary>Its light comes on, with sparks and a ring that draw the eye to it.</summary>
    public void Flare()
    {
        light.isOn = true;
        chips.Emit(Shards / 2);
        SoundManager.PlayAt(Object.position, hitSound);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        chips.Emit(ShardsOfHit);
        SoundManager.PlayAt(Object.position, hitSound);
        fullHp = MathF.Max(fullHp, hp);
        base.SetDamage(damage, hitPoint);
        if (!isDie) ShowWear();
    }

    private void ShowWear()
    {
        int worn = Math.Min((int)((1 - hp / fullHp) * (wornSprites.Length + 1)), wornSprites.Length);
        if (worn <= wear) return;
        renderer.Get<Animator>()?.enabled = false;
        renderer.sprite = wornSprites[(wear = worn) - 1];
        chips.Emit(Shards / 2);
    }

    /// <summary>Shows the stump, over which shots fly.</summary>
    protected void ShowBroken()
    {
        renderer.Get<Animator>()?.enabled = false;
        renderer.sprite = destroySprite;
        light.isOn = upperPart.enabled = false;
        Object.layer = PropTemplates.Low;
        SoundManager.PlayAt(Object.position, breakSound);
    }

    /// <summary>A player aims at what shines, which is above the ground that the prop covers.</summary>
    private static BoxCollider AddUpperPart(SceneObject to) => to.Add(new BoxCollider { size = new(.7f, .9f), offset = new(0, .8f), isTrigger = true });

    private static Particles Splinters(SceneObject prop, string name, Color color, int burst)
    {
        var shards = Motes(prop, name, color);
        shards.burst = burst;
        shards.life = new(.4f, .9f);
        shards.speed = new(1.5f, 5);
        shards.direction = new(10, 170);
        shards.pull = new(0, -11);
        return shards;
    }

    private static Particles Motes(SceneObject prop, string name, Color color) => prop.Child(name, child => child.localPosition = Middle)
        .Add(new Particles { sortingLayer = "Player", color = color, area = new(.4f, .4f) });
}
