using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// A shape that touches others. It belongs to the nearest body on its object or above; without one it stands where its object is put.
/// </summary>
public abstract class Collider : Component
{
    private Fixture? fixture;
    private Action? noteChange;                                     // kept, as pooled shots are switched on and off all the time
    private nkast.Aether.Physics2D.Dynamics.Body? own;              // of a shape that no moving body carries
    private bool isArea, isDue;
    private Vector2 shift;
    private Layer knownLayer;
    internal int visit;                                             // the last query that has seen it

    /// <summary>A trigger reports contacts but blocks nothing.</summary>
    public bool isTrigger
    {
        get => isArea;
        set
        {
            if (isArea == value) return;
            isArea = value;
            if (fixture == null) return;
            Disabled();
            Enabled();
        }
    }

    /// <summary>From the object's position, in its own space.</summary>
    public Vector2 offset
    {
        get => shift;
        set { shift = value; NoteChange(); }
    }

    /// <summary>The body it belongs to, or belonged to when it was last switched on.</summary>
    public Body? body { get; private set; }

    public Tag? tag => Object.tag;
    public Layer layer => Object.layer;

    /// <summary>The shape's current axis-aligned bounds.</summary>
    public Bounds bounds
    {
        get
        {
            if (fixture != null) Physics.TakePlaces();
            else Trace(Vector2.Zero);
            return box.Moved(fixture != null ? origin : Object.position);
        }
    }

    /// <summary>Switched on and not destroyed.</summary>
    internal bool isLive => fixture != null && exists;

    /// <summary>The object that owns the collider's body. Colliders of the same owner don't touch each other.</summary>
    internal SceneObject whole => body?.Object ?? Object;

    /// <summary>The origin of the traced shape.</summary>
    internal Vector2 place => fixture!.Body.Position;

    internal abstract Bounds box { get; }
    internal abstract int pieceCount { get; }
    internal abstract Hull Piece(int index);

    /// <summary>Rebuilds the shape from the object's scale and rotation; returns true when it has changed.</summary>
    private protected abstract bool Trace(Vector2 from);
    private protected abstract Shape MakeShape();

    protected sealed override void Enabled()
    {
        Object.Moved += noteChange ??= NoteChange;
        Join();
    }

    protected sealed override void Disabled()
    {
        Object.Moved -= noteChange;
        Leave();
        Physics.contacts.Cut(this);
    }

    internal void NoteChange()
    {
        if (isDue || !isRunning) return;
        isDue = true;
        Physics.Note(this);
    }

    /// <summary>Moves the shape to the object's current position.</summary>
    internal void TakePlace()
    {
        isDue = false;
        if (!isRunning) return;
        var above = Object.GetAbove<Body>();
        if (fixture == null) Join();
        else if (above != body || IsCarried(above) == (own != null) || Trace(Object.position - origin))
        {
            Leave();
            Join();
        }
        else if (own != null) Physics.Move(own, origin);
        if (knownLayer != layer) Refilter();
    }

    /// <summary>Detaches the collider from a disabled body; it attaches again when the body is enabled.</summary>
    internal void LeaveWith(Body gone)
    {
        if (body == gone && own == null) Leave();
    }

    /// <summary>Updates the collision filter.</summary>
    internal void Refilter()
    {
        if (fixture == null) return;
        knownLayer = layer;
        fixture.CollidesWith = Category.None;
        fixture.CollidesWith = Category.All;                        // a change makes the engine below ask anew
        if (fixture.Body.World != null) Physics.Wake(fixture.Body);
    }

    private Vector2 origin => own == null ? body!.Object.position : Object.position;

    /// <summary>A trigger on a fixed body gets a body of its own, because two fixed bodies never report contacts.</summary>
    private bool IsCarried(Body? above) => above != null && !(isArea && above.isFixed);

    private void Join()
    {
        body = Object.GetAbove<Body>();
        knownLayer = layer;
        own = IsCarried(body) ? null : new() { BodyType = isArea ? BodyType.Dynamic : BodyType.Static, FixedRotation = true, Position = Object.position };
        Trace(Object.position - origin);
        fixture = new(MakeShape()) { IsSensor = isArea, Friction = 0, Tag = this };
        (own ?? body!.core).Add(fixture);
        if (own != null) Physics.Add(own);
    }

    private void Leave()
    {
        if (own != null) Physics.Remove(own);
        else if (fixture != null && body!.core.World != null)       // a destroyed whole has taken its body out already
        {
            body!.core.Remove(fixture);
            body.Weigh();
        }
        own = null;
        fixture = null;
    }
}
