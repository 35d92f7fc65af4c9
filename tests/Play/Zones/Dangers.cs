/// <summary>
/// What a player sees coming: shots, announced blows, marks on the floor and traps. He notices each after a human delay, and some not at all.
/// </summary>
internal sealed class Dangers
{
    /// <summary>Seconds that he looks ahead.</summary>
    public const float Horizon = .6f;

    private const float Stride = .05f;                              // seconds between two looks along a way
    private const float Quickest = .2f, Slowest = .4f;              // seconds until he reacts
    private const float Overlooked = .15f;                          // share of all shots and blows
    private const float WindUp = .23f;                              // seconds until a blow lands, at speed 1
    private const float Margin = .12f, Thorn = .45f, Blast = 1.6f;  // units
    private const float TrapWeight = .3f;                           // of a hit

    /// <summary>Half the size of what shots hit, and of what traps hit.</summary>
    private static readonly Vector2 Body = new(.25f, .45f), Soles = new(.25f, .15f);

    /// <summary>An ellipse that the middle of the hero must stay out of, from some seconds on.</summary>
    private readonly record struct Danger(Vector2 Place, Vector2 Velocity, Vector2 Extent, float From, bool IsTrap);

    private readonly record struct Sighting(Vector2 Place, float Since, float NoticedAt);

    private readonly Random attention = new(GameRandom.common.Int(0, int.MaxValue));
    private readonly List<Danger> noticed = [];
    private readonly Dictionary<UnitEnemy, bool> hasStruck = [];
    private Dictionary<Component, Sighting> before = [], now = [];
    private float lookedAt;

    /// <summary>When set, he accepts what traps do to him.</summary>
    public bool bravesTraps;

    public void Look(UnitPlayer hero)
    {
        (before, now) = (now, before);
        now.Clear();
        noticed.Clear();
        var up = hero.Center - hero.Feet;
        foreach (var shot in World.FindAll<Bullet>())
        {
            if (shot is FallingBullet) See(shot, shot.Object.position, new(Blast));
            else if (shot.Object.layer == Layers.FoeShot) See(shot, shot.Object.position, Body + new Vector2(Bullet.FoeRadius));
        }
        foreach (var foe in World.FindAll<UnitEnemy>())
            if (IsWindingUp(foe)) See(foe, foe.Center, new(foe.meleeParams.AtkRange), foe.currentState is FlagState ? WindUp / foe.meleeParams.AtkSpeed : 0);
        foreach (var thorn in World.FindAll<GroundThorn>()) See(thorn, thorn.Object.position + up, Soles + new Vector2(Thorn));
        foreach (var grenade in World.FindAll<GrenadeProp>())
            if (grenade is { fuse.isActiveInScene: true, isIgnorePlayer: false }) See(grenade, grenade.Object.position, new(grenade._radius + Margin));
        if (!bravesTraps) SeeTraps(up);
        lookedAt = Clock.now;
    }

    /// <summary>How bad it is to walk this way for some seconds and then stand, and in how many seconds the first hit would come.</summary>
    public (float Harm, float HitIn) Judge(Vector2 from, Vector2 velocity, float seconds)
    {
        float harm = 0, hitIn = float.MaxValue;
        foreach (var danger in noticed)
            for (float time = MathF.Max(Stride, danger.From); time <= Horizon; time += Stride)
            {
                float nearness = ((from + velocity * MathF.Min(time, seconds) - danger.Place - danger.Velocity * time) / danger.Extent).LengthSquared();
                if (nearness >= 1 || danger.IsTrap && time > Horizon / 2) continue;
                harm += (2 - nearness) * (1 - time) * (danger.IsTrap ? TrapWeight : 1);
                if (!danger.IsTrap) hitIn = MathF.Min(hitIn, time);
            }
        return (harm, hitIn);
    }

    private void See(Component thing, Vector2 place, Vector2 extent, float landsAfter = 0)
    {
        if (!before.TryGetValue(thing, out var seen)) seen = new(place, Clock.now, Clock.now + Delay());
        now[thing] = seen with { Place = place };
        if (Clock.now < seen.NoticedAt || Clock.now == lookedAt) return;
        var velocity = (place - seen.Place) / (Clock.now - lookedAt);
        noticed.Add(new(place, velocity, extent + new Vector2(Margin), seen.Since + landsAfter - Clock.now, IsTrap: false));
    }

    private float Delay() => attention.NextSingle() < Overlooked ? Horizon * 3 : float.Lerp(Quickest, Slowest, attention.NextSingle());

    private void SeeTraps(Vector2 up)
    {
        foreach (var trap in World.FindAll<Trap>()) if (trap is not MineTrap { isDetonate: true }) Add(trap.hitZone);
        foreach (var area in World.FindAll<DamageArea>()) if (area.damageMask.Contains(Layers.Player)) Add(area.Get<Collider>());
        foreach (var pipe in World.FindAll<DamagingItem>()) Add(pipe.Get<Collider>());

        void Add(Collider? zone)
        {
            if (zone is { isRunning: true, bounds: var box })
                noticed.Add(new(box.center + up, Vector2.Zero, box.size / 2 + Soles + new Vector2(Margin), From: 0, IsTrap: true));
        }
    }

    /// <summary>True from the start of a blow's clip until it lands.</summary>
    private bool IsWindingUp(UnitEnemy foe)
    {
        if (hasStruck.TryAdd(foe, false))
        {
            foe.anim.Entered += _ => hasStruck[foe] = false;
            foe.anim.Raised += name => hasStruck[foe] |= name == "AttackTrigger";
        }
        return !hasStruck[foe] && foe.currentState is CommonMeleeAttack or CommonJumpingMeleeAttack or ConstructFastJumpAttack or SpiderJump or SlimeAttack
            or MiniSlimeAttack or InsectsAttack or WormMelee or TentacleAttack or ShoggothGeneratorMelee or ParasiteMelee or ParasiteJump
            or TwistedMountFlight or AvatarRunningAttack or AvatarKiteAttack or AvatarSpecialAttack;
    }
}
