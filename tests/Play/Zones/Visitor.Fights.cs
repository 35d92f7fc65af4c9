/// <summary>How the visitor fights: with a gun from a distance, with a blade from beside his foe, and with his hero's abilities where they fit.</summary>
internal sealed partial class Visitor
{
    private const float ShootingDistance = 4, Close = 2;            // units
    private const float InsideMuzzle = .5f;                         // units: what is nearer is struck, because shots begin beyond it

    /// <summary>Units beside the line of fire that must be free: a shot is wide and begins beside his middle, so it hits corners that a ray passes.</summary>
    private const float ShotRoom = .35f;

    /// <summary>The frontness from which a blade begins to strike a turret. A blow takes time, in which the shield comes after him.</summary>
    private const float WellBehind = -.4f;

    private static readonly LayerMask StopsShots = LayerMask.Of(Layers.Wall, Layers.Border, Layers.Item);
    private static readonly Direction4[] Sides = [Direction4.Left, Direction4.Right, Direction4.Up, Direction4.Down];

    private const int PatienceWithMine = 300;                       // frames
    private const float BetweenSlips = .3f;                         // seconds

    private readonly Dictionary<MineTrap, int> shotsAt = [];
    private readonly Hit[] hits = new Hit[1];
    private readonly Collider[] struck = new Collider[16];
    private bool isGoingRound;
    private Vector2 slip;
    private float slipsUntil;

    public bool usesAbilities = true;

    /// <summary>The most by which he aims beside his foe, in units for each unit between them.</summary>
    public float unsteadiness;

    /// <summary>The only ability that he uses then, over and over, and from nearby.</summary>
    public Key? trick;

    private void Fight(UnitEnemy target)
    {
        var way = target.Center - Hero.Center;
        bool isCovered = way.Length() >= InsideMuzzle
            && Physics.CircleCast(Hero.Center, ShotRoom, way, way.Length(), hits, StopsShots, triggers: false) > 0;
        if (way.Length() <= 2 * ShootingDistance) Hands.MoveTo(CameraView.main!.ToScreen(target.Center + Slip() * way.Length()));
        isGoingRound = target is CultistTurret turret && Frontness(turret) > (isGoingRound && Hero.rangedWeapon == null ? WellBehind : 0);
        if (isGoingRound) GoRound((CultistTurret)target);
        else if (Hero.rangedWeapon == null) Strike(target);
        else if (isFair) ShootFromAfar(target, way.Length(), isCovered);
        else Shoot(target, way.Length(), isCovered);
        if (IsImmune(target) && Clock.frameCount % PressFrames == 0) Hands.Press(Key.Q);
        if (!usesAbilities || isCovered || Clock.frameCount % PressFrames != 0 || (trick ?? AbilityFor(way.Length())) is not { } key) return;
        if (key == trick && Hero is Professor { shield.isActive: true }) return;        // it would switch off
        if (!isFair || key != Key.Space || Hero is Professor) Hands.Press(key);     // a fair player keeps his roll for dodging
    }

    /// <summary>How far beside his foe he aims, in units for each unit between them.</summary>
    private Vector2 Slip()
    {
        if (unsteadiness > 0 && Clock.now > slipsUntil) (slip, slipsUntil) = (RandomHelper.InsideCircle(unsteadiness), Clock.now + BetweenSlips);
        return slip;
    }

    /// <summary>It would take no harm from what he has in his hand. Without a found weapon he has his own, which hurts everybody.</summary>
    private static bool IsImmune(UnitEnemy target) =>
        (Hero.rangedWeapon?.parameters.allDamage ?? Hero.meleeWeapon!.parameters.allDamage)
        .TrueForAll(damage => target.unitStatsManager.GetTotalResistValue(damage.type) == 100);

    /// <summary>1 straight before it, -1 straight behind it.</summary>
    private static float Frontness(CultistTurret turret) =>
        Vector2.Dot(AngleHelper.DegreeToVector(turret.currentAngle), Vector2.Normalize(Hero.Center - turret.Center));

    /// <summary>Its shield covers its front, and it turns more slowly than he walks. He passes it on the nearer side, as the map doesn't know it.</summary>
    private void GoRound(CultistTurret turret)
    {
        if (StepsAside()) return;
        var front = AngleHelper.DegreeToVector(turret.currentAngle);
        var side = new Vector2(-front.Y, front.X);
        if (Vector2.Dot(side, Hero.Feet - turret.Feet) < 0) side = -side;
        WalkTo(turret.Feet + (side - front) * Close / 2);
    }

    private static Key? AbilityFor(float distance) => Hero switch
    {
        Detective when distance < InsideMuzzle => Key.F,
        Detective { inventory.specialSlot.isOccupied: true } when distance is > ShootingDistance and < ShootingDistance + 1 => Key.C,
        Professor { shield: var shield } when shield.isActive != distance < Close => Key.F,
        Professor { spell2.isAvailable: true } when distance < ShootingDistance => Key.Space,
        Professor { spell3.isAvailable: true } when distance < ShootingDistance => Key.C,
        Thief { spell1.isAvailable: true } when distance < ShootingDistance && Room.enemyList.Count > 2 => Key.F,
        Thief { spell3.isAvailable: true } when distance is > Close and < ShootingDistance => Key.C,
        Thief { spell2.isAvailable: true } when distance > Close && Room.enemyList.Count <= 2 => Key.Space,
        Witch { spell3.isAvailable: true } when distance < ShootingDistance && distance > Close == Hero.inventory!.specialSlot.isOccupied => Key.C,
        Witch { spell2.isAvailable: true } when distance < Close => Key.F,
        Witch { spell1.isAvailable: true } when distance > ShootingDistance + Close => Key.Space,
        GhoulPC { spell3.isAvailable: true } when distance < Close && Room.enemyList.Count > 2 => Key.F,
        GhoulPC { spell2.isAvailable: true } when distance < Close => Key.C,
        GhoulPC { spell1.isAvailable: true } when distance is > Close and < ShootingDistance => Key.Space,
        _ => null,
    };

    /// <summary>A mine that his gun can clear from outside its blast.</summary>
    private MineTrap? MineInSight() => Hero.rangedWeapon == null ? null : World.FindAll<MineTrap>().Find(mine =>
        !mine.isDetonate && shotsAt.GetValueOrDefault(mine) < PatienceWithMine && mine.Object.position - Hero.Center is var way
        && way.Length() > mine.explosive.radius + ShotRoom && way.Length() < ShootingDistance
        && Physics.CircleCast(Hero.Center, ShotRoom, way, way.Length(), hits, StopsShots, triggers: false) == 0);

    /// <summary>Something low may stop the shots, such as a sandbag, so he leaves a mine that holds out.</summary>
    private void Clear(MineTrap mine)
    {
        shotsAt[mine] = shotsAt.GetValueOrDefault(mine) + 1;
        Hands.MoveTo(CameraView.main!.ToScreen(mine.Object.position));
        Hands.Hold(PointerButton.Left);
    }

    private void Shoot(UnitEnemy target, float distance, bool isCovered)
    {
        if (distance > (trick == null ? ShootingDistance : Close * .75f) || isCovered) WalkTo(target.Center + Hero.Feet - Hero.Center);
        else if (target is BossShoggoth && distance < Close) WalkTo(2 * Room.center - target.Center);     // or it would pin him to a wall
        else if (distance < InsideMuzzle && Hero is not Detective) Steer(Vector2.Normalize(Room.center - Hero.Center));
        if (distance <= 2 * ShootingDistance) Hands.Hold(PointerButton.Left);
    }

    /// <summary>
    /// A blade strikes to four sides only, and misses what stands too near; any blow shakes off what clings to him.
    /// He keeps still during a blow, because a step would break it off.
    /// </summary>
    private void Strike(UnitEnemy target)
    {
        if (Hero.currentState is StandingAction && Hero.anim is { group: PlayerAnimKey.MeleeMachine, isOver: false }) return;
        var blade = Hero.meleeWeapon!.parameters;
        foreach (var side in Sides)
        {
            var middle = Hero.Center + AngleHelper.Direction2Vector(side) * blade.Middle;
            int count = Physics.OverlapCircle(middle, blade.hitRadius, struck, LayerMask.Of(Layers.Enemy));
            if (!Hero.IsParasite() && !struck.Take(count).Any(collider => Blow.UnitOf(collider) == target)) continue;
            Hands.MoveTo(CameraView.main!.ToScreen(middle));
            Hands.Hold(PointerButton.Left);
            return;
        }
        var level = target.Center + Hero.Feet - Hero.Center;
        if (isFair && FlankOf(target, level) is { } flank)
        {
            WalkTo(flank);
            return;
        }
        WalkTo(Sides.Select(side => level + AngleHelper.Direction2Vector(side) * blade.Middle)
            .MinBy(place => Vector2.Distance(place, Hero.Feet) + (IsFree(place) ? 0 : 2 * ShootingDistance)));
    }

    /// <summary>Shooters fire to the sides only, so he comes from above or below.</summary>
    private Vector2? FlankOf(UnitEnemy target, Vector2 level)
    {
        var way = Hero.Feet - level;
        if (target.monsterType != EnemyType.Ranged || MathF.Abs(way.X) < Close || MathF.Abs(way.Y) > MathF.Abs(way.X)) return null;
        float side = way.Y < 0 ? -1 : 1;
        foreach (float sign in (float[])[side, -side])
            if (level + new Vector2(way.X / 2, sign * MathF.Abs(way.X) / 2) is var place && IsFree(place)) return place;
        return null;
    }

    private bool IsFree(Vector2 place) =>
        Room.IsPointWithinRoom(place) && Physics.OverlapCircle(place, Hero.circleCollider.radius, struck, BareFloor.StopsFeet, triggers: false) == 0;
}
