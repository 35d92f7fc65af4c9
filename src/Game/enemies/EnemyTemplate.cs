/// <summary>Puts an enemy's object together. Its place is the middle of its body; picture, shadow and feet stand half a unit below.</summary>
public static class EnemyTemplate
{
    /// <summary>Units from the middle of a body down to its feet.</summary>
    public const float FootDepth = 0.5f;

    /// <param name="voice">Family of its cries.</param>
    /// <param name="walk">What its steps sound like; none for those who float.</param>
    /// <param name="size">Width and height that can be hit, in units.</param>
    /// <param name="feet">Radius in which it stands in the way.</param>
    /// <param name="flies">Walls alone stop its body, and it keeps no light from the floor.</param>
    public static SceneObject Build<T>(string voice, string? walk, Action<T> set, Vector2? size = null, float feet = 0.25f, bool flies = false, string? look = null)
        where T : UnitEnemy, new()
    {
        var kind = new T();
        var root = new SceneObject(typeof(T).Name) { layer = "Enemy" };
        root.Add(kind);
        kind.body = root.Add<Body>(b => b.drag = 5);
        kind.damageReciever = root.Add<BoxCollider>(c => (c.size, c.isTrigger) = (size ?? new(0.6f, 1), true));
        var stand = flies ? root.Child("Body", body => body.layer = "Flyer") : root;
        kind.obstacleCollider = stand.Add<CircleCollider>(c => (c.radius, c.offset) = (feet, new(0, -FootDepth)));
        kind.agent = root.Add<EnemyPathAgent>(a => a.offset = new(0, -FootDepth));
        kind.sfx = root.Add<UnitSFX>(s => s.SetVoice(voice, walk));
        kind.vfx = root.Add<FXEventSystem>();
        root.Child("Picture", picture =>
        {
            picture.localPosition = new(0, -FootDepth);
            kind.spriteRenderer = picture.Add(new SpriteView("", "Player") { reflects = true });
            kind.anim = picture.Add<Animator>(a => a.look = Sprites.FindLook("Enemies/" + (look ?? typeof(T).Name)));
        });
        root.Child("Shadow", shadow =>
        {
            shadow.localPosition = new(0, -FootDepth);
            shadow.Add<GroundShadow>(s => (s.radius, s.blocksLight) = (feet + 0.05f, !flies));
            kind.shadow = shadow;
        });
        set(kind);
        return root;
    }

    // ---- the lines of a kind's sheet of numbers

    /// <param name="hit">Percents that a hit staggers it.</param>
    /// <param name="special">Percents that it rages when it could.</param>
    public static void Is(this UnitEnemy enemy, EnemyType type, EnemyRace race, int health, float speed, float sight, int hit, int special = 0, EnemyRole role = EnemyRole.Common)
    {
        (enemy.monsterType, enemy.monsterRace, enemy.monsterRole) = (type, race, role);
        enemy.enemyBaseStats = new() { health = health, movementSpeed = speed, sight = sight };
        (enemy.hitAnimationChance, enemy.specialAnimationChance) = (hit, special);
        enemy.dieEvents = EnemyDrops.Of(enemy);
    }

    /// <summary>Whole percents of each type that do it no harm.</summary>
    public static void Resists(this UnitEnemy enemy, params (DamageType Type, int Percents)[] resists)
    {
        foreach (var (type, percents) in resists) enemy.baseDamageResists.Find(r => r.type == type)!.value = percents;
    }

    /// <param name="speed">Of the clip: the blow lands 0.23 s / speed after it begins.</param>
    public static void Strikes(this UnitEnemy enemy, float damage, float range, float speed, DamageType type = DamageType.Physical) =>
        enemy.meleeParams = new() { allDamage = [new() { type = type, value = damage }], atkRange = range, atkSpeed = speed };

    /// <param name="flight">Units a second.</param>
    /// <param name="speed">Of the clip: the shot leaves 0.1 s / speed after it begins.</param>
    /// <param name="shot">Its projectile, below "Shots".</param>
    /// <param name="flash">At its muzzle, below "Flashes".</param>
    public static void Shoots(this UnitEnemy enemy, float damage, float flight, float from, float to, float speed, string shot, DamageType type = DamageType.Physical, string? flash = null) =>
        enemy.rangedParameters = new()
        {
            allDamage = [new() { type = type, value = damage }], projectileSpeed = flight, minShootRange = from, atkRange = to, atkSpeed = speed,
            bulletTemplate = Template.Get("Shots/" + shot), gunFireTemplate = flash == null ? null : Template.Get("Flashes/" + flash),
        };

    /// <summary>Two points, for the left and for the right side, in units from the middle of the body.</summary>
    public static SceneObject[] Anchors(this UnitEnemy enemy, string name, float across, float up) =>
    [
        enemy.Object.Child(name + "Left", a => a.localPosition = new(-across, up)),
        enemy.Object.Child(name + "Right", a => a.localPosition = new(across, up)),
    ];

    /// <summary>A spell that throws one shot at the hero.</summary>
    /// <param name="shot">Its projectile, below "Shots".</param>
    public static NewSpell Casts(this UnitEnemy enemy, float damage, float flight, string shot, DamageType type = DamageType.Physical) =>
        enemy.Object.Add<ProjectileCast>(spell =>
        {
            (spell.projectileTemplate, spell.projectileSpeed, spell.sfx) = (Template.Get("Shots/" + shot), flight, enemy.sfx);
            spell.specialEffects = [new() { effectFactory = new() { effectType = SpecialEffectType.Damage, damageType = type, value = damage } }];
        });

    /// <summary>A light that is shown while it casts.</summary>
    public static SceneObject Glow(this UnitEnemy enemy, Color color)
    {
        var glow = enemy.Object.Child("Glow", g => g.Add<LightSource>(l => (l.radius, l.color, l.offset) = (2.2f, color, new(0, -FootDepth))));
        glow.SetActive(false);
        return glow;
    }
}
