/// <summary>
/// What a player sees coming: shots, announced blows, marks on the floor and traps. He notices each after a human delay, sooner when he expects it.
/// </summary>
internal sealed class Dangers(float slowness)
{
    /// <summary>Seconds that he looks ahead.</summary>
    public const float Horizon = .6f;

    private const float Stride = .05f;                              // seconds between two looks along a way
    private const float Surprised = .3f, Prepared = .15f;           // seconds until he reacts, give or take a third
    private const float Overlooked = .1f;                           // share of all dangers that he sees too late
    private const float BlowTime = .15f;                            // seconds for which he keeps clear after a blow is due
    private const float Margin = .12f, Thorn = .45f, Blast = 1.6f;  // units
    private const float Tickle = .25f;                              // health; he doesn't run from less
    private const float TrapWeight = .3f;                           // of a hit

    /// <summary>Half the size of what shots hit, and of what traps hit.</summary>
    private static readonly Vector2 Body = new(.25f, .45f), Soles = new(.25f);

    /// <summary>An ellipse or a box that the middle of the hero must stay out of, between two times from now.</summary>
    private readonly record struct Danger(Vector2 Place, Vector2 Velocity, Vector2 Extent, float From, float Until, bool IsTrap = false, bool IsBox = false);

    private readonly record struct Sighting(Vector2 Place, float NoticedAt);

    private readonly Random attention = new(GameRandom.common.Int(0, int.MaxValue));
    private readonly List<Danger> noticed = [];
    private readonly Dictionary<UnitEnemy, FoeRhythm> rhythms = [];

    /// <summary>The wind-ups that he has seen, by the name of the kind.</summary>
    private readonly Dictionary<string, Dictionary<string, float>> kinds = [];
    private Dictionary<Component, Sighting> before = [], now = [];
    private float lookedAt, expectsShotsUntil;

    /// <summary>When set, he accepts what traps do to him.</summary>
    public bool bravesTraps;

    /// <summary>He accepts what this foe's own light does to him.</summary>
    public UnitEnemy? bravesLightOf;

    public bool IsCalm => noticed.Count == 0;

    public void Look(UnitPlayer hero)
    {
        (before, now) = (now, before);
        now.Clear();
        noticed.Clear();
        var up = hero.Center - hero.Feet;
        foreach (var foe in World.FindAll<UnitEnemy>())
        {
            if (foe.anim.GetFlag("Kindle")) expectsShotsUntil = Clock.now + Surprised;
            if (!rhythms.TryGetValue(foe, out var rhythm)) rhythms[foe] = rhythm = new(foe, KnownOf(foe));
            if (rhythm.IsAboutToStrike && foe.meleeParams.allDamage.Sum(damage => damage.value) <= Tickle) continue;
            if (rhythm.IsAboutToStrike) See(foe, new(foe.meleeParams.AtkRange), rhythm.IsKnown, rhythm.LandsIn);
            else if (rhythm.IsAboutToBurst) See(foe, new(Blast), rhythm.IsKnown);
            else if (rhythm.IsAboutToShoot && Clock.now - rhythm.since > Prepared) expectsShotsUntil = Clock.now + Surprised;
        }
        foreach (var shot in World.FindAll<Bullet>())
        {
            if (shot is FallingBullet) See(shot, new(Blast));
            else if (shot.Object.layer == Layers.FoeShot) See(shot, Body + new Vector2(Bullet.FoeRadius), isExpected: Clock.now < expectsShotsUntil);
        }
        foreach (var thorn in World.FindAll<GroundThorn>()) See(thorn, Soles + new Vector2(Thorn), offset: up);
        foreach (var grenade in World.FindAll<GrenadeProp>())
            if (grenade is { fuse.isActiveInScene: true, isIgnorePlayer: false }) See(grenade, new(grenade._radius + Margin));
        if (!bravesTraps) SeeTraps(up);
        lookedAt = Clock.now;
    }

    /// <summary>How bad it is to walk this way for some seconds and then stand, and in how many seconds the first hit would come.</summary>
    public (float Harm, float HitIn) Judge(Vector2 from, Vector2 velocity, float seconds)
    {
        float harm = 0, hitIn = float.MaxValue;
        foreach (var danger in noticed)
            for (float time = MathF.Max(Stride, danger.From); time <= danger.Until; time += Stride)
            {
                var offset = (from + velocity * MathF.Min(time, seconds) - danger.Place - danger.Velocity * time) / danger.Extent;
                float nearness = danger.IsBox ? MathF.Max(MathF.Abs(offset.X), MathF.Abs(offset.Y)) : offset.LengthSquared();
                if (nearness >= 1) continue;
                harm += (2 - nearness) * (1 - time) * (danger.IsTrap ? TrapWeight : 1);
                if (!danger.IsTrap) hitIn = MathF.Min(hitIn, time);
            }
        return (harm, hitIn);
    }

    private Dictionary<string, float> KnownOf(UnitEnemy foe)
    {
        if (!kinds.TryGetValue(foe.Object.name, out var known)) kinds[foe.Object.name] = known = [];
        return known;
    }

    private void See(Component thing, Vector2 extent, bool isExpected = false, float? landsIn = null, Vector2 offset = default)
    {
        var place = thing.Object.position + offset;
        if (!before.TryGetValue(thing, out var seen)) seen = new(place, Clock.now + Delay(isExpected));
        now[thing] = seen with { Place = place };
        if (Clock.now < seen.NoticedAt || Clock.now == lookedAt) return;
        var velocity = (place - seen.Place) / (Clock.now - lookedAt);
        noticed.Add(new(place, velocity, extent + new Vector2(Margin), From: landsIn ?? 0, Until: MathF.Max(0, landsIn ?? Horizon) + BlowTime));
    }

    private float Delay(bool isExpected)
    {
        if (attention.NextSingle() < Overlooked) return slowness * 2 * Surprised;
        return slowness * (isExpected ? Prepared : Surprised) * float.Lerp(2 / 3f, 4 / 3f, attention.NextSingle());
    }

    private void SeeTraps(Vector2 up)
    {
        foreach (var trap in World.FindAll<Trap>()) if (trap is not MineTrap { isDetonate: true }) Add(trap.hitZone);
        foreach (var area in World.FindAll<DamageArea>())
            if (area.damageMask.Contains(Layers.Player) && area.Object.GetAbove<UnitEnemy>() is var owner && (owner == null || owner != bravesLightOf))
                Add(area.Get<Collider>());
        foreach (var pipe in World.FindAll<DamagingItem>()) Add(pipe.Get<Collider>());
        foreach (var drain in World.FindAll<TentacleTrap>()) Add(drain.Object.Find("Reach")?.Get<Collider>());
        if (ZoneManager.Instance is { actualRoom.isLiveMonsters: true })            // else nobody sets them off
        {
            foreach (var barrel in World.FindAll<ExplosiveBarrel>()) AddBlast(barrel, barrel._radius);
            foreach (var mine in World.FindAll<MineTrap>()) if (!mine.isDetonate) AddBlast(mine, mine.explosive.radius);
        }

        void AddBlast(Component thing, float radius) => AddArea(thing.Object.position, new(radius), isBox: false);

        void Add(Collider? zone)
        {
            if (zone is { isRunning: true, bounds: var box }) AddArea(box.center, box.size / 2 + Soles + new Vector2(Margin), zone is BoxCollider);
        }

        void AddArea(Vector2 place, Vector2 extent, bool isBox) =>
            noticed.Add(new(place + up, Vector2.Zero, extent, From: 0, Until: Horizon / 2, IsTrap: true, isBox));
    }
}
