/// <summary>The templates of crates and barrels. Some hold a small item, and some explode.</summary>
public sealed partial class RoomProperty
{
    private const float BlastRadius = 1.8f, FlareRadius = 1.4f;     // units
    private const float WreckTime = 1, BurnTime = 1.5f, TarTime = 4;       // seconds

    private static readonly Color Splinters = Colors.Parse("bd8d58"), Struck = Colors.Parse("f0875a");
    private static readonly Color Frost = Colors.Parse("b4dcec");
    private static readonly Vector2 Gravity = new(0, -16);

    [Template("Props/Crate")]
    private static SceneObject Crate() => Build("Crate", health: 3, Hold);

    [Template("Props/Barrel")]
    private static SceneObject Barrel() => Build("Barrel", health: 4, Hold);

    [Template("Props/PowderBarrel")]
    private static SceneObject PowderBarrel() => Build("PowderBarrel", health: 2, prop =>
        BlowUp(prop, "Burning", ShortVisual.Gold, new() { value = 8 }).TtlAfterExplosion = BurnTime);

    [Template("Props/BurningBarrel")]
    private static SceneObject BurningBarrel() => Build("BurningBarrel", health: 2, prop =>
    {
        var barrel = BlowUp(prop, "Burning", ShortVisual.Gold, new() { type = DamageType.Fire, value = 3 });
        barrel._radius = FlareRadius;
        barrel.TtlAfterExplosion = TarTime;
        var fire = prop.Object.Child("Fire").With(Lights.Brazier).Crackling();
        barrel.OnExploded += () => fire.SetActive(false);
    });

    [Template("Props/AcidBarrel")]
    private static SceneObject BarrelOfAcid() => Build("AcidBarrel", health: 2, prop =>
    {
        BlowUp(prop, "Acid", ShortVisual.Green, new() { type = DamageType.Acid, value = 5 }).specialEffects = [BlastEffects.Lasting(DamageType.Acid, 1, 3)];
        AcidBarrel.AddTo(prop);
    });

    [Template("HitParticles/Wood")]
    private static SceneObject Chips()
    {
        var made = new SceneObject("Chips");
        Scatter(made, "Chip", count: 5, speed: 3.5f);
        return made;
    }

    [Template("HitParticles/Ice")]
    private static SceneObject IceChips()
    {
        var made = new SceneObject("Ice chips");
        Scatter(made, "Chip", count: 8, speed: 4, Frost);
        return made;
    }

    [Template("HitParticles/Wreck")]
    private static SceneObject Wreck()
    {
        var made = new SceneObject("Wreck");
        Spray.Add(made, 5, p =>
        {
            p.cloud = Clouds.Dust(13);
            p.life = new(.4f, .8f);
            p.speed = new(.8f, 1.8f);
            p.drag = 3;
            p.area = new(.2f, .2f);
        });
        Scatter(made, "Splinter", count: 9, speed: 5);
        Scatter(made, "Chip", count: 9, speed: 5);
        return made;
    }

    /// <param name="speed">The speed of the fastest piece, in units per second.</param>
    private static void Scatter(SceneObject from, string piece, int count, float speed, Color? color = null) => Spray.Add(from, count, p =>
    {
        p.sprite = "Effects/" + piece;
        p.color = color ?? Splinters;
        p.endColor = color ?? Splinters;
        p.sortingLayer = "Effects";
        p.life = new(speed * .07f, speed * .1f);
        p.speed = new(speed / 2, speed);
        p.direction = new(25, 155);
        p.pull = Gravity;
    });

    /// <summary>A wooden thing that breaks; its wreck is the picture "Props/LOOK_Broken".</summary>
    internal static SceneObject Build(string look, int health, Action<RoomProperty> set)
    {
        var made = PropTemplates.Stand(look, PropTemplates.Tall, PropTemplates.PostShadow);
        var picture = made.Get<SpriteView>()!;
        var blink = made.Add<VFXUnitBlink>(b =>
        {
            b.renderer = picture;
            b.color = Struck;
        });
        set(made.Add<RoomProperty>(prop =>
        {
            prop.itemStats = new() { health = health };
            prop.canBurn = true;
            prop.vfxBlink = blink;
            prop.remnants = $"Props/{look}_Broken";
            prop.impactParticles = Template.Get("HitParticles/Wood");
            prop.impactSound = "Blows/Wood";
            prop.breakSound = "Props/Wood";
        }));
        return made;
    }

    /// <summary>Gives it a chance to drop a small item that takes effect at pickup.</summary>
    internal static void Hold(RoomProperty prop)
    {
        prop.itemGroups = [new() { probability = 20, items = Resources.Named<ZoneItemsList>("Crates")?.items ?? [] }];
        prop.Object.Add<ItemDropper>();
        prop.OnPropDestroyed += () => Template.Get("HitParticles/Wreck").Make(at: prop.Object.position).Destroy(WreckTime);
    }

    /// <param name="blast">One of "Blasts".</param>
    private static ExplosiveBarrel BlowUp(RoomProperty prop, string blast, Color light, Damage damage)
    {
        prop.Get<SpriteView>()!.darkest = SpriteView.ForActors;     // an explosive prop must be visible in the dark
        return prop.Object.Add<ExplosiveBarrel>(barrel =>
        {
            BlastVisuals.Dress(barrel, prop.Object, blast, light);
            barrel._damage = damage;
            barrel._radius = BlastRadius;
            barrel.resultItems = [Template.Get("Blasts/Shard")];
            barrel.TtlAfterExplosion = ExplosiveItem.explosionLightTTL;
        });
    }
}
