using System.Reflection;

namespace Engine;

/// <summary>The running components that override one hook, by order number, then by creation. One added during a run is called from the next run on.</summary>
internal sealed class HookList
{
    private readonly record struct Entry(int order, Component component) : IComparable<Entry>
    {
        public int CompareTo(Entry other) => order != other.order ? order.CompareTo(other.order) : component.number.CompareTo(other.component.number);
    }

    private readonly List<Entry> live = [], arrivals = [];
    private readonly HashSet<Component> listed = [];
    private readonly Dictionary<Type, int> orders = [];
    private readonly Func<FrameOrderAttribute, int> pick;
    private readonly Component.Hooks hook;
    private readonly Action<Component> run;
    private readonly Predicate<Entry> drop;

    public HookList(Component.Hooks hook, Action<Component> run, Func<FrameOrderAttribute, int> pick)
    {
        this.hook = hook;
        this.run = run;
        this.pick = pick;
        drop = entry => IsStale(entry.component) && listed.Remove(entry.component);
    }

    public void Add(Component component)
    {
        if (component.Has(hook) && listed.Add(component)) arrivals.Add(new(OrderOf(component.GetType()), component));
    }

    public void Run()
    {
        foreach (var arrival in arrivals) live.Insert(~live.BinarySearch(arrival), arrival);
        arrivals.Clear();
        int now = Clock.frameCount;
        bool stale = false;
        for (int i = 0; i < live.Count; i++)
        {
            var component = live[i].component;
            if (IsStale(component)) { stale = true; continue; }
            if (!component.isStarted || component.firstFrame > now) continue;
            try { run(component); }
            catch (Exception fault) { Log.Exception(fault); }
        }
        if (stale) live.RemoveAll(drop);
    }

    public void Clear()
    {
        live.Clear();
        arrivals.Clear();
        listed.Clear();
    }

    private static bool IsStale(Component component) => !component.isRunning || component.isRemoved;

    private int OrderOf(Type type)
    {
        if (orders.TryGetValue(type, out int known)) return known;
        return orders[type] = type.GetCustomAttribute<FrameOrderAttribute>(inherit: true) is { } order ? pick(order) : 0;
    }
}
