namespace Engine;

/// <summary>Lookup by type without walking the tree: it keeps a list for each type that was asked for.</summary>
public static partial class World
{
    /// <summary>A list is swept when one member in this many is destroyed; else a list that nobody asks for would keep them in memory.</summary>
    private const int SweepRatio = 32;

    private sealed class TypeList(Type type)
    {
        public readonly Type type = type;
        public readonly List<Component> members = [];
        public int gone;

        public void Sweep()
        {
            if (gone > 0) members.RemoveAll(static c => c.isGone);
            gone = 0;
        }
    }

    private static readonly TypeList everything = new(typeof(Component));
    [SurvivesReset] private static readonly Dictionary<Type, TypeList> lists = new() { [typeof(Component)] = everything };
    [SurvivesReset] private static readonly Dictionary<Type, TypeList[]> listsOfKinds = [];

    /// <summary>The first of a type or interface in the scene, in order of creation.</summary>
    public static T? Find<T>(bool inactive = false) where T : class
    {
        foreach (var member in MembersOf(typeof(T)))
            if (!member.isRemoved && (inactive || member.Object.isActiveInScene)) return member as T;
        return null;
    }

    public static List<T> FindAll<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        FindAll(found, inactive);
        return found;
    }

    public static void FindAll<T>(List<T> found, bool inactive = false) where T : class
    {
        foreach (var member in MembersOf(typeof(T)))
            if (!member.isRemoved && (inactive || member.Object.isActiveInScene) && member is T wanted) found.Add(wanted);
    }

    /// <summary>An active object of the scene by name, or by a path from the top.</summary>
    public static SceneObject? FindObject(string path)
    {
        int slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var top in topObjects)
            if (top.exists && top.name == first) return slash < 0 ? top : top.Find(path[(slash + 1)..]);
        return null;
    }

    internal static void Enter(Component component)
    {
        foreach (var list in ListsOf(component.GetType())) list.members.Add(component);
    }

    internal static void Leave(Component component)
    {
        foreach (var list in ListsOf(component.GetType()))
            if (++list.gone > list.members.Count / SweepRatio) list.Sweep();
    }

    private static List<Component> MembersOf(Type type)
    {
        if (!lists.TryGetValue(type, out var list))
        {
            lists[type] = list = new(type);
            listsOfKinds.Clear();
            everything.Sweep();
            list.members.AddRange(everything.members.Where(type.IsInstanceOfType));
        }
        list.Sweep();
        return list.members;
    }

    private static TypeList[] ListsOf(Type kind)
    {
        if (!listsOfKinds.TryGetValue(kind, out var found))
            listsOfKinds[kind] = found = [.. lists.Values.Where(l => l.type.IsAssignableFrom(kind))];
        return found;
    }
}
