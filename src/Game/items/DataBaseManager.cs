/// <summary>All item definitions by their keys.</summary>
public static class DataBaseManager
{
    private const string Folder = "Data";

    public static Dictionary<string, ItemData> itemDataBase { get; private set; } = [];
    public static bool isInit { get; private set; }

    /// <summary>Fills the table at the first call; later ones only refill magazines.</summary>
    public static void Init()
    {
        if (isInit) Restart();
        else AddInitialDB();
        isInit = true;
    }

    public static void AddInitialDB()
    {
        itemDataBase = new(StringComparer.Ordinal);
        foreach (var item in Resources.LoadAll<ItemData>(Folder))
            if (!itemDataBase.TryAdd(item.Id, item)) Log.Error($"There are two items {item.Id}");
    }

    public static void Restart()
    {
        foreach (var item in itemDataBase.Values) item.Reset();
    }

    /// <summary>None for an unknown key, which is logged; ask <see cref="isKeyContein"/> first when the key comes from outside.</summary>
    public static ItemData? GetItem(string itemName)
    {
        if (itemDataBase.TryGetValue(itemName, out var item)) return item;
        Log.Error("Предмета " + itemName + " не существует. Возможно ошибка в имени.");
        return null;
    }

    public static bool isKeyContein(string? key) => !string.IsNullOrEmpty(key) && itemDataBase.ContainsKey(key);

    [Reset]
    private static void Reset() => (itemDataBase, isInit) = ([], false);
}
