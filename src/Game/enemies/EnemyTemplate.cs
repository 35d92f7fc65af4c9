/// <summary>Puts an enemy's object together. Its place is the middle of a man's body; picture, shadow and feet stand half a unit below.</summary>
public static class EnemyTemplate
{
    /// <summary>Units from its place down to its feet.</summary>
    public const float FootDepth = 0.5f;

    /// <summary>The radius in units. It is the same for all kinds, or the big ones would catch on corners of the navigation map.</summary>
    private const float FeetRadius = 0.25f;
    private const float Drag = 5;
    private const float HidesAMan = 1.4f, HiddenByAMan = .9f;       // units of height

    private static readonly Vector2 feet = new(0, -FootDepth), man = new(0.6f, 1);

    /// <param name="voice">Family of its cries, below "Voices".</param>
    /// <param name="walk">Its step sounds, below "Walks"; null for kinds that float.</param>
    /// <param name="wounds">The splash shown when it is hit, below "Splashes".</param>
    /// <param name="sheet">Sets its numbers with the helpers of <see cref="EnemySheet"/>.</param>
    /// <param name="size">Width and height above the feet that can be hit, in units. The big ones are heavier.</param>
    /// <param name="says">Its remarks; null for a silent kind.</param>
    public static SceneObject Build<T>(string voice, string? walk, string wounds, Action<T> sheet, Vector2? size = null, Remarks? says = null)
        where T : UnitEnemy, new()
    {
        var root = new SceneObject(typeof(T).Name) { layer = Layers.Enemy };
        var enemy = root.Add<T>();
        enemy.sfx = root.Add<UnitSFX>(sfx => sfx.SetVoice(voice, walk));
        enemy.vfx = root.Add<FXEventSystem>(vfx => vfx.SetWounds(wounds));
        enemy.agent = root.Add<EnemyPathAgent>(agent => agent.offset = feet);
        AddPicture(enemy);
        sheet(enemy);
        AddBody(enemy, size ?? man);
        says?.AddTo(enemy, top: (size ?? man).Y - FootDepth);
        if (enemy.monsterRole is EnemyRole.MiniBoss or EnemyRole.BigBoss) root.Add<GrandDeath>();
        if (size?.Y >= HidesAMan) root.Add<HeroShowsThrough>();
        if (enemy is BrawlerKind && size?.Y < HiddenByAMan) root.Add<ShowsBeforeHero>();
        // or a crowbar, a roar or the Witch's ice would hold them still to their end
        if (enemy.monsterRole is EnemyRole.MiniBoss or EnemyRole.BigBoss) enemy.effectImmunity |= EffectImmunity.Stun | EffectImmunity.Freeze;
        if (enemy.monsterType == EnemyType.Generator) enemy.effectImmunity |= EffectImmunity.Stun;   // nests work by a timer, not by a clip
        if (Sprites.FindLook("Remains/" + root.name) is { } remains) root.Add(new Remains { look = remains });
        return root;
    }

    private static void AddPicture(UnitEnemy enemy) => enemy.Object.Child("Picture", picture =>
    {
        picture.localPosition = feet;
        enemy.spriteRenderer = picture.Add(new SpriteView("", "Player") { wades = true });
        enemy.spriteReflection = SpriteReflection.AddTo(enemy.spriteRenderer);
        enemy.spriteOrder = picture.Add(new SpriteOrder { isStatic = false });
        enemy.effectsPivot = picture;
        enemy.anim = picture.Add<Animator>(anim => anim.look = Sprites.GetLook("Enemies/" + enemy.Object.name));
    });

    /// <summary>Walls alone stop a flyer, and it keeps no light from the floor. Nothing moves a nest or a turret.</summary>
    private static void AddBody(UnitEnemy enemy, Vector2 size)
    {
        var root = enemy.Object;
        bool flies = enemy.monsterType == EnemyType.Flying;
        enemy.body = root.Add<Body>(body =>
        {
            body.drag = Drag;
            body.mass = MathF.Max(1, size.X * size.Y);
            body.isFixed = enemy.monsterType is EnemyType.Generator or EnemyType.Turret;
        });
        enemy.damageReciever = root.Add<BoxCollider>(box =>
        {
            box.size = size;
            box.offset = feet + new Vector2(0, size.Y / 2);
            box.isTrigger = true;
        });
        var stand = flies ? root.Child("Body", body => body.layer = Layers.Flyer) : root;
        enemy.obstacleCollider = stand.Add<CircleCollider>(circle =>
        {
            circle.radius = FeetRadius;
            circle.offset = feet;
        });
        enemy.shadow = root.Child("Shadow", shadow =>
        {
            shadow.localPosition = feet;
            shadow.Add<GroundShadow>(s =>
            {
                s.radius = size.X / 2;
                s.blocksLight = !flies;
            });
        });
    }
}
