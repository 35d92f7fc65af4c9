using System.Collections;

/// <summary>
/// Whatever is thrown and blows up: flies to its place in a fixed time, spinning, is stopped by walls and tall things, and burns down its fuse where it lies.
/// </summary>
public sealed partial class GrenadeProp : ExplosiveItem, IThrowable
{
    private const float ThrowTime = .6f, BounceTime = .4f, TtlAfterExplosion = 3;   // seconds
    private const float ParabolicHeight = .5f, RaycastLength = .15f, MaxInsideWallDistance = .8f;      // units
    private const float MinXAfterBounce = -.5f, MaxXAfterBounce = .5f;              // units
    private const float AfterHitSpeedDecrease = 5;                  // share of a unit that it falls back from what it hits
    private const float SlideSpeed = 3;                             // units a second, out of a wall
    private const float StepReserve = 1.1f;                         // share of a frame's way that it looks ahead, or it would pass through a wall at few frames a second
    private const float SpinAfterHit = -.5f;                        // share of the spin before

    private static readonly Vector2 halfHeight = new(0, -.5f);      // from a hand to the floor

    public Damage _damage = new();

    /// <summary>Units.</summary>
    public float _radius = 1.5f;

    /// <summary>Seconds.</summary>
    public float burnTime = 2;

    /// <summary>What stops it; those of which low pieces don't; walls.</summary>
    public LayerMask borderLayerMask = LayerMask.Of("Wall", "Border", "Item"), specialCollisionMask = LayerMask.Of("Item"), wallMask = LayerMask.Of("Wall");

    /// <summary>Its fire, and the part that spins.</summary>
    public SceneObject fuse = null!, sprite = null!;

    /// <summary>Degrees a frame.</summary>
    public float baseRotationAngle = -12;

    private readonly Collider[] found = new Collider[20];
    private readonly Hit[] wallHits = new Hit[20];
    private readonly List<Collider> ignorColliders = [];
    private Vector2 currentDirection, wallHitPoint;
    private Direction4 currentDirection4;
    private float throwRange, throwTime, parabolaHeight, rotationAngle;
    private int rotationSign;
    private bool isWallHit, isStartBurn;

    // ---- throwing

    public void Throw(Vector2 direction, float distance) => Throw(direction, distance, PlayerManager.instancePlayer!.Center, 0, 0);

    public void Throw(Vector2 direction, float distance, Vector2 position, float time, float pbHeight)
    {
        (throwTime, parabolaHeight) = (time == 0 ? ThrowTime : time, pbHeight == 0 ? ParabolicHeight : pbHeight);
        StopRoutines();
        (isStartBurn, isWallHit, rotationAngle, throwRange) = (false, false, baseRotationAngle, distance);
        fuse.SetActive(true);
        Initialize();
        Object.SetParent(Room.Of(null)?.Object);
        Object.position = position;
        ApplyForceAndDirection(direction);
    }

    /// <summary>For hooks.</summary>
    public void StopRotation() => rotationAngle = 0;

    protected override void Created()
    {
        mainSprite = sprite.GetBelow<SpriteView>();
        (damage, radius, ttlAfterExplosion) = (_damage, _radius, TtlAfterExplosion);
        base.Created();
    }

    /// <summary>Who leaves the room leaves it for good.</summary>
    protected override void Disabled() => Object.SetActive(false);

    private void ApplyForceAndDirection(Vector2 direction)
    {
        (currentDirection, currentDirection4) = (direction, AngleHelper.Axes2Direction(direction.X, direction.Y));
        rotationSign = currentDirection4 == Direction4.Left ? -1 : 1;
        Vector2 start = Object.position, end = start + direction * throwRange + halfHeight;
        ignorColliders.Clear();
        if (currentDirection4 != Direction4.Up) FillIgnorColliders(direction, throwRange);
        StartRoutine(currentDirection4 is Direction4.Up or Direction4.Down ? AnimateUpDownThrow(start, end) : AnimateLeftRightThrow(start, end));
        StartRoutine(AnimateRotation());
    }

    // ---- flying

    private IEnumerator AnimateLeftRightThrow(Vector2 start, Vector2 end)
    {
        float begun = Clock.Now;
        for (float ratio = 0; ratio < 1; ratio = (Clock.Now - begun) / throwTime)
        {
            Object.position = AnimHelper.ParabolicLerp(start, end, parabolaHeight, ratio);
            if (!isWallHit) CheckWallCollision(ref start, ref end);
            if (isWallHit) LightFuse();
            yield return null;
        }
        LightFuse();
        Object.position = end;
        while (currentDirection4 != Direction4.None && IsInWall(Object.position))
        {
            Object.position -= new Vector2(0, SlideSpeed * Clock.Delta);
            yield return null;
        }
        rotationAngle = 0;
    }

    private IEnumerator AnimateUpDownThrow(Vector2 start, Vector2 end)
    {
        float begun = Clock.Now;
        for (float ratio = 0; ratio < 1 && !(isWallHit && CheckEndPos()); ratio = (Clock.Now - begun) / throwTime)
        {
            Object.position = Vector2.Lerp(start, end, ratio);
            if (!isWallHit) CheckWallCollision(ref start, ref end);
            yield return null;
        }
        LightFuse();
        if (currentDirection4 == Direction4.Up && isWallHit)
        {
            rotationAngle *= SpinAfterHit;
            yield return AnimateWallBounce(Object.position);
        }
        else if (currentDirection4 == Direction4.Down) Object.position = end;
        rotationAngle = 0;
    }

    /// <summary>Down from the wall, a little to one side if there is floor.</summary>
    private IEnumerator AnimateWallBounce(Vector2 start)
    {
        var below = new Vector2(start.X, wallHitPoint.Y + halfHeight.Y);
        var aside = below + new Vector2(RandomHelper.Float(MinXAfterBounce, MaxXAfterBounce), 0);
        var end = IsOffFloor(aside) ? below : aside;
        yield return Tween.Steps(BounceTime, ratio => Object.position = Vector2.Lerp(start, end, ratio));
    }

    private IEnumerator AnimateRotation()
    {
        for (;;)
        {
            sprite.localRotation += rotationAngle * rotationSign;
            yield return null;
        }
    }

    private void LightFuse()
    {
        if (!isStartBurn) StartRoutine(ExplosionCoundown(burnTime));
    }

    private IEnumerator ExplosionCoundown(float time)
    {
        isStartBurn = true;
        yield return Wait.Seconds(time);
        Explode();
        fuse.SetActive(false);
    }

    // ---- what is in the way

    /// <summary>Whatever surrounds the thrower's hand, and the walls ahead of one who stands in a wall.</summary>
    private void FillIgnorColliders(Vector2 direction, float distance)
    {
        int count = Physics.OverlapPoint(Object.position, found, LayerMask.Everything);
        ignorColliders.AddRange(found[..count]);
        if (!ignorColliders.Exists(collider => wallMask.Contains(collider.layer))) return;
        count = Physics.Ray(Object.position, direction, distance, wallHits, wallMask);
        for (int i = 0; i < count; i++) ignorColliders.Add(wallHits[i].collider);
    }

    /// <summary>Something stops it only when it is in the way of the thing itself and of its shadow.</summary>
    private void CheckWallCollision(ref Vector2 start, ref Vector2 end)
    {
        if (!IsStopped(Object.position, out var ahead) || !IsStopped(Object.position + halfHeight, out wallHitPoint)) return;
        isWallHit = true;
        if (currentDirection4 is Direction4.Up or Direction4.None) return;
        var back = currentDirection / AfterHitSpeedDecrease;
        start = Object.position;
        end = (currentDirection4 == Direction4.Down ? ahead : new Vector2(start.X, end.Y)) - back;
        rotationAngle *= SpinAfterHit;
    }

    /// <summary>The outline of the floor is a line: what has passed it is in the wall.</summary>
    private bool IsStopped(Vector2 from, out Vector2 point)
    {
        point = from;
        if (IsOffFloor(from)) return true;
        float length = MathF.Max(RaycastLength, StepReserve * throwRange / throwTime * Clock.Delta);
        int count = Physics.Ray(from, currentDirection, length, wallHits, borderLayerMask);
        for (int i = 0; i < count; i++)
        {
            if (!IsValideHit(wallHits[i])) continue;
            point = wallHits[i].point;
            return true;
        }
        return false;
    }

    private bool IsValideHit(in Hit hit) =>
        !ignorColliders.Contains(hit.collider) && !(specialCollisionMask.Contains(hit.collider.layer) && hit.collider.Object.Get<RoomItem>() is { isLower: true });

    /// <summary>High enough in the upper wall to fall back.</summary>
    private bool CheckEndPos() => currentDirection4 == Direction4.Up && Object.position.Y >= wallHitPoint.Y + MaxInsideWallDistance;

    private bool IsInWall(Vector2 place) =>
        Room.Of(Object) is { } room && place.Y > room.GetBounds(0).bottom && IsOffFloor(place) || Physics.OverlapPoint(place, found, wallMask) > 0;

    private bool IsOffFloor(Vector2 place) => Room.Of(Object) is { } room && !room.IsPointWithinRoom(place);
}
