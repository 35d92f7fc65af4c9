/// <summary>Crates and barrels. Some hold a little something, some should not be stood beside.</summary>
public sealed partial class RoomProperty
{
    private const float BlastRadius = 1.8f;                         // units
    private const float LightRadius = 5;                            // units

    private static readonly Color Splinters = Colors.Parse("8a6a45");

    [Template("Props/Crate")]
    private static SceneObject Crate() => Build("Crate", health: 3, Hold);

    [Template("Props/Barrel")]
    private static SceneObject Barrel() => Build("Barrel", health: 4, Hold);

    [Template("Props/PowderBarrel")]
    private static SceneObject PowderBarrel() => Build("PowderBarrel", health: 2, prop => BlowUp(prop, "Fire", Visual.Gold, new() { value = 8 }));

    [Template("Props/AcidBarrel")]
    private static SceneObject AcidBarrel() => Build("AcidBarrel", health: 2, prop =>
        BlowUp(prop, "Acid", Visual.Green, new() { type = DamageType.Acid, value = 5 }).specialEffects =
            [BlastEffects.Lasting(DamageType.Acid, 1, 3)]);

    [Template("HitParticles/Wood")]
    private static SceneObject Wood()
    {
        var made = new SceneObject("Splinters");
        made.Add<Particles>(p => (p.sortingLayer, p.color, p.endColor, p.burst, p.life, p.speed, p.pull) =
            ("Player", Splinters, Splinters, 6, new(.2f, .45f), new(1, 2.5f), new(0, -9)));
        return made;
    }

    private static SceneObject Build(string look, int health, Action<RoomProperty> set)
    {
        var made = PropTemplates.Stand(look, PropTemplates.Tall, PropTemplates.PostShadow);
        var picture = made.Get<SpriteView>()!;
        var blink = made.Add<VFXUnitBlink>(b => (b.renderer, b.color) = (picture, Color.Red));
        set(made.Add<RoomProperty>(prop =>
        {
            (prop.itemStats, prop.canBurn, prop.vfxBlink) = (new() { health = health }, true, blink);
            (prop.remnants, prop.impactParticles) = ($"Props/{look}_Broken", Template.Get("HitParticles/Wood"));
            (prop.impactSound, prop.breakSound) = ("Blows/Wood", "Props/Wood");
        }));
        return made;
    }

    /// <summary>What acts at once and helps a little.</summary>
    private static void Hold(RoomProperty prop)
    {
        prop.itemGroups = [new() { probability = 20, items = Resources.Named<ZoneItemsList>("Crates")?.items ?? [] }];
        prop.Object.Add<ItemDropper>();
    }

    /// <param name="blast">One of "Blasts".</param>
    private static ExplosiveBarrel BlowUp(RoomProperty prop, string blast, Color light, Damage damage)
    {
        BlastVisuals.AddLight(prop.Object, light, LightRadius);
        return prop.Object.Add<ExplosiveBarrel>(barrel =>
        {
            (barrel._damage, barrel._radius, barrel.explosionSound) = (damage, BlastRadius, "Weapons/Blast");
            (barrel.explosionTemplate, barrel.explosionSoot) = (Template.Get("Blasts/" + blast), Template.Get("Blasts/Soot"));
            barrel.vibrationSetting = new(.6f, .3f);
        });
    }
}
