/// <summary>Records the contacts of its object, as "enter Wall".</summary>
public sealed class ContactProbe : Component
{
    /// <summary>
    /// Grows in the order in which the hooks run, over as many steps as pass until Take empties it.
    /// </summary>
    public readonly List<string> Notes = [];
    /// <summary>
    /// Starts as an empty delegate, so Note can call it without a null check; a test that sets it
    /// has to give a real delegate.
    /// </summary>
    public Action<string, Collider> On = delegate { };

    protected override void TriggerEnter(Collider other) => Note("enter", other);
    protected override void TriggerStay(Collider other) => Note("stay", other);
    protected override void TriggerExit(Collider other) => Note("exit", other);
    protected override void CollisionEnter(Collider other) => Note("hit", other);
    protected override void CollisionExit(Collider other) => Note("leave", other);

    /// <summary>Returns the contacts since the last call.</summary>
    public string Take()
    {
        // Joins before clearing, since the same list is reused; without contacts the result is an
        // empty string.
        var all = string.Join(", ", Notes);
        Notes.Clear();
        return all;
    }

    private void Note(string what, Collider other)
    {
        // The note is written before On runs, so it stands even when the callback throws or
        // destroys the other object.
        Notes.Add($"{what} {other.Object.name}");
        On(what, other);
    }
}

/// <summary>Small scenes of shapes.</summary>
public static class PhysicsWorld
{
    public const float Frame = 1 / 60f;

    public static void Steps(int count = 1)
    {
        // Every step has the same length of 1/60 s, so 30 steps are half a second; a count of zero
        // does nothing.
        for (int i = 0; i < count; i++) World.Step(Frame);
    }

    public static BoxCollider Box(string name, Vector2 at, float width = 1, float height = 1, bool isTrigger = false) =>
        SceneObject.Make(name, at: at).Add<BoxCollider>(b =>
        {
            b.size = new(width, height);
            b.isTrigger = isTrigger;
        });

    public static CircleCollider Circle(string name, Vector2 at, float radius = .5f, bool isTrigger = false) =>
        SceneObject.Make(name, at: at).Add<CircleCollider>(c =>
        {
            c.radius = radius;
            c.isTrigger = isTrigger;
        });

    public static Body Walker(string name, Vector2 at, float radius = .3f)
    {
        // Built by hand instead of with Make, so that collider and body are both attached before
        // World.Place brings the object into the world.
        var walker = new SceneObject(name) { localPosition = at };
        walker.Add<CircleCollider>(c => c.radius = radius);
        var body = walker.Add<Body>();
        World.Place(walker, null);
        return body;
    }

    public static ChainCollider Outline(params Vector2[] points) =>
        SceneObject.Make("Outline").Add<ChainCollider>(c => c.points = points);
}
