/// <summary>Where the hero is, and whether he can be struck from here.</summary>
public abstract partial class UnitEnemy
{
    private const float SightRay = 20;                              // units
    private const float LeastTurn = 0.05f;                          // sideways share of its movement from which it turns
    private const float PlacePitch = .5f;                           // units between two places where it may stand

    [SurvivesReset] private static readonly Hit[] hitResults = new Hit[20];
    [SurvivesReset] private static readonly HashSet<SceneObject> passedObjects = [];
    private static readonly LayerMask hitPlayerMask = LayerMask.Of(Layers.Player, Layers.Wall, Layers.Border, Layers.Item);
    private static readonly Layer wallLayerId = Layers.Wall;
    private static readonly Vector2 besidePlace = new(0, .1f);

    private static bool IsPlayerVisible => PlayerManager.instancePlayer is { exists: true, isDead: false, isInvisible: false };

    public bool IsPlayerSeen() => IsPlayerVisible && (alwaysSeePlayer || GetDistanceToPlayer() <= unitStatsManager.SightModified);

    public float GetDistanceToPlayer() => PlayerManager.instancePlayer is { } player ? Vector2.Distance(player.Center, Center) : float.MaxValue;

    public virtual bool IsPlayerInMeleeRange() => GetDistanceToPlayer() <= meleeParams.AtkRange;

    public bool IsWithinShootRange() => IsWithinShootRange(GetDistanceToPlayer());

    private bool IsWithinShootRange(float distance) => distance >= rangedParameters.minShootRange && distance <= rangedParameters.AtkRange;

    protected bool IsPlayerBetween(float least, float most) => GetDistanceToPlayer() is var distance && distance >= least && distance <= most;

    /// <summary>Within range, in one of the two level cones, and in a free line of fire.</summary>
    public virtual bool IsPlayerInShootArea() => CanShootFrom(Center);

    /// <summary>Whether the hero would be in its shoot area if the middle of its body were at a place.</summary>
    private bool CanShootFrom(Vector2 place)
    {
        if (PlayerManager.instancePlayer is not { Center: var hero } || !IsWithinShootRange(Vector2.Distance(hero, place))) return false;
        var muzzle = MuzzleAt(place, hero);
        return IsInCone(hero - muzzle) && CanHitPlayer(place, muzzle);
    }

    /// <summary>Where its shots at the hero would leave if the middle of its body were at a place.</summary>
    private Vector2 MuzzleAt(Vector2 place, Vector2 hero)
    {
        var muzzle = GetShootPosition() - Center;
        if (IsLeft(hero - place) != IsFlippingToAttack()) muzzle.X = -muzzle.X;
        return place + muzzle;
    }

    private bool IsInCone(Vector2 way)
    {
        float cone = rangedParameters.shootingAngle, angle = AngleHelper.Vector2Angle(way);
        return angle <= cone || angle >= 360 - cone || angle >= 180 - cone && angle <= 180 + cone;
    }

    public virtual List<NewSpell> GetSpells() => [];

    /// <summary>Returns the origin of shots; kinds with a gun return its muzzle.</summary>
    public virtual Vector2 GetShootPosition() => Center;

    /// <summary>
    /// Casts a ray to the hero, as thick as a shot: a thin one finds slits between shelves. Whatever the muzzle is in or against doesn't count.
    /// The room's outline stops only feet; what stops a shot is that it leaves the room.
    /// </summary>
    public bool CanHitPlayer() => CanHitPlayer(Center, GetShootPosition());

    private static bool CanHitPlayer(Vector2 place, Vector2 muzzle)
    {
        if (PlayerManager.instancePlayer is not { } player) return false;
        var from = Bullet.IsInRoom(muzzle) ? muzzle : place;        // a gun that reaches into a wall doesn't shoot through it
        if (Bullet.LeavesRoom(from, player.Center)) return false;
        var way = player.Center - muzzle;
        bool isUp = AngleHelper.Vector2Direction4(way) == Direction4.Up;
        passedObjects.Clear();
        var passed = new Muzzle(passedObjects);
        int count = Physics.CircleCast(muzzle, Bullet.FoeRadius + Bullet.TouchMargin, way, SightRay, hitResults, hitPlayerMask);
        foreach (var hit in hitResults.AsSpan(0, count))
        {
            if (hit.collider.Object.IsBelow(player.Object)) return true;
            bool isWall = hit.collider.layer == wallLayerId;
            if (Bullet.IsOutline(hit.collider) || Bullet.IsBehindHero(hit.collider) || isWall && Bullet.PassesBefore(hit, player.Center)) continue;
            if (!isWall && isUp || !passed.Passes(hit, isWall, isNear: hit.distance == 0)) return false;
        }
        return true;
    }

    /// <summary>Returns a place beside the hero from which he can be shot, on the enemy's side of him if the room allows.</summary>
    public Vector2 GetClosestShootingPoint(float attackDistance)
    {
        const int tries = 20;
        if (ZoneManager.Instance?.actualRoom is not { } room || PlayerManager.instancePlayer is not { } player) return Center;
        var bounds = room.GetBounds(0);
        int side = AngleHelper.Vector2Direction2(player.Center - Center) == Direction2.Right ? -1 : 1;
        float spread = MathF.Sin(rangedParameters.shootingAngle * MathF.PI / 180) * attackDistance;
        for (int i = 0; i < tries; i++)
        {
            var way = new Vector2(attackDistance, RandomHelper.Float(-spread, spread));
            var point = player.Center + way * new Vector2(side, 1);
            if (point.X < bounds.min.X || point.X > bounds.max.X) point = player.Center + way * new Vector2(-side, 1);
            if (room.IsPointWithinRoom(point + Feet - Center)) return point;     // at the upper wall bodies rise above the floor
        }
        return room.center;
    }

    /// <summary>The closest shooting point, or where that is blocked, the nearest place from which it could shoot. Null when there is none.</summary>
    public Vector2? FindShootingPoint(float attackDistance)
    {
        if (PlayerManager.instancePlayer is not { Center: var hero }) return null;
        var beside = GetClosestShootingPoint(attackDistance);
        if (IsWithinShootRange(Vector2.Distance(hero, beside)) && IsInCone(hero - beside) && CanHitPlayer(beside, MuzzleAt(beside, hero)) && CanGoTo(beside))
            return beside;
        return ShootArea(hero).OrderBy(place => Vector2.DistanceSquared(place, Center)).Where(IsShootingPoint)
            .Select(place => (Vector2?)place).FirstOrDefault();
    }

    /// <summary>Places all over its shoot area, as if the floor were bare.</summary>
    private IEnumerable<Vector2> ShootArea(Vector2 hero)
    {
        for (float distance = rangedParameters.minShootRange + PlacePitch / 2; distance < rangedParameters.AtkRange; distance += PlacePitch)
            foreach (int side in (int[])[0, 180])
                foreach (float share in (float[])[0, -.45f, .45f, -.9f, .9f])
                    yield return AngleHelper.GetPos(hero, side + share * rangedParameters.shootingAngle, distance);
    }

    /// <summary>Whether it can go to a place and shoot from there, even if it stops a little beside it.</summary>
    private bool IsShootingPoint(Vector2 place) => CanGoTo(place) && CanShootFrom(place + besidePlace) && CanShootFrom(place - besidePlace);

    /// <summary>Whether there is room for it, and a way. The place where it stands is none.</summary>
    private bool CanGoTo(Vector2 place) => Vector2.Distance(place, Center) > PlacePitch && agent?.CanBringCenterTo(place) != false;

    // ---- facing

    /// <summary>What is mirrored with the picture, such as a long shadow or the light of a lamp that it carries.</summary>
    protected virtual SceneObject? Mirrored => null;

    public virtual void FlipSprite(bool isFlipped)
    {
        spriteRenderer.flipX = isFlipped;
        Mirrored?.localScale = new(isFlipped ? -1 : 1, 1);
    }

    /// <summary>Turns to the movement and returns true when it now faces left. A nearly vertical movement changes nothing and returns false.</summary>
    public bool FlipToMovement()
    {
        float across = agent?.movingDirection.X ?? 0;
        if (MathF.Abs(across) < LeastTurn) return false;
        FlipSprite(across < 0);
        return across < 0;
    }

    public bool FlipToAttackDirection()
    {
        bool left = IsFlippingToAttack();
        FlipSprite(left);
        return left;
    }

    public bool IsFlippingToAttack() => PlayerManager.instancePlayer is { } player && IsLeft(player.Center - Center);

    private static bool IsLeft(Vector2 way) => AngleHelper.Vector2Direction2(way) == Direction2.Left;
}
