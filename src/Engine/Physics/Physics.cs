using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using PhysicsBody = nkast.Aether.Physics2D.Dynamics.Body;
using PhysicsWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Engine;

/// <summary>Moves bodies, reports contacts, and answers spatial queries.</summary>
public static partial class Physics
{
    private static readonly uint[] touching = new uint[Layer.Most];
    private static readonly List<Body> bodies = [], movedBodies = [];
    private static readonly List<Collider> changed = [];
    private static PhysicsWorld world = null!;
    private static PhysicsBody? lastMoved;

    internal static Contacts contacts { get; private set; } = null!;

    static Physics() => Reset();

    /// <summary>Sets at start-up which layers a layer collides with, in both directions; a later call wins. Other layers collide with everything.</summary>
    public static void SetTouching(Layer layer, LayerMask others)
    {
        touching[layer.index] = others.bits;
        for (int i = 0; i < Layer.Most; i++)
            touching[i] = touching[i] & ~(1u << layer.index) | (others.bits >> i & 1) << layer.index;
    }

    /// <summary>
    /// The second, empty step makes contacts at the new places known at once; without it they would come a step late.
    /// </summary>
    internal static void Step(float seconds)
    {
        TakePlaces();
        foreach (var body in bodies) body.TakeShove(seconds);
        world.Step(seconds);
        foreach (var body in bodies) body.GivePlace();
        TakePlaces();
        world.Step(0);
        contacts.Tell();
    }

    /// <summary>Syncs the physics world with everything that game code has moved, rotated or switched.</summary>
    internal static void TakePlaces()
    {
        if (movedBodies.Count + changed.Count == 0) return;
        foreach (var body in movedBodies) body.TakePlace();
        movedBodies.Clear();
        foreach (var collider in changed) collider.TakePlace();
        changed.Clear();
        lastMoved?.SetTransform(lastMoved.Position, 0);             // looks for new contacts of all that moved
        lastMoved = null;
    }

    /// <summary>Updates contact filtering when a listener is added to a live object.</summary>
    internal static void NoteListener(Component added)
    {
        if (Contacts.Heeds(added)) added.Object.GetAllBelow<Collider>().ForEach(static collider => collider.Refilter());
    }

    internal static void Note(Body body) => movedBodies.Add(body);
    internal static void Note(Collider collider) => changed.Add(collider);

    internal static void Add(Body body)
    {
        bodies.Add(body);
        world.Add(body.core);
    }

    internal static void Remove(Body body)
    {
        bodies.Remove(body);
        world.Remove(body.core);
    }

    internal static void Add(PhysicsBody fixedBody)
    {
        world.Add(fixedBody);
        Wake(fixedBody);
    }

    internal static void Remove(PhysicsBody fixedBody)
    {
        if (lastMoved == fixedBody) lastMoved = null;
        world.Remove(fixedBody);
    }

    internal static void Move(PhysicsBody body, Vector2 to)
    {
        if (body.Position == to) return;
        body.SetTransformIgnoreContacts(ref to, 0);
        Wake(body);
        lastMoved = body;
    }

    /// <summary>Wakes the sleeping bodies that a changed fixed body touches or may now touch.</summary>
    internal static void Wake(PhysicsBody body)
    {
        body.Awake = true;
        if (body.BodyType != BodyType.Static) return;
        for (var edge = body.ContactList; edge != null; edge = edge.Next) edge.Other.Awake = true;
        foreach (var proxy in body.FixtureList[0].Proxies) world.QueryAABB(wakeOne, proxy.AABB);
    }

    private static readonly QueryReportFixtureDelegate wakeOne = fixture =>
    {
        fixture.Body.Awake = true;
        return true;
    };

    private static bool MayTouch(Fixture first, Fixture second)
    {
        var (a, b) = ((Collider)first.Tag, (Collider)second.Tag);
        return (touching[a.layer.index] >> b.layer.index & 1) != 0 && a.whole != b.whole && Matters(a, b);
    }

    /// <summary>False for trigger pairs that nobody listens to, such as a crowd's hit boxes, so that they cost no test in each step.</summary>
    private static bool Matters(Collider a, Collider b) => !a.isTrigger && !b.isTrigger || Contacts.IsHeeded(a) || Contacts.IsHeeded(b);

    private static void LetBackIn(Contact contact, ref Manifold before)
    {
        var (a, b) = ((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
        if (a is ChainCollider outer && !outer.IsInside(b) || b is ChainCollider other && !other.IsInside(a)) contact.Enabled = false;
    }

    [Reset]
    private static void Reset()
    {
        Array.Fill(touching, uint.MaxValue);
        bodies.Clear();
        movedBodies.Clear();
        changed.Clear();
        lastMoved = null;
        contacts = new();
        world = new(Vector2.Zero);
        var manager = world.ContactManager;
        manager.ContactFilter = MayTouch;
        manager.BeginContact = contacts.Begin;
        manager.EndContact = contacts.End;
        manager.PreSolve = LetBackIn;
    }
}
