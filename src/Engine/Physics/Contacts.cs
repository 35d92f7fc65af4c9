using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Engine;

/// <summary>
/// Who touches whom. It only takes notes while bodies move; afterwards it tells both sides, who may then do what they like.
/// </summary>
internal sealed class Contacts
{
    private sealed class Touch
    {
        public Collider a = null!, b = null!;
        public int count;                                           // a chain touches with several of its sides
        public bool isTold, isArea;
        public bool isCut;                                          // switched off since the last notices, even if on again
        public bool isOver, isThere;                                // as it was right after the step
    }

    private readonly Dictionary<(Collider, Collider), Touch> known = [];
    private readonly List<Touch> touches = [];
    private readonly Stack<Touch> spare = new();

    /// <summary>True when some component listens for this collider's trigger contacts.</summary>
    public static bool IsHeeded(Collider collider) => IsHeeded(collider.Object) || IsHeeded(collider.whole);

    public static bool Heeds(Component component) =>
        (component.hooks & (Component.Hooks.TriggerEnter | Component.Hooks.TriggerStay | Component.Hooks.TriggerExit)) != 0;

    private static bool IsHeeded(SceneObject by)
    {
        for (int i = 0; i < by.components.Count; i++) if (Heeds(by.components[i])) return true;
        return false;
    }

    public bool Begin(Contact contact)
    {
        var pair = PairOf(contact);
        if (!known.TryGetValue(pair, out var touch))
        {
            touch = spare.Count > 0 ? spare.Pop() : new();
            (touch.a, touch.b) = pair;
            known.Add(pair, touch);
            touches.Add(touch);
        }
        touch.count++;
        return true;
    }

    public void End(Contact contact)
    {
        if (known.TryGetValue(PairOf(contact), out var touch)) touch.count--;
    }

    /// <summary>Ends all of a collider's current contacts.</summary>
    public void Cut(Collider collider)
    {
        foreach (var touch in touches) if (touch.a == collider || touch.b == collider) touch.isCut = true;
    }

    /// <summary>Delivers a step's contact events. Changes made by listeners take effect in the next step.</summary>
    public void Tell()
    {
        bool isAnyGone = false;
        foreach (var touch in touches)
        {
            touch.isThere = touch.count > 0 && touch.a.isLive && touch.b.isLive;
            touch.isOver = touch.isCut || !touch.isThere;
            touch.isCut = false;
            isAnyGone |= !touch.isThere;
        }
        for (int i = 0; i < touches.Count; i++) Tell(touches[i]);
        if (isAnyGone) Forget();
    }

    private static void Tell(Touch touch)
    {
        if (touch.isTold && touch.isOver)
        {
            touch.isTold = false;
            Tell(touch, ContactKind.TriggerExit, ContactKind.CollisionExit);
        }
        if (!touch.isThere || touch.isCut || !touch.a.isLive || !touch.b.isLive) return;
        if (touch.isTold) Tell(touch, ContactKind.TriggerStay, ContactKind.CollisionStay);
        else
        {
            touch.isTold = true;
            touch.isArea = touch.a.isTrigger || touch.b.isTrigger;
            Tell(touch, ContactKind.TriggerEnter, ContactKind.CollisionEnter);
        }
    }

    private static void Tell(Touch touch, ContactKind area, ContactKind solid)
    {
        var kind = touch.isArea ? area : solid;
        Tell(touch.a, touch.b, kind);
        Tell(touch.b, touch.a, kind);
    }

    private static void Tell(Collider collider, Collider other, ContactKind kind)
    {
        Tell(collider.Object, other, kind);
        if (collider.whole != collider.Object) Tell(collider.whole, other, kind);
    }

    private static void Tell(SceneObject to, Collider other, ContactKind kind)
    {
        var hook = (Component.Hooks)((int)Component.Hooks.TriggerEnter << (int)kind);
        for (int i = 0; i < to.components.Count; i++)
        {
            var component = to.components[i];
            if ((component.hooks & hook) == 0 || !component.isCreated || component.isRemoved) continue;
            try { component.Notice(kind, other); }
            catch (Exception fault) { Log.Exception(fault); }
        }
    }

    private void Forget()
    {
        int kept = 0;
        for (int i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.count > 0 || touch.isTold) touches[kept++] = touch;
            else
            {
                known.Remove((touch.a, touch.b));
                touch.isCut = false;
                spare.Push(touch);
            }
        }
        touches.RemoveRange(kept, touches.Count - kept);
    }

    private static (Collider, Collider) PairOf(Contact contact)
    {
        var (a, b) = ((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
        return a.number < b.number ? (a, b) : (b, a);
    }
}
