using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Engine;

/// <summary>
/// Who touches whom. It only takes notes while bodies move; afterwards it tells both sides, who may then do what they like.
/// </summary>
internal sealed class Contacts
{
    private sealed class Touch
    {
        public Collider A = null!, B = null!;
        public int Count;                                           // a chain touches with several of its sides
        public bool IsTold, IsArea;
        public bool IsCut;                                          // switched off since the last notices, even if on again
        public bool IsOver, IsThere;                                // as it was right after the step
    }

    private readonly Dictionary<(Collider, Collider), Touch> known = [];
    private readonly List<Touch> touches = [];
    private readonly Stack<Touch> spare = new();

    /// <summary>True when some component listens for this collider's trigger contacts.</summary>
    public static bool IsHeeded(Collider collider) => IsHeeded(collider.Object) || IsHeeded(collider.Whole);

    public static bool Heeds(Component component) =>
        (component.hooks & (Component.Hooks.TriggerEnter | Component.Hooks.TriggerStay | Component.Hooks.TriggerExit)) != 0;

    private static bool IsHeeded(SceneObject by)
    {
        for (int i = 0; i < by.Components.Count; i++) if (Heeds(by.Components[i])) return true;
        return false;
    }

    public bool Begin(Contact contact)
    {
        var pair = PairOf(contact);
        if (!known.TryGetValue(pair, out var touch))
        {
            touch = spare.Count > 0 ? spare.Pop() : new();
            (touch.A, touch.B) = pair;
            known.Add(pair, touch);
            touches.Add(touch);
        }
        touch.Count++;
        return true;
    }

    public void End(Contact contact)
    {
        if (known.TryGetValue(PairOf(contact), out var touch)) touch.Count--;
    }

    /// <summary>Ends all of a collider's current contacts.</summary>
    public void Cut(Collider collider)
    {
        foreach (var touch in touches) if (touch.A == collider || touch.B == collider) touch.IsCut = true;
    }

    /// <summary>Delivers a step's contact events. Changes made by listeners take effect in the next step.</summary>
    public void Tell()
    {
        bool isAnyGone = false;
        foreach (var touch in touches)
        {
            touch.IsThere = touch.Count > 0 && touch.A.IsLive && touch.B.IsLive;
            touch.IsOver = touch.IsCut || !touch.IsThere;
            touch.IsCut = false;
            isAnyGone |= !touch.IsThere;
        }
        for (int i = 0; i < touches.Count; i++) Tell(touches[i]);
        if (isAnyGone) Forget();
    }

    private static void Tell(Touch touch)
    {
        if (touch.IsTold && touch.IsOver)
        {
            touch.IsTold = false;
            Tell(touch, ContactKind.TriggerExit, ContactKind.CollisionExit);
        }
        if (!touch.IsThere || touch.IsCut || !touch.A.IsLive || !touch.B.IsLive) return;
        if (touch.IsTold) Tell(touch, ContactKind.TriggerStay, ContactKind.CollisionStay);
        else
        {
            touch.IsTold = true;
            touch.IsArea = touch.A.isTrigger || touch.B.isTrigger;
            Tell(touch, ContactKind.TriggerEnter, ContactKind.CollisionEnter);
        }
    }

    private static void Tell(Touch touch, ContactKind area, ContactKind solid)
    {
        var kind = touch.IsArea ? area : solid;
        Tell(touch.A, touch.B, kind);
        Tell(touch.B, touch.A, kind);
    }

    private static void Tell(Collider collider, Collider other, ContactKind kind)
    {
        Tell(collider.Object, other, kind);
        if (collider.Whole != collider.Object) Tell(collider.Whole, other, kind);
    }

    private static void Tell(SceneObject to, Collider other, ContactKind kind)
    {
        var hook = (Component.Hooks)((int)Component.Hooks.TriggerEnter << (int)kind);
        for (int i = 0; i < to.Components.Count; i++)
        {
            var component = to.Components[i];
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
            if (touch.Count > 0 || touch.IsTold) touches[kept++] = touch;
            else
            {
                known.Remove((touch.A, touch.B));
                touch.IsCut = false;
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
