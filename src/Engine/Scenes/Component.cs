using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>
/// What gives an object its behaviour. Hooks run in this order: created, enabled, started (once, before the first active frame),
/// then each frame, and at last disabled and destroyed. A hook that fails is logged and ends that call only.
/// </summary>
public abstract class Component
{
    private SceneObject? owner;
    private bool on = true;
    internal readonly Hooks hooks;
    internal readonly long number = ++count;
    internal bool isCreated, isStarted, isStartDue;
    internal int firstFrame;
    internal List<Routine>? routines;
    [SurvivesReset] private static long count;

    protected Component() => hooks = HooksOf(GetType());

    public SceneObject Object => owner ?? throw new InvalidOperationException($"{GetType().Name} belongs to no object yet");

    /// <summary>False from the call that destroys the component or its object, also through kept references.</summary>
    public bool exists => owner is { exists: true } && !isRemoved;
    internal bool isRemoved, isGone;

    /// <summary>The component's own switch. It stops the frame hooks; routines go on.</summary>
    public bool enabled
    {
        get => on;
        set
        {
            if (on == value) return;
            on = value;
            if (owner is { isActiveInScene: true } && isCreated) SetRunning(on);
        }
    }

    /// <summary>True while the component is enabled on an active object of the scene.</summary>
    public bool isRunning { get; private set; }

    /// <summary>Runs once, when fields, sibling components and position are set. Parents run first.</summary>
    protected virtual void Created() { }
    protected virtual void Enabled() { }
    protected virtual void Started() { }
    protected virtual void Frame() { }
    protected virtual void LateFrame() { }

    /// <summary>Before each physics step, with its length in <see cref="World.stepSeconds"/>.</summary>
    protected virtual void FixedFrame() { }
    protected virtual void Disabled() { }
    protected virtual void Destroyed() { }

    // Contacts of colliders on this object, or below it when the body is here. Notices come after the step.
    protected virtual void TriggerEnter(Collider other) { }
    protected virtual void TriggerStay(Collider other) { }
    protected virtual void TriggerExit(Collider other) { }
    protected virtual void CollisionEnter(Collider other) { }
    protected virtual void CollisionStay(Collider other) { }
    protected virtual void CollisionExit(Collider other) { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts a routine and runs it up to its first yield. It ends for good when its object is deactivated or destroyed.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routine.Start(this, steps);

    public void StopRoutines()
    {
        if (routines == null) return;
        for (int i = routines.Count - 1; i >= 0 && i < routines.Count; i--) routines[i].Stop();
    }

    /// <summary>Removes this component alone at the frame's end.</summary>
    public void Remove()
    {
        if (!exists) return;
        isRemoved = true;
        World.DestroyLater(this);
    }

    public override string ToString() => $"{GetType().Name} on {owner?.name ?? "nothing"}";

    internal virtual void Attach(SceneObject to) => owner = to;

    /// <summary>HasFlag would box its argument until the method is optimised.</summary>
    internal bool Has(Hooks hook) => (hooks & hook) != 0;

    internal void Create()
    {
        if (isCreated) return;
        isCreated = true;
        if (Has(Hooks.Created)) World.Guard(this, static c => c.Created());
    }

    internal void SetRunning(bool running)
    {
        if (isRunning == running) return;
        isRunning = running;
        if (running)
        {
            World.Register(this);
            if (Has(Hooks.Enabled)) World.Guard(this, static c => c.Enabled());
        }
        else if (Has(Hooks.Disabled)) World.Guard(this, static c => c.Disabled());
    }

    internal void RunStarted() { if (Has(Hooks.Started)) Started(); }
    internal void RunFrame() => Frame();
    internal void RunLateFrame() => LateFrame();
    internal void RunFixedFrame() => FixedFrame();

    internal void RunDestroyed()
    {
        if (isGone) return;
        isGone = true;
        World.Leave(this);
        if (isCreated && Has(Hooks.Destroyed)) World.Guard(this, static c => c.Destroyed());
    }

    internal void Notice(ContactKind kind, Collider other)
    {
        switch (kind)
        {
            case ContactKind.TriggerEnter: TriggerEnter(other); break;
            case ContactKind.TriggerStay: TriggerStay(other); break;
            case ContactKind.TriggerExit: TriggerExit(other); break;
            case ContactKind.CollisionEnter: CollisionEnter(other); break;
            case ContactKind.CollisionStay: CollisionStay(other); break;
            case ContactKind.CollisionExit: CollisionExit(other); break;
        }
    }

    [Flags]
    internal enum Hooks
    {
        None = 0, Created = 1, Enabled = 2, Started = 4, Frame = 8, LateFrame = 16, FixedFrame = 32, Disabled = 64, Destroyed = 128,
        TriggerEnter = 256, TriggerStay = 512, TriggerExit = 1024, CollisionEnter = 2048, CollisionStay = 4096, CollisionExit = 8192,
        Contacts = TriggerEnter | TriggerStay | TriggerExit | CollisionEnter | CollisionStay | CollisionExit,
    }

    [SurvivesReset] private static readonly Dictionary<Type, Hooks> hooksOfTypes = [];

    /// <summary>Returns the hooks that a type overrides; only those are called.</summary>
    private static Hooks HooksOf(Type type)
    {
        if (hooksOfTypes.TryGetValue(type, out var known)) return known;
        var found = Hooks.None;
        foreach (var hook in Enum.GetValues<Hooks>())
        {
            var method = hook is Hooks.None or Hooks.Contacts ? null : FindHook(type, hook.ToString());
            if (method != null && method.DeclaringType != typeof(Component)) found |= hook;
        }
        return hooksOfTypes[type] = found;
    }

    private static MethodInfo? FindHook(Type type, string name) =>
        type.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)
            .FirstOrDefault(m => m.Name == name && m.IsVirtual && m.GetBaseDefinition().DeclaringType == typeof(Component));
}

internal enum ContactKind { TriggerEnter, TriggerStay, TriggerExit, CollisionEnter, CollisionStay, CollisionExit }
