namespace Engine;

/// <summary>
/// Walks its object over a map to a destination, by the object's body when it has one, so that solid things and other agents stop it.
/// </summary>
public class NavigationAgent : Component
{
    private const float RoundingReach = 1;                          // units before a corner from which it may be cut
    private const float Arrived = .01f;                             // units

    private readonly List<Vector2> corners = [];                    // still ahead, the destination last
    private NavigationMap? floor;
    private Vector2 wish, last;
    private int fitting;

    /// <summary>The top speed in units per second.</summary>
    public float maxSpeed = 1;

    /// <summary>The point that walks, in the object's own space: the middle of its feet.</summary>
    public Vector2 offset;

    /// <summary>The map to walk on. Changing it while walking continues the path on the new map.</summary>
    public NavigationMap? map
    {
        get => floor;
        set
        {
            if (floor == value) return;
            floor = value;
            if (hasPath) Search(wish);
        }
    }

    public bool hasPath => corners.Count > 0;

    /// <summary>The end of the path, which differs from the requested destination when that lies off the floor.</summary>
    public Vector2 destination => hasPath ? corners[^1] : position;

    /// <summary>The length of the remaining path; exactly 0 when there is none.</summary>
    public float remainingDistance
    {
        get
        {
            float length = 0;
            var from = position;
            foreach (var corner in corners)
            {
                length += Vector2.Distance(from, corner);
                from = corner;
            }
            return length;
        }
    }

    /// <summary>A unit vector along the path; zero without a path.</summary>
    public Vector2 movingDirection => hasPath ? Direction(corners[0] - position) : Vector2.Zero;

    /// <summary>The actual speed in the last step, in units per second; lower than wanted when something blocks the agent.</summary>
    public float speed { get; private set; }

    private Vector2 position => Object.ToWorld(offset);

    /// <summary>Finds a path at once. Returns false and stops the agent when there is none.</summary>
    public bool SetDestination(Vector2 place)
    {
        if (!isRunning || floor == null) return false;
        if (!IsOnTheWayTo(place)) return Search(place);
        wish = place;
        if (floor.IsFree(place)) corners[^1] = place;
        return true;
    }

    public void Stop()
    {
        if (!hasPath) return;
        corners.Clear();
        Halt();
    }

    protected override void Enabled() => last = position;

    protected override void Disabled()
    {
        Stop();
        speed = 0;
    }

    protected override void FixedFrame()
    {
        speed = Vector2.Distance(position, last) / World.stepSeconds;
        last = position;
        if (!hasPath) return;
        float reach = maxSpeed * World.stepSeconds;
        PassCorners(reach);
        var way = corners[0] - position;
        if (corners.Count == 1 && way.Length() <= Arrived) Stop();
        else Walk(Direction(way) * MathF.Min(reach, way.Length()));
    }

    private void PassCorners(float reach)
    {
        while (corners.Count > 1)
        {
            float distance = Vector2.Distance(position, corners[0]);
            if (distance > reach && (distance > RoundingReach || !floor!.IsClear(position, corners[1]))) return;
            corners.RemoveAt(0);
        }
    }

    private void Walk(Vector2 by)
    {
        if (Object.Get<Body>() is { } body) body.velocity = by / World.stepSeconds * body.dragCorrection;
        else Object.position += by;
    }

    /// <summary>A goal that moved within its cell needs no new search, unless the agent was pushed off its way.</summary>
    private bool IsOnTheWayTo(Vector2 place) =>
        hasPath && floor!.version == fitting && floor.IsSameCell(place, wish) && floor.IsClear(position, corners[0]);

    private bool Search(Vector2 place)
    {
        wish = place;
        fitting = floor?.version ?? 0;
        bool wasWalking = hasPath;
        corners.Clear();
        floor?.FindPath(position, place, corners);
        if (wasWalking && !hasPath) Halt();
        return hasPath;
    }

    private void Halt()
    {
        if (Object.Get<Body>() is { } body) body.velocity = Vector2.Zero;
    }

    private static Vector2 Direction(Vector2 way) => way.LengthSquared() < 1e-12f ? Vector2.Zero : Vector2.Normalize(way);
}
