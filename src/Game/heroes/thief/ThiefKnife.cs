/// <summary>A thrown knife. Its template bears the key of its item and holds its numbers.</summary>
public class ThiefKnife : Bullet
{
    private const float Speed = 14, Range = 9, TouchRadius = .14f;  // units a second; units

    public RangedWeaponParams rangedWeaponSettings = new();
    public bool rotate;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 500;
    public SceneObject sprite = null!;

    protected override void Frame()
    {
        if (isAlive && rotate) sprite.localRotation += rotationSpeed * Clock.delta;
        base.Frame();
    }

    [Template("Thrown/Knife_Throwing")] private static SceneObject Plain() => Build(new ThiefKnife(), "Knife_Throwing", damage: 4);

    [Template("Thrown/Knife_Barbed")]
    private static SceneObject Barbed() =>
        Build(new ThiefKnife { rotate = true, rotationSpeed = 1400 }, "Knife_Barbed", damage: 2.5f, HeroTemplate.OnHit(SpecialEffectType.Bleeding, 1.5f, 5));

    [Template("Thrown/Knife_Sleep")] private static SceneObject Poppy() => Build(new ThiefKnife(), "Knife_Sleep", damage: 1, BlastEffects.Stun(3));

    /// <param name="key">Of the item, and of its look.</param>
    private protected static SceneObject Build(ThiefKnife knife, string key, float damage, params EffectContainer[] effects)
    {
        var made = new SceneObject(key) { layer = Layers.Shot };
        knife.sprite = made.Child("Sprite", o => ShortVisual.Show(o, key).nearer = ShortVisual.BreastHigh);
        knife.impactAnimation = Template.Get("Impacts/Dust");
        knife.rangedWeaponSettings = new()
        {
            allDamage = [new() { value = damage }], specialEffects = [.. effects], projectileSpeed = Speed, shotRange = Range,
            bulletTemplate = Template.Get("Thrown/" + key),
        };
        knife.ServeHero();
        made.Add<CircleCollider>(c =>
        {
            c.radius = TouchRadius;
            c.isTrigger = true;
        });
        made.Add(new TrailView { sortingLayer = "Player", isLit = false, color = new(Color.White, .5f), width = 1f / PixelGrid.PixelsPerUnit, seconds = .1f });
        made.Add(knife);
        return made;
    }
}
