/// <summary>What the templates of all heroes hold. The root is the middle of the body; the feet stand half a unit below it.</summary>
internal static class HeroTemplate
{
    public const float FeetRadius = .25f, UseRadius = .8f;          // units
    public const float PushOfShot = 280;                            // of the own guns: a common foe gives way by 2 pixels; a blade would keep it off
    private const float SoleRadius = .1f;
    private const float LanternRadius = 4.06f, LanternStrength = .85f;
    private const int Mind = 100;

    private static readonly Vector2 Feet = new(0, -.5f);
    private static readonly Color Lantern = Colors.Parse("ffdea2");

    /// <summary>The tags of usable room objects, and the tag of pickups.</summary>
    private static readonly Tag[] roomTags = [Tags.Interactive, Tags.RoomItem], pickupTags = [Tags.Pickup];

    /// <summary>Muzzle offsets from the middle of the body, by posture and side.</summary>
    private static readonly (string Path, Vector2 At)[] muzzles =
    [
        ("Stand/Down", new(.16f, -.25f)), ("Stand/Up", new(-.2f, .25f)), ("Stand/Left", new(-.45f, -.09f)), ("Stand/Right", new(.45f, -.09f)),
        ("Run/Down", new(.16f, -.28f)), ("Run/Up", new(-.2f, .25f)), ("Run/Left", new(-.48f, -.1f)), ("Run/Right", new(.48f, -.1f)),
    ];

    private static readonly (Direction2 Side, Vector2 At)[] parasiteAnchors =
        [(Direction2.Left, new(-.22f, .05f)), (Direction2.Right, new(.22f, .05f)), (Direction2.Left, new(-.18f, -.22f)), (Direction2.Right, new(.18f, -.22f))];

    public static SceneObject Build<T>(HeroType type, BasePlayerStats stats, Action<T> set) where T : UnitPlayer, new()
    {
        var hero = new T { heroType = type, baseStats = stats, hitSfxDelay = -1 };
        var root = new SceneObject(type.ToString()) { tag = Tags.Player, layer = Layers.Player };
        root.Add(hero);
        hero.body = root.Add<Body>();
        hero.circleCollider = root.Add<CircleCollider>(c =>
        {
            c.radius = FeetRadius;
            c.offset = Feet;
        });
        root.Add<AdjustPlayersCollider>();
        hero.vfx = root.Add<FXEventSystem>(v => v.SetWounds("Blood"));
        hero.vfx.blinkOutline = Color.White;
        hero.unitSfx = root.Add<UnitSFX>(s =>
        {
            s.hitSounds = $"Heroes/{type}/Hit";
            s.deathSounds = $"Heroes/{type}/Die";
            s.randomizePitch = false;
        });
        hero.itemDropper = root.Add<ItemDropper>(d => d.agent = DroppingAgent.Player);
        root.Add<VibrationUnitPlayerHandler>(v => v.damageLimit = 2);
        root.Add<Resurrection>(r => r.ressurectAnimation = Template.Get("Effects/Resurrection"));
        AddFigure(hero, root);
        AddColliders(hero, root);
        AddReach(hero, root);
        HeroRemarks.AddTo(hero);
        hero.unitSfx.surfaceDetector = Sense(root, "Soles", SoleRadius).Add<FloorSurfaceDetector>();
        foreach (var (path, at) in muzzles) Anchor(root, "ShootPositions/" + path, at);
        root.Child("ParasiteSlots",
            o => hero.parasiteSlots = [.. parasiteAnchors.Select(a => Anchor(o, a.Side.ToString() + a.At, a.At).Add<ParasiteSlot>(s => s.dir = a.Side))]);
        set(hero);
        return root;
    }

    public static BasePlayerStats Stats(int health, int energy, float regeneration, float speed) => new()
    {
        health = health, healthLimit = health, energy = energy, energyLimit = energy, energyRegenration = regeneration,
        mind = Mind, mindLimit = Mind, movementSpeed = speed, movementSpeedCoefficient = 1, sight = 1,
        database = Resources.Load<GameDifficultyDatabase>(GameDifficultyDatabase.path),
    };

    public static void AddGun(UnitPlayer hero, RangedWeaponParams parameters) =>
        hero.rangedWeapon = hero.Object.Add<RangedWeapon>(w => w.parameters = parameters);

    public static void AddBlade(UnitPlayer hero, PlayerMeleeParams parameters) =>
        hero.meleeWeapon = hero.Object.Add<MeleeWeapon>(w => w.parameters = parameters);

    public static EffectContainer OnHit(SpecialEffectType type, float value, int seconds = 0) =>
        new() { activationType = EffectActivationType.OnHit, effectFactory = new() { effectType = type, value = value, duration = seconds } };

    public static void AddRollShadow(RollingHero hero) => hero.Object.Child("RollShadow", o =>
    {
        var anchor = o.Child("Anchor");
        hero.flipShadow = o.Add(new FlipPlayerShadow
        {
            shadowAnchor = anchor,
            shadows = [.. FlipPlayerShadow.Directions.Select(Shadow)],
            mask = o.Child("Mask").Add(new SpriteMask()),
        });

        SpriteView Shadow(Direction4 side) =>
            anchor.Child(side.ToString()).Add(new SpriteView($"Shadows/Roll{side}", "Player") { isLit = false, masked = MaskUse.Inside });
    });

    /// <summary>Dust that he kicks up where he takes off, and where he lands.</summary>
    public static void AddRollDust(RollingHero hero)
    {
        hero.OnRollBegin += Raise;
        hero.OnRollEnd += Raise;

        void Raise()
        {
            var dust = Template.Get("Effects/RollDust").Make(Room.Of(hero.Object)?.Object, hero.Feet).Get<SpriteView>()!;
            dust.Join(hero.mainSprite);
            dust.flipX = hero.mainSprite.flipX;
        }
    }

    [Template("Effects/RollDust")]
    private static SceneObject RollDust() => ShortVisual.Build("RollDust", dust =>
    {
        dust.Get<SpriteView>()!.isLit = true;
        dust.Add<AnimationDestroy>();
    });

    private static void AddFigure(UnitPlayer hero, SceneObject root)
    {
        var figure = Anchor(root, "Figure", Feet);
        hero.depthReference = hero.effectsPivot = figure;
        hero.mainSprite = figure.Add<SpriteView>(v =>
        {
            v.sortingLayer = "Player";
            v.wades = true;
        });
        hero.spriteOrder = figure.Add(new SpriteOrder { isStatic = false });
        hero.anim = figure.Add<Animator>(a => a.look = Sprites.GetLook($"Heroes/{hero.heroType}"));
        hero.shadow = figure.Add<GroundShadow>();
        StateMachineIdentifier.AddTo(hero.anim);
        SpriteReflection.AddTo(hero.mainSprite);
        PlayerLight.AddTo(Anchor(root, "Lantern", Feet));
        Anchor(root, "MovingLight", Feet).Add<LightSource>(l =>
        {
            l.radius = LanternRadius;
            l.color = Lantern;
            l.intensity = LanternStrength;
        });
    }

    /// <summary>Shots hit the whole body, traps only the part near the floor. Doors react to the root, so no child has its tag.</summary>
    private static void AddColliders(UnitPlayer hero, SceneObject root)
    {
        root.Child("Body", o => o.Add<BoxCollider>(b =>
        {
            b.size = new(.5f, .75f);
            b.isTrigger = true;
        }));
        root.Child("HurtBox", o =>
        {
            o.tag = Tags.Trigger;
            o.localPosition = Feet;
            o.Add<BoxCollider>(b =>
            {
                b.size = new(.5f, .3f);
                b.isTrigger = true;
            });
        });
        root.Child("DeadColliderContainer", o => o.Child("Corpse", corpse =>
        {
            corpse.localPosition = Feet + new Vector2(-.2f, 0);
            corpse.Add<BoxCollider>(b => b.size = new(.8f, .3f));
            corpse.SetActive(false);
            hero.deadCollider = corpse;
        }));
    }

    private static void AddReach(UnitPlayer hero, SceneObject root)
    {
        hero.triggerIteractiveObjects = root.Add<PlayerTriggerInteractiveObjects>(p =>
        {
            p.roomItemsTrigger = Reach(roomTags);
            p.inventoryItemsTrigger = Reach(pickupTags);
        });

        TriggerInteractiveObject Reach(Tag[] tags) => Sense(root, "Reach of " + tags[0], UseRadius).Add<TriggerInteractiveObject>(t => t.tagsTrigger = tags);
    }

    /// <summary>Adds a trigger circle around the feet that detects objects; it can't be hit.</summary>
    private static SceneObject Sense(SceneObject root, string name, float radius)
    {
        var area = Anchor(root, name, Feet);
        area.layer = Layers.NoRaycast;
        area.Add<CircleCollider>(c =>
        {
            c.radius = radius;
            c.isTrigger = true;
        });
        return area;
    }

    /// <summary>An empty child at the end of a path below the root.</summary>
    public static SceneObject Anchor(SceneObject root, string path, Vector2 at)
    {
        var parent = root;
        foreach (var name in path.Split('/')) parent = parent.Find(name) ?? parent.Child(name);
        parent.localPosition = at;
        return parent;
    }
}
