/// <summary>All item definitions by their keys.</summary>
public static class DataBaseManager
{
    private const string Folder = "Data", StandInIcon = "Icons/Evidence_1";
    [TextId] private const int StandInName = 1804, StandInDescription = 1805;

    /// <summary>Inert items that keep the place of those whose files failed to load, so that saves don't lose them. No list offers them.</summary>
    private static readonly Dictionary<string, ItemData> standIns = [];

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
        standIns.Clear();
        foreach (string key in Resources.Files(Folder).Select(Resources.NameOf).Except(itemDataBase.Keys))
            standIns[key] = new() { Id = key, icon = StandInIcon, nameId = new(StandInName), descriptionId = new(StandInDescription) };
    }

    public static void Restart()
    {
        foreach (var item in itemDataBase.Values) item.Reset();
    }

    /// <summary>Returns null and logs for an unknown key; check <see cref="isKeyContein"/> first when the key comes from outside.</summary>
    public static ItemData? GetItem(string itemName)
    {
        if (itemDataBase.TryGetValue(itemName, out var item) || standIns.TryGetValue(itemName, out item)) return item;
        Log.Error("Предмета " + itemName + " не существует. Возможно ошибка в имени.");
        return null;
    }

    public static bool isKeyContein(string? key) => !string.IsNullOrEmpty(key) && itemDataBase.ContainsKey(key);

    /// <summary>Whether the item has a file that failed to load. <see cref="GetItem"/> returns a stand-in for it.</summary>
    public static bool IsDamaged(string key) => standIns.ContainsKey(key);

    [Reset]
    private static void Reset()
    {
        itemDataBase = [];
        standIns.Clear();
        isInit = false;
    }
}
