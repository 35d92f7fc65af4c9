/// <summary>All that heroes throw from the special slot. Each has the key of its item.</summary>
public sealed partial class GrenadeProp
{
    private const float FuseLightRadius = 1.3f, ShadowRadius = .2f;     // units
    private const float BoneScale = .7f;                            // a bone flies as its icon, which is too large for a hand

    [Template("Thrown/Grenade")] private static SceneObject Grenade() => Build("Grenade", new() { value = 7 }, radius: 1.9f, fuse: 1.4f);

    [Template("Thrown/Molotov")]
    private static SceneObject Molotov() =>
        Build("Molotov", new() { type = DamageType.Fire, value = 2 }, radius: 1.7f, fuse: 0, BlastEffects.Lasting(DamageType.Fire, 1, 4));

    [Template("Thrown/TNT")] private static SceneObject Dynamite() => Build("TNT", new() { value = 14 }, radius: 2.6f, fuse: 2.4f, BlastEffects.Push(2500));

    [Template("Thrown/Flash_Pot")]
    private static SceneObject FlashPot()
    {
        var made = Build("Flash_Pot", new(), radius: 2.8f, fuse: .3f, BlastEffects.Stun(3));
        made.Get<GrenadeProp>()!.isIgnorePlayer = true;
        return made;
    }

    [Template("Thrown/Gas_Flask")]
    private static SceneObject GasFlask() =>
        Build("Gas_Flask", new() { type = DamageType.Poison, value = 1 }, radius: 2.2f, fuse: 0, BlastEffects.Lasting(DamageType.Poison, 1, 5));

    [Template("Thrown/BoneHand")] private static SceneObject Hand() => Build("BoneHand", new() { value = 4 }, radius: 1.5f, fuse: 0, BlastEffects.Stun(2));
    [Template("Thrown/BoneFoot")] private static SceneObject Foot() => Build("BoneFoot", new() { value = 3 }, radius: 1.8f, fuse: 0, BlastEffects.Push(3000));
    [Template("Thrown/BoneArm")] private static SceneObject Arm() => Build("BoneArm", new() { value = 6 }, radius: 1.4f, fuse: 0);
    [Template("Thrown/BoneLeg")] private static SceneObject Leg() => Build("BoneLeg", new() { value = 9 }, radius: 1.3f, fuse: .8f);
    [Template("Thrown/BoneHipbone")]
    private static SceneObject Hipbone() => Build("BoneHipbone", new() { type = DamageType.Ice, value = 3 }, radius: 1.8f, fuse: 0, BlastEffects.Freeze(30, 3));
    [Template("Thrown/BoneSpine")]
    private static SceneObject Spine() => Build("BoneSpine", new() { type = DamageType.Electrical, value = 5 }, radius: 2.4f, fuse: 0);
    [Template("Thrown/BoneRibCage")]
    private static SceneObject RibCage() => Build("BoneRibCage", new() { value = 2 }, radius: 2.2f, fuse: 0, BlastEffects.Stun(3));

    [Template("Thrown/BoneSkull")]
    private static SceneObject Skull() =>
        Build("BoneSkull", new() { type = DamageType.Fire, value = 6 }, radius: 2, fuse: 0, BlastEffects.Lasting(DamageType.Fire, 1.5f, 4));

    /// <param name="key">The item's key.</param>
    /// <param name="fuse">The fuse time in seconds.</param>
    private static SceneObject Build(string key, Damage damage, float radius, float fuse, params EffectContainer[] effects)
    {
        var made = new SceneObject(key);
        bool isBone = key.StartsWith("Bone", StringComparison.Ordinal);
        var grenade = new GrenadeProp { _damage = damage, _radius = radius, burnTime = fuse, specialEffects = [.. effects] };
        grenade.sprite = made.Child("Spinning", o => o.Child("Picture", picture =>
        {
            var view = picture.Add(new SpriteView(isBone ? "Icons/" + key : "Effects/" + PictureOf(key), "Player"));
            picture.localPosition = -view.bounds.center;            // item sprites have their pivot at the foot, but must spin around their middle
            if (isBone) o.localScale = new(BoneScale);
        }));
        grenade.fuse = made.Child("Fuse", o => o.SetActive(false));
        if (fuse > 0 || damage.type == DamageType.Fire) AddSparks(grenade.fuse);
        made.Add<GroundShadow>(s =>
        {
            s.radius = ShadowRadius;
            s.blocksLight = false;
        });
        BlastVisuals.Dress(grenade, made, damage, radius);
        made.Add(grenade);
        return made;
    }

    /// <summary>Returns a hand-sized sprite, because the item's icon is as large as the thrower's body.</summary>
    private static string PictureOf(string key) => key switch
    {
        "TNT" => "Tnt",
        "Stone" => "Rock",
        "Flash_Pot" or "Gas_Flask" => "Flask",
        _ => key,
    };

    private static void AddSparks(SceneObject fuse)
    {
        fuse.Add<Particles>(p =>
        {
            p.sortingLayer = "Effects";
            p.isLit = false;
            p.color = ShortVisual.Gold;
            p.rate = 45;
            p.isLooping = true;
            p.life = new(.15f, .4f);
            p.speed = new(.8f, 2.2f);
            p.direction = new(30, 150);
        });
        fuse.Add<LightSource>(l =>
        {
            l.color = ShortVisual.Red;
            l.radius = FuseLightRadius;
            l.flicker = .5f;
            l.castsShadows = false;
        });
        fuse.Add<EnvironmentSoundPlayer>(s =>
        {
            s.soundToPlay = "Weapons/Fuse";
            s.soundVolume = .6f;
        });
    }
}
